import { ownLanding } from '#core'
import { backToSearch, serviceMenu } from '../shared/service-menu/way-back'

export function leaveHub(): void {
  const { util } = morvane
  if (lmobile)
    return util.launchScreen(['ServiceReq', 'DebitMain'].includes(gdebitFlagFrom) ? serviceMenu() : ownLanding())
  if (gmenu === 'search') return backToSearch()
  gBackNavigation.screen = { subScreen: gdebitFlagFrom === 'DebitMain' ? serviceMenu() : '', fromModule: 'DebitCard' }
  util.launchScreen(ownLanding())
}

/** The customer has read that there is no card. */
export function launchglobal(): void {
  if (lmobile) return leaveHub()
  if (gfromflag === 'Globalsearch') return backToSearch()
  morvane.util.launchScreen(ownLanding())
}
