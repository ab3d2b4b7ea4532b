import { type Factor, receiptStamp, setShown, setText } from '#core'
import { markStep } from '#morvane'
import { showFacts } from '../controls/kit'
import { showOnly } from '../controls/stages'
import { offerSignOff } from '../orders/offer'
import type { RequestPlaces } from './contract'
import { markedSteps, requestPlaces } from './places'

/** The page of a request: which step is on show, and what it says of the order. */
export class RequestView {
  readonly places: ReturnType<typeof requestPlaces>
  readonly #page: HTMLElement
  #step: string

  constructor(own?: Partial<RequestPlaces>) {
    this.places = requestPlaces(lmobile, own)
    this.#step = this.places.form
    // On the web the nearest whole page is the landing, which stays when the customer goes elsewhere.
    this.#page = document.getElementById(this.#step)!.closest('[id^="scr_"]')!
  }

  /** The customer has not gone to another screen meanwhile. */
  get isOpen(): boolean {
    return this.#page.isConnected
  }

  isAt(step: 'form' | 'confirm' | 'extra'): boolean {
    return this.isOpen && this.#step === (step === 'extra' ? this.places.extra?.id : this.places[step])
  }

  /** Any `Step` of the page, by its id. */
  show(step: string): void {
    if (!this.isOpen || step === this.#step) return
    const before = this.#step
    this.#step = step
    const mark = markedSteps(this.places).indexOf(step)
    setShown('requestSteps', mark >= 0)
    if (mark >= 0) markStep('requestSteps', mark)
    showOnly([before, step], step)
  }

  offer(factor: Factor): void {
    offerSignOff(factor)
    this.show(this.places.confirm)
  }

  describe(facts: Readonly<Record<string, string>>): void {
    showFacts(this.#page, facts)
  }

  stamp(): void {
    setText(this.places.time, receiptStamp())
  }
}
