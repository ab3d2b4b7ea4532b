import { entryIn } from '#core'
import { focusFirstRefused, showFieldError } from '#morvane'
import { inputOf } from '../controls/parts'
import { Questions } from '../controls/questions'
import { markProblems } from '../orders/notice'
import type { Places } from './places'

interface PincodeRules {
  /** The id of its field. */
  readonly field: string
  /** What the address master says. Nothing when it did not answer. */
  readonly ask: (pincode: string) => Promise<Places | undefined>
  readonly show: (places: Places) => void
  /** What the field says of a pincode that nobody knows, of one that was taken away, and of one with too few digits. */
  readonly says: { readonly unknown: string; readonly none?: string; readonly short?: string }
}
const nowhere: Places = { states: [], cities: [] }

/** State and city always belong to the pincode that stands in its field. What was not answered is asked again. */
export class Pincode {
  readonly #questions: Questions
  #asked = ''
  #answer: Promise<boolean> = Promise.resolve(true)
  #isTouched = false

  constructor(private readonly rules: PincodeRules) {
    this.#questions = new Questions(rules.field)
  }

  typed(): void {
    this.#isTouched = true
    if (this.#entry !== this.#asked) this.forget()
    if (/^\d{6}$/.test(this.#entry)) void this.lookUp()
  }

  /** Answers false when the bank could not be asked. */
  async left(): Promise<boolean> {
    const { none, short } = this.rules.says
    const [entry, isTouched] = [this.#entry, this.#isTouched]
    this.#isTouched = false
    if (!entry) return isTouched && none ? this.#refuse(none) : true
    return short && !/^\d{6}$/.test(entry) ? this.#refuse(short) : this.lookUp()
  }

  /** The same. Whoever asks while an answer is on its way gets that one. */
  lookUp(): Promise<boolean> {
    const pincode = this.#entry
    if (pincode && pincode === this.#asked) return this.#answer
    this.forget()
    showFieldError(this.rules.field, '')
    this.#asked = pincode
    this.#answer = pincode ? this.#ask(pincode) : Promise.resolve(true)
    return this.#answer
  }

  /** For a form that goes on without its places: they are asked for once more, and the page leads to the field. */
  async isAnswered(): Promise<boolean> {
    const isAnswered = await this.lookUp()
    if (!isAnswered) focusFirstRefused([this.rules.field])
    return isAnswered
  }

  /** Its places stand there already. */
  know(): void {
    this.#asked = this.#entry
    this.#answer = Promise.resolve(true)
  }

  forget(): void {
    this.#asked = ''
    this.#questions.withdraw()
    this.rules.show(nowhere)
  }

  get #entry(): string {
    return entryIn(inputOf(this.rules.field))
  }

  async #ask(pincode: string): Promise<boolean> {
    const answer = await this.#questions.ask(async () => ({ places: await this.rules.ask(pincode) }))
    if (!answer) return true
    const { places } = answer
    if (places?.cities.length) this.#found(places)
    else await this.#refuse(places ? this.rules.says.unknown : 'PINCODE_UNANSWERED')
    if (!places) this.#asked = ''
    return places !== undefined
  }

  /** What the field said of an earlier try is over. */
  #found(places: Places): void {
    showFieldError(this.rules.field, '')
    this.rules.show(places)
  }

  async #refuse(text: string): Promise<true> {
    await markProblems([{ code: 'BA-COM-ERROR', text, fields: [this.rules.field] }])
    return true
  }
}
