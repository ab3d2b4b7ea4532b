import { differenceInCalendarMonths, format } from 'date-fns'
import { type AccountRecord, daysBetween, namedDay, readBankDay } from '#core'
import type { Days } from '../../shared/controls/kit'

export const isoDay = (date: Date): string => format(date, 'yyyy-MM-dd')

/** Months of the calendar; the days play no part. */
function monthDiff(from?: string, to?: string): number {
  const [first, last] = [readBankDay(from), readBankDay(to)]
  return first && last ? Math.max(0, differenceInCalendarMonths(last, first)) : 0
}

export const isClosed = ({ crntStsDesc = '' }: AccountRecord): boolean => /CLOSED/i.test(crntStsDesc)

/** A recurring deposit as the bank is asked about it. */
export const requestRow = (deposit: AccountRecord, depSts: string, taxWaiver?: string): object => ({
  accountNo: deposit.acctId,
  accounttype: deposit.acctTp,
  avlBal: deposit.avlBal,
  acctOpngDt: namedDay(deposit.vluDt),
  mtrtyDt: deposit.mtrtyDt ? namedDay(deposit.mtrtyDt) : '-',
  tnrInMnth: monthDiff(deposit.vluDt, deposit.mtrtyDt),
  depositNo: '',
  taxWaiver,
  currency: deposit.curShrtNm === '₹' ? 'INR' : deposit.curShrtNm,
  depSts,
  depProduct: deposit.prdNm.split('-')[1] ?? '',
})

/** From which day to which no tax is deducted, by account. */
export type Waivers = ReadonlyMap<string, readonly [from: string, to: string]>

/** Deposits that are closed, or whose state is not known, are left out. */
export const parseDepositDataForSever = (deposits: readonly AccountRecord[], waivers?: Waivers): object[] =>
  deposits
    .filter((deposit) => deposit.crntStsDesc && !isClosed(deposit))
    .map((deposit) => requestRow(deposit, 'Active', waivers?.get(deposit.acctId)?.join('\n     to\n') ?? 'Not Availed'))

export const begunWithin = (deposits: readonly AccountRecord[], { from, to }: Days): AccountRecord[] =>
  deposits.filter(({ vluDt = '' }) => daysBetween(from, vluDt) >= 0 && daysBetween(vluDt, to) >= 0)

const fates: Readonly<Record<string, string>> = { 0: 'paid', 1: 'paid', 2: 'renewed', 3: 'renewed' }
const instructions: Readonly<Record<string, string>> = {
  'paid paid': 'LIT_DEP_REDEEM_ALL',
  'paid renewed': 'LIT_DEP_RENEW_PRINCIPAL',
  'renewed renewed': 'LIT_DEP_RENEW_ALL',
  'renewed paid': 'LIT_DEP_RENEW_INTEREST',
}
/** The literals for what the bank says of a fixed deposit, in English. */
export const wordedInstructions: Readonly<Record<string, string>> = {
  'Redeem Principal & Interest': 'LIT_DEP_REDEEM_ALL',
  'Auto Renew Principal & Redeem Interest': 'LIT_DEP_RENEW_PRINCIPAL',
  'Auto Renew Principal & Interest': 'LIT_DEP_RENEW_ALL',
  'Auto Renew Interest & Redeem Principal': 'LIT_DEP_RENEW_INTEREST',
}
/** The literal that words the options for interest (type 1) and principal (type 2). One alone holds for both. */
export function getMaturityIns(payouts: readonly (readonly [type: string, option: string])[]): string | undefined {
  const options = new Map(payouts)
  const [interest, principal] = [options.get('1') ?? options.get('2'), options.get('2') ?? options.get('1')]
  return instructions[`${fates[interest ?? '']} ${fates[principal ?? '']}`]
}
