import type { ServerCallback } from '#morvane'
import type { ReplyList, ReplyText } from '../replies'

interface DemoOps {
  /** Reads the canned answers and the demo customer of the offline demo. */
  loadOfflineData: () => void
  /** Paints a data file of the app as if the bank had sent it. */
  loadJsonData: (fileName: string, interfaceId: string) => void
  /** Keeps the customer's earlier logins; the first-login tour starts when there are none. */
  getLastLoginTsCBDemo: ServerCallback
}

declare global {
  interface MorvaneApp extends DemoOps {}
  interface LastLogin {
    readonly loginTime?: ReplyText
  }
  interface BankInterfaces {
    LastLoginTs_Query: { request: object; reply: { readonly tbWexaLastLogin?: ReplyList<LastLogin> } }
  }
  /** Canned answers by interface, while the app runs as an offline demo. */
  var gOfflineContent: { readonly offlineData?: Readonly<Record<string, unknown>> }
  var lastLoginDetails: readonly LastLogin[] | Readonly<Record<string, never>>
}
