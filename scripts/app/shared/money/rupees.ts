import { formatPaise, type Paise, plainPaise, readPaise, readText, type ReplyText } from '#core'

/** ₹2,500.00 */
export const rupees = (amount: Paise): string => `₹${formatPaise(amount)}`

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

/** What an account has to spend, as the lists of accounts show it. */
export const availableRupees = ({ avlBal }: { readonly avlBal: string | number }): string =>
  rupees(readPaise(avlBal) ?? 0)
