import { messageText, setShown } from '#core'
import { showFieldError, showFieldMissing } from '#morvane'
import { byId } from '../shared/controls/parts'
import { type Authenticator, faultOf, fittingValue } from './billers'

/** The fields in which the customer answers a biller. Field n is typed at `<stem>n`, or chosen at `<stem>nd`. */
export class AuthenticatorFields {
  #asks: readonly Authenticator[] = []

  constructor(
    readonly stem: string,
    readonly count: number,
  ) {}

  /** One value a field of the page, empty where the biller asks nothing. */
  get values(): string[] {
    return Array.from({ length: this.count }, (_, at) => (this.#asks[at] ? this.#valueAt(at) : ''))
  }

  /** Nothing of the biller before stays: no value, no mark, no rule. */
  show(asks: readonly Authenticator[]): void {
    this.#asks = asks
    for (let at = 0; at < this.count; at += 1) {
      const asked = asks[at]
      const control = asked && (asked.label || asked.isNeeded) ? this.#controlAt(at) : undefined
      for (const id of [`${this.stem}${at + 1}`, `${this.stem}${at + 1}d`]) {
        setShown(`${id}_ctrl_grp_div`, id === control?.id)
        showFieldError(id, '')
      }
      if (asked) setUp(this.#controlAt(at), asked)
    }
  }

  /** Says at every field what is wrong with it. Answers their ids. */
  check(): readonly string[] {
    return this.#asks.flatMap((_asked, at) => this.#checkAt(at)?.id ?? [])
  }

  /** The biller's words for a value that was just typed, if it cannot take that. */
  refusalOf(field: HTMLInputElement): string | undefined {
    const at = this.#asks.findIndex((_asked, place) => this.#controlAt(place) === field)
    return at >= 0 && field.value.trim() ? this.#checkAt(at)?.words : undefined
  }

  #checkAt(at: number): { id: string; words: string } | undefined {
    const asked = this.#asks[at]!
    const { id } = this.#controlAt(at)
    const fault = faultOf(asked, this.#valueAt(at))
    const words = asked.message || messageText('BILLER-VALUE-REFUSED')
    if (fault === 'missing') showFieldMissing(id)
    else showFieldError(id, fault ? words : '')
    return fault && { id, words }
  }

  #valueAt(at: number): string {
    return fittingValue(this.#asks[at]!, this.#controlAt(at).value.trim())
  }

  #controlAt(at: number): HTMLInputElement | HTMLSelectElement {
    return byId(`${this.stem}${at + 1}${this.#asks[at]?.options ? 'd' : ''}`)
  }
}

function setUp(control: HTMLInputElement | HTMLSelectElement, asked: Authenticator): void {
  const label = byId(`${control.id}_lbl`)
  label.firstChild!.textContent = asked.label
  label.classList.toggle('irequired', asked.isNeeded)
  control.name = asked.isNeeded ? 'Mandatory' : ''
  if (control instanceof HTMLSelectElement) {
    const prompt = new Option(control.options[0]!.text, '')
    control.replaceChildren(prompt, ...(asked.options ?? []).map((option) => new Option(option, option)))
  } else {
    control.type = asked.isNumber ? 'tel' : 'text'
    // Whatever has a pattern is some number of the customer's there, be it with letters.
    if (asked.pattern) control.dataset.reads = 'exact code'
    else delete control.dataset.reads
  }
  control.value = asked.preset ?? ''
}
