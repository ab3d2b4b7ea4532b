import { cbc } from '@noble/ciphers/aes.js'
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import des from 'des.js'

/**
 * The block in which a card PIN travels: PIN and card number combined, under the key that the bank gave. The same PIN
 * on the same card always gives the same block: beside its card number a block is as secret as the PIN.
 */
export function pinBlock(pin: string, cardNumber: string, key: string): string {
  const pinField = hexToBytes(`0${pin.length.toString(16)}${pin}`.padEnd(16, 'F'))
  const cardField = hexToBytes(cardNumber.slice(0, -1).slice(-12).padStart(16, '0'))
  const bytes = hexToBytes(key)
  const twoKeys = [...bytes, ...bytes.slice(0, 8)]
  return bytesToHex(
    Uint8Array.from(
      des.EDE.create({ type: 'encrypt', key: twoKeys }).update(pinField.map((byte, at) => byte ^ cardField[at]!)),
    ),
  )
}

export const isPinKey = (key: string | undefined): key is string => /^[\da-f]{32}$/i.test(key ?? '')

/**
 * The card number as registration and recovery send it. The key is its own initialisation vector: the bank reads it so.
 */
export function sealedCardNumber(cardNumber: string, key: string): string {
  const bytes = utf8ToBytes(key)
  return bytesToHex(cbc(bytes, bytes).encrypt(utf8ToBytes(cardNumber)))
}
