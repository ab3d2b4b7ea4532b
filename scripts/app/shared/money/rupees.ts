import { formatPaise, type Paise, plainPaise, readPaise, readText, type ReplyText } from '#core'

/** ₹2,500.00, or − ₹2,500.00 where an account is overdrawn. */
export const rupees = (amount: Paise): string => `${amount < 0 ? '−\u00a0' : ''}₹${formatPaise(Math.abs(amount))}`

/** 2,500, with paise only where there are some. */
export const shortAmount = (amount: Paise): string => formatPaise(amount).replace(/\.00$/, '')
/** ₹2,500 */
export const shortRupees = (amount: Paise): string => `₹${shortAmount(amount)}`
/** 2500, as amounts are typed. */
export const typedAmount = (amount: Paise): string => plainPaise(amount).replace(/\.00$/, '')

/** 2,500.00 in a line of a list. What the bank sent and is no amount stands as it came. */
export function amountIn(sent: ReplyText): string {
  const text = readText(sent)
  const amount = readPaise(text)
  return amount === undefined ? text : formatPaise(amount)
}

interface Spendable {
  /** The bank does not tell it of every account. */
  readonly avlBal?: string | number
}
/** What an account has to spend, or has left of it once `spent` is gone. Empty where nobody knows. */
export function availableRupees({ avlBal }: Spendable, spent: Paise = 0): string {
  const balance = readPaise(avlBal)
  return balance === undefined ? '' : rupees(balance - spent)
}
