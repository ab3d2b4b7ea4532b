import { callBank } from '#core'
import { mayOpen, openApplication } from '../../shared/demat/kit'
import { hideSideBar } from '../frame/shell'

/** The ways to public offers of shares: register a demat account, apply, look at past orders. */
function choose(screen: ScreenId): boolean {
  hideSideBar()
  return mayOpen(screen)
}
const open = (screen: ScreenId) => (): void => {
  if (choose(screen)) morvane.app.customScreenLaunch('IPO', 'Front', screen)
}
const iporegistration = open('UIUX_IPORegistration')
const orderhis = open('UIUX_IPOOrderHistory')

function apply(): void {
  if (!choose('UIUX_IPOApply')) return
  isEntryModified = false
  if (morvane.app.checkreg) return morvane.app.checkreg()
  morvane.app.startLoader()
  callBank('IPOApply', { custid: gCustomerContext.customerno }, (...reply) => morvane.app.checkregCB?.(...reply))
}

export const ipoOps = { iporegistration, apply, orderhis, checkregCB: openApplication('IPO_NOT_REGISTERED') }
