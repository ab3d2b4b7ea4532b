import { callBank, releaseBusy, replaceContent, setShown, setText, showStep, stopListening } from '#core'
import type { ServerCallback } from '#morvane'

const ways = 'more_main_row_main_div'

/** Where a code of the bank is typed before anybody is in; what needs no login gives way to it. */
export class CodePanel {
  #hide: (() => void) | undefined

  get isOpen(): boolean {
    return this.#hide !== undefined
  }

  /** `sent`: where the code went, if the page does not say it. */
  open(id: string, reference: string, closed: () => void, sent = ''): void {
    releaseBusy()
    setShown(ways, false)
    replaceContent('referenceno', reference)
    setText('refNum', reference)
    document.querySelector(`#${id} .code-sent`)!.textContent = sent
    this.#hide ??= showStep(id, closed)
    morvane.app.startTimer('otp_timeout')
  }

  close(): void {
    stopListening()
    morvane.app.resetOtpTimer()
    this.#hide?.()
    this.#hide = undefined
    setShown(ways, true)
  }
}

export function checkCode(otp: string, answered: ServerCallback): void {
  const request = { validateNProcessRequest: { RefNo: morvane.app.retrieveContent('referenceno'), otp } }
  callBank('ConsumerValNProcess', request, answered, { callId: 'otpvalidate', async: true })
}
