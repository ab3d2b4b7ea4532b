/*
 * Leads out of the cardless cash screens, either after an ending or by the back key.
 */
import { ownLanding } from '#core'
import { backToSearch, backToServices } from '../shared/service-menu/way-back'

/** After a result or a failure. */
export const exit = (): void => backToServices('cardlesscash', { toSearch: false })

export const backEvent = (): void => (gmenu === 'search' ? backToSearch() : morvane.util.launchScreen(ownLanding()))
