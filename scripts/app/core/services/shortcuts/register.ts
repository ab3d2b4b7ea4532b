/*
 * Provides the notifications panel, dialling from an element's text, and the coupon screen, which
 * opens one way on mobile and another elsewhere.
 */
import './contract'
import { provide } from '#morvane'
import { literal } from '../../page/messages/kit'

/** What a single button opens, on whatever page it stands. */
provide(morvane.app, {
  launchNotifications: () => {
    if (morvane.util.getLayout(morvane.data.scrid) !== 'IB')
      document.getElementById('scr_UIUX_DashboardLanding_main')?.classList.remove('open-sidebar')
    toggleModal('notications_row_main_div')
    // The panel has toggled by now, so offline it still opens, with its text and rows left as they
    // were.
    if (gOffline) return
    morvane.data.setElemValue('notification_text', literal('LIT_NoNotifications'))
    for (const row of document.querySelectorAll('.quickpayrow')) row.classList.add('dispnone')
  },

  initiateDialPad: (element) => {
    const number = element.textContent?.trim() ?? ''
    // An empty text, `-`, `NA` or `null` dials nothing.
    if (!/^(-|na|null)?$/i.test(number)) morvane.plugin.call(number)
  },
  getCoupon: () => {
    if (lmobile) morvane.util.launchScreen('UIUX_RechargeCoupons')
    else morvane.app.customScreenLaunch('', 'Front', 'UIUX_RechargeCoupons')
  },
})
