import { dashboardOf } from '#core'
import { backToSearch, serviceMenu } from '../shared/service-menu/way-back'

const landing = (): ScreenId => dashboardOf(gCustomerContext.customer_type)

export function leaveHub(): void {
  const { util } = morvane
  if (lmobile)
    return util.launchScreen(['ServiceReq', 'DebitMain'].includes(gdebitFlagFrom) ? serviceMenu() : landing())
  if (gmenu === 'search') return backToSearch()
  gBackNavigation.screen = { subScreen: gdebitFlagFrom === 'DebitMain' ? serviceMenu() : '', fromModule: 'DebitCard' }
  util.launchScreen(landing())
}

/** The customer has read that there is no card. */
export function launchglobal(): void {
  if (lmobile) gdebitFlagFrom = 'ServiceReq'
  else if (gfromflag === 'Globalsearch') return backToSearch()
  morvane.util.launchScreen(lmobile ? serviceMenu() : landing())
}
