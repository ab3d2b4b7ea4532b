import { answeredBy, isWeb } from '../../page/device'
import { say } from '../../page/messages/kit'
import { saveInBrowser } from './browser-download'
import type { BankDocument, FileNameKey, SavedFile } from './contract'
import { splitName } from './file-name'

interface HandOverOptions {
  /** Where the screen keeps the file's name, besides `filename`. */
  readonly key?: FileNameKey
  /** The name under which the bank's web server has the file, where it differs. */
  readonly nameOnServer?: string
  /** "ReportDownloadNoDelete" for a file that stays on the server; "none" for one that only the reply holds. */
  readonly service?: 'ReportDownload' | 'ReportDownloadNoDelete' | 'none'
}

/** Gives the customer a document that the bank made: a browser saves it, a device saves it and opens it. */
export function handOver(
  { fileName = '', file = '' }: BankDocument,
  { key = 'filename', nameOnServer = fileName, service = 'ReportDownload' }: HandOverOptions = {},
): void {
  const { app } = morvane
  if (!fileName && (isWeb() || !file)) return void say('ACC_DWNLD_FAIL')
  app.storeContent('filename', fileName)
  app.storeContent(key, fileName)
  if (isWeb() && service === 'none') saveInBrowser(fileName, file)
  else if (isWeb())
    app.download(
      `${location.origin}/${service}/DownloadReport`,
      { filepath: `${rptDesignPath}/${nameOnServer}` },
      'post',
    )
  else save(fileName, file, key === 'RDAdviceFileName' ? 'saveBase64RdAdviceToPdfSuccess' : 'saveBase64ToPdfSuccess')
}

function save(fileName: string, base64: string, saved: keyof MorvaneApp): void {
  const { name, extension } = splitName(fileName)
  morvane.plugin.saveBase64ToPdf({
    ...answeredBy(saved, 'saveBase64ToPdfFail'),
    base64,
    extension,
    fileName: name,
    filePath: 'docs',
  })
}

/** iOS finds the file by the path that saving it gave, other devices by its name. */
export const openSaved =
  (key: FileNameKey) =>
  ({ filePath }: SavedFile = {}): void =>
    morvane.plugin.openFile({
      ...answeredBy('fileContentSuccess', 'fileContentFail'),
      directory: 'docs',
      ...(morvane.plugin.deviceType() === 'IOS' ? { filePath } : { fileName: morvane.app.retrieveContent(key) }),
    })
