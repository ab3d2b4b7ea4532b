/*
 * Shows one order that was fetched beforehand and left under orderHisData, and lets the customer
 * change or withdraw it. Load keeps the application's id, issue and status, which the later
 * actions pass on. The ways out lead to the list or to the landing.
 */
import { ownLanding, readText, setText, takeContent } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { OrderActions } from './orders/order-actions'
import { showOrder } from './orders/order-view'
import { readOrder } from './orders/orders'

/** The order that the phone's list has fetched. */
let actions: OrderActions
let shown = { applicationId: '', issue: '', status: '' }

function load(): void {
  const order = readOrder(takeContent('orderHisData')?.presp)
  // Made even when no order could be read, because the handlers below call it without a check.
  actions = new OrderActions('beneficiarydetails_main_div')
  if (!order) return
  shown = { applicationId: globalThis.AppNo ?? '', issue: readText(order.head.IssueName), status: order.status }
  setText('OH_fromdate', globalThis.orderstartdate ?? '')
  setText('OH_todate', globalThis.orderenddate ?? '')
  showOrder(shown.applicationId, order)
}

function leaveFor(screen: ScreenId): void {
  gMbBackNav.screen.subscreen = 'UIUX_IPOMenu'
  morvane.util.launchScreen(screen)
}
const toList = (): void => leaveFor('UIUX_IPOOrderHistory')

function backToPeriod(): void {
  const { orderstartdate: backstartdate, orderenddate: backenddate } = globalThis
  // The dates go out under the names for the way back, with a flag beside them, before the list is
  // launched. A withdrawal returns through toList alone and sets none of these.
  Object.assign(globalThis, { backstartdate, backenddate, lmobhistoryback: true })
  toList()
}

const app = screenOps(
  {
    load_UIUX_OrderHistoryStatement: load,
    ipoorder_modifify: (): void => void actions.ipoorder_historydetailsmodify(shown.applicationId, shown.status),
    ipoorder_historydelete: (): void => void actions.withdraw(shown, toList),
    ipoorder_cancel: backToPeriod,
    ipoorder_done: (): void => leaveFor(ownLanding()),
  },
  { window: { backPressed: backKey(backToPeriod) } },
)
export type StatementOps = typeof app
