import { callHook } from '#morvane'
import { emptyListFor } from '../../bank/lov/query'
import { numbersAsTexts, readFields } from '../../bank/replies'
import { tellWhatIsAtStake } from './at-stake'
import { hasLeft } from './end'

type Handler = MorvaneServer['posthandleRequestCallBack']
const expiryCodes = ['MRV-SMS-EX-003', 'MRV_SMS_EX_999']

/** Hold funds come while any screen may be on display: that one reply never touches its data. */
let isApart = false
export function preUpdateResponse(): boolean {
  const mayMerge = !isApart
  isApart = false
  return mayMerge
}

/** Every reply passes here on its way to the screen that asked; after a sign-out no screen is left to hear it. */
export const bankReply =
  (handle: Handler): Handler =>
  (status, body, requestName, replyName, request, paintReply, callId, async, callback, given) => {
    const errors = given.map(readFields)
    for (const said of [errors, body]) numbersAsTexts(said)
    const isLogout = requestName === 'morvaneLogoutRequest'
    if (hasLeft() && !isLogout) return
    const expired = errors.find(({ errorCode }) => expiryCodes.includes(errorCode))
    if (expired && !isLogout) {
      callHook('sessionerror')
      morvane.util.displayMessage(expired.errorCode, morvane.server.sessionTimeoutCallback)
      return tellWhatIsAtStake(errors.length === 1 ? requestName : undefined)
    }
    if (isLogout) morvane.app.startLoader()
    isApart = status === 'success' && replyName === 'HoldFunds'
    const none = emptyListFor(requestName, errors)
    const verdict = none ? 'success' : status
    handle(verdict, none ?? body, requestName, replyName, request, paintReply, callId, async, callback, errors)
    if (replyName === 'Login_Res' && (body.loginResponse as { status?: string } | undefined)?.status === 'true')
      morvane.app.inactivityTime()
  }
