import { closePanel } from '#morvane'
import { answeredBy, publish, say, setShown, viewClosed } from '#core'
import { hideSideBar } from '../frame/shell'

/** The mutual-fund partner's view stands above the phone's app until the customer closes it from the header. */
const showPartnerView = (isOpen: boolean): void => {
  setShown('footer', !isOpen)
  setShown('btnNotifications', !isOpen)
  setShown('btnClose', isOpen)
  const column = document.getElementById('section_column_2_sec_col_div')
  column?.classList.toggle('notify', !isOpen)
  column?.classList.toggle('cross2', isOpen)
}

/** Coming home from the partner's view, which stays open above the app until the customer closes it. */
export function offerToCloseView(): void {
  if (morvane.app.retrieveContent('WM') !== 'Y') return
  morvane.app.storeContent('WM', '')
  morvane.data.setElemValue('notifyTxt', '')
  showPartnerView(true)
}

export const partnerViewOps = {
  wmOpensuccess: () => {
    publish({ 'MULTI-WM': 'Y' })
    morvane.app.storeContent('WM', 'Y')
    hideSideBar()
    closePanel('invest_Togrow_main_div')
    morvane.app.homeClick?.()
  },
  wmOpenfailure: () => {
    viewClosed()
    hideSideBar()
    closePanel('invest_Togrow_main_div')
    void say('BA_GENERIC_ERROR')
  },
  closeWMMultiView: () =>
    morvane.plugin.multiviewClose({ id: 'WMCALL', ...answeredBy('wmClosesuccess', 'wmClosefailure') }),
  wmClosesuccess: () => {
    viewClosed()
    publish({ 'MULTI-WM': '' })
    showPartnerView(false)
  },
  /** The view is gone already: the customer closed it by its own button. */
  wmClosefailure: () => showPartnerView(false),
}
