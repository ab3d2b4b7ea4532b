/*
 * Wraps a reply handler so that an expired session is caught before the screen reads the reply. An
 * expiry code on a failure leads to a message and then the timeout callback, and the handler is
 * not called. Other replies go through, and a successful login then starts the idle watch.
 */
import { callHook } from '#morvane'

type Handler = MorvaneServer['posthandleRequestCallBack']
const expiryCodes = ['MRV-SMS-EX-003', 'MRV_SMS_EX_999']

/** Every reply passes here on its way to the screen that asked. */
export const bankReply = (handle: Handler): Handler => (status, body, requestName, replyName, ...rest) => {
  // The type is that of the tenth argument, but the value is whatever comes last, so the error
  // list must stay at the end.
  const errors = rest.at(-1) as Parameters<Handler>[9]
  const expired = status === 'failure' && errors.find(({ errorCode }) => expiryCodes.includes(errorCode))
  if (expired) {
    callHook('sessionerror')
    return morvane.util.displayMessage(expired.errorCode, () => morvane.server.sessionTimeoutCallback())
  }
  if (requestName === 'morvaneLogoutRequest') morvane.app.startLoader()
  handle(status, body, requestName, replyName, ...rest)
  if (replyName === 'Login_Res' && (body.loginResponse as { status?: string } | undefined)?.status === 'true') morvane.app.inactivityTime()
}
