/*
 * Hands the customer over to a partner's enrolment page and fetches the policy document on
 * request. Loading the screen creates `questions`, through which both requests go, so the load
 * operation has to run before either button works. Accepting asks the bank for an address and
 * opens it in the browser; the policy button asks for the document and passes it to `handWhole`.
 * Declining and going back lead to the same landing screen.
 */
import { type Answer, ask, screenOps } from '#morvane'
import { openInBrowser, ownLanding, readText, reasonOf, type ReplyText, reportFailure, say } from '#core'
import { backKey, Questions } from '../shared/controls/kit'
import { handWhole } from './policy-file'

declare global {
  interface BankInterfaces {
    CustomerTokenGeneration: { request: object; reply: { readonly url?: ReplyText } }
    CovidDownloadPolicy: {
      request: object
      reply: Readonly<Partial<Record<'status' | 'base64Data' | 'fileName' | 'reason', ReplyText>>>
    }
  }
}

/** A partner's health cover. The customer enrols on the partner's page, and nothing of it is kept here. */
let questions: Questions

async function accept(): Promise<void> {
  const tokienGenerateReq = { ucic: gCustomerContext.customerno, purpose: 'COVID', application: lmobile ? 'MB' : 'IB' }
  const answer = await questions.ask(() => ask('CustomerTokenGeneration', { tokienGenerateReq }, { async: true }))
  // An empty result ends here without a message. A reply with a failed status still goes on to the
  // callback, which reports it.
  if (answer) callDigitalServicesCB(answer)
}

function callDigitalServicesCB({
  status,
  errors,
  body,
}: Answer<BankInterfaces['CustomerTokenGeneration']['reply']>): void {
  if (status === 'success') openInBrowser(readText(body?.url))
  else void say('BA-COM-ERROR', reasonOf(errors))
}

async function downloadPolicyFile(): Promise<void> {
  const pdftoBase64 = { fileName: 'Stanmere Covid19 Indemnity Policy' }
  const answer = await questions.ask(() => ask('CovidDownloadPolicy', { pdftoBase64 }, { async: true }))
  if (answer) downloadPolicyFileCB(answer)
}

function downloadPolicyFileCB({
  status,
  errors,
  body = {},
}: Answer<BankInterfaces['CovidDownloadPolicy']['reply']>): void {
  // Two statuses have to agree, the reply's own and the one in its body. A 'success' without a
  // body, or with a body that says anything but 'SUCCESS', is a failure, and the body's reason is
  // preferred to the general errors.
  if (status !== 'success' || body.status !== 'SUCCESS')
    return void reportFailure('BA_COM_ERROR', readText(body.reason) || reasonOf(errors, ''))
  const [fileName, file] = [readText(body.fileName), readText(body.base64Data)]
  handWhole({ fileName, file }, 'ReportDownloadNoDelete')
}

const decline = (): void => morvane.util.launchScreen(ownLanding())

const app = screenOps(
  {
    load_UIUX_COVID19HealthInsurance: (): void => {
      questions = new Questions('scr_UIUX_COVID19HealthInsurance_main')
    },
    acceptCovid19HealthInsurance: (): void => void accept(),
    denyCovid19HealthInsurance: decline,
    openStanmerePolicy: (): void => void downloadPolicyFile(),
    backPresssed: decline,
  },
  { window: { backPressed: backKey(decline) } },
)
export type HealthCoverOps = typeof app
