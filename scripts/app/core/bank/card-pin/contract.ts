/** Its text is the block, 16 hexadecimal digits; nothing else shows it. */
interface PinBlock {
  readonly toString: () => string
}

interface CardPinOps {
  /** Without the bank's key there is no block: the customer has been told, and nothing may be sent. */
  cardPinBlk: (pinLength: number, pin: string, cardNumber: string) => PinBlock | undefined
  getEncryptedPass: (text: string) => string
  /** The text with each character once, in the order of their first places. */
  uniqueChars: (text: string) => string
}
declare global {
  interface MorvaneApp extends CardPinOps {}
}

export {}
