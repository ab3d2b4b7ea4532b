import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AccountRecord, CustomerContext } from '#core'
import { handOffRecord, tokenRequest } from './partners/e-filing-records'
import { readLastLogin } from './owner/last-login'

test('the previous login reads as a date and a time of twelve hours', () => {
  for (const [stamp, date, time] of [
    ['2021-03-05 07:04:10', '05-Mar-2021', '7:04 AM'],
    ['2021-03-05 00:15:00', '05-Mar-2021', '12:15 AM'],
    ['2021-03-05 12:30:00', '05-Mar-2021', '12:30 PM'],
    ['2021-12-31 23:59:59', '31-Dec-2021', '11:59 PM'],
  ] as const)
    assert.deepEqual(readLastLogin(stamp), { date, time }, stamp)
  assert.equal(readLastLogin(''), undefined)
})

test('the tax portal learns of the customer and the chosen account in one order of fields', () => {
  const customer = {
    name: 'Meera Krishnan',
    mail: 'meera@example.in',
    mobile: '919800000000',
    panNumber: 'ABCPK1200F',
  } as CustomerContext
  const account = { acctId: '1020010000111', acctTp: 'SA', brnchId: '1021', crntStsDesc: 'OPEN' } as AccountRecord
  const request = (acctTp: 'SA' | 'CA'): ReturnType<typeof tokenRequest> =>
    tokenRequest('BANK', { ...handOffRecord(customer, { ...account, acctTp }), ifscCode: 'HLVN0001021' })
  assert.deepEqual(request('SA'), {
    dataPart1: 'BANK^ABCPK1200F',
    dataPart2: '1020010000111^HLVN0001021^SB^91-9800000000^Meera Krishnan^00^meera@example.in',
    purpose: 'ITRSSO',
  })
  assert.match(request('CA').dataPart2, /\^CA\^/)
})
