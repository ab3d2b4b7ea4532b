import { literal } from '../../page/messages/kit'

type Call = Parameters<MorvaneServer['postRequest']>

/**
 * While the app runs as an offline demo nothing leaves it: a request gets the answer that the demo's data file holds
 * under its name, a list's under its own, and of everything else the visitor hears that the demo does not have it.
 */
export function answerByDemo(...call: Call): void {
  const { server } = morvane
  const [name, reply, request] = call
  const body = gOfflineContent.offlineData?.[listIn(request) ?? (reply || name)]
  const reason = literal('LIT_NOT_IN_DEMO')
  server.serverCallCounter += 1
  const answer = body
    ? { morvaneHeader: { status: 'success' }, morvaneBody: structuredClone(body) }
    : {
        morvaneHeader: { status: 'failure' },
        morvaneErrors: [{ errorCode: 'DEMO', errorMessage: reason, errorDescription: reason }],
      }
  setTimeout(() => server.postRequestSuccess(answer, ...call))
}

/** All lists of values are asked for by one name. */
const listIn = (request: Call[2]): string | undefined =>
  (request as { readonly morvaneBody?: { readonly morvaneLOVReqRequest?: { readonly lovid?: string } } }).morvaneBody
    ?.morvaneLOVReqRequest?.lovid
