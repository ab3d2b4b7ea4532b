/*
 * Asks for a picture and handles the verdict on what was typed from it. A success leads on to
 * getLastLoginTs with the entry read anew from the fields; a refusal shows its reason and hands
 * over generateCaptcha as the callback.
 */
import { readFields } from '#core'
import { askForCaptcha, type CaptchaReply, showCaptcha } from '../../shared/credentials/captcha'
import { empty, signingIn } from './entry'

/** With another picture asked for, the password is typed anew. */
export const captchaOps = {
  generateCaptcha: () => {
    const { app } = morvane
    // With refreshFlag set the user id stays; otherwise both fields are emptied.
    empty('password', ...(app.retrieveContent('refreshFlag') ? [] : ['username']))
    askForCaptcha((...reply) => app.generateCaptchaCallback?.(...reply))
  },
  generateCaptchaCallback: showCaptcha,

  validateCaptchaCallback: (_callId, _interface, status, errors, body) => {
    const { app, util, plugin } = morvane
    const { status: verdict, errorMessage }: CaptchaReply = readFields(body ?? {})
    if (status === 'success' && verdict === 'success') {
      const { userId, secret } = signingIn()
      empty('captcha_input_text')
      return app.getLastLoginTs?.(userId, 'WEBCONTAINER', plugin.appId(), secret)
    }
    // An answered refusal brings its own message, a failed call that of its first error.
    const reason = status === 'success' ? errorMessage : errors[0]?.errorMessage
    const anotherPicture = (): void => app.generateCaptcha?.()
    if (reason) util.displayMessage('BA-COM-ERROR', reason, anotherPicture)
    else util.displayMessage('POPMSG_ID_24', anotherPicture)
  },
} satisfies Partial<MorvaneApp>
