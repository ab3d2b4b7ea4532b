import { readPaise, setShown } from '#core'
import { wholeRupees } from '../shared/cards/kit'
import { Slider } from '../shared/controls/kit'
import type { LimitKind } from './limit-model'
import { limitIds } from './places'

/** One limit: a slider with its field, or the list that a partner's customers get. */
export class LimitControl {
  readonly #sliderId: string
  readonly #slider: Slider
  readonly #list: HTMLSelectElement

  constructor(kind: LimitKind) {
    const { web, phone, list } = limitIds[kind]
    this.#sliderId = lmobile ? phone : web
    this.#slider = new Slider(this.#sliderId)
    this.#list = document.querySelector(`#${list}`)!
  }

  get rupees(): string {
    return FENLOCust ? this.#list.value : String((this.#slider.amount ?? 0) / 100)
  }

  /** The current limit stands until the customer changes it, also where the bank no longer offers it. */
  set(allowed: readonly string[], current: string): void {
    const amounts = [...new Set([...allowed, current])].sort((one, other) => Number(one) - Number(other))
    this.#slider.set({ allowed: allowed.map((amount) => readPaise(amount)!) }, readPaise(current))
    this.#list.replaceChildren(...amounts.map((amount) => new Option(wholeRupees(amount), amount)))
    this.#list.value = current
    setShown(`${this.#sliderId}_ctrl_grp_div`, !FENLOCust)
    setShown(`${this.#list.id}_ctrl_grp_div`, FENLOCust)
  }

  setEnabled(isEnabled: boolean): void {
    this.#slider.setEnabled(isEnabled)
    this.#list.disabled = !isEnabled
  }
}
