import { formatPaise, type Paise, readPaise } from '#core'

/** ₹2,500.00 */
export const rupees = (amount: Paise): string => `₹${formatPaise(amount)}`

/** ₹2,500, with paise only where there are some. */
export const shortRupees = (amount: Paise): string => rupees(amount).replace(/\.00$/, '')

/** What an account has to spend, as the lists of accounts show it. */
export const availableRupees = ({ avlBal }: { readonly avlBal: string | number }): string =>
  rupees(readPaise(avlBal) ?? 0)
