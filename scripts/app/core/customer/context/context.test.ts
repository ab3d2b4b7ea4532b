/*
 * These tests run the reading of a customer summary on small made-up records: which accounts are
 * usable, how lists and totals come out, and what the display rows show. Two builders supply the
 * data, a usable account and a summary around several. Most tests call one step directly; the one
 * on incomplete replies goes from the raw message through `summaryIn` to a deposit row. Expected
 * values are written out, so a changed format or order fails here.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { summaryIn } from './summary'
import { brandedAccounts, brandedNumber, isUsable, ownsNonResidentAccount } from './accounts'
import { holdingsOf, personOf } from './context'
import type { AccountRecord, CustomerSummary } from './contract'
import { accountRows, depositRows, withBalances } from './display-rows'

/**
 * State 8 is usable for every family but loans, so a test overrides only what it is about.
 */
const account = (acctId: string, more: Partial<AccountRecord> = {}): AccountRecord => ({
  acctId,
  acctTp: 'SA',
  crntSts: '8',
  custRltnsp: 'SOW',
  avlBal: '0',
  prdNm: '1001-SAVINGS REGULAR',
  brnchId: '1021',
  ...more,
})
/**
 * Each account gets an entry of its own, because `listedAccounts` takes just the first record of
 * an entry; a second one there would be lost.
 */
const summary = (
  accounts: readonly AccountRecord[],
  counts: Readonly<Record<string, number>> = {},
): CustomerSummary => ({
  acctDtlsRp: accounts.map((one) => ({ acctDtlsRsp: { srcCustId: '7001' }, acctAddtnlDtlsRp: [one] })),
  acctSumry: Object.entries(counts).map(([acctTp, ttlAcctCnt]) => ({ acctTp, ttlAcctCnt, ttlBal: 0 })),
})

test('closed and unusable accounts are neither listed nor counted', () => {
  // A deposit without `dpstSts` counts as closed, and state 15 is usable for TD but not for RD.
  const cases: [Partial<AccountRecord>, boolean][] = [
    [{ crntSts: '7' }, false],
    [{ acctTp: 'CA', crntSts: '16' }, true],
    [{ acctTp: 'LN' }, false],
    [{ acctTp: 'TD', dpstSts: 'ACCOUNT OPEN REGULAR' }, true],
    [{ acctTp: 'TD', dpstSts: 'Account closed' }, false],
    [{ acctTp: 'TD', dpstSts: 'CLOSED' }, false],
    [{ acctTp: 'TD' }, false],
    [{ acctTp: 'RD', crntSts: '15' }, false],
  ]
  for (const [record, usable] of cases) assert.equal(isUsable(account('1', record)), usable, JSON.stringify(record))
})

test('own savings accounts come first, and the total is that of the accounts shown', () => {
  // Accounts 3 and 4 drop out by their states, so the balance is 1500.50 + 250 = 1750.5, without
  // the 99. The joint account 1 moves behind the sole account 2.
  const accounts = [
    account('1', { custRltnsp: 'JOO', avlBal: '1500.50' }),
    account('2', { avlBal: 250 }),
    account('3', { avlBal: '99', crntSts: '7' }),
    account('4', { crntSts: '1', prdNm: '1021-INSTANT', brnchId: '77' }),
  ]
  const holdings = holdingsOf(summary(accounts, { SA: 2 }))
  assert.deepEqual(
    holdings.SavingsAccount?.map(({ acctId }) => acctId),
    ['2', '1'],
  )
  assert.deepEqual(holdings.summary, { CASA: { totalacc: 2, balance: 1750.5 }, Current: {}, Deposits: {}, Loans: {} })
  // Account 4 is not usable, yet its branch is taken: the branch is looked up among all listed
  // accounts.
  assert.equal(holdings.SelfAccBrch, '77')
  assert.deepEqual(holdingsOf({}), {})
})

test('display rows hold what the customer reads, and follow the context when a balance changes', () => {
  const accounts = [account('1', { avlBal: '1750.5', netBalance: '-120.5', prdNm: '1001-SAVINGS-PLUS' })]
  const rows = accountRows('SavingsAccount', accounts, { balance: 1750.5 }, 'Meera')
  // Row 0 holds the totals, so the account is row 1. The negative `netBalance` is shown nowhere;
  // `accBal` reads 0.00.
  assert.deepEqual(rows[1], {
    accNum: '1',
    AvailBal: '1,750.50',
    accAvailBal: '1,750.50',
    accBal: '0.00',
    uncFunds: '0.00',
    holdFunds: '0.00',
    Name: 'Meera',
    prodNum: '1001',
    prodName: 'SAVINGS',
    acType: 'SAVINGS-PLUS / SOW',
    category: 'SavingsAccount',
  })
  // Row 0 follows the new total and row 1 the new record, matched with the number 250000 and the
  // text alike.
  const later = withBalances(rows, [account('1', { avlBal: '250000' })], { balance: 250000 })
  assert.deepEqual(
    later.map(({ AvailBal }) => AvailBal),
    ['2,50,000.00', '2,50,000.00'],
  )
  assert.deepEqual(accountRows('CurrentAccount', [], {}, 'Meera'), [])
})

test('a deposit tells its term and what is left of it', () => {
  const deposit = account('3', {
    acctTp: 'TD',
    avlBal: '100000',
    vluDt: '2024-03-01',
    mtrtyDt: '2024-04-01',
    acctOpngDt: '2024-03-01T10:00:00',
  })
  // Months count from 0, so this is 30 March, 23:00. Only 25 hours are left before 1 April, and
  // still 2 days are expected.
  const [total, row] = depositRows(
    [deposit],
    { balance: 100000 },
    'Meera',
    { TD: 'Fixed deposit' },
    new Date(2024, 2, 30, 23),
  )
  assert.equal(total?.availbal, '1,00,000.00')
  assert.deepEqual(
    [row?.mtrtyDt, row?.acctOpngDt, row?.totalDays, row?.numOfDays, row?.acctTp],
    ['01-04-2024', '01-03-2024', 31, 2, 'Fixed deposit'],
  )
  assert.deepEqual(depositRows([], {}, 'Meera', {}), [{ Accum: '' }])
})

test('an owner of an NRE account is a non-resident, its mandate holder is not', () => {
  assert.equal(ownsNonResidentAccount([account('1', { prdNm: '1301-NRE SAVINGS' })]), true)
  assert.equal(ownsNonResidentAccount([account('1', { prdNm: '1301-NRE SAVINGS', custRltnsp: 'AUS' })]), false)
})

test('a branded account counts only while the bank lists it as in use', () => {
  // Account 1 is in state 5 but has no branded code, so it plays no part in either lookup.
  const reply = summary([
    account('1', { crntSts: '5' }),
    account('2', { prdNm: '1027-INSTANT', crntSts: '7' }),
    account('3', { prdNm: '1024-PARTNER' }),
  ])
  assert.equal(brandedNumber('2', brandedAccounts.instant, reply), '')
  assert.equal(brandedNumber('3', brandedAccounts.coBranded, reply), '3')
})

test('an address that the bank lacks is the text "null"', () => {
  const person = personOf({
    custDtlsRp: [{ custId: '7001', custmrNm: 'Meera', mblNb: '919800000000', emailId: null, dob: '1990-01-01' }],
  })
  assert.equal(person.mail, 'null')
})

test('a summary is read whole when its lists come as records, and its gaps as null or not at all', () => {
  // The product name is missing altogether and the maturity date is null, which the type does not
  // allow; hence the cast.
  const { prdNm: _leftOut, ...unnamed } = account('3', { acctTp: 'RD', vluDt: '2024-03-01' })
  const deposit = { ...unnamed, mtrtyDt: null } as unknown as AccountRecord
  // Single records stand where lists are expected. Left as they are, `holdingsOf` would find no
  // length and return nothing, and a null `acctSumry` would get past the default in `familyTotals`
  // and throw.
  const read = summaryIn({
    msgBdy: {
      custDtlsRp: { custId: '7001', custmrNm: 'Meera', mblNb: '919800000000', dob: '1990-01-01' },
      acctDtlsRp: { acctDtlsRsp: { srcCustId: '7001' }, acctAddtnlDtlsRp: deposit },
      acctSumry: null,
      addrDtls: 'null',
    },
  })!
  const { customerno, Deposits = [] } = holdingsOf(read)
  assert.deepEqual([personOf(read).mail, customerno, Deposits[0]?.prdNm], ['null', '7001', ''])
  const [, row] = depositRows(Deposits, {}, 'Meera', {})
  assert.deepEqual([row?.mtrtyDt, row?.totalDays, row?.numOfDays], ['', undefined, undefined])
})
