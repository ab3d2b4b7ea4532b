import type { ServerCallback } from '#morvane'
import type { SummaryReply } from '../../customer/context/contract'
import type { FeatureRow } from '../launch/contract'
import type { ReplyList, ReplyRecord, ReplyText } from '../../bank/replies'

/** Everything that a dashboard needs, in one answer. */
export interface DashboardReply {
  readonly Cust36resp?: ReplyRecord<SummaryReply>
  readonly featureAccessList?: ReplyList<FeatureRow>
  readonly PlimsyAccount?: ReplyText
  readonly OchrelanAccount?: ReplyText
  readonly defaultAcc?: ReplyText
  readonly custAccPrdCdResp?: ReplyRecord<{
    readonly isNREAccountAvailable?: ReplyText
    readonly isNROAccountAvailable?: ReplyText
  }>
}

interface LoginChainOps {
  /**
   * Fetches the accounts for a call that waits in `triggeredfunction`. The caller may name its call before or after:
   * the fetch starts on the next turn.
   */
  fetchaccount: () => void
  /** The phone's fetch behind its landing, and its end. */
  loadCust360ObjAsync: () => void
  loadCust360ObjAsyncTriggerFn: () => void
  getCustomer360PerformanceChanges: () => void
  Customer360PerformanceCallBack: ServerCallback
  /** A shorter start: the summary alone, behind the busy overlay. */
  getCustomer360ServicePerformance: () => void
  Customer360VPerformance_cb: ServerCallback
  /** The profile step from login to the first dashboard. */
  getOrvixFpAsyncs: () => void
  getOrvixFpAsyncCB: ServerCallback
  /** The other ending: settles the customer's type and opens their dashboard, whatever call was waiting. */
  getholdclearMFIDetailsCb: ServerCallback
  /** The last step: settles the customer's type, then opens their dashboard or runs the call that was waiting. */
  checkMFICustomer?: () => void
  /** Tells the page that asked for the accounts that none will come; the customer knows why. */
  accountsNotFetched?: () => void
  /** After a face login: says whether the customer holds NRE or NRO accounts. */
  callbackCASAProdTypes?: ServerCallback
}

declare global {
  interface PublishedKeys {
    OCHRELACCNUM: string
    PLIMSYACCNUM: string
  }
  interface MorvaneApp extends LoginChainOps {}
  interface ContentKeys {
    /** All accounts as the bank lists them; after a face login only. */
    allAccounts: unknown[]
  }
  var True_Plimsy: 'YES'
  /** "YES" while the customer uses the branded instant account, and the co-branded one. */
  var gPlimsyAccHolder: string, gOchrelAccHolder: string
  /** What the phone's fetch in the background calls at its end, as a call text. */
  var CUST360_FETCH_ASYNC_CALL: string
  /** "S" while that fetch runs, "C" once it has ended. */
  var LOAD_CUST360OBJ_ASYNC_FLAG: string
  interface PageGlobals {
    /** Closes the phone's side menu. */
    hideSideBar?: () => void
  }
  var hideSideBar: PageGlobals['hideSideBar']
}
