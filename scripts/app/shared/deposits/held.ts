import { type AccountRecord, formatPaise, literal, otherHolder, readPaise, appDay, storedDeposits } from '#core'
import { joined } from '../accounts/own'
import { depositKey } from './chosen'

export const keyOf = ({ acctId, depCdNb }: AccountRecord): string => depositKey({ Accum: acctId, depCdNb })
export const isFixed = ({ acctTp }: AccountRecord): boolean => acctTp === 'TD'
export const kindName = (deposit: AccountRecord): string => literal(isFixed(deposit) ? 'LIT_TD' : 'LIT_RD')
/** A recurring deposit is alone in its account. */
export const shownNumber = (deposit: AccountRecord): string => (isFixed(deposit) ? keyOf(deposit) : deposit.acctId)
export const balanceOf = ({ avlBal }: AccountRecord): number => readPaise(avlBal) ?? 0
export const displayRowOf = (deposit: AccountRecord): ReturnType<typeof storedDeposits>[number] | undefined =>
  storedDeposits().find((row) => depositKey(row) === keyOf(deposit))

/** A line of a list to choose from. */
export interface DepositChoice {
  readonly acctId: string
  readonly note: string
  readonly deposit: AccountRecord
}
/** What tells it from the others: whose it is, if not the customer's, its amount and its end. */
export const depositTerms = (deposit: AccountRecord): string =>
  joined(otherHolder(deposit), `₹${formatPaise(balanceOf(deposit))}`, appDay(deposit.mtrtyDt))
export const depositChoice = (deposit: AccountRecord): DepositChoice => ({
  acctId: shownNumber(deposit),
  note: `${kindName(deposit)} · ${depositTerms(deposit)}`,
  deposit,
})
