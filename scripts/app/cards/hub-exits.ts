import { dashboardOf } from '#core'
import { serviceMenu } from '../shared/service-menu/way-back'

const landing = (): ScreenId => dashboardOf(gCustomerContext.customer_type)

function backOnPhone(): ScreenId {
  if (!['ServiceReq', 'DebitMain'].includes(gdebitFlagFrom)) return landing()
  return serviceMenu()
}

function backOnWeb(): ScreenId {
  const isFromSearch = gmenu === 'search'
  const reopens = !isFromSearch && gdebitFlagFrom === 'DebitMain'
  gBackNavigation.screen = { subScreen: reopens ? serviceMenu() : '', fromModule: 'DebitCard' }
  return isFromSearch ? 'UIUX_GlobalSearch' : 'UIUX_DashboardLanding'
}

export const leaveHub = (): void => morvane.util.launchScreen(lmobile ? backOnPhone() : backOnWeb())

/** The customer has read that there is no card. */
export function launchglobal(): void {
  if (lmobile) gdebitFlagFrom = 'ServiceReq'
  const onWeb = gfromflag === 'Globalsearch' ? 'UIUX_GlobalSearch' : 'UIUX_DashboardLanding'
  morvane.util.launchScreen(lmobile ? serviceMenu() : onWeb)
}
