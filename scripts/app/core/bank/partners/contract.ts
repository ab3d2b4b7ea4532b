import type { ServerCallback } from '#morvane'
import type { ReplyRecord, ReplyText } from '../replies'

/** How the bank answers a request for a partner's one-time address. */
export interface PartnerReply {
  readonly statusCode: string | number
  readonly redirectURL?: ReplyText
  readonly message?: ReplyText
}

interface PartnerOps {
  fnUpiSystemRequest: (loginType: 'pre-login' | 'post-login') => void
  fnUpiCB: ServerCallback
  /** The bill-payment tab of the payments page. */
  bbpslaunch: () => void
  fnBbpsSystemReq: () => void
  fnBbpsSystemCB: ServerCallback
  /** Called when the page above the app was closed, or failed. */
  successMobBrowser: (answer?: unknown) => void
  failureMobBrowser: (answer?: unknown) => void
}
interface AssistantOps {
  /** Opens the bank's chat assistant. */
  bot: () => void
  botSuccess: (answer?: unknown) => void
  botFailure: (answer?: unknown) => void
}
declare global {
  interface MorvaneApp extends PartnerOps, AssistantOps {}
  /** Address of the chat assistant. */
  var botURL: string
  interface PageGlobals {
    /** Closes the page above the app. */
    fnCloseWebView: () => void
    fnSuccess: () => void
    fnFailure: () => void
  }
  var fnCloseWebView: PageGlobals['fnCloseWebView']
  interface BankInterfaces {
    UpiSystems: { request: object; reply: { UPIResponse?: ReplyRecord<PartnerReply> } }
    BbpsSystems: { request: object; reply: { BBPSResponse?: ReplyRecord<PartnerReply> } }
  }
}
