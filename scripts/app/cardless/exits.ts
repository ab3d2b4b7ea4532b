import { backToServices } from '../shared/service-menu/way-back'

/** After a result or a failure. */
export const exit = (): void => backToServices('cardlesscash', { toSearch: false })

export const backEvent = (): void =>
  morvane.util.launchScreen(gmenu === 'search' ? 'UIUX_GlobalSearch' : 'UIUX_DashboardLanding')
