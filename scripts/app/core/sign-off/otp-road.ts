/*
 * Obtains an OTP for a pending operation, keeps the reference the bank gives for it, and sends
 * that reference back with the typed digits. Starting, resending and confirming all run through
 * the opening's `steps`, so a press during one of them is ignored. A request must have stored its
 * reference and deadline before a check can go out. The opening judges the reply, and its end
 * clears what was kept here.
 */
import { replaceContent } from '../page/content-store/kit'
import { setText } from '../page/elements/elements'
import { atStake } from '../page/busy/at-stake'
import type { Call } from './contract'
import { inSeconds, mayResend, startCountdown, stopCountdown } from './countdown'
import { listenForSms, stopListening } from './listener'
import { type Opening, sendCall } from './opening'
import { asResend, referenceIn } from './usual'

/** Sign-off by OTP: ask for one, take it from the customer or from the text message, have it checked. */
export class OtpRoad {
  /** The pending operation of this opening: a resend can carry no other. */
  #call: Call | undefined
  #reference = ''
  #validUntil = 0

  constructor(readonly opening: Opening) {
    // Runs when the opening ends or is given up, even while a request is still out; the request
    // therefore looks at `isWanted` again after its reply.
    opening.atEnd(() => {
      stopCountdown()
      stopListening()
      this.#keep('', undefined)
    })
  }

  start = (): Promise<void> => this.opening.steps.run(() => this.#request(false))

  resend = async (): Promise<void> => {
    if (mayResend()) await this.opening.steps.run(() => this.#request(true))
  }

  confirm = (): Promise<void> =>
    this.opening.steps.run(async () => {
      const { opening } = this
      const { rules, texts, otp } = opening
      // The deadline starts at 0, so before the first OTP has been sent everything counts as
      // expired.
      const isExpired = Date.now() >= this.#validUntil
      // Three digits typed after the deadline are called too short, or expired if the rules set
      // `expiryFirst`.
      if (otp.read().length < 6 && !(isExpired && rules.otp?.expiryFirst)) return opening.refuseEntry(texts.tooShort)
      if (isExpired) return opening.tell(texts.expired)
      if (await opening.isCutOff()) return
      // Only an explicit false from `before` stops the check. `letsOut` comes last because the
      // customer may have given up while `before` was running.
      if ((await rules.otp?.before?.()) !== false && opening.letsOut(rules.carried)) await this.#check(otp.read())
    })

  async #request(again: boolean): Promise<void> {
    const { opening } = this
    const { rules, texts, ids } = opening
    if (await opening.isCutOff()) return
    const call = await this.#next(again)
    if (!opening.isWanted) return opening.withdraw()
    // A resend without a call leaves the earlier OTP valid and its digits in place; a first
    // request without one ends the sign-off.
    if (!call) return again ? undefined : opening.withdraw()
    opening.otp.empty()
    // Listening begins before the request goes out, since the text message can arrive ahead of the
    // reply.
    listenForSms()
    const { status, errors, body } = await sendCall(call)
    const reference = referenceIn(body ?? {})
    // A bank that answers with the result has not waited for an OTP.
    if (!reference && rules.carried && opening.saysDone(body)) return opening.lose()
    // The cleanup has already run by now. A reference or countdown set after it would have nothing
    // left to undo it.
    if (!opening.isWanted) return opening.withdraw()
    if (status === 'failure') return opening.refuseBy(texts.refusedRequest, errors)
    if (!reference) return opening.refuse(...(rules.withoutReference?.(body ?? {}) ?? [texts.notSent]))
    // Reached only on success: a refused resend leaves the earlier reference and deadline
    // standing.
    this.#keep(reference, call)
    rules.otp?.sent?.(body!)
    this.#countDown()
    opening.enter('otp', ids.otpPanel)
    await opening.note((again && texts.resent) || texts.sent)
  }

  async #next(again: boolean): Promise<Call | undefined> {
    const { resend } = this.opening.rules
    // 'rebuilt' asks the rules for a new call, 'same' repeats the kept one unchanged, and
    // otherwise the kept one goes out marked by `asResend`.
    if (!again || !this.#call || resend === 'rebuilt') return this.opening.request(again)
    return resend === 'same' ? this.#call : asResend(this.#call)
  }

  #countDown(): void {
    const { opening } = this
    const seconds = 60 * otpexpiry
    const show = inSeconds(document.getElementById(opening.ids.countdown))
    // An `otpexpiry` of 3 gives 180 seconds, so the deadline lies 180000 ms ahead. `confirm`
    // compares it with the clock and does not depend on the countdown display.
    this.#validUntil = Date.now() + seconds * 1000
    startCountdown({ seconds, show: (left) => (opening.isWanted ? show(left) : opening.giveUp()) })
  }

  async #check(digits: string): Promise<void> {
    const { opening } = this
    const { carried, otp: { replyId = this.#call!.reply, as, extras, passes = carried ? undefined : ['True'] } = {} } =
      opening.rules
    // A number would lose a leading zero: '012345' stays text, while '123456' may go as 123456.
    const otp = as === 'number' && !digits.startsWith('0') ? Number(digits) : digits
    const body = {
      validateNProcessRequest: { RefNo: this.#reference, otp, ...opening.rules.otp?.flags },
      ...extras?.(),
    }
    const { name, callId } = opening.rules.otp?.check ?? { name: 'ConsumerValNProcess', callId: 'otpvalidate' }
    const async = opening.rules.otp?.async ?? true
    const answer = await atStake(name, sendCall({ name, reply: replyId, callId, async, body }))
    await opening.judge(answer, { factor: 'otp', wrong: opening.texts.wrong, passes })
    // Still wanted after the verdict means that the sign-off has not ended and the customer may
    // type again.
    if (opening.isWanted) opening.rules.otp?.anotherTry?.()
  }

  /** Screens and the bank's partners know the pending operation by these names. */
  #keep(reference: string, call: Call | undefined): void {
    this.#reference = reference
    this.#call = call
    replaceContent(this.opening.ids.referenceKey, reference)
    replaceContent('OTPREQ', call && !this.opening.rules.secret ? call.body : '')
    setText(this.opening.ids.reference, reference)
  }
}
