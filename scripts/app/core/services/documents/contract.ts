import type { ServerCallback } from '#morvane'

/** A file as the bank's answers carry it. */
export interface BankDocument {
  /** With its extension. */
  readonly fileName?: string
  /** Base64. A browser fetches the file itself and does not need it. */
  readonly file?: string
}

/** Under which key the name of the saved file waits until the device has saved it. */
export type FileNameKey = 'filename' | 'FDAdviceFileName' | 'RDAdviceFileName' | 'DepositFileName'

/** The container's answer when a file was saved. */
export interface SavedFile {
  readonly filePath?: string
}

export type AdviceKind = 'term' | 'recurring'
export interface AdviceRequest {
  readonly ucic: string
  readonly pan: string
  readonly depNo: string
  readonly depCode: string
  /** yyyy-MM-dd */
  readonly valueDate?: string
  /** Whether the customer holds the deposit for a minor; absent where that is not known. */
  readonly isMinor?: boolean
}

interface DocumentOps {
  /** Sends a form with one hidden field for each value: the browser saves the file that comes back. */
  download: (address: string, fields: Readonly<Record<string, string>>, method?: string) => void
  /** The device has saved a document: opens it. */
  saveBase64ToPdfSuccess: (result?: SavedFile) => void
  saveBase64RdAdviceToPdfSuccess: (result?: SavedFile) => void
  saveBase64ToPdfFail: (result?: unknown) => void
  fileContentSuccess: (result?: unknown) => void
  fileContentFail: (result?: unknown) => void
  FDAdviceResDetails: ServerCallback
  RDAdviceResDetails: ServerCallback
}
interface ScheduleOps {
  /** Opens a document of the bank's site. */
  openSOC: (address: string) => void
  /** The benefits of the premium tier. */
  openSOCVelmar: () => void
}

declare global {
  interface MorvaneApp extends DocumentOps, ScheduleOps {}
  interface ContentKeys extends Record<FileNameKey, string> {}
  interface PageGlobals {
    /** Opens an address in a small window of its own. */
    OpenEfileWin: (address: string) => void
  }
  var OpenEfileWin: PageGlobals['OpenEfileWin']
}
