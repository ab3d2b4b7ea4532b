/*
 * Checks `sealed` against the bank's `readPass`: a secret comes back unchanged, sealing it twice
 * gives the same text, and one sealed with another key reads as undefined.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { sharedKeys } from '../../../../../bank/keys'
import { readPass } from '../../../../../bank/pass'
import { sealed } from './pass'

test('a secret leaves the app in one form that the bank alone can read', () => {
  for (const secret of ['2580', 'Sandbox@123', 'पासवर्ड 1']) {
    const sent = sealed(secret, sharedKeys.HALVERNPASSKEY)
    assert.equal(readPass(sent), secret)
    assert.equal(sealed(secret, sharedKeys.HALVERNPASSKEY), sent)
    assert.equal(readPass(sealed(secret, 'f0'.repeat(32))), undefined)
  }
})
