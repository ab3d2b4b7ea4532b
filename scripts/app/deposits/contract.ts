/*
 * Describes the bank's replies on deposits as types only, so nothing here runs. The row types are
 * composed into the replies, and these are entered in the global BankInterfaces under the name of
 * the call, which gives each listed call its reply type. A module such as the maturity look-up
 * imports this one just to have those entries.
 */
import type { ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '#core'

/**
 * Each field may be missing, so whoever reads one must allow for undefined.
 */
type Texts<Field extends string> = Readonly<Partial<Record<Field, ReplyText>>>

export type RedemptionFigures = Texts<'rdmptnAmt' | 'netRdmptnAmt' | 'prmryTxAmt'>
export type InstructionEntry = Texts<'prtryNb' | 'pytOpt' | 'pytAcctNb' | 'pytTp'>

export type TermRow = Texts<
  | 'depositNumber'
  | 'currencyStr'
  | 'rateofInterest'
  | 'depositAmount'
  | 'valDtFmt'
  | 'matrtyDtFmt'
  | 'depositProductName'
  | 'maturityInstruction'
  | 'tenor'
  | 'maturityAmount'
  | 'dateWaivedFrom'
  | 'dateWaivedTo'
>
type Payout = Texts<'payoutTyp' | 'payoutOptn'>
type RecurringDetail = Texts<'maturityDate' | 'interestRate' | 'maturityAmount'> & {
  readonly payoutDetails?: ReplyList<Payout>
}
/**
 * The maturity figures are not in the row itself but nested in it: getDigiAccountDetailResponse,
 * then msgBdy, then payoutDetails.
 */
export type RecurringRow = Texts<
  'AccountNumber' | 'currency' | 'avlBal' | 'acctOpeningDate' | 'tnrInDays' | 'depSts' | 'depProduct'
> & { readonly getDigiAccountDetailResponse?: ReplyRecord<{ readonly msgBdy?: ReplyList<RecurringDetail> }> }
type Waiver = Texts<'accountId' | 'dateWaivedFrom' | 'dateWaivedTo' | 'module'>
export type QueuedStatement = Texts<'txnRefNo' | 'fromDate' | 'toDate' | 'status'>
export type FileReply = Texts<'fileName' | 'file'>
interface RecurringReply {
  readonly getDigiAccountDetailResponse?: ReplyRecord<{
    readonly FinalResp?: ReplyList<RecurringRow>
    readonly DepositDownloadstatus?: ReplyList<QueuedStatement>
  }>
}

interface Asked<Reply> {
  request: object
  reply: Reply
}
declare global {
  interface BankInterfaces {
    RedeemDigiDeposit_Req: Asked<{ readonly redeemDigiDepositResponse?: ReplyMessage<RedemptionFigures> }>
    getDigiAccountDetail_Req: Asked<{
      /**
       * The answer comes either as a message or as a bare list, and a reader has to tell the two
       * apart.
       */
      readonly getDigiAccountDetailResponse?: ReplyMessage<Texts<'intAvailable'> | readonly Texts<'intAvailable'>[]>
    }>
    getDigiTDMaturityDetails_Req: Asked<{
      readonly getDigiTDMaturityDetailsResponse?: ReplyMessage<{ readonly tdPytInstr?: ReplyList<InstructionEntry> }>
    }>
    DepSummary: Asked<
      FileReply & {
        readonly depositSummaryResp?: ReplyRecord<{
          readonly msgHdr?: ReplyRecord<Texts<'rslt'>>
          readonly msgBdy?: ReplyList<TermRow>
        }>
      }
    >
    DepositSummary: Asked<RecurringReply>
    /**
     * One call may answer with rows and queued statements or with a file; the type leaves all of
     * these optional.
     */
    DepositStatement: Asked<RecurringReply & FileReply>
    ScheduledDepositDownload: Asked<FileReply & Texts<'status'>>
    Taxwaiverdetails: Asked<{
      readonly GetTaxWaiverDetailsRep?: ReplyRecord<{ readonly TaxWaiverInquiryResponse?: ReplyList<Waiver> }>
    }>
  }
}
