import type { ReplyHeader, ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '#core'
import type { Places } from './places'

/** What every request for the sign-up's OTP holds, in whichever order its road wants it. */
interface OtpFields {
  readonly HashKey: string
  readonly userId: string
  readonly deviceID: string
  readonly SecretQuestion: string
}

/** A customer whom the bank has recognised. Frozen: the form is not read again. */
export interface Recognised {
  readonly customerId: string
  /** As typed; empty where none was. */
  readonly mobile: string
  readonly otpRequest: (fields: OtpFields) => Record<string, unknown>
}

/** How the sign-up by details and the one by card differ once the customer is recognised. */
export interface SignUpRoad {
  readonly channel: 'P' | 'D'
  readonly places: Places
  /** The messages whose texts say that an answer is missing, and that a second OTP is on its way. */
  readonly answerMissing: string
  readonly resent: string
  /** Whether the bank learns which SIM card the OTP came to. */
  readonly tellsSim: boolean
  /** What a phone adds to its request for a user: beside the fraud prevention, and at the end. */
  readonly onPhone: () => { readonly prevention?: object; readonly body?: object }
}

export interface CustomerRecord {
  readonly ucicId?: ReplyText
  readonly dtOfBrth?: ReplyText
  readonly customerContactDetails?: ReplyRecord<{ readonly mbNb?: ReplyText; readonly emlId?: ReplyText }>
  readonly mbBnkngFlg?: ReplyText
  readonly inBnkngFlg?: ReplyText
  readonly isMfiCstmr?: ReplyText
}
export interface RecordReply {
  readonly msgHdr?: ReplyRecord<ReplyHeader>
  readonly getDigiCustomerDetailsResponse?: ReplyMessage<{ readonly customerDetailsRes?: ReplyList<CustomerRecord> }>
}
export interface CardReply {
  readonly manageCMSPinResponse?: ReplyMessage<{ readonly ucic?: ReplyList<string> }>
}

declare global {
  interface BankInterfaces {
    Cust360BeforeLogin: {
      request: object
      reply: { readonly ValidateICtypeResp?: ReplyRecord<{ readonly CICtypeVal?: ReplyText }> }
    }
    ValidateUserESB: { request: object; reply: RecordReply }
    validateCMSPin: { request: object; reply: CardReply }
    SearchDigiCustomerReq: { request: object; reply: { readonly successCode?: ReplyText } }
    ValidateUser: { request: object; reply: { readonly validateResult?: ReplyText } }
  }
}
