import type { FilledForm, ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '#core'
import type { ServerStatus } from '#morvane'

type Fields<Name extends string> = { readonly [Field in Name]?: ReplyText }

type TransferRow = Fields<'txnDate' | 'txAmt' | 'txnRefNo' | 'txnType' | 'credit_account'>
export interface HistoryReply {
  readonly transactionSearchRes?: ReplyMessage<{
    readonly status?: ReplyText
    readonly txnDtls?: ReplyList<TransferRow>
  }>
}

type ScheduledRow = Fields<'txnInidate' | 'txnId' | 'toAcc' | 'txnAmt' | 'txnStatus' | 'txnRsn'>
export type ScheduledQuestion = Readonly<Record<'FromAcc' | 'FromDate' | 'toDate' | 'txnType', string>>
export interface ScheduledReply {
  readonly txnEnquiryResp?: ReplyRecord<{ readonly enquiryDtls?: ReplyList<ScheduledRow> }>
}
/** What the phone's search hands to its result page; the dates as the customer reads them. */
interface ScheduledResult {
  readonly SearchHistoryDtls: ScheduledQuestion
  readonly status: ServerStatus
  readonly presp: ScheduledReply
}

type SearchKey = 'FIL_ACCNUM' | 'FIL_STARTDATE' | 'FIL_ENDDATE' | 'MINAMT' | 'MAXAMT'
type ShareKey = 'ShareREFNO' | 'ShareRAMT' | 'ShareDATE'

declare global {
  interface PublishedKeys {
    ACCLENGTH: number
  }
  interface BankInterfaces {
    ViewTransferHistory_Req: { request: { transactionSearchReq: object }; reply: HistoryReply }
    SchedulerEnquiry: { request: { txnEnqReq: ScheduledQuestion }; reply: ScheduledReply }
  }
  interface ContentKeys extends Record<SearchKey | ShareKey, string> {
    /** JSON text of `{ status, presp }`: the reply that the phone's result page lists. */
    VIEWTRANSFERHISTORY: string
    /** Where the search of the phone's result page was asked for: back leads there. */
    HISTORY_ASKED_AT: 'form' | 'transfer'
    /** Whoever came from a filled form to look for an earlier payment goes back to it. */
    HISTORY_LEADS_TO: FilledForm | ''
    schedulerHisData: ScheduledResult | ''
  }
}
