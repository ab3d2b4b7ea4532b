/*
 * Pins the PIN block, the sealed card number and the key check to fixed results, so that a change
 * in what the bank receives shows.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { isPinKey, pinBlock, sealedCardNumber } from './pin-block'

// The cases cover a PIN with leading zeros and a card of 19 digits, of which 987654321012 enters
// the block.
test('the bank reads each PIN block and card number', () => {
  for (const [pin, card, block] of [
    ['1234', '4000001234567899', '7886F2179A0694B3'],
    ['0007', '4000001234567899', '415180757AFB1F35'],
    ['1234', '6000009876543210123', 'C326FA6728ACB680'],
  ] as const)
    assert.equal(pinBlock(pin, card, '0123456789ABCDEFFEDCBA9876543210').toUpperCase(), block)
  assert.equal(
    sealedCardNumber('4000001234567899', '0000111122223333'),
    '0003c6aa1937e00b8e242121c5067409e65c04d193176a54724b8e867874189a',
  )
})

test('only 32 hexadecimal digits are a key', () => {
  assert.deepEqual(
    ['0123456789abcdefFEDCBA9876543210', '0123456789abcdef', 'g123456789abcdefFEDCBA9876543210', '', undefined].map(
      isPinKey,
    ),
    [true, false, false, false, false],
  )
})
