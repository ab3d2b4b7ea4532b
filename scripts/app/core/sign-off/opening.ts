import { ask, type Answer, focusFirstRefused, keepLayout, type ServerError, showFieldError } from '#morvane'
import { hasStoppedWaiting, whileBusy } from '../page/busy/kit'
import { messageText, say, saysWhy } from '../page/messages/kit'
import type {
  Call,
  Factor,
  Refusals,
  ReplyBody,
  Saying,
  SignOffAnswer,
  SignOffIds,
  SignOffRules,
  SignOffTexts,
} from './contract'
import { runOutCountdown } from './countdown'
import { digitEntry, screenRoot, type Entry } from './digits'
import { isMoneyGone, moneyGone, namesFailure, readFailure } from './failure'
import { Steps } from './steps'
import { leadToDigits, showStep } from './step'
import { saysDone, saysRefused, usualIds, usualTexts, verdictOf, whyWrong, wordsIn } from './usual'
import { countedWait } from './wait-line'

type AllTexts = Required<Omit<SignOffTexts, 'sent' | 'resent' | 'wrongInWords'>> & SignOffTexts

interface Check {
  readonly factor: Factor
  readonly wrong: Saying
  readonly passes?: readonly string[] | undefined
}

/** Sends an operation of the customer behind the busy overlay. */
export const sendCall = ({ name, reply, body, ...options }: Call): Promise<Answer<ReplyBody>> =>
  whileBusy(() => ask(name, body, { reply, async: true, ...options }) as Promise<Answer<ReplyBody>>)

const fillingOf = ({ text, clause }: Saying, words = ''): string =>
  (text ? messageText(text) : words) + (clause ? `\n\n${messageText(clause)}` : '')

/** One sign-off, from the press that starts it to its one answer. */
export class Opening {
  readonly answer: Promise<SignOffAnswer>
  readonly ids: SignOffIds
  readonly texts: AllTexts
  readonly otp: Entry
  readonly mpin: Entry
  readonly steps = new Steps(() => this.#goWithoutVerdict())
  #isOpen = true
  #isGivenUp = false
  /** The operation has gone out with its check, and the bank has not refused it. */
  #mayBeDone = false
  /** What the customer has a place to type, for another try. */
  #factor: Factor | undefined
  #settle!: (answer: SignOffAnswer) => void
  #undo: (() => void)[] = []
  readonly #page = screenRoot()

  constructor(readonly rules: SignOffRules) {
    const { say: own = {}, ids } = rules
    this.ids = { ...usualIds, ...ids }
    this.texts = {
      ...usualTexts,
      ...own,
      refusedRequest: { ...usualTexts.refusedRequest, ...own.refusedRequest },
      refusedCheck: { ...usualTexts.refusedCheck, ...own.refusedCheck },
    }
    this.otp = digitEntry(this.ids.otpBoxes, 6, this.ids.otpField)
    this.mpin = digitEntry(this.ids.mpinBoxes, 4)
    this.answer = new Promise((resolve) => {
      this.#settle = resolve
    })
  }

  /** The customer is still at it, on the page where it began. */
  get isWanted(): boolean {
    return this.#isOpen && !this.#isGivenUp && this.#page?.isConnected !== false
  }

  /** The request names what the sign-off opens: the bank can tell the customer, and takes nothing else after it. */
  async request(again: boolean): Promise<Call | undefined> {
    const { request, opens } = this.rules
    const call = await request(again)
    if (hasStoppedWaiting()) return undefined
    if (!call || !opens) return call
    const GenOTP = { ...(call.body.GenOTP as object), opens: morvane.util.getIfaceId(opens) }
    return { ...call, body: { ...call.body, GenOTP } }
  }

  /** The customer is to type now: the screen shows its step and the panel opens. A new OTP finds it open. */
  enter(factor: Factor, panel: string): void {
    if (this.#factor) return leadToDigits(panel)
    this.#factor = factor
    this.rules.opened?.(factor)
    this.atEnd(showStep(panel, () => this.giveUp()))
  }

  /** What has to be undone when this sign-off ends or gives way to another. */
  atEnd(undo: () => void): void {
    this.#undo.push(undo)
  }

  /**
   * The last gate before an OTP, an MPIN or a face goes out: whoever has given up meanwhile sends nothing. `carried`:
   * the operation is carried out together with it.
   */
  letsOut(carried: boolean): boolean {
    if (!this.isWanted || hasStoppedWaiting()) return false
    this.#goesOut(carried)
    keepLayout()
    return true
  }

  #goesOut(mayBeDone: boolean): void {
    if (this.#mayBeDone !== mayBeDone) this.rules.goesOut?.(mayBeDone)
    this.#mayBeDone = mayBeDone
  }

  /** Without a connection nothing is sent, at whichever step: the customer reads so at once. */
  async isCutOff(): Promise<boolean> {
    if (navigator.onLine) return false
    await this.refuse(this.texts.offline)
    return true
  }

  /** Reads the reply to what was let out. */
  async judge(answer: Answer<ReplyBody>, { factor, wrong, passes }: Check): Promise<void> {
    const { status, body } = answer
    if (factor !== 'otp' && !this.#mayBeDone && saysRefused(body)) return this.refuse(wrong)
    const verdict = status === 'success' && body ? verdictOf(body, passes, this.#mayBeDone) : 'unknown'
    if (verdict === 'accepted') return this.#accept(factor, body!)
    if (verdict === 'wrong') return this.#refuseProof(answer, wrong)
    if (status === 'failure') return this.#fail(answer)
    const words = wordsIn(body)
    const isForScreen = status === 'success' && words !== '' && this.#mayBeDone && this.rules.otp?.refusesInWords
    return isForScreen ? this.#accept(factor, body!) : this.#goWithoutVerdict(words)
  }

  /** A gate opens for nobody who has turned away from it meanwhile. */
  #accept(factor: Factor, body: ReplyBody): Promise<void> {
    if (!this.#mayBeDone && !this.isWanted) return this.withdraw()
    return this.#close({ outcome: 'done', factor, body })
  }

  /** The OTP, the MPIN or the face did not pass. Beside a result that went well this no settles nothing. */
  #refuseProof({ errors, body }: Answer<ReplyBody>, wrong: Saying): Promise<void> {
    if (this.#mayBeDone && this.saysDone(body)) return this.lose(readFailure(errors).reason)
    this.#goesOut(false)
    const { wrongInWords } = this.texts
    const words = whyWrong(body!)
    if (!words) return this.refuseEntry(wrong)
    if (wrongInWords) return this.refuseEntry(wrongInWords, words)
    const { text, ...saying } = wrong
    return this.refuseEntry({ ...saying, code: 'BA_COM_ERROR' }, `${messageText(text ?? wrong.code)} ${words}`)
  }

  /** What is wrong with an OTP stands below its fields until they change; without a line for it, in a message. */
  async refuseEntry(saying: Saying, words = ''): Promise<void> {
    const line = this.#lineOf('.code-fault')
    if (!line || this.#factor !== 'otp' || !this.isWanted || saying.leave) return this.refuse(saying, '', words)
    if (saying.entry === 'empty') this.emptyEntries()
    const text = messageText(saying.code).replace('<#>', fillingOf(saying, words))
    if (saying.field) {
      showFieldError(saying.field, text)
      return focusFirstRefused([saying.field])
    }
    line.textContent = text
    line.parentElement!.addEventListener('input', () => (line.textContent = ''), { once: true })
    this.otp.focus()
  }

  #lineOf = (kind: '.code-sent' | '.code-fault'): Element | null | undefined =>
    document.getElementById(this.ids.countdown)?.closest('.code-entry')?.querySelector(kind)

  /** An operation that went out with its check may be done all the same, unless the failure is known to rule it out. */
  #fail({ errors, body }: Answer<ReplyBody>): Promise<void> {
    const { listed, reason } = readFailure(errors, this.texts.refusedCheck)
    const isNo = listed !== undefined || (this.rules.repeatable && namesFailure(errors))
    if (this.#mayBeDone && (!isNo || this.saysDone(body))) return this.lose(reason)
    this.#goesOut(false)
    return this.refuseBy(this.texts.refusedCheck, errors)
  }

  saysDone(body: ReplyBody = {}): boolean {
    return saysDone(body) || this.rules.saysDone?.(body) === true
  }

  /** No answer that can be read, or a step of our own broke off. */
  #goWithoutVerdict(words = ''): Promise<void> {
    if (this.#mayBeDone) return this.lose(words)
    return this.refuse({ code: words ? 'BA_COM_ERROR' : 'BA_GENERIC_ERROR', entry: 'empty' }, '', words)
  }

  lose(reason = ''): Promise<void> {
    return this.#close({ outcome: 'unknown', reason })
  }

  /** Says in the rules' words why the bank refused. */
  refuseBy(refusals: Refusals, errors: readonly ServerError[]): Promise<void> {
    const { code, reason, listed } = readFailure(errors, refusals)
    const saying = listed ?? (code ? undefined : refusals['']) ?? refusals.other!
    if (isMoneyGone(reason)) return this.refuse({ ...saying, ...moneyGone }, code, reason)
    return this.refuse(saying, code, reason || messageText('BA_GENERIC_ERROR'), !listed && !saysWhy(reason))
  }

  /**
   * Without a place for another try, or where the rules say so, a refusal is the end. `hasFailed`: nobody has refused,
   * it only did not work.
   */
  refuse(saying: Saying, code = '', reason = '', hasFailed = false): Promise<void> {
    const told = (): Promise<void> => this.tell(saying, reason, hasFailed)
    if (this.#factor && this.isWanted && !saying.leave) return told()
    return this.#close({ outcome: 'refused', code, reason, leave: saying.leave === true }, told)
  }

  /** Says beside the fields of the OTP what was sent where; in a message where they have no line for that. */
  async note(sent: Saying | undefined): Promise<void> {
    this.#clearFault()
    const line = this.#lineOf('.code-sent')
    if (line) line.textContent = sent ? messageText(sent.code).replace('<#>', fillingOf(sent)) : ''
    else if (sent) await this.tell(sent)
  }

  async tell(saying: Saying, words = '', hasFailed = false): Promise<void> {
    const { code, entry, spent, wait } = saying
    if (entry === 'empty') this.emptyEntries()
    if (spent && this.isWanted) runOutCountdown(this.ids.countdown)
    const filling = fillingOf(saying, words)
    const look = wait ? countedWait(words, this.ids.countdown) : {}
    const read = filling ? say(code, look, filling) : say(code, look)
    if (hasFailed) this.#offerReport(words)
    await read
    if (this.#factor && this.isWanted) this[this.#factor === 'otp' ? 'otp' : 'mpin'].focus()
  }

  /** On the phone a failure can be reported with a picture of the page: no digits may be on it. */
  #offerReport(words: string): void {
    if (!lmobile || !document.getElementById('errorModal_main_div')) return
    this.emptyEntries()
    morvane.app.fnCallErrorModal(words)
  }

  emptyEntries(): void {
    this.otp.empty()
    this.mpin.empty()
  }

  /** The customer goes another way. What the bank is already working on still gets its answer. */
  giveUp(): void {
    this.#isGivenUp = true
    this.#release()
    this.steps.whenFree(() => void this.withdraw())
  }
  async withdraw(): Promise<void> {
    if (this.#isOpen) await this.#close({ outcome: 'given up' })
  }

  /** Nothing of the operation is left when the answer goes out; what the customer must know is said in between. */
  async #close(answer: SignOffAnswer, told?: () => Promise<unknown>): Promise<void> {
    this.#isOpen = false
    this.#release()
    await told?.()
    this.#settle(answer)
  }

  #clearFault(): void {
    this.#lineOf('.code-fault')?.replaceChildren()
  }

  #release(): void {
    this.#clearFault()
    if (this.#page?.isConnected !== false) this.emptyEntries()
    for (const undo of this.#undo.splice(0)) undo()
  }
}
