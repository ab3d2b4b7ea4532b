import type { ServerCallback } from '../morvane/server/contract'
import type { PluginRequest } from './contract'
import { isRefused } from './orders/order'
import { checks } from './orders/rules'

/** Mail leaves by the device's own mail app, or by the bank's server. */
interface MailOps {
  /** `internal` "N" opens the mail app; "Y" has the server send it, and the callbacks learn whether it did. */
  mail: (request: PluginRequest) => void
}
declare global {
  interface MorvanePlugin extends MailOps {}
}

const interfaceName = 'morvaneMailRequest'

export const mailOps: MailOps = {
  mail: (request) => {
    if (isRefused(checks.validatemail, request)) return
    const internal = String(request.internal ?? '').toUpperCase()
    if (!internal) morvane.util.displayMessage('MRV-CNT-082')
    else if (internal === 'N') Android.launchEmail(JSON.stringify(request))
    else if (internal === 'Y') sendByServer(request)
  },
}

function sendByServer(request: PluginRequest): void {
  const { recipientMailId: emailid, subject, ccIdList: CC, body } = request
  const text = JSON.stringify({ [interfaceName]: { emailid, subject, CC, body } })
  morvane.server.callServer(
    String(request.interfaceID || interfaceName),
    '',
    'N',
    text,
    'N',
    '',
    false,
    answerOf(request),
  )
}

/** Each mail has its own answer, also when another one was sent meanwhile. */
const answerOf =
  ({ id, successCallback = '', failureCallback = '' }: PluginRequest): ServerCallback =>
  (_callId, _interface, status) => {
    const { executeCallback } = morvane.plugin
    if (status === 'success') executeCallback(successCallback, [{ successMessage: 'Mail Sent', id }])
    else executeCallback(failureCallback, [{ errorCode: '', errorDescription: 'Unable to send mail', id }])
  }
