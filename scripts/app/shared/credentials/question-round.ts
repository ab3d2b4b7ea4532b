import { askList, reasonOf, setText, whileBusy } from '#core'
import { showFieldError, showFieldMissing } from '#morvane'
import { Picker, Questions } from '../controls/kit'
import { inputOf, typedIn } from '../controls/parts'
import { isHeldBack } from '../orders/notice'
import { refuseAt } from './identity'
import { inWords, tell } from './tell'

interface Question {
  readonly val: string
  readonly desc: string
}
export interface Answered extends Question {
  readonly answer: string
}
interface RoundRules {
  /** The ids that `QuestionFields` has. */
  readonly question: string
  readonly answer: string
  /** How a question is written after its first letter. */
  readonly letters: 'lower' | 'upper'
  /** The message whose text says that the answer is missing. */
  readonly missing: string
}
export const questionCount = 3

/** Three different security questions of the bank's list, each with the customer's answer, one after the other. */
export class QuestionRound {
  readonly picker: Picker<Question>
  readonly #asking: Questions
  #all: readonly Question[] = []
  /** By their places, with those to which the customer will come again. */
  #answers: readonly Answered[] = []
  #at = 0
  #coming = Promise.resolve()

  constructor(private readonly rules: RoundRules) {
    this.picker = new Picker(rules.question)
    this.#asking = new Questions(rules.question)
  }

  /** All before the question on show. */
  get given(): readonly Answered[] {
    return this.#answers.slice(0, this.#at)
  }

  /** Fetches the questions, and begins with the first. An answer that is typed meanwhile stays. */
  start(): Promise<void> {
    this.#coming = this.#fetch()
    return this.#coming
  }

  async #fetch(): Promise<void> {
    this.picker.wait()
    const list = await this.#asking.askBeside(() => askList('getsecurityQuestsDb'))
    if (!list) return
    this.#all = list.rows.flatMap(({ id, question }) =>
      id && question ? [{ val: id, desc: this.#written(question) }] : [],
    )
    this.forget()
    if (this.#all.length >= questionCount) return this.#offer()
    this.picker.fail()
    await tell(inWords(reasonOf(list.errors)))
  }

  startAnew(): void {
    this.forget()
    this.#offer()
    this.#showAnswer()
  }

  forget(): void {
    this.#answers = []
    this.#at = 0
  }

  /** For another customer. */
  empty(): void {
    this.forget()
    this.#showAnswer()
  }

  /** The question on show with what is typed, or nothing: then the customer has been told. */
  current(): Answered | undefined {
    const { answer: field, missing } = this.rules
    const question = this.picker.check()
    const answer = typedIn(field)
    const isAnswered = answer !== '' && answer !== '91'
    if (isAnswered && isHeldBack()) return undefined
    if (question && isAnswered) return { ...question, answer }
    if (!isAnswered) showFieldMissing(field)
    return refuseAt([`${this.rules.question}_opener`, field], { code: 'BA-COM-ERROR', text: missing })
  }

  /** Keeps the answer and offers the questions that are left. Who is faster than the first question waits for it. */
  async next(): Promise<void> {
    await whileBusy(() => this.#coming)
    if (!this.#asking.isOnShow) return
    const answered = this.#at < questionCount && this.current()
    if (!answered) return
    this.#keep(answered)
    this.#at += 1
    if (this.#at < questionCount) this.#offer()
    this.#showAnswer()
    if (this.#at < questionCount) this.#leadToAnswer()
  }

  /** The customer would rather answer another question than the one that is offered. */
  take(row: HTMLElement): void {
    this.picker.take(row)
    this.#leadToAnswer()
  }

  /** At the list of questions, whatever is typed would choose another one. */
  #leadToAnswer(): void {
    inputOf(this.rules.answer).focus()
  }

  /** To the question before, with its answer. False: this is the first. */
  back(): boolean {
    if (!this.#at) return false
    const { chosen } = this.picker
    if (chosen && this.#at < questionCount) this.#keep({ ...chosen, answer: typedIn(this.rules.answer) })
    this.#at -= 1
    this.#offer()
    this.#showAnswer()
    return true
  }

  #keep(answered: Answered): void {
    this.#answers = Object.assign([...this.#answers], { [this.#at]: answered })
  }

  #showAnswer(): void {
    const { answer } = this.rules
    const kept = this.#answers[this.#at]
    inputOf(answer).value = kept?.val === this.picker.chosen?.val ? (kept?.answer ?? '') : ''
    showFieldError(answer, '')
  }

  #offer(): void {
    const { question } = this.rules
    const left = this.#all.filter(({ val }) => !this.given.some((given) => given.val === val))
    this.picker.show(left)
    this.picker.choose(left.find(({ val }) => val === this.#answers[this.#at]?.val) ?? left[0])
    setText(`${question}_number`, String(this.#at + 1))
  }

  #written(question: string): string {
    const rest = question.slice(1)
    return question.charAt(0) + (this.rules.letters === 'lower' ? rest.toLowerCase() : rest.toUpperCase())
  }
}

/** What `QuestionFields` calls; for the table of its screen. */
export const questionOps = (
  round: () => QuestionRound,
): { getsecurityQuestsDb: () => void; openList: () => void; dropChoose: (row: HTMLElement) => void } => ({
  getsecurityQuestsDb: () => void round().start(),
  openList: () => round().picker.open(),
  dropChoose: (row) => round().take(row),
})
