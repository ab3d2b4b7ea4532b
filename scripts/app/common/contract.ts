import type { AccountRecord } from '#core'

/** A document to upload: its content as base64, and its type. */
interface UploadDocument {
  readonly base64?: string
  readonly fileType?: string
}
/** The nominee's name beside the customer's, for a nominee of the same name. */
interface NomineeName {
  custName?: string
  nomineeName?: string
  UCIC?: string
  accountLeadId?: string
  channelName?: 'MB' | 'IB'
}
interface RequestOps {
  /** Opens the screen that opens a deposit, for whoever passes its gate. */
  panValidation: () => void
  getAccountObj: (accountNo: string) => AccountRecord | undefined
  /** The goal that the customer named the account after; empty when there is none. */
  getAccountTitle: (accountNo: string) => string
  nomineNamereq: <Request extends NomineeName>(record: Request | undefined) => Request | undefined
  /** The answer to "the nominee has your own name: is that right?" */
  NomNamePOP: (answer: unknown) => void
  /** Goes on with a nominee request. */
  onProceed?: () => void
  clearDropDown: (selectId: string) => void
  /** A trace point of the request screens; says nothing. */
  console: (record: { readonly screenName?: string; readonly funName?: string; readonly line?: unknown }) => void
}
/** The container's answers to the file browser and the camera. */
interface DocumentAnswers {
  fileOpenSuccess: (result: { readonly filePath?: string | null }) => void
  fileOpenFail: (result?: unknown) => void
  showCapturedImageFail: (result?: unknown) => void
}

declare global {
  interface MorvaneApp extends RequestOps, DocumentAnswers {}

  /** Documents chosen for upload, by document name. */
  var uploadDocARR: Record<string, UploadDocument[]>
  /** The identity proof chosen before the last choice, and by it: another kind drops the documents added so far. */
  var BCCIDProofPrev: string | undefined, BCCIDProofCurr: string | undefined
  /** Contents and pictures of the first and the second group of documents. */
  var base64: string[], base641: string[]
  var imageList: UploadDocument[], imageList1: UploadDocument[]

  /**
   * The video call: its request, the screen that started it,
   * its hours (for the clock and for the customer) and its state.
   */
  var SRNum: string | undefined, pageName: string | undefined
  var videochattime: string, videochatTimeMSG: string, videosystime: string
  var videoOfficeTiming: boolean
  var statInterval: ReturnType<typeof setInterval> | '', rr: unknown
}
