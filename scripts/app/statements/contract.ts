/*
 * Describes to the type checker which replies and stored keys the statement code works with; the
 * declarations merge into global interfaces, and nothing here runs. Nearly every reply member is
 * optional, so readers have to cope with its absence.
 */
import type { ReplyHeader, ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '../core/bank/replies'

interface StoredDocument {
  readonly docIndx?: ReplyText
  readonly docNm?: ReplyText
}
/**
 * The status stands beside the header, not inside a message body, so isMailed reads it apart from
 * the verdict.
 */
export type MailReply = ReplyRecord<{ readonly msgHdr?: ReplyRecord<ReplyHeader>; readonly status?: ReplyText }>
type Reply<Body> = { request: object; reply: Body }

declare global {
  interface PublishedKeys {
    VIEWDOC: 'Y' | 'N'
  }
  interface BankInterfaces {
    /**
     * The body is a list; the download takes the main customer from the custId of its first entry.
     */
    getDigiDepositAccountDetail: Reply<{
      getDigiAccountDetailResponse?: ReplyMessage<
        Partial<Record<'custId' | 'interestRate' | 'maturityAmount' | 'maturityDate', ReplyText>>[]
      >
    }>
    AccStatementDownload: Reply<{
      getDigiAccountStatementResponse?: ReplyRecord<
        Partial<Record<'status' | 'file' | 'fileName' | 'Message', ReplyText>>
      >
    }>
    searchDigiDocument_Req: Reply<{
      srchDocumentRep?: ReplyMessage<{
        pgnt?: ReplyRecord<{ nbOfRec?: ReplyText }>
        docDtls?: ReplyList<StoredDocument>
      }>
    }>
    downloadDigiDocument_Req: Reply<{ dwnldDocumentRep?: ReplyMessage<StoredDocument & { bsPyld?: ReplyText }> }>
    OnlineAccStmtEmail_Req: Reply<{ dwnldDocumentRep?: MailReply }>
    getDigiTDSDetails_Req: Reply<{ getDigiTDSDetailsResponse?: ReplyMessage<Readonly<Record<string, ReplyText>>> }>
  }
  // The body is empty because the keys come from the unions: a name added to SearchKey or
  // DownloadKey is declared here as well.
  interface ContentKeys extends Record<SearchKey | DownloadKey | 'ShareTRanstype' | 'ShareRAMT', string> {}
}

/** The last search. */
export type SearchKey =
  | 'SA_ACCOUNTNO'
  | 'SA_FROMDATE'
  | 'SA_TODATE'
  | 'fromViewAcc'
  | 'ADVSEARCH'
  | 'SEARCH'
  | 'SEARCHDESC'
  | 'MINAMT'
  | 'MAXAMT'
  | 'REMARKS'
/** The last download. */
export type DownloadKey =
  | 'FROMDATE'
  | 'TODATE'
  | 'downloadFileType'
  | 'filteredFileType'
  | 'saBalance'
  | 'saCustomerRelationship'
  | 'saJointAccNo'

/**
 * customerId may be a number or text, which is why otherHolders compares it through String.
 */
export interface Holder {
  readonly customerId?: string | number
  readonly customerName?: string
  readonly relation?: string
}
export interface HoldersReply {
  readonly exServResp?: ReplyRecord<{
    readonly getCCAccountRelationshipRep?: ReplyMessage<{ readonly acccountRelationshipDetails?: ReplyList<Holder> }>
  }>
}
