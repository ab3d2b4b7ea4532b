import { createDecipheriv, createHmac } from 'node:crypto'

/** The key that every app is given for the PINs of cards. */
export const pinKey = '0123456789ABCDEFFEDCBA9876543210'

/** What the bank keeps in place of a PIN. */
export const pinCheck = (pin: string | undefined, cardNumber: string): string =>
  createHmac('sha256', pinKey).update(`${cardNumber}:${pin}`).digest('hex')

/** The PIN in a block, or nothing if the block was not made of four digits for this card. */
export function readPinBlock(block: string | undefined, cardNumber: string): string | undefined {
  if (!block || !/^[\dA-F]{16}$/.test(block)) return undefined
  const decipher = createDecipheriv('des-ede-ecb', Buffer.from(pinKey, 'hex'), null).setAutoPadding(false)
  const clear = decipher.update(block, 'hex').readBigUInt64BE()
  const pinField = clear ^ BigInt(`0x${cardNumber.slice(-13, -1)}`)
  return /^4(\d{4})f{10}$/.exec(pinField.toString(16))?.[1]
}
