import { openPanel } from '#morvane'

/** Opens the search of the phone's dashboard, which was tapped before the accounts were in. */
export function openWaitingSearch(): void {
  if (!globalThis.searchModal) return
  globalThis.hideSideBar?.()
  openPanel('searchRow_DashboardMB_main_div')
  for (const header of document.querySelectorAll('[id="header"]')) header.classList.add('dispnone')
}
