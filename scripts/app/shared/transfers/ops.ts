/*
 * Maps the handler names of a transfer page onto one TransferFlow: the choice of the paying
 * account goes to its debit side, the steps go to the flow itself, and sharing and favourites go
 * to its receipt. What signs the order off goes to the shared signing object instead. The receipt
 * is looked up at each call, because the flow sets it only once an order has been accepted.
 */
import { rowOf, signing } from '#core'
import { openPanel } from '#morvane'
import { takeRemarks } from './checks'
import type { CreditSide } from './contract'
import type { TransferFlow } from './transfer-flow'

/** The names that every transfer page calls. */
export interface TransferOps {
  selectedAccNumber: (line: HTMLElement) => void
  openAccountList: () => void
  remarksLeft: (field: HTMLInputElement) => void

  benefproceed: () => void
  /** Starts the sign-off of the summary's order. */
  detailproceed: () => void
  /** The OTP is typed. */
  confirmproceed: () => void
  /** The MPIN is typed. */
  confirmMpin: () => void
  regenPassOTP: () => void

  /** On the summary, which warns of it. */
  seeEarlier: () => void
  detailback: () => void
  proceedback: () => void
  CancelMain: () => void
  txncancel: () => void
  backClickEvent: () => void
  CancelMainFun: () => void
  done: () => void

  shareTransfer: () => void
  shareTransferBySms: () => void
  shareTransactionDet: () => void
  addToFavourites: () => void
  saveFavOAT: () => void
}

export function transferOps<To extends CreditSide>(transfer: TransferFlow<To>): TransferOps {
  const back = (): void => transfer.back()
  const leave = (): void => transfer.leave()
  return {
    selectedAccNumber: (line) => transfer.debit.pickLine(rowOf(line)),
    openAccountList: () => transfer.debit.openList(),
    remarksLeft: takeRemarks,

    // The promise is dropped, since a handler returns nothing; a second press while the first is
    // at work is dealt with inside the flow.
    benefproceed: () => void transfer.proceed(),
    detailproceed: () => void transfer.confirm(),
    confirmproceed: signing.confirm,
    confirmMpin: signing.confirm,
    regenPassOTP: signing.resend,

    seeEarlier: () => transfer.seeEarlier(),
    detailback: back,
    proceedback: back,
    // On the phone this is one step back, so from the summary it leads to the details; on the web
    // it leaves the screen.
    CancelMain: () => (lmobile ? back() : leave()),
    txncancel: leave,
    backClickEvent: () => transfer.toMenu(),
    CancelMainFun: leave,
    done: leave,

    shareTransfer: () => openPanel('ShareModal_main_div'),
    shareTransferBySms: () => transfer.receipt?.shareBySms(),
    shareTransactionDet: () => transfer.receipt?.shareByMail(),
    addToFavourites: () => void transfer.receipt?.nameFavourite(),
    saveFavOAT: () => void transfer.receipt?.saveFavourite(),
  }
}
