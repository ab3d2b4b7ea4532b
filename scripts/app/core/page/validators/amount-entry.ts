import { takeAmount } from '../formats/amount-field'
import { editedAmount, shownAmount } from '../formats/money'
import { cameAtOnce, correct, withoutZeros } from './typing'

/** An amount field while the customer fills it. What is no amount stays: the field says so once it is left. */
export function filterAmount(field: HTMLInputElement, event?: Event): void {
  const isAtOnce = cameAtOnce(event) && shownAmount(field.value) !== ''
  if (isAtOnce && field !== document.activeElement) takeAmount(field)
  // Digits and points stay as they came, so that typing can go on behind them.
  else correct(field, isAtOnce && !/^[\d.]*$/.test(field.value) ? editedAmount : withoutZeros)
}
