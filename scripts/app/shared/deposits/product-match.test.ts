/*
 * Calls `mismatch` with both product types given, so no request is sent, and compares only the
 * text of the notice.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { mismatch } from './product-match'

test('a deposit goes only with an account of its own kind, and a type that the bank did not tell never passes', () => {
  const cases = [
    ['opening', 'NA', 'NA', undefined],
    ['opening', 'NRE', 'NRE', undefined],
    ['opening', 'NRE', 'NA', 'POPMSG_ID_195'],
    ['opening', 'NA', 'NRO', 'POPMSG_ID_206'],
    ['redemption', 'NRO', 'NRE', 'POPMSG_ID_198'],
    ['maturity', 'NA', 'NRE', 'POPMSG_ID_446'],
    ['opening', undefined, undefined, 'BA_GENERIC_ERROR'],
    ['opening', 'NA', 'FCNR', 'BA_GENERIC_ERROR'],
  ] as const
  // An accepted pair gives undefined. NA with FCNR is neither equal nor NRE or NRO, so it ends at
  // the generic text.
  for (const [occasion, deposit, account, text] of cases)
    assert.equal(mismatch(occasion, deposit, account)?.text, text, `${deposit} with ${account}`)
})
