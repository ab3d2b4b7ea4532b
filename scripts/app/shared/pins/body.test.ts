import assert from 'node:assert/strict'
import { test } from 'node:test'
import { pinBody, type PinUse } from './body'

/**
 * The block starts with a small b, but B4 is expected below: the body must carry it in capitals.
 */
const ciphers = {
  cardPinBlk: (length: number, pin: string, card: string) => ({ toString: () => `b${length}:${pin}:${card}` }),
  getEncryptedPass: (text: string) => `sealed${text}`,
}
const facts = {
  cardNumber: '40 01',
  account: 'A',
  presentPin: '1234',
  newPin: '0007',
  expiry: '0929',
  cvv: '321',
  customerId: 'U',
}

test('each use has its own fields in order, and every block is made of the plain number', () => {
  // Typed by `PinUse`, so a new use does not compile until its body is written here. The card
  // number's space must be gone, even before sealing.
  const bodies: Record<PinUse, string> = {
    set: 'AccNb=A cardNb=4001 nwPnBlck=B4:0007:4001 expDt=0929 cvv=321',
    change: 'AccNbCP=A cardNb=4001 crntPnBlck=B4:1234:4001 nwPnBlck=B4:0007:4001 expDt=0929 cvv=321',
    cardCheck: 'cardNb=sealed4001 crntPnBlck=B4:1234:4001 ucic=U',
    registration: 'cardNb=4001 crntPnBlck=B4:1234:4001',
    recovery: 'cardNb=sealed4001 crntPnBlck=B4:1234:4001',
    mailChange: 'cardNb=4001 expDt=0929 crntPnBlck=B4:1234:4001',
  }
  for (const [use, wanted] of Object.entries(bodies)) {
    const fields = Object.entries(pinBody(use as PinUse, facts, ciphers)!)
    assert.equal(fields.map((field) => field.join('=')).join(' '), wanted)
  }
})

test('there is no body without the key, nor of anything but four digits', () => {
  assert.equal(pinBody('change', facts, { ...ciphers, cardPinBlk: () => undefined }), undefined)
  // A letter, a digit too few, a digit too many.
  for (const newPin of ['12a4', '123', '12345']) assert.throws(() => pinBody('set', { ...facts, newPin }, ciphers))
})
