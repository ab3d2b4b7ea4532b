import { callBank, readFields, releaseBusy, quietly } from '#core'
import type { CaptchaReply } from '../contract'
import { empty, signingIn } from './entry'
import { reasonOf } from './reasons'

const noPicture = 'data:,'
const show = (source: string): void => document.getElementById('captcha_image')?.setAttribute('src', source)

/**
 * A picture serves one login. With another one asked for, the password is typed anew; the customer can type while the
 * picture is on its way.
 */
export const captchaOps = {
  generateCaptcha: () => {
    const { app } = morvane
    show(noPicture)
    empty('password', 'captcha_input_text', ...(app.retrieveContent('refreshFlag') ? [] : ['username']))
    quietly(() => callBank('LoginCaptcha', {}, (...reply) => app.generateCaptchaCallback?.(...reply), { async: true }))
  },
  generateCaptchaCallback: (_callId, _interface, status, errors, body) => {
    releaseBusy()
    const { status: verdict, BinaryImage, random_key = '', errorMessage = '' }: CaptchaReply = readFields(body ?? {})
    if (status !== 'success' || verdict !== 'success')
      return morvane.util.displayMessage('BA-COM-ERROR', errorMessage || reasonOf(errors))
    show(`data:image/jpg;base64,${BinaryImage}`)
    morvane.app.storeContent('random_key', random_key)
    empty('captcha_input_text')
  },

  validateCaptchaCallback: (_callId, _interface, status, errors, body) => {
    const { app, util, plugin } = morvane
    const { status: verdict, errorMessage }: CaptchaReply = readFields(body ?? {})
    if (status === 'success' && verdict === 'success') {
      const { userId, secret } = signingIn()
      empty('captcha_input_text')
      return app.getLastLoginTs?.(userId, 'WEBCONTAINER', plugin.appId(), secret)
    }
    const reason = status === 'success' ? errorMessage : errors[0]?.errorMessage
    const anotherPicture = (): void => app.generateCaptcha?.()
    if (reason) util.displayMessage('BA-COM-ERROR', reason, anotherPicture)
    else util.displayMessage('POPMSG_ID_24', anotherPicture)
  },
} satisfies Partial<MorvaneApp>
