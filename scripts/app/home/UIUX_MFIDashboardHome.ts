import { callHook, screenOps } from '#morvane'
import { say } from '#core'
import { widgets } from './places'

/** The home of customers who have microfinance loans alone: the standard one, without what goes with an account. */
function load(): void {
  callHook('load_UIUX_DashboardHome')
  for (const id of ['homeShortcuts', widgets.web.row]) document.getElementById(id)?.classList.add('dispnone')
}

/** A deposit summary was asked for before the customer's type was known. */
function shown(): void {
  callHook('UIUX_DashboardHome_Shown')
  if (morvane.app.retrieveContent('RDAccType') !== 'RDType') return
  morvane.app.storeContent('RDAccType', '')
  void say('LANDING_NOT_AVAILABLE')
}

screenOps({
  load_UIUX_MFIDashboardHome: load,
  UIUX_MFIDashboardHome_Shown: shown,
  exit: () => callHook('logOut_fn'),
})
