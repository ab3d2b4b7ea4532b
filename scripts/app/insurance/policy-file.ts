import { handOver, isWeb, say } from '#core'

export interface PolicyFile {
  readonly fileName: string
  readonly file: string
}

/** A device needs the document's name and its content; a browser fetches the content by the name. */
export function handWhole(document: PolicyFile, service: 'ReportDownload' | 'ReportDownloadNoDelete'): void {
  if (document.fileName && (document.file || isWeb())) handOver(document, { service })
  else void say('ACC_DWNLD_FAIL')
}
