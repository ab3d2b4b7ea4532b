import { Refusal } from '../wire'
import type { Account } from './customer'

/** Rupees as the app sends them ("2,500.00", 2500) in whole paise. Anything but a plain positive amount is refused. */
export function paise(amount: unknown): number {
  const text = String(amount).trim()
  if (!/^(\d{1,15}|\d{1,3}(,\d{2,3})*,\d{3})(\.\d{1,2})?$/.test(text))
    throw new Refusal('BANK-AMOUNT', `Not an amount: ${text}`)
  const [whole = '0', fraction = ''] = text.replaceAll(',', '').split('.')
  return Number(whole) * 100 + Number(fraction.padEnd(2, '0'))
}
/** An amount of the sample data, in whole paise. */
export const rupees = (amount: number): number => Math.round(amount * 100)
/** Whole paise as the bank writes them: "2500.00". */
export const plain = (amount: number): string =>
  `${amount < 0 ? '-' : ''}${Math.trunc(Math.abs(amount) / 100)}.${String(Math.abs(amount) % 100).padStart(2, '0')}`

function enter(account: Account, amount: number, description: string, reference: string): void {
  account.balance += amount
  account.entries.unshift({ date: new Date(), amount, description, reference, balance: account.balance })
}

/** Moves money: gone here and there there, with one reference on both sides. Money for another bank just leaves. */
export function move(
  from: Account,
  to: Account | undefined,
  amount: number,
  description: string,
  reference = `HLV${Date.now()}${Math.floor(Math.random() * 900 + 100)}`,
): string {
  if (amount <= 0) throw new Refusal('BANK-AMOUNT', 'The amount must be above zero')
  if (amount > from.balance - from.hold) throw new Refusal('BANK-BALANCE', 'Insufficient funds in the debit account.')
  enter(from, -amount, description, reference)
  if (to) enter(to, amount, description, reference)
  return reference
}
