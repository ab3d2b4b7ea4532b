import { readPaise, type Paise } from '../../page/formats/money'
import type { AccountRecord, CustomerContext, CustomerSummary, FamilyTotal } from './contract'

const usable = ['3', '4', '6', '8', '16', '17']
const usableStates: Readonly<Record<string, readonly string[]>> = {
  SA: usable,
  CA: usable,
  RD: usable,
  TD: ['6', '8', '15'],
}
const closed = (deposit: AccountRecord): boolean => !deposit.dpstSts || deposit.dpstSts.toUpperCase().includes('CLOSED')

export const isUsable = (account: AccountRecord): boolean =>
  (usableStates[account.acctTp]?.includes(account.crntSts) ?? false) && !(account.acctTp === 'TD' && closed(account))

type Named = Partial<Pick<AccountRecord, 'prdNm'>>
const nameParts = ({ prdNm = '' }: Named): string[] => prdNm.split('-')
/** "1001-SAVINGS REGULAR-X" is product 1001, name "SAVINGS REGULAR", full name "SAVINGS REGULAR-X". */
export const productCode = (account: Named): string => nameParts(account)[0] ?? ''
export const productName = (account: Named): string => nameParts(account)[1] ?? ''
export const fullProductName = (account: Named): string => nameParts(account).slice(1).join('-')

/** Every account that the bank lists, closed ones and loans too. */
export const listedAccounts = ({ acctDtlsRp = [] }: CustomerSummary): AccountRecord[] =>
  acctDtlsRp.flatMap(({ acctAddtnlDtlsRp }) => acctAddtnlDtlsRp?.[0] ?? [])

/** Those that the customer holds alone come first; else they keep their order. */
export function soleFirst(accounts: readonly AccountRecord[]): AccountRecord[] {
  const isSole = ({ custRltnsp }: AccountRecord): boolean => custRltnsp === 'SOW'
  return [...accounts.filter(isSole), ...accounts.filter((account) => !isSole(account))]
}

type Lists = Pick<CustomerContext, 'SavingsAccount' | 'CurrentAccount' | 'TD' | 'RD' | 'Deposits'>

/** The usable accounts by family; the customer's very own savings accounts come first. */
export function accountLists(reply: CustomerSummary): Lists {
  const kept = listedAccounts(reply).filter(isUsable)
  const of = (...types: readonly string[]): AccountRecord[] => kept.filter(({ acctTp }) => types.includes(acctTp))
  const withCode = (account: AccountRecord): AccountRecord => Object.assign(account, { prdNms: productCode(account) })
  const savings = of('SA').map(withCode)
  return {
    SavingsAccount: soleFirst(savings),
    CurrentAccount: of('CA').map(withCode),
    TD: of('TD'),
    RD: of('RD'),
    Deposits: of('TD', 'RD'),
  }
}

export const totalOf = (accounts: readonly AccountRecord[]): Paise =>
  accounts.reduce((sum, { avlBal }) => sum + (readPaise(avlBal) ?? 0), 0)

type Totals = CustomerContext['summary']
/**
 * Counts are the bank's, balances are those of the accounts that the app shows. A family without a count has no total.
 */
export function familyTotals({ acctSumry = [] }: CustomerSummary, lists: Lists): Totals {
  const count = (...types: readonly string[]): number =>
    acctSumry
      .filter(({ acctTp }) => types.includes(acctTp))
      .reduce((sum, { ttlAcctCnt }) => sum + (Number.parseInt(String(ttlAcctCnt), 10) || 0), 0)
  const total = (totalacc: number, accounts: readonly AccountRecord[]): Partial<FamilyTotal> =>
    totalacc ? { totalacc, balance: totalOf(accounts) / 100 } : {}
  const loans = acctSumry.findLast(({ acctTp }) => acctTp === 'LN')
  return {
    CASA: total(count('SA'), lists.SavingsAccount),
    Current: total(count('CA'), lists.CurrentAccount),
    Deposits: total(count('TD', 'RD'), lists.Deposits),
    Loans: loans ? { totalacc: loans.ttlAcctCnt, balance: loans.ttlBal } : {},
  }
}

const owners = ['SOW', 'JOO', 'JOF', 'JAO', 'JAF', 'GUR']
/** An owner of an NRE or NRO account is a non-resident; who only holds a mandate over one is not. */
export const ownsNonResidentAccount = (accounts: readonly AccountRecord[]): boolean =>
  accounts.some((account) => /NRE|NRO/.test(fullProductName(account)) && owners.includes(account.custRltnsp))

const instantAccounts = ['1021', '1027', '1040', '1043']
const coBranded = ['1024']
const unused = ['1', '5', '7']
export const brandedAccounts = { instant: instantAccounts, coBranded } as const

/** Branch of the last branded account, whatever its state. */
export const brandedBranch = (reply: CustomerSummary): string | undefined =>
  listedAccounts(reply).findLast((account) => [...instantAccounts, ...coBranded].includes(productCode(account)))
    ?.brnchId

/** A branded account's number, or nothing when the bank lists the account as not in use. */
export function brandedNumber(number: string, codes: readonly string[], reply: CustomerSummary): string {
  const account = listedAccounts(reply).findLast((listed) => codes.includes(productCode(listed)))
  return account && unused.includes(account.crntSts) ? '' : number
}

export const holdsProduct = (codes: readonly string[], reply: CustomerSummary): boolean =>
  listedAccounts(reply).some((listed) => codes.includes(productCode(listed)))
