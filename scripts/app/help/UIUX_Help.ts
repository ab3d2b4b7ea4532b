/*
 * Closes the help towards the search when gmenu says so, else towards the customer's own landing
 * page. The back key takes the same way, and loading only releases the busy state.
 */
import { ownLanding, releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { backToSearch } from '../shared/service-menu/kit'

function closeHelp(): void {
  if (gmenu === 'search') backToSearch()
  else morvane.util.launchScreen(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_Help: releaseBusy,
    openWriteToUs: (): void => morvane.util.launchScreen('UIUX_HelpWriteToUs'),
    closeHelp,
  },
  { window: { backPressed: backKey(closeHelp) } },
)
export type HelpOps = typeof app
