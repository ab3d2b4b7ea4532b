/*
 * Each handler launches its screen when called, not when built; screens spread the whole set into
 * their own operations.
 */
import { siteOps } from './partner-sites'

export const open = (screen: ScreenId) => (): void => morvane.util.launchScreen(screen)

/** What visitors can do on the phone before anybody signs in. */
export const visitorOps = {
  trackappstatus: open('UIUX_AppStatus'),
  trackpendstatus: open('UIUX_TrackPendingStatus'),
  ApplyNow: open('UIUX_ApplyNow'),
  viewDemoVideo: open('UIUX_ViewDemo'),
  ...siteOps,
  moreclick: (): void => {
    // toggle returns whether the class is now set, so aria-expanded follows the menu.
    const isOpen = document.getElementById('more_main_row_main_div')?.classList.toggle('show')
    document.getElementById('more_row_sec_row_div')?.setAttribute('aria-expanded', String(isOpen))
  },
}
