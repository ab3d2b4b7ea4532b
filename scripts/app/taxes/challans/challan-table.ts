import { countryPrefix, isNoMobile, type Paise } from '#core'
import { leastOfRtgs, paiseOf } from '../challan'
import type { ChallanEntry } from '../contract'

const mostRows = 25
const blank: ChallanEntry = { cpin: '', amount: '', mobile: countryPrefix, email: '' }

export const isTooSmallForRtgs = (challan: Pick<ChallanEntry, 'amount'>): boolean =>
  challan.amount !== '' && paiseOf(challan) < leastOfRtgs

/** The challans of one payment. A row is known by itself, never by its number; count and total follow from the rows. */
export class ChallanTable {
  #rows: ChallanEntry[] = [{ ...blank }]

  get rows(): readonly ChallanEntry[] {
    return this.#rows
  }

  get count(): number {
    return this.#rows.filter(paiseOf).length
  }

  get total(): Paise {
    return this.#rows.reduce((sum, row) => sum + paiseOf(row), 0)
  }

  holds(cpin: string): boolean {
    return this.#rows.some((row) => row.cpin === cpin)
  }

  add(): boolean {
    if (this.#rows.length >= mostRows) return false
    this.#rows.push({ ...blank })
    return true
  }

  /** The last row stays. */
  remove(row: ChallanEntry): boolean {
    if (this.#rows.length === 1) return false
    this.#rows = this.#rows.filter((other) => other !== row)
    return true
  }

  emptySmallRows(): void {
    for (const row of this.#rows.filter(isTooSmallForRtgs)) Object.assign(row, blank)
  }

  /** Mobile number and address of the row above, if that has both. */
  contactAbove(row: ChallanEntry): Pick<ChallanEntry, 'mobile' | 'email'> | undefined {
    const { mobile, email } = this.#rows[this.#rows.indexOf(row) - 1] ?? blank
    return email && !isNoMobile(mobile) ? { mobile, email } : undefined
  }
}
