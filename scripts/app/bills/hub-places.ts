import { replaceContent } from '#core'
import { MenuGroups } from '../shared/controls/kit'

interface Place {
  readonly tab: 'bills' | 'recharges'
  /** The web's group, and the entry in it: both are marked. */
  readonly group?: string
  readonly entry?: string
}
/** By the name under which a screen comes back. */
const returns: Readonly<Record<string, Place>> = {
  ViewPayBills: { tab: 'bills', group: 'BillNest', entry: 'Viewpaybills' },
  instantBillPayment: { tab: 'bills', group: 'BillNest', entry: 'Instantbillpayment' },
  AddBiller: { tab: 'bills', group: 'BillNest', entry: 'Addbiller' },
  GSTTransfer: { tab: 'bills', group: 'gst', entry: 'element_button_9' },
  UIUX_GSTChallan: { tab: 'bills', group: 'gst', entry: 'element_button_10' },
  UIUX_GSTReport: { tab: 'bills', group: 'gst', entry: 'element_button_11' },
  MobileRecharge: { tab: 'recharges', group: 'MobileRecharge', entry: 'prepaidMobRech' },
  DTHRecharge: { tab: 'recharges', group: 'DTHRecharge', entry: 'dthTreansaction' },
  DataCardRecharge: { tab: 'recharges', group: 'dataCard', entry: 'DataCardTransaction' },
  Recharge: { tab: 'recharges' },
  Deposit: { tab: 'bills' },
}

/** The hub opens where the customer left it. The name of another feature's screen stays for that feature's menu. */
export function reopen(): void {
  const { screen } = gBackNavigation
  const place = Object.hasOwn(returns, screen.fromModule) ? returns[screen.fromModule] : undefined
  if (place) screen.fromModule = ''
  const wasRecharging = !lmobile && morvane.app.retrieveContent('COUNT') === '1'
  if (wasRecharging) replaceContent('COUNT', '0')
  openTab(wasRecharging || place?.tab === 'recharges' ? 1 : 0)
  for (const menu of document.querySelectorAll('#scr_UIUX_PaymentsRecharge_main .menu-groups'))
    new MenuGroups(menu.id).show(place?.group)
  for (const id of [place?.group, place?.entry]) if (id) document.getElementById(id)?.classList.add('active')
}

function openTab(open: number): void {
  const strip = lmobile ? 'transferGridColumn' : 'billtype_col_tab'
  for (const at of [0, 1]) document.getElementById(`${strip}__tab__ul__${at}`)?.classList.toggle('current', at === open)
}
