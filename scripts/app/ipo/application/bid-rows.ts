/*
 * Keeps a form's bid inputs in step with the rules for its category. The inputs themselves hold
 * the state: `read` takes their text afresh each time, and the first filling, typing and leaving a
 * row all end in `#paint`, which derives the cut-off locks, the row values and the amount to
 * block. The arithmetic and the refusals come from bids.ts.
 */
import { setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { inputOf, takeDigits } from '../../shared/controls/parts'
import { rupees, typedAmount } from '../../shared/money/rupees'
import { markProblems } from '../../shared/orders/kit'
import { type BidEntry, bidOf, type BidRules, fieldOf, heldBid, type Limit, rowProblem } from './bids'
import { mayBidAtCutOff } from './categories'

const rows = [0, 1, 2]

/** The three bids of one application, with their values and the amount that they would block. */
export class BidRows {
  constructor(
    private readonly rules: BidRules,
    private readonly limits: readonly Limit[],
    entries: readonly BidEntry[] = [],
  ) {
    const hasCutOff = mayBidAtCutOff(rules.category)
    setShown('ipobidnote_ctrl_div', hasCutOff)
    for (const row of rows) {
      setShown(`${fieldOf(row, 'checkbox')}_ctrl_grp_div`, hasCutOff)
      // A stored tick is dropped when the category may not bid at cut-off, since a hidden ticked
      // box would still lock the row's price.
      inputOf(fieldOf(row, 'checkbox')).checked = hasCutOff && entries[row]?.isAtCutOff === true
      this.#write(fieldOf(row, 'Noofshares'), entries[row]?.shares)
      this.#write(fieldOf(row, 'price'), entries[row]?.price)
    }
    this.#paint()
  }

  read(): BidEntry[] {
    return rows.map((row) => ({
      shares: inputOf(fieldOf(row, 'Noofshares')).value,
      price: inputOf(fieldOf(row, 'price')).value,
      isAtCutOff: inputOf(fieldOf(row, 'checkbox')).checked,
    }))
  }

  typed(field: HTMLInputElement): void {
    if (field.id.endsWith('price')) morvane.app.AmountValidation(field)
    else takeDigits(field)
    this.#paint()
  }

  sharesLeft(row: number): void {
    const field = inputOf(fieldOf(row, 'Noofshares'))
    // "007" becomes "7", while a lone "0" stays, because a digit must follow the zeros that go.
    field.value = field.value.replace(/^0+(?=\d)/, '')
    this.check(row)
  }

  /** Says what is wrong with a row that the customer has left. */
  check(row: number): void {
    // Painting first puts the cut-off price into a ticked row, so the check below reads that price
    // and not an older one.
    this.#paint()
    const problem = rowProblem(this.read()[row]!, row, this.rules, this.limits)
    for (const part of ['Noofshares', 'price'] as const) showFieldError(fieldOf(row, part), '')
    if (problem) void markProblems([problem])
    this.#paint()
  }

  #write(id: string, text = ''): void {
    inputOf(id).value = text
    showFieldError(id, '')
  }

  /** At most one row is at the cut-off price. */
  #paint(): void {
    const entries = this.read()
    const isTaken = entries.some(({ isAtCutOff }) => isAtCutOff)
    const bids = entries.map((entry) => bidOf(entry, this.rules))
    for (const [row, { isAtCutOff }] of entries.entries()) {
      const price = inputOf(fieldOf(row, 'price'))
      // The ticked box stays enabled so that it can be unticked, which frees the others.
      inputOf(fieldOf(row, 'checkbox')).disabled = isTaken && !isAtCutOff
      price.readOnly = isAtCutOff
      if (isAtCutOff) price.value = typedAmount(this.rules.band.maxRange)
      setText(fieldOf(row, 'value'), bids[row] ? rupees(bids[row].value) : '')
    }
    // Rows worth Rs 950 and Rs 1,900 show Rs 1,900, not their sum; with no complete bid it shows
    // zero.
    setText('maxbidval', rupees(heldBid(bids.flatMap((bid) => bid ?? []))?.value ?? 0))
  }
}
