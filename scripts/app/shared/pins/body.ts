/** What a customer knows of a card. Each use of the record takes some of it. */
export interface PinFacts {
  readonly cardNumber: string
  readonly account?: string
  readonly presentPin?: string
  readonly newPin?: string
  /** Month and year, as printed. */
  readonly expiry?: string
  readonly cvv?: string
  readonly customerId?: string
}
/** As secret as the PIN: it belongs in no log, no store and no screen's data. */
export type PinBody = Readonly<Record<string, string>>
type Ciphers = Pick<MorvaneApp, 'cardPinBlk' | 'getEncryptedPass'>

/** The fields of each use in their order, and whether its card number travels sealed. */
const uses = {
  set: { fields: ['AccNb', 'cardNb', 'nwPnBlck', 'expDt', 'cvv'], sealed: false },
  change: { fields: ['AccNbCP', 'cardNb', 'crntPnBlck', 'nwPnBlck', 'expDt', 'cvv'], sealed: false },
  cardCheck: { fields: ['cardNb', 'crntPnBlck', 'ucic'], sealed: true },
  registration: { fields: ['cardNb', 'crntPnBlck'], sealed: false },
  recovery: { fields: ['cardNb', 'crntPnBlck'], sealed: true },
  mailChange: { fields: ['cardNb', 'expDt', 'crntPnBlck'], sealed: false },
} as const
export type PinUse = keyof typeof uses

/** A letter would pass for a hexadecimal digit of the block, and give the card a PIN that nobody can type. */
const isPin = (text: string | undefined): text is string => /^\d{4}$/.test(text ?? '')

/** Nothing without the bank's key: the customer has been told, and nothing may be sent. */
export function pinBody(use: PinUse, facts: PinFacts, ciphers: Ciphers = morvane.app): PinBody | undefined {
  const { fields, sealed } = uses[use]
  const number = facts.cardNumber.replace(/\D/g, '')
  const block = (pin: string | undefined): string | undefined => {
    if (!isPin(pin)) throw new Error('A PIN has four digits')
    return ciphers.cardPinBlk(pin.length, pin, number)?.toString().toUpperCase()
  }
  const values = {
    AccNb: () => facts.account ?? '',
    AccNbCP: () => facts.account ?? '',
    cardNb: () => (sealed ? ciphers.getEncryptedPass(number) : number),
    crntPnBlck: () => block(facts.presentPin),
    nwPnBlck: () => block(facts.newPin),
    expDt: () => facts.expiry ?? '',
    cvv: () => facts.cvv ?? '',
    ucic: () => facts.customerId ?? '',
  }
  const body: Record<string, string> = {}
  for (const field of fields) {
    const value = values[field]()
    if (value === undefined) return undefined
    body[field] = value
  }
  return body
}
