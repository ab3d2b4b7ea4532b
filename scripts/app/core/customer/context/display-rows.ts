/*
 * Turns account and deposit records into rows ready to show. `accountRows` and `depositRows` build
 * a list afresh, and when there are records they put a totals row first, whose number is the empty
 * string. `withBalances` takes account rows built earlier and replaces their balances alone,
 * telling the totals row from the others by that empty number.
 */
import { daysBetween, shownDay } from '../../bank/days/days'
import { groupedAsGiven, readPaise } from '../../page/formats/money'
import { fullProductName, productCode, productName } from './accounts'
import type { AccountRecord, AccountRow, DepositRow, FamilyTotal } from './contract'
import { bankTime } from '../../page/formats/bank-time'

type Amount = number | string | null | undefined
/** A balance below zero is shown as none. */
const notNegative = (amount: Amount): string => ((readPaise(amount) ?? 0) > 0 ? groupedAsGiven(amount) : '0.00')

/** The rows of a savings or current list, the totals first. No accounts, no rows. */
export function accountRows(
  category: AccountRow['category'],
  accounts: readonly AccountRecord[],
  { balance }: Partial<FamilyTotal>,
  Name: string,
): AccountRow[] {
  if (!accounts.length) return []
  const total = groupedAsGiven(balance)
  return [
    { accNum: '', AvailBal: total, accAvailBal: total, Name, category },
    ...accounts.map((account): AccountRow => ({
      accNum: account.acctId,
      ...balancesOf(account),
      Name,
      holdFunds: '0.00',
      category,
      prodNum: productCode(account),
      prodName: productName(account),
      acType: `${fullProductName(account)} / ${account.custRltnsp}`,
    })),
  ]
}

/**
 * Shared by `accountRows` and `withBalances`, so a renewed row gets the same four fields as a new
 * one. The net balance and uncleared funds pass through `notNegative`, so a net balance of -250
 * shows as 0.00; the available balance is grouped as it came, without that floor.
 */
const balancesOf = (account: AccountRecord): Pick<AccountRow, 'AvailBal' | 'accAvailBal' | 'accBal' | 'uncFunds'> => {
  const available = groupedAsGiven(account.avlBal)
  return {
    AvailBal: available,
    accAvailBal: available,
    accBal: notNegative(account.netBalance),
    uncFunds: notNegative(account.unclearFunds),
  }
}

/** The same rows with the balances that the customer context holds now. */
export function withBalances(
  rows: readonly AccountRow[],
  accounts: readonly AccountRecord[],
  { balance }: Partial<FamilyTotal>,
): AccountRow[] {
  // Without a family total the spread adds nothing, so the totals row keeps the amounts it had.
  const total = balance === undefined ? {} : { AvailBal: groupedAsGiven(balance), accAvailBal: groupedAsGiven(balance) }
  return rows.map((row) => {
    if (!row.accNum) return { ...row, ...total }
    const account = accounts.find(({ acctId }) => acctId === row.accNum)
    // A row whose account is no longer among the records stays as it was; rows are neither dropped
    // nor added here.
    return account ? { ...row, ...balancesOf(account) } : row
  })
}

/**
 * Unlike `accountRows`, an empty list gives one row with an empty number, not an empty array.
 * `kinds` translates the account type, and a type it lacks is shown as it came. `today` is taken
 * anew at each call unless the caller passes one.
 */
export function depositRows(
  deposits: readonly AccountRecord[],
  { balance }: Partial<FamilyTotal>,
  name: string,
  kinds: Readonly<Record<string, string>>,
  today = bankTime(),
): DepositRow[] {
  if (!deposits.length) return [{ Accum: '' }]
  return [
    { Accum: '', availbal: groupedAsGiven(balance), name },
    ...deposits.map(
      ({
        acctId,
        avlBal,
        custName = '',
        acctTp,
        vluDt = '',
        mtrtyDt = '',
        rltnDt,
        acctOpngDt,
        ...rest
      }): DepositRow => ({
        Accum: acctId,
        availbal: groupedAsGiven(avlBal),
        name: custName,
        acctTp: kinds[acctTp] ?? acctTp,
        mtrtyDt: shownDay(mtrtyDt),
        vluDt: shownDay(vluDt),
        rltnDt: shownDay(rltnDt),
        acctOpngDt: shownDay(acctOpngDt),
        totalDays: knownDays(vluDt, mtrtyDt),
        numOfDays: knownDays(today, mtrtyDt),
        ...copied(rest),
      }),
    ),
  ]
}

/** No number where the bank names no day. */
function knownDays(from: string | Date, to: string): number | undefined {
  const days = daysBetween(from, to)
  return Number.isNaN(days) ? undefined : days
}

/**
 * These fields go into the row unchanged. They are spread last, so a name added here that
 * `depositRows` also works out would overwrite the worked-out value.
 */
const copiedFields = [
  'crncyCd',
  'brnchId',
  'prdNm',
  'crntSts',
  'custRltnsp',
  'clsfctn',
  'sfDpstBxID',
  'tnrInMnth',
  'brnchNm',
  'depCdNb',
] as const
const copied = (deposit: Partial<AccountRecord>): Partial<DepositRow> =>
  Object.fromEntries(copiedFields.map((field) => [field, deposit[field]]))
