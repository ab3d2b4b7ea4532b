import { aessiv } from '@noble/ciphers/aes.js'
import { bytesToUtf8, hexToBytes } from '@noble/ciphers/utils.js'
import { sharedKeys } from './keys'

/** The MPIN or password inside a request, or undefined when nobody with the key has sealed it. */
export function readPass(sealed: string): string | undefined {
  try {
    return bytesToUtf8(aessiv(hexToBytes(sharedKeys.HALVERNPASSKEY)).decrypt(hexToBytes(sealed)))
  } catch {
    return undefined
  }
}
