import { callBank, literal, quietly, readFields, reasonOf, releaseBusy } from '#core'
import type { ServerCallback } from '#morvane'

export interface CaptchaReply {
  readonly status?: string
  /** The picture in base64. */
  readonly BinaryImage?: string
  readonly random_key?: string
  readonly errorMessage?: string
}
declare global {
  interface BankInterfaces {
    LoginCaptcha: { request: object; reply: CaptchaReply }
  }
}

const noPicture = 'data:,'
function show(source: string): void {
  document.getElementById('captcha_image')?.setAttribute('src', source)
  Object.assign(document.getElementById('captcha_input_text') ?? {}, { value: '' })
}

/** A picture serves one answer. The customer can go on typing while the next is on its way. */
export function askForCaptcha(answered: ServerCallback = showCaptcha): void {
  show(noPicture)
  quietly(() => callBank('LoginCaptcha', {}, answered, { async: true }))
}

export const showCaptcha: ServerCallback = (_callId, _interface, status, errors, body) => {
  releaseBusy()
  const { status: verdict, BinaryImage, random_key = '', errorMessage = '' }: CaptchaReply = readFields(body ?? {})
  if (status !== 'success' || verdict !== 'success')
    return morvane.util.displayMessage('BA-COM-ERROR', errorMessage || reasonOf(errors, literal('LIT_SERVER_ERROR')))
  show(`data:image/jpg;base64,${BinaryImage}`)
  morvane.app.storeContent('random_key', random_key)
}
