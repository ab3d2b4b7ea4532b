import type { Paise, ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '#core'
import type { Payment } from '../shared/payments/kit'
import type { ClearingMode } from '../shared/transfers/clearing-order'

/** A challan as its fields hold it. The bank confirms its payment to this mobile number and address. */
export interface ChallanEntry {
  cpin: string
  amount: string
  mobile: string
  email: string
}
/** A challan that has passed its checks. */
export interface Challan extends Readonly<Omit<ChallanEntry, 'amount'>> {
  readonly amount: Paise
  /** The same amount as it goes to the bank. */
  readonly amt: string
}

export interface GstOrder extends Payment {
  readonly senderIfsc: string
  readonly mode: ClearingMode
  readonly remarks: string
  readonly challans: readonly Challan[]
}

export type ReportedPayment = Readonly<
  Partial<
    Record<
      | 'bookingDateTime'
      | 'description'
      | 'transactionAmount'
      | 'instrumentNumber'
      | 'mode'
      | 'cpin'
      | 'mobileNo'
      | 'emailID',
      ReplyText
    >
  >
>

declare global {
  interface PublishedKeys {
    /** The account that pays a tax, and its balance. */
    AACNO: string
    ACCNOFF: string
    TOTALBALANCE: string
  }
  interface BankInterfaces {
    ShareGSTTxn_Req: { request: object; reply: object }
    ShareGSTTxns_Req: { request: { GSTTxns: readonly { refNo: string; txnRefNo: string }[] }; reply: object }
    GetGSTReport_Req: {
      request: object
      reply: { readonly Report?: ReplyList<ReportedPayment>; readonly getDigiAccountStatementResponse?: ReplyMessage }
    }
    DownloadGSTPaymentsReports: {
      request: object
      reply: {
        readonly getDigiAccountStatementResponse?: ReplyRecord<
          Readonly<Partial<Record<'status' | 'file' | 'fileName' | 'Message', ReplyText>>>
        >
      }
    }
  }
}
