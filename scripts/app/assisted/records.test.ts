/*
 * Pins the request built from an order with papers, the verdicts drawn from replies and the size
 * limit of a merged file. The requests use the real filing rules with a fixed time, so the stamp
 * in the expected names does not move.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { overdraftRules } from './rules/account-rules'
import { nameRules } from './rules/name-rules'
import { isTooLarge } from './papers/papers'
import { SRrequestCB, DMSRequest } from './papers/upload'

/**
 * Months count from zero, so this is 5 March 2026, 09:07:04, and the stamp reads 20260305090704.
 */
const now = new Date(2026, 2, 5, 9, 7, 4)
const files = [{ Base64: 'QQ==', type: 'PDF' }]

test('an overdraft is filed under its deposit', () => {
  const order = { account: '303', papers: [{ type: 'Gazette Certificate', files }] }
  const row = {
    docTp: 'ID PROOF',
    docSbCtgry: 'Gazette Certificate',
    docNm: 'Other_Documents_303_20260305090704_0.PDF',
    bsPyld: 'QQ==',
    docCmnts: 'Addition of document for Overdraft Against FD',
  }
  const docJSON = {
    UCIC: '7',
    accountId: '303',
    sbjct: 'Overdraft Against FD',
    addInfo: 'AC.NO - 303, ID Proof -  Gazette Certificate',
    addDocRq: [row],
  }
  // Comparing strings makes the order of keys count, which a deep comparison of objects would
  // overlook.
  assert.equal(JSON.stringify(DMSRequest(overdraftRules.filing, order, '7', now).body), JSON.stringify({ docJSON }))
})

test('a certificate of a type that the store does not know goes without a name', () => {
  const order = {
    account: '',
    name: 'A',
    papers: [
      { type: 'Gazette notification', files },
      { type: 'Divorce decree', files },
    ],
  }
  // Two papers but one match: the first is the proof and gets a name in any case, while the second
  // has a type without a certificate name. The 7 in the name is the customer, as this filing does
  // not go by account.
  const names = JSON.stringify(DMSRequest(nameRules.filing, order, '7', now).body).match(/"docNm":"[^"]*"/g)
  assert.deepEqual(names, ['"docNm":"OTHER_DOCUMENTS_7_20260305090704_0.PDF"'])
})

test('an upload is done, refused or unknown', () => {
  const opened = { createDigiCaseResponse: { msgHdr: { rslt: 'OK' }, msgBdy: { createcaseRes: { csId: 'SR1' } } } }
  const declined = { createDigiCaseResponse: { msgHdr: { rslt: 'ERROR', error: [{ rsn: 'first' }, { rsn: 'last' }] } } }
  const refused = (words: object): object => ({
    outcome: 'refused',
    notice: { code: 'BA-COM-ERROR', ...words },
  })
  // An opened case with a failure status is accepted or unknown, depending on whether the status
  // is ignored. A failure without a case reply is refused either way, and a success without one
  // proves nothing.
  for (const [reply, ignoresStatus, verdict] of [
    [opened, false, { outcome: 'accepted', reference: 'SR1' }],
    [{ ...opened, status: 'failure' }, true, { outcome: 'accepted', reference: 'SR1' }],
    [{ ...opened, status: 'failure' }, false, { outcome: 'unknown' }],
    [{ status: 'failure' }, false, refused({ text: 'ERR_InitiateAnotherReq' })],
    [{ status: 'failure' }, true, refused({ text: 'ERR_InitiateAnotherReq' })],
    [declined, false, refused({ detail: 'last' })],
    [{ status: 'success' }, false, { outcome: 'unknown' }],
  ] as const)
    assert.deepEqual(SRrequestCB(reply, ignoresStatus), verdict, JSON.stringify(reply))
})

test('a merged file is refused from 2048 kilobytes on', () => {
  // Four base64 characters carry three bytes: 2,730,667 of them come to 2,048,000.25 bytes and
  // 2,730,668 to 2,048,001, so the limit lies between the two.
  assert.deepEqual(
    [2_730_667, 2_730_668].map((length) => isTooLarge('A'.repeat(length))),
    [false, true],
  )
})
