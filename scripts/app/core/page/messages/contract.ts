import type { MessageCallback } from '#morvane'

interface ErrorReportOps {
  /** Phone: offers to report the failure that was just told, with a picture of the page. */
  fnCallErrorModal: (message: string) => void
  canvasClick: () => void
  fnCaptureScreenAndSend: () => void
  fnSendViaMail: () => void
  fnCloseErrorModal: () => void
  convertToImg: () => void
  emailtransferhistory: () => void
  /** What the device says of a letter that the app handed to its mail program. */
  emailSuccess: (answer?: unknown) => void
  emailFail: (answer?: unknown) => void
}
declare global {
  interface MorvaneApp extends ErrorReportOps {}
  interface PageGlobals {
    /** For messages after which the customer is signed out. */
    MRVdisplayMessageCallBack: MessageCallback
    base64ToFilefnSuccess: (reply: { filePath?: string }) => void
    base64ToFilefnFailure: (reply?: unknown) => void
  }
  interface ContentKeys {
    errorMsgSave: string
    imageStored: string
  }
  var MRVdisplayMessageCallBack: PageGlobals['MRVdisplayMessageCallBack']
}
