import { alwaysAnswered } from '../server/ask'
import type { ServerCallback } from '../server/contract'
import { answeredInTime, LoneCalls } from '../general/within'
import { askHook, callHook, guard } from '../names/guard'

/**
 * A page that the device lacks can come from the bank. The load that needs it waits until the device has saved it;
 * one file is fetched at a time.
 */
interface PageReply {
  readonly morvaneOTAFileDownloadResponse?: { readonly file?: string; readonly fileName?: string }
}
interface Download {
  readonly fileName: string
  readonly end: (isSaved: boolean) => void
}
interface DownloadOps {
  getDownloadFile: (fileName: string, filePath: string) => void
  postDownloadFile: ServerCallback
  fileSaveSuccess: (answer?: object) => void
  fileSaveFailure: (answer?: object) => void
}
declare global {
  interface MorvaneUtil extends DownloadOps {}
  interface MorvaneApp {
    /** Asked before a missing page is fetched; false leaves it missing. */
    preDownloadFile?: () => unknown
    postDownloadFile?: () => unknown
  }
}

const requestName = 'morvaneOTAFileDownloadReq'
let current: Download | undefined
let line: Promise<unknown> = Promise.resolve()
const saves = new LoneCalls(false)

/** Answers whether the device has the page now. */
export function downloadPage(fileName: string, filePath: string): Promise<boolean> {
  if (morvane.plugin.retrieve('OTAREQUIRED') !== 'Y') return Promise.resolve(false)
  const saved = (): Promise<boolean> =>
    new Promise((end) => {
      current = { fileName, end }
      morvane.util.getDownloadFile(fileName, filePath)
    })
  const download = line.then(() => answeredInTime(saved(), false))
  line = download
  return download
}

export const downloadOps: DownloadOps = {
  getDownloadFile: (fileName, filepath) => {
    const { server, plugin, util } = morvane
    if (askHook('preDownloadFile')) {
      const header = { ...server.getHeader(requestName, 'login'), userId: 'SYSTEM', preLogin: 'true', async: 'false' }
      const file = {
        appId: plugin.appId(),
        appVersion: plugin.getAppversion(),
        os: plugin.retrieve('PLUGIN.DEVICETYPE'),
        fileName,
        filepath,
      }
      const envelope = { morvaneHeader: header, morvaneBody: { [requestName]: file } }
      const asked = current
      const answered = alwaysAnswered((...reply) => {
        // One that comes after its time says nothing of the page that is fetched now.
        if (asked === current) util.postDownloadFile(...reply)
      })
      server.postRequest(requestName, `${requestName}_Res`, envelope, 'N', 'SERVERCALL', false, answered)
    } else {
      current?.end(false)
    }
    callHook('postDownloadFile')
  },

  /** The bank may fill the gap and nothing else: a file of another name could replace any page. */
  postDownloadFile: (_callId, _interface, status, _errors, body) => {
    const { file, fileName } = (body as PageReply | null)?.morvaneOTAFileDownloadResponse ?? {}
    const fileContent =
      status === 'success' && file && fileName === current?.fileName && guard(`Page ${fileName}`, () => textOf(file))
    const download = current
    const saving = fileContent
      ? saves.ask(() =>
          morvane.plugin.fileCreate({
            fileName,
            filePath: 'screens',
            fileContent,
            successCallback: 'morvane.util.fileSaveSuccess',
            failureCallback: 'morvane.util.fileSaveFailure',
          }),
        )
      : Promise.resolve(false)
    void saving.then((isSaved) => download?.end(isSaved))
  },
  fileSaveSuccess: () => saves.answered(true),
  fileSaveFailure: () => saves.answered(false),
}

const textOf = (base64: string): string =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0)))
