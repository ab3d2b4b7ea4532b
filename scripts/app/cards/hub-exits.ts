import { ownLanding } from '#core'
import { backToMenu } from '../shared/menus/way-back'
import { backToSearch, serviceMenu } from '../shared/service-menu/way-back'

/** To the search, the services or the home: the hub's own services have not changed where it was opened from. */
export function leaveHub(): void {
  if (!lmobile && gmenu === 'search') backToSearch()
  else if (['ServiceReq', 'DebitMain'].includes(gdebitFlagFrom)) backToMenu(serviceMenu(), 'DebitCard')
  else morvane.util.launchScreen(ownLanding())
}
