/*
 * Checks `buildPayeeRecord` and `buildPayeeFraudBlock` against a table of kind, road and source.
 * Each record is flattened to `member=value` pairs in the order of its keys, so a member that is
 * moved, added or lost fails the test just as a wrong value does.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { blankPayee } from './payee'
import { buildPayeeFraudBlock, buildPayeeRecord } from './records'

/**
 * Each value is different, so two members that were swapped would show in the text.
 */
const typed = { account: 'A', name: 'N', nick: 'K', accountType: 'NRE', mobile: 'M', email: 'E' }
const same = { ...blankPayee('same'), ...typed }
const other = { ...blankPayee('other'), ...typed, ifsc: 'I', bank: 'B', branch: 'R', mode: 'RTGS' }
const who = 'userId=7 beneficiaryAccountNo=A beneficiaryName=N'
const where = `${who} beneficiaryIfsc=I beneficiaryBankName=B beneficiaryBankAddress=R status=U beneficiaryAccountType=NRE`

test('each road and source sends the members of a payee that the bank expects, in its order', () => {
  const cases = [
    [
      same,
      'otp',
      'form',
      `${who} email=E mobilenumber=M branchCode=100 branchAddress=100 status=U nickName=K refNo= isNREBen=true isNREAccAvailable=true`,
    ],
    [
      same,
      'proof',
      'form',
      `${who} email=E mobilenumber=M branchCode=100 branchAddress=100 status=U nickName=K refNo=`,
    ],
    [
      same,
      'otp',
      'list',
      `${who} email=E mobilenumber=M branchCode= branchAddress= status=U nickName=K refNo= isNREBen=false isNREAccAvailable=true`,
    ],
    [
      same,
      'proof',
      'list',
      `${who} email= mobilenumber= beneficiaryAccountType=NRE branchCode= branchAddress= status=U nickName=K refNo=`,
    ],
    [other, 'proof', 'form', `${where} nickName=K transferMode=RTGS email=E mobilenumber=M refNo=`],
    [
      other,
      'otp',
      'list',
      `${where} isNREBen=true isNREAccAvailable=true nickName=K transferMode=RTGS email=E mobilenumber=M refNo=`,
    ],
    [other, 'proof', 'list', `${where} nickName=K transferMode=RTGS email= mobilenumber= refNo=`],
  ] as const
  for (const [payee, road, source, members] of cases) {
    // The record comes wrapped under the name of its kind; only what is inside is compared.
    // `holdsNre` is true throughout, hence `isNREAccAvailable=true` wherever that member is sent.
    const [record] = Object.values(buildPayeeRecord(payee, road, source, { userId: '7', holdsNre: true })) as object[]
    const written = Object.entries(record!).map((member) => member.join('='))
    assert.equal(written.join(' '), members)
    const { payeeAccounttype } = buildPayeeFraudBlock(payee, road, source)
    // The fraud block must name the account type exactly when the record does: for the other
    // bank's payee in each case here, for one of this bank only with proof from the list.
    assert.equal(payeeAccounttype !== '', members.includes('beneficiaryAccountType'))
  }
})
