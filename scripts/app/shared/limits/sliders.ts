import { Slider } from '../controls/kit'
import type { Limits, ModeLimits } from './contract'

/** The three limits of a mode, each within the bank's bounds. The least of a transfer is the bank's alone. */
export class LimitSliders {
  readonly #least = new Slider('tbUserlvlTxnLimit__txn_min_lmt')
  readonly #most = new Slider('tbUserlvlTxnLimit__txn_max_lmt')
  readonly #daily = new Slider('tbUserlvlTxnLimit__daily_lmt')

  get wanted(): Limits {
    return { least: this.#least.amount ?? 0, most: this.#most.amount ?? 0, daily: this.#daily.amount ?? 0 }
  }

  show({ bank, own }: ModeLimits): void {
    const set = (slider: Slider, name: keyof Limits): void =>
      slider.set({ min: bank.least, max: bank[name] }, Math.max(bank.least, Math.min(own[name], bank[name])))
    set(this.#least, 'least')
    set(this.#most, 'most')
    set(this.#daily, 'daily')
  }
}
