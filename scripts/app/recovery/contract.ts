import type { OtpRules, SignOffTexts } from '#core'
import type { SecretRules, Told } from '../shared/credentials/kit'
import type { Places } from './places'

/** A customer whom the bank has recognised, with what the later requests say of them. Frozen when it was sent. */
export interface Recognised {
  readonly ucic: string
  readonly mobile: string
  readonly emailid: string
  /** Under which user the request for an OTP goes out. */
  readonly user: (again: boolean) => string
  /** The fraud block of the request for the user id. */
  readonly reminder: () => object
  readonly reset: (proof: { readonly password: string; readonly refNo: string }) => Readonly<Record<string, unknown>>
}
/** Nothing: the customer has been told already. */
export type Recognition = Recognised | Told | undefined

/** How one way back in differs from the others. */
export interface RecoveryRoad {
  readonly places: Places
  /** The literal above a page that recovers the user id. */
  readonly remindTitle: string
  readonly otp: Pick<OtpRules, 'replyId' | 'expiryFirst'> & {
    /** The check goes without `validateFlag` and the captcha's record. */
    readonly isBare?: boolean
    readonly say: SignOffTexts
  }
  readonly secret: Omit<SecretRules, 'fields'>
  readonly reminder: {
    /** What the bank answers when it has sent the user id. */
    readonly sent: readonly string[]
    /** What asks whoever has none to sign up, and where their no leads. */
    readonly notSent: string
    readonly leadsTo: 'start' | 'menu'
    readonly async: boolean
    readonly needsOtp: boolean
  }
}

declare global {
  interface MorvaneBa {
    validateUser?: () => void
    reGenerateOTP?: () => void
    confirm?: () => void
    setPassword?: () => void
  }
}
