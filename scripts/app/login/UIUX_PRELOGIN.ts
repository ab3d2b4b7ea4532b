import { screenOps } from '#morvane'
import { siteOps } from './arrival/partner-sites'

/** What visitors can do before anybody signs in on the phone. */
const open = (screen: ScreenId) => (): void => morvane.util.launchScreen(screen)
const more = 'more_main_row_main_div'

const app = screenOps({
  load_UIUX_PRELOGIN: (): void => {
    morvane.app.simbinding()
    // Most go on to the sign-in: it arrives while they read.
    setTimeout(() => void loader.fetchAhead('UIUX_LOGIN'))
  },
  existCustomerClick: (): void => morvane.util.launchScreen('UIUX_LOGIN', 1),
  newCustomerClick: open('UIUX_PLIMSYPRELOGIN'),
  trackappstatus: open('UIUX_AppStatus'),
  trackpendstatus: open('UIUX_TrackPendingStatus'),
  ApplyNow: open('UIUX_ApplyNow'),
  viewDemoVideo: open('UIUX_ViewDemo'),
  ...siteOps,
  moreclick: (): void => {
    const isOpen = document.getElementById(more)?.classList.toggle('show')
    document.getElementById('more_row_sec_row_div')?.setAttribute('aria-expanded', String(isOpen))
  },
})
export type PreloginOps = typeof app
