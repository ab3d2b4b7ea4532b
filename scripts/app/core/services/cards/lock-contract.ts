import type { BankRequest } from '../../bank/headers/contract'
import type { ReplyMessage } from '../../bank/replies'
import type { Factor, ProofRules, SignOffIds, SignOffTexts } from '../../sign-off/contract'

/** "T" locks a card until the customer opens it again with "U"; "B" blocks it for good. */
export type CardChange = 'T' | 'U' | 'B'
export interface CardStatusRequest {
  readonly updateCMSCardStatusRequest: BankRequest & {
    readonly msgBdy: {
      readonly AccNbHl: string
      readonly cardNb: string
      readonly desc: ''
      readonly adnlDtl: ''
      readonly cardTrnTp: CardChange
    }
  }
}
export interface CardStatusReply {
  readonly updateCMSCardStatusResponse?: ReplyMessage
}

/** The switch of a card was moved: that card, the account it is changed under, and what is wanted. */
export interface LockWish {
  readonly card: string
  readonly account: string
  readonly locks: boolean
}

/** The steps of the panel. A face is taken by the device: the customer stays at the offer meanwhile. */
export type LockStage = 'question' | `offer ${Factor}` | 'otp' | 'mpin' | 'done'

/** The panel of a screen, by the ids of its parts. Bars hold buttons. */
export interface LockIds {
  readonly panel: string
  readonly questionRow: string
  readonly question: string
  readonly questionBar: string
  readonly offers: Readonly<Record<Factor, string>>
  readonly otpEntry: string
  readonly otpBar: string
  readonly mpinEntry: string
  readonly mpinBar: string
  readonly result: string
  /** The good news and its time. */
  readonly message: string
  readonly time: string
  readonly resultBar: string
}

/** What differs between the screens that show a card with its lock. What is left out is the usual. */
export interface LockRules {
  readonly ids: LockIds
  /** Where the customer types, when that is not the usual place. */
  readonly entryIds?: Partial<SignOffIds>
  readonly say?: SignOffTexts
  /** How an MPIN or a face travels, where that is not the usual. */
  readonly proof?: () => Partial<ProofRules>
  readonly question?: (locks: boolean) => string
  /** Mandate holders of non-resident accounts are asked about at the gate first. */
  readonly gated?: boolean
  /** The factor is a step of its own; usually on the phone alone, while the web sends its OTP at once. */
  readonly offersFactor?: () => boolean
  /** Puts the card's own switch into a position. */
  readonly turn: (isLocked: boolean) => void
  /** The customer has read how it ended, and the stored cards are new: paint them. */
  readonly finished: () => void
}

declare global {
  interface ContentKeys {
    /** The last good news of a card screen. */
    msg: string
  }
}
