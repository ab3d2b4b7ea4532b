import { isWeb, type ReplyBody, rowsOf, whileBusy } from '#core'
import { alwaysAnswered, ask, type Answer } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import { prevention, type PreventionKey, refusal, type Told } from '../shared/credentials/kit'

/** The customer has forgotten the user id, not the password or MPIN. */
export const wantsUserId = (): boolean => morvane.app.retrieveContent('Type') === 'UID'
export const needsUserId = (): boolean => isWeb() && !wantsUserId()

/** A phone is its own user. `unknown` stands for the user id that the customer is asking for. */
export const userInForm = (unknown: string): string =>
  needsUserId() ? typedIn('userid') : isWeb() ? unknown : morvane.plugin.deviceId()

export const termsMissing = 'QPLD-PRE-KNOWID-001'

export const usualKeys = ['ipAddress', 'browser', 'userid', 'ucicId', 'mobile', 'deviceid', 'maskCardNo'] as const
export const fraudBlock = (
  keys: readonly PreventionKey[],
  asking: Parameters<typeof prevention>[1],
): { getPreventiveReq: object } => ({
  getPreventiveReq: { prevention: prevention(keys, wantsUserId() ? { ...asking, userid: '' } : asking) },
})

export const askBank = (
  name: string,
  request: object,
  options: Parameters<typeof ask>[2],
): Promise<Answer<ReplyBody>> => whileBusy(() => ask(name, request, options) as Promise<Answer<ReplyBody>>)

/** Why this user id cannot be this customer's. One that the list does not know is left to the bank's own check. */
export async function whyNotTheirs(userId: string, ucic: string): Promise<Told | undefined> {
  if (userId === '' || userId === '~') return undefined
  const another = { ...refusal('POPMSG_ID_38', 'BA_COM_ERROR'), field: 'userid' }
  // The separator of the query's values stands in no user id.
  if (userId.includes('|')) return another
  const { status, body } = await whileBusy(() => lookUp(`${userId}|${ucic}`))
  if (status !== 'success') return refusal('POPMSG_ID_415', 'BA_COM_ERROR')
  const [known] = rowsOf(body) ?? []
  return body?.morvaneLOVReqResponse && (!known || known.USER_ID === userId) ? undefined : another
}

const lookUp = (binds: string): Promise<Answer<ReplyBody>> =>
  new Promise((resolve) =>
    morvane.lov.prepareLOVrequestC(
      'User_IdCheck',
      alwaysAnswered((_callId, _interface, status, errors, body) => resolve({ status, errors, body: body ?? {} })),
      binds,
    ),
  )
