import { formatPaise, type Paise, readPaise } from '#core'
import { focusFirstRefused, startRangeSlider } from '#morvane'
import { shortRupees } from '../shared/money/rupees'
import { sliderEnd } from './lines'

/** The phone's lowest and highest amount: two fields, and a slider that follows them and that they follow. */
export class AmountRange {
  readonly #fields = ['TH_minamt', 'TH_maxamt'].map((id) => document.getElementById(id) as HTMLInputElement)

  constructor() {
    const slider = startRangeSlider(document.getElementById('AmountSliderRow_sec_row_div')!, {
      min: 0,
      max: sliderEnd,
      step: 100,
      write: (paise) => `${shortRupees(paise)}${paise === sliderEnd ? '+' : ''}`,
      released: (least, most) => this.#write(least, most),
    })
    for (const field of this.#fields) field.addEventListener('change', () => slider.set(...this.amounts))
    this.#write(0, sliderEnd)
  }

  get amounts(): [least: Paise, most: Paise] {
    const [least = 0, most = sliderEnd] = this.#fields.map(({ value }) => readPaise(value))
    return [least, most]
  }

  /** An empty field says so. */
  isFilled(): boolean {
    const isFilled = morvane.app.performValidation(this.#fields.map(({ id }) => id))
    if (!isFilled) focusFirstRefused()
    return isFilled
  }

  #write(...amounts: Paise[]): void {
    this.#fields.forEach((field, at) => (field.value = formatPaise(amounts[at]!)))
  }
}
