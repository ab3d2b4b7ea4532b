/*
 * Gives types to the bank calls behind the tax forms, and to one global that tells of a deposit.
 * Nothing here exists at run time. Most reply fields are optional at every level, so code that
 * reads them has to allow for a gap anywhere on the way down.
 */
import type { ReplyHeader, ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '#core'

/**
 * Makes an optional, read-only text of each name in a union: Texts<'rslt' | 'docNm'> has two
 * fields, and either may be missing.
 */
type Texts<Name extends string> = Readonly<Partial<Record<Name, ReplyText>>>
type Asked<Reply> = { request: object; reply: Reply }

export interface FormReply {
  readonly getForm15GHResponse?: ReplyRecord<Texts<'status' | 'dmsindexid' | 'uinno' | 'Message'>>
}

/**
 * The import above makes this a module, so global names need this block; the interface in it
 * merges with BankInterfaces as declared elsewhere.
 */
declare global {
  /** Of the deposit that was opened last. */
  var newDepositInfo: { readonly isOpenDeposit?: boolean; readonly accNo?: string }
  interface BankInterfaces {
    TDSDetails_Req: Asked<{
      readonly GetTaxWaiverDetailsRep?: ReplyRecord<{
        readonly msgHdr?: ReplyRecord<ReplyHeader>
        readonly TaxWaiverInquiryResponse?: ReplyList<Texts<'accountId'>>
      }>
    }>
    FetchCustomerDetail_Req: Asked<{
      readonly fetchDigiCstmrDetailsRep?: ReplyMessage<{
        readonly fetchCstmrDtlsRep?: ReplyList<{
          readonly CustmrFlds?: ReplyRecord<{ readonly CustmrFldsRp?: ReplyRecord<Texts<'entityTp'>> }>
        }>
      }>
    }>
    UpdateDigiDocumentDetails: Asked<{ readonly updateDigiDocumentDetailsRep?: ReplyMessage }>
    viewSubmittedForm15GH_Req: Asked<{
      readonly viewSubmittedForm15GHResponse?: ReplyRecord<
        Texts<'status' | 'rslt' | 'Message'> & {
          /**
           * The list lies beside the status texts in the same record, hence the intersection of
           * the two types.
           */
          readonly custDetails?: ReplyList<Texts<'dmsindexid' | 'formtype' | 'uinno' | 'createdDate'>>
        }
      >
    }>
    downloadForm15GHDocument: Asked<{
      readonly downloadForm15GHDocumentResponse?: ReplyRecord<Texts<'rslt' | 'bsPyld' | 'docNm'>>
    }>
  }
}
