/*
 * Decides whether one quick transfer may go ahead. The bank's switches are looked at first, then
 * the amount is held against the customer's limit. Either check throws a `Refusal`, so a plain
 * return means the transfer may proceed.
 */
import type { Context } from '../bank'
import { Refusal } from '../wire'
import { rupees } from './money'
import { bankHas } from './records'

export type QuickService = 'neftRtgsScheduler' | 'IMPS' | 'IMPSMMID' | 'IntraTransfer'
declare global {
  interface BankRecords {
    /** Which quick transfers the bank takes. `other` closes all three to other banks at once. */
    readonly quickOpen: Record<QuickService | 'other', boolean>
  }
}
bankHas('quickOpen', () => ({ other: true, neftRtgsScheduler: true, IMPS: true, IMPSMMID: true, IntraTransfer: true }))

/** The most of one quick transfer, in rupees. */
export const quickLimits = { usual: 1_00_000, minor: 5_000 }

/**
 * Only the exact string 'True' counts; a boolean true or 'true' does not.
 */
export const isQuick = (body: object): boolean =>
  'isItQuickFundTransfer' in body && body.isItQuickFundTransfer === 'True'

export function checkQuick(service: QuickService, amount: number, context: Context): void {
  const { quickOpen } = context.bank.records
  // Transfers inside the bank heed their own switch alone; the rest need `other` open as well.
  if (!quickOpen[service] || (service !== 'IntraTransfer' && !quickOpen.other))
    throw new Refusal('HB-029', 'This kind of quick transfer is closed at present.')
  const most = quickLimits[context.customer.traits.minorProduct ? 'minor' : 'usual']
  // An amount of exactly the limit still passes.
  if (amount > rupees(most))
    throw new Refusal('LIMIT-EXD', `A quick transfer can be ₹${most.toLocaleString('en-IN')} at most.`)
}
