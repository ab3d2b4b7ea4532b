/** Of this bank, or of another. */
export type PayeeKind = 'same' | 'other'

/** Somebody whom the customer pays. What its source does not tell is an empty text. */
export interface Payee {
  readonly kind: PayeeKind
  readonly account: string
  readonly name: string
  readonly nick: string
  readonly ifsc: string
  readonly bank: string
  readonly branch: string
  /** "Saving", "Current", "Overdraft", "Loan", "Card" or "NRE". */
  readonly accountType: string
  /** The road that the customer prefers: "NEFT", "RTGS" or "IMPSP2A". */
  readonly mode: string
  readonly mobile: string
  readonly email: string
  /** These three are known of a registered payee only, and not from every list. */
  readonly id?: string
  readonly createdTs?: string
  readonly active?: boolean
}

export const blankPayee = (kind: PayeeKind): Payee => ({
  kind,
  account: '',
  name: '',
  nick: '',
  ifsc: '',
  bank: '',
  branch: '',
  accountType: '',
  mode: '',
  mobile: '',
  email: '',
})
