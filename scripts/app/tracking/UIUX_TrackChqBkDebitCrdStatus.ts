/*
 * Passes the actions of the dispatch page on to one DispatchPage, which holds the chosen account,
 * the chosen kind and the running question. Loading creates it, so the other actions rely on the
 * load having run.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToServices } from '../shared/service-menu/kit'
import { DispatchPage } from './dispatch-page'

/** Where an account's cheque books and debit cards are on their way to the customer. */
let dispatch: DispatchPage
const leave = (): void => backToServices('trackChequeDebitStatus', { onPhone: 'UIUX_ServiceRequestMenu' })

const app = screenOps(
  {
    // Another load starts with a fresh page object and so drops the earlier choices.
    load_UIUX_TrackChqBkDebitCrdStatus: (): void => void (dispatch = new DispatchPage()),
    populateAccList: (): void => dispatch.accounts.open(),
    onClickAcctList: (row: HTMLElement): void => void dispatch.accounts.take(row),
    populateDisFlagList: (): void => dispatch.kind.open(),
    onClickDisFlagList: (row: HTMLElement): void => dispatch.takeKind(row),
    submitChequeBookReq: (): void => void dispatch.track(),
    cancelChequeBookReq: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type DispatchOps = typeof app
