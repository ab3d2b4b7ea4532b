import type { AccountRecord, ReplyMessage, ReplyRecord, ReplyText, Scheme } from '#core'

/** How the life cover and the accident cover differ. */
export interface SchemeRules {
  readonly scheme: Scheme
  readonly certificate: 'PmjjbyDmsReport' | 'PmsbyDmsReport'
  /**
   * The setting that names the account into which the whole premium goes. Without one the bank divides the premium
   * itself, and the order tells it the commission.
   */
  readonly collectionSetting?: string
  readonly txnTp: '3' | '4'
  readonly recordsGender: boolean
  /** How the address of the account's own nominee is written into the form. */
  readonly recordedAddress: (part: (name: string) => string) => string
  /** A refusal to send another OTP so soon counts its seconds down. */
  readonly countsWait: boolean
  /** A refused order ends the enrolment. */
  readonly leavesWhenRefused: boolean
  readonly mailModule?: string
}

/** The yearly premium and its two parts, as the bank wrote them. */
export interface Premium {
  readonly premium: string
  readonly premiumTransfer: string
  readonly commissionTransfer: string
  readonly featureLink: string
}

interface Person {
  readonly name: string
  /** In English, as the bank keeps it. */
  readonly relation: string
}
export interface Nominee extends Person {
  readonly born: string
  readonly address: string
  /** Acts for a nominee who is a minor. */
  readonly appointee?: Person
}

/** What the customer has confirmed, and the bank has recorded. */
export interface Application {
  readonly id: string
  /** Whose it is: the bank may answer once somebody else has signed in. */
  readonly customer: string
  readonly account: AccountRecord
  readonly premium: Premium
  readonly nominee: Nominee
  /** Empty where the bank divides the premium itself. */
  readonly collectionAccount: string
}

/** An application whose premium has gone out. */
export interface Tried {
  readonly application: Application
  readonly time: string
}
/** The bank has taken it. */
export interface Paid extends Tried {
  readonly reference: string
}

type PremiumDetails = Readonly<
  Partial<Record<'premium' | 'premiumTransfer' | 'commissionTransfer' | 'FeatureLink', ReplyText>>
>
interface Certificate {
  readonly file?: ReplyText
  readonly fileName?: ReplyText
}
declare global {
  interface BankInterfaces
    extends
      Record<`${Scheme}PremiumAmount`, { request: object; reply: { Details?: ReplyRecord<PremiumDetails> } }>,
      Record<SchemeRules['certificate'], { request: object; reply: Certificate }> {
    Dms_Application: { request: object; reply: { readonly addDocumentRep?: ReplyMessage } }
  }
  interface ContentKeys {
    /** Premiums that are paid for a policy which the bank has not activated: they are never asked for again. */
    AWAITING_ACTIVATION: Readonly<Partial<Record<Scheme, Paid>>>
    /** Premiums that may have been paid: the gate cannot tell, so this session does not ask for them again. */
    PREMIUMS_IN_DOUBT: Readonly<Partial<Record<Scheme, Tried>>>
  }
}
