import { formatPaise, type Paise, readPaise } from '#core'
import { focusFirstRefused, showFieldError, startRangeSlider } from '#morvane'
import { shortRupees } from '../shared/money/rupees'
import { isHeldBack, markProblems, type Problem } from '../shared/orders/kit'
import { reversedAmounts } from '../shared/statements/reversed-amounts'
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
    const changed = (): void => {
      const reversed = this.#reversed()
      void markProblems(reversed)
      if (!reversed.length) slider.set(...this.amounts)
    }
    for (const field of this.#fields) field.addEventListener('change', changed)
    this.#write(0, sliderEnd)
  }

  get amounts(): [least: Paise, most: Paise] {
    const [least = 0, most = sliderEnd] = this.#fields.map(({ value }) => readPaise(value))
    return [least, most]
  }

  /** Whether it can be searched for. An empty field says so, and so do amounts in the wrong order. */
  check(): boolean {
    const isFilled = morvane.app.performValidation(this.#fields.map(({ id }) => id))
    if (!isFilled) focusFirstRefused()
    return isFilled && !isHeldBack(this.#reversed())
  }

  /** Neither nothing nor the slider's end is an upper bound. */
  #reversed(): Problem[] {
    const [least, most] = this.amounts
    const fields = this.#fields.map(({ id }) => id)
    return most === 0 || most === sliderEnd ? [] : reversedAmounts([least, most], fields)
  }

  #write(...amounts: Paise[]): void {
    this.#fields.forEach((field, at) => {
      field.value = formatPaise(amounts[at]!)
      showFieldError(field.id, '')
    })
  }
}
