import { callHook } from '#morvane'
import { emptyListFor } from '../../bank/lov/query'
import { releaseBusy } from '../../page/busy/kit'
import { numbersAsTexts, readFields } from '../../bank/replies'
import { tellWhatIsAtStake } from '../../page/busy/at-stake'
import { hasLeft, leave } from './end'

type Handler = MorvaneServer['posthandleRequestCallBack']
const expiryCodes = ['MRV-SMS-EX-003', 'MRV_SMS_EX_999']

/** What tells the CVV of a card, by its node: whoever asked shows it, and keeps it nowhere. */
const secrets = ['getCMSCardListResponse', 'virtualCardResp']

/** Neither secrets nor hold funds, which come while any screen may be on display, ever touch that screen's data. */
let isApart = false
export function preUpdateResponse(): boolean {
  const mayMerge = !isApart
  if (isApart) morvane.data.scrresp = {}
  isApart = false
  return mayMerge
}

/**
 * Every reply passes here on its way to the screen that asked. After a sign-out no screen is left to hear it, but what
 * the bank has taken of the audit log must go, or the next customer's sign-out sends it again.
 */
export const bankReply =
  (handle: Handler): Handler =>
  (status, body, requestName, replyName, request, paintReply, callId, async, callback, given) => {
    const errors = given.map(readFields)
    for (const said of [errors, body]) numbersAsTexts(said)
    const isLogout = requestName === 'morvaneLogoutRequest'
    const expired = errors.find(({ errorCode }) => expiryCodes.includes(errorCode))
    const isOfLog = requestName === 'morvaneAuditLog' && !expired
    if (hasLeft() && !isLogout && !isOfLog) return
    if (expired && !isLogout) {
      callHook('sessionerror')
      leave()
      releaseBusy()
      morvane.util.displayMessage(expired.errorCode, morvane.server.sessionTimeoutCallback)
      return tellWhatIsAtStake(errors.length === 1 ? requestName : undefined)
    }
    if (isLogout) morvane.app.startLoader()
    isApart = status === 'success' && (replyName === 'HoldFunds' || secrets.some((node) => node in body))
    const none = emptyListFor(requestName, errors)
    const verdict = none ? 'success' : status
    handle(verdict, none ?? body, requestName, replyName, request, paintReply, callId, async, callback, errors)
    if (replyName === 'Login_Res' && (body.loginResponse as { status?: string } | undefined)?.status === 'true')
      morvane.app.inactivityTime()
  }
