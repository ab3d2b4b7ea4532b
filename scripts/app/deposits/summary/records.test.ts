import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AccountRecord } from '#core'
import { financialYear } from '../../shared/controls/financial-year'
import { begunWithin, getMaturityIns, parseDepositDataForSever } from './records'

const deposit: AccountRecord = {
  acctId: '41',
  acctTp: 'RD',
  crntSts: '8',
  crntStsDesc: 'ACCOUNT OPEN REGULAR',
  custRltnsp: 'SOW',
  avlBal: '500.00',
  prdNm: '4001-RECURRING DEPOSIT',
  brnchId: '1',
  curShrtNm: '₹',
  vluDt: '2023-01-31',
  mtrtyDt: '2023-02-01T00:00:00',
}

test('the bank is asked about open recurring deposits alone, each with its tax waiver', () => {
  const others = [
    { ...deposit, crntStsDesc: 'Account closed' },
    { ...deposit, crntStsDesc: undefined },
  ]
  const rows = parseDepositDataForSever([...others, deposit], new Map([['41', ['01-Apr-2024', '31-Mar-2025']]]))
  const row = {
    accountNo: '41',
    accounttype: 'RD',
    avlBal: '500.00',
    acctOpngDt: '31-Jan-2023',
    mtrtyDt: '01-Feb-2023',
    tnrInMnth: 1,
    depositNo: '',
    taxWaiver: '01-Apr-2024\n     to\n31-Mar-2025',
    currency: 'INR',
    depSts: 'Active',
    depProduct: 'RECURRING DEPOSIT',
  }
  assert.equal(JSON.stringify(rows), JSON.stringify([row]))
})

test('a period holds both its days, and a financial year begins in April', () => {
  const found = (from: number, to: number): number =>
    begunWithin([deposit], { from: new Date(2023, 0, from), to: new Date(2023, 0, to) }).length
  assert.deepEqual([found(31, 31), found(1, 30), found(32, 40)], [1, 0, 0])
  assert.deepEqual([new Date(2025, 2, 31), new Date(2025, 3, 1)].map(financialYear), [2024, 2025])
})

test('interest and principal each have their fate at maturity', () => {
  assert.equal(
    getMaturityIns([
      ['1', '1'],
      ['2', '3'],
    ]),
    'LIT_DEP_RENEW_PRINCIPAL',
  )
  assert.equal(getMaturityIns([['2', '3']]), 'LIT_DEP_RENEW_ALL')
  assert.equal(getMaturityIns([['2', '4']]), undefined)
})
