import type { ServerCallback } from '#morvane'
import type { AccountRow } from '../context/contract'

type RowsKey = AccountRow['category']

/** An account to pay from, as the transfer screens list it. */
export interface DebitAccount {
  readonly schmType: 'SBA' | 'CAA'
  readonly foracid: string
  readonly bankAddress: string
  /** As the bank gave it, not formatted. */
  readonly avlBal: number | string
  readonly acctOpngDt: string
  readonly acctTp: string
  readonly custId: string
  /** Branch id for a transfer to another bank, else "1". */
  readonly solId: string
  /** Transfers to another bank: the first three letters of the product's name. */
  readonly prdNm?: string
  readonly custRelation?: string
  readonly custRltnsp?: string
}

interface HoldFundsOps {
  /** Asks for the funds on hold of one stored list. */
  updateAccDetails: (key: RowsKey) => void
  holdFundsCB: ServerCallback
  /** The same for savings and current accounts together. */
  updateAccDetailsCASA: () => void
  holdFundsCBCASA: ServerCallback
  /** The same, as a step from login to the first dashboard. */
  loadHoldfundsPerformance: () => void
  loadHoldfundsPerformanceCB: ServerCallback
  /** Told while the road from a login to the first dashboard still goes on. */
  balancesArrived?: () => void
  /** Told when the stored lists have new funds on hold. */
  heldFundsArrived?: () => void
  loadHoldORClear: () => void
  loadHoldORClearCB: ServerCallback
  /** Gives a stored list its greeting and its total before a dashboard shows it. */
  updateAccBalDet: (key: RowsKey) => void
}
interface BalanceOps {
  /** A partner's page opens that takes money from the customer's accounts. */
  payElsewhere: () => void
  /** It is closed, or the customer has come back from it: the page renews the balances that it shows. */
  backFromPaying: () => void
  /** After a payment: set `gLastAcctId` to the debited account, then call this. */
  getCASABalanceRefreshBase: () => void
  getCASABalanceRefresh: () => void
  getCASABalanceRefresh_cb: ServerCallback
  /** The accounts that a transfer can be paid from, the default account first; also kept as "ACCOUNTS". */
  sortAccountsByDefaultAcc: (toOtherBank: boolean, quick: boolean) => DebitAccount[]
}

declare global {
  interface MorvaneApp extends HoldFundsOps, BalanceOps {}
}
