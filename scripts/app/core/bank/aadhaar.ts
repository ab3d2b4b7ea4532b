import { cbc } from '@noble/ciphers/aes.js'
import { bytesToHex, utf8ToBytes } from '@noble/ciphers/utils.js'

const bytesOf = (base64: string): Uint8Array => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))

/** An Aadhaar number as it travels. What is enciphered is the hexadecimal text of the digits. */
export function getEncryptValue(digits: string, key: string, vector: string): string {
  const sealed = cbc(bytesOf(key), bytesOf(vector)).encrypt(utf8ToBytes(bytesToHex(utf8ToBytes(digits))))
  return btoa(String.fromCharCode(...sealed))
}
