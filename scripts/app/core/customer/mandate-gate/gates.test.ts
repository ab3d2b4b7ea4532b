/*
 * Checks the three gate questions against a small fixed table, with no app or bank involved. The
 * strict comparisons matter: undefined means there was nothing to ask, while an empty string means
 * the bank has allowed it.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { type Answer, askForDeposit, askForService, askForTransfer, type Holding, type Service } from './gates'

/**
 * Only "mandate" meets both conditions, the status AUS and a product named NRE or NRO. Its "Nro"
 * also shows that case does not count.
 */
const holdings: Record<string, Holding> = {
  own: { status: 'SOW', prdnm: '1301-NRE SAVINGS' },
  mandate: { status: 'AUS', prdnm: '1302-Nro Savings' },
  resident: { status: 'AUS', prdnm: '1001-SAVINGS REGULAR' },
}
const holdingOf = (key: string): Holding | undefined => holdings[key]

test('per service the bank decides what a mandate holder may do, and whoever owns the account goes on', () => {
  const matrix = { yes: { status: 'Allowed' }, no: { status: 'Disallowed' }, unclear: { status: 'Later' } }
  // In a pair either key can forbid, but only the second can allow: "yes" with "unlisted" gives
  // POPMSG_ID_362, the reverse passes.
  const cases: [service: Service, account: string, answer: Answer][] = [
    ['no', 'own', undefined],
    ['no', 'resident', undefined],
    ['no', 'mandate', 'POPMSG_ID_51'],
    ['yes', 'mandate', ''],
    ['unclear', 'mandate', 'POPMSG_ID_362'],
    [['no', 'yes'], 'mandate', 'POPMSG_ID_51'],
    [['yes', 'no'], 'mandate', 'POPMSG_ID_51'],
    [['yes', 'yes'], 'mandate', ''],
    [['yes', 'unlisted'], 'mandate', 'POPMSG_ID_362'],
    [['unlisted', 'yes'], 'mandate', ''],
    ['unlisted', 'own', undefined],
    ['unlisted', 'mandate', 'POPMSG_ID_362'],
    ['yes', 'unknown', 'POPMSG_ID_361'],
    ['yes', '', 'POPMSG_ID_360'],
    ['', 'own', 'POPMSG_ID_360'],
  ]
  for (const [service, account, answer] of cases)
    assert.equal(askForService(service, account, matrix, holdingOf), answer, `${String(service)} ${account}`)
  assert.deepEqual(
    ['own', 'resident', 'mandate'].map((account) => askForService('yes', account, {}, holdingOf)),
    [undefined, undefined, 'POPMSG_ID_362'],
    'the lack of the matrix stops mandate holders alone',
  )
})

test('a mandate holder neither transfers from a non-resident account nor touches its deposits', () => {
  assert.deepEqual(
    ['own', 'resident', 'mandate', 'unknown', ''].map((key) => askForTransfer(key, holdingOf)),
    [undefined, undefined, 'POPMSG_ID_51', 'POPMSG_ID_363', 'POPMSG_ID_363'],
  )
  // Keys are trimmed for the lookup, so " own " is found. A lone space is not empty, so it fails
  // only at the lookup, with 359 instead of 358.
  assert.deepEqual(
    [' own ', 'mandate', ' ', ''].map((key) => askForDeposit(key, holdingOf)),
    [undefined, 'POPMSG_ID_51', 'POPMSG_ID_359', 'POPMSG_ID_358'],
  )
})
