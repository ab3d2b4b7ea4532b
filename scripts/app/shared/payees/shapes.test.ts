/*
 * Reads the same payee from differently spelled rows and expects equal records, then sends one
 * through the hand-over text and back.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { fromChooseRow, fromHandOver, fromLovSI, fromTableRow, toHandOver } from './kit'

test('a payee is the same in every list, whichever way it spells its columns and its gaps', () => {
  const listed = fromTableRow(
    { beneficiaryAccountNo: ' 77 ', beneficiaryName: 'Ravi', nickName: 'R', email: 'null', benId: 4, status: 'A' },
    'other',
  )
  // Padding is trimmed, the text "null" and an absent column both read as empty, and the number 4
  // becomes text.
  assert.deepEqual([listed.account, listed.email, listed.bank, listed.id], ['77', '', '', '4'])
  for (const row of [
    { BENEFICIARY_ACC_NO: '77', BENEFICIARY_NAME: 'Ravi', NICK_NAME: 'R', BEN_ID: '4', EMAIL: null },
    { beneficiary_account_no: '77', beneficiary_name: 'Ravi', nick_name: 'R', ben_id: '4' },
  ])
    assert.deepEqual(fromChooseRow(row, 'other'), listed)
  assert.equal(fromLovSI({ beneficiary_account_no: '77' }).kind, 'same')

  const external = { ...listed, accountType: 'NRE', mode: 'RTGS' }
  // Equality includes `active`: status "A" set it at first, and reading a hand-over sets it again.
  assert.deepEqual(fromHandOver(toHandOver(external, '7')), external)
  assert.equal(fromHandOver(''), undefined)
})
