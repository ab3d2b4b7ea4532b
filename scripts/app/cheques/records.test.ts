/*
 * Tests the functions that judge input and read replies for cheque books, doorstep visits and
 * positive pay, with neither a page nor a bank behind them. Most tests loop over a table in which
 * each line gives an input and the code expected for it, where undefined means that nothing is
 * wrong. The one piece of shared state is the global context set at the top, which the amount rule
 * of positive pay reads.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { ChequeBookRequestCB, leavesFor } from './books/book-records'
import { cashDelivery, chequePickup, getCashPickupResponse, visitProblems } from './doorstep/doorstep-records'
import {
  convertTimestampToDateString,
  faultIn,
  PositivePayRequestCB,
  validateValueChange,
} from './positive-pay/positive-pay-records'

// Runs after the imports have loaded. That is early enough because the limit is read at each
// check.
Object.assign(globalThis, { gAppContext: { positivePayMinLimit: '500' } })

test('the leaves of a book go by the account’s type, then by the tier, and the last entry counts', () => {
  const chequeLeaves = [
    { type: 'SA', chequeLeaves: 10 },
    { type: 'VLM', chequeLeaves: '100' },
    { type: 'SA', chequeLeaves: 25 },
  ]
  // Two entries fit SA, and the later one with 25 leaves wins over 10. The number comes back as
  // text.
  assert.equal(leavesFor('SA', { customerType: 'VLM', chequeLeaves }), '25')
  assert.equal(leavesFor('CA', { customerType: 'VLM', chequeLeaves }), '100')
  assert.equal(leavesFor('CA', { customerType: 'REG', chequeLeaves }), '')
})

test('a refusal is told in its own message where it has one, and a reply without a verdict is no refusal', () => {
  const refused = (cd: string, rsn: string): object => ({
    createDigiCaseResponse: { msgHdr: { rslt: 'ERROR', error: { cd, rsn } } },
  })
  // Each verdict is matched as JSON, so one pattern can cover outcome and reason together.
  // /refused.*Closed/ relies on the outcome standing before the reason.
  for (const [verdict, expected] of [
    [ChequeBookRequestCB(refused('ERR_CHECHQ_GET_SIGN_FLAG', 'Flag')), /ERR_CHE_REQ_SIGN_VAL/],
    [ChequeBookRequestCB(refused('X', 'Closed')), /refused.*Closed/],
    [getCashPickupResponse(refused('X', 'Account not registered')), /ERR_DSBNOTREGISTERED/],
    [getCashPickupResponse({ createDigiCaseResponse: { msgHdr: { rslt: 'OK' } } }), /unknown/],
    [PositivePayRequestCB({ status: 'FAILED' }), /ERR_POSPAYFAILURE/],
    [PositivePayRequestCB({ instrumentNumber: '7' }), /unknown/],
  ] as const)
    assert.match(JSON.stringify(verdict), expected)
})

test('what a visit at the door may be for', () => {
  // Shows the edges: an amount of ten whole digits passes and one of eleven does not, and a count
  // of 1000 or 1.5 is refused.
  for (const [service, entry, expected] of [
    [cashDelivery, { typed: '9,99,99,99,999.00', cheque: '91' }, undefined],
    [cashDelivery, { typed: '99,99,99,99,999.00' }, 'POPMSG_ID_229'],
    [cashDelivery, { typed: '0.50' }, 'POPMSG_ID_252'],
    [cashDelivery, { cheque: '' }, 'POPMSG_ID_347'],
    [chequePickup, { count: '91', cheque: '' }, undefined],
    [chequePickup, { count: '1000' }, 'POPMSG_ID_199'],
    [chequePickup, { count: '1.5' }, 'POPMSG_ID_199'],
    [chequePickup, { account: '' }, 'POPMSG_ID_347'],
  ] as const) {
    // The base visit is acceptable, and each line overrides just the values it is about.
    const visit = { account: '1', typed: '100', cheque: '5', count: '1', ...entry }
    assert.equal(visitProblems(service, visit)[0]?.text, expected, JSON.stringify(entry))
  }
})

test('what may stand in the form of positive pay', () => {
  // Cases sit right beside the limits: five and seven digits for a number of six, 499.99 against
  // 500, 41 letters against 40, nine digits of a phone number against ten. 31 February has the
  // right shape but is no day.
  for (const [part, typed, expected] of [
    ['number', '1234567', 'ERR_VALIDCHEQUENO'],
    ['number', '12345', 'ERR_VALIDCHEQUENO'],
    ['number', '000091', undefined],
    ['date', '5-mAR-2027', undefined],
    ['date', '05-03-2027', undefined],
    ['date', '31-Feb-2027', 'ERR_VALIDCHEQUEDT'],
    ['amount', '1,00,000.00', undefined],
    ['amount', '1.2.3', 'ERR_VALIDCHEQUEAMT'],
    ['amount', '499.99', 'ERR_CHEQUETOOSMALL'],
    ['payee', 'D’Souza', 'ERR_VALIDPAYEENAME'],
    ['payee', 'a'.repeat(41), 'ERR_PAYEENAMELEN'],
    ['phone', '', undefined],
    ['phone', '987654321', 'BA-COM-ERROR'],
  ] as const)
    assert.equal(faultIn(part, typed)[0]?.code, expected, typed)

  // The same amount in another notation is no change, whereas a purpose added to an empty field is
  // one.
  const before = { number: '7', date: '5-Mar-2027', amount: '1,000.00', payee: 'Ravi', phone: '', purpose: '' }
  assert.equal(validateValueChange(before, { ...before, amount: '1000' }), false)
  assert.equal(validateValueChange(before, { ...before, purpose: 'Rent' }), true)
})

test('the time of a registration is shown on a clock of twelve hours', () => {
  // Midnight and noon both show as 12, and 13 becomes 01 PM. map also passes an index, which the
  // function does not take.
  assert.deepEqual(['20270305000704', '20271205120704', '20270105130704'].map(convertTimestampToDateString), [
    '05-Mar-2027 12:07:04 AM',
    '05-Dec-2027 12:07:04 PM',
    '05-Jan-2027 01:07:04 PM',
  ])
})
