/*
 * Ties the events of the order history page to an OrderHistory, which each load makes anew and
 * starts with a search. Row events pass on the row element itself. Going back is left to the
 * history, whereas cancel and done leave for the menu.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { toMenu } from './doors'
import { OrderHistory } from './orders/order-history'

let history: OrderHistory

const search = (): void => history.search()
const back = (): void => history.back()

const app = screenOps(
  {
    load_UIUX_IPOOrderHistory: (): void => {
      history = new OrderHistory()
      search()
    },
    ipoorder_validatehistory: search,
    vieworderhistoryMb: search,
    ipoorder_historylist: (): void => void history.fetch(),
    ipoorder_historydetails: (row: Element): void => void history.view(row),
    ipoorder_historymodify: (row: Element): void => history.change(row),
    ipoorder_historydelete: (row: Element): void => history.withdraw(row),
    ipoorder_back: back,
    ipoorder_cancel: toMenu,
    ipoorder_done: toMenu,
  },
  { window: { backPressed: backKey(back) } },
)
export type HistoryOps = typeof app
