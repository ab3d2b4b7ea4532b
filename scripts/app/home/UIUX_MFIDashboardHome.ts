import { callHook, screenOps } from '#morvane'
import { widgets } from './places'

/** The home of customers who have microfinance loans alone: the standard one, without what goes with an account. */
function load(): void {
  callHook('load_UIUX_DashboardHome')
  for (const id of ['homeShortcuts', widgets.web.row]) document.getElementById(id)?.classList.add('dispnone')
}

screenOps({
  load_UIUX_MFIDashboardHome: load,
  UIUX_MFIDashboardHome_Shown: () => callHook('UIUX_DashboardHome_Shown'),
  exit: () => callHook('logOut_fn'),
})
