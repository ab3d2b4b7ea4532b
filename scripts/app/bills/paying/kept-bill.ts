import { publish, readText } from '#core'
import { whenGone } from '../../shared/controls/parts'
import type { Fields } from '../contract'

/** The device's store knows the fetched bill by these names; nothing here reads them. */
export function keepBill(bill: Fields | undefined): void {
  morvane.plugin.store('FETCH_BILL_RESP', bill ? JSON.stringify({ BillResp: bill }) : '')
  morvane.plugin.store('INSTA_AUTH_4', readText(bill?.auth_4))
  morvane.plugin.store('INSTA_AUTH_5', readText(bill?.auth_5))
  publish({ FETCH_BILL_NICKNAME: readText(bill?.auth_4) })
}

/** That store outlives a browser's tab: the consumer's numbers go with the page, whichever way it is left. */
export function forgetBillWith(page: Element): void {
  const forget = (): void => keepBill(undefined)
  addEventListener('pagehide', forget)
  whenGone(page, () => {
    forget()
    removeEventListener('pagehide', forget)
  })
}
