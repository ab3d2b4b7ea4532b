/** What the sandbox bank knows of its customers. Money is whole paise. */
export interface Entry {
  readonly date: Date
  /** Below zero: money that left the account. */
  readonly amount: number
  readonly description: string
  readonly reference: string
  readonly balance: number
}
interface Product {
  readonly code: string
  readonly name: string
}
/** What becomes of a term deposit when it matures. Whatever is not renewed is paid to `payTo`. */
interface MaturityInstruction {
  readonly renews: 'nothing' | 'principal' | 'all'
  readonly payTo?: string
}
export interface Deposit {
  /** Counts from "1". Several deposits may share an account number: each is then an `Account` of its own. */
  readonly number: string
  principal: number
  /** Per cent a year. */
  readonly rate: number
  readonly months: number
  readonly matures: Date
  maturityAmount: number
  readonly instalment?: number
  /** Without one a term deposit is renewed with its interest. */
  atMaturity?: MaturityInstruction
}
export interface Account {
  readonly id: string
  readonly type: 'SA' | 'CA' | 'TD' | 'RD' | 'LN'
  /** "8" is an open, regular account, "1" a closed one. */
  status: string
  statusText: string
  readonly relation: 'SOW' | 'JOO' | 'JOF' | 'GUR' | 'AUS'
  readonly product: Product
  readonly branch: { readonly id: string; readonly name: string; readonly ifsc: string }
  readonly opened: Date
  balance: number
  unclear: number
  hold: number
  readonly entries: Entry[]
  readonly deposit?: Deposit
}
declare global {
  /** What features keep for each customer: see `records.ts`. */
  interface CustomerRecords {}
}
export interface Customer extends CustomerRecords {
  readonly userId: string
  readonly number: string
  readonly name: string
  mobile: string
  email: string
  readonly born: Date
  readonly pan: string
  readonly gender: 'M' | 'F'
  address: {
    readonly lines: readonly [string, string, string]
    readonly city: string
    readonly state: string
    readonly pin: string
  }
  /** Empty until the customer has signed up: on the web, and on a phone. */
  password: string
  mpin: string
  /** The user id and the phone that a sign-up has put in place of the sandbox's own. */
  chosenId?: string
  phone?: string
  /** The SIM card that the customer's phone is bound to. */
  sim: string
  readonly accounts: Account[]
  defaultAccount?: string
  lastLogin?: Date
  readonly traits: Traits
}
export interface Traits {
  /** Face login is registered on the phone. */
  face?: boolean
  /** Each login asks for an OTP. */
  readonly stepUp?: boolean
  /** Password and MPIN have expired. */
  expired?: boolean
  /** The bank wants the contact details confirmed. */
  unconfirmed?: boolean
  readonly microfinance?: boolean
  readonly premium?: boolean
  /** A minor whose account is one of the products made for minors. */
  readonly minorProduct?: boolean
  readonly nonResident?: 'owner' | 'mandate holder'
}
