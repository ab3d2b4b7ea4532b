import { aessiv } from '@noble/ciphers/aes.js'
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'

/**
 * Seals a secret for the bank alone. The same secret always gives the same text: the phone keeps it for months behind
 * the customer's finger and sends it as if the customer had typed it.
 */
export const sealed = (secret: string, key: string): string =>
  bytesToHex(aessiv(hexToBytes(key)).encrypt(utf8ToBytes(secret)))
