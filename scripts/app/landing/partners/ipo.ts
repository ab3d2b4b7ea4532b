import { callBank, refuse } from '#core'
import { openApplication } from '../../shared/demat/kit'
import { hideSideBar } from '../frame/shell'

/** The ways to public offers of shares: register a demat account, apply, look at past orders. */
function mayOpen(screen: ScreenId): boolean {
  hideSideBar()
  selected_val = screen
  if (!morvane.app.access_restriction_minoraccnt(screen)) return false
  if (!gCustomerContext.panNumber) void refuse('IPOPOPMSG_ID_21')
  return Boolean(gCustomerContext.panNumber)
}
const open = (screen: ScreenId) => (): void => {
  if (mayOpen(screen)) morvane.app.customScreenLaunch('IPO', 'Front', screen)
}
const iporegistration = open('UIUX_IPORegistration')
const orderhis = open('UIUX_IPOOrderHistory')

function apply(): void {
  if (!mayOpen('UIUX_IPOApply')) return
  isEntryModified = false
  if (morvane.app.checkreg) return morvane.app.checkreg()
  morvane.app.startLoader()
  callBank('IPOApply', { custid: gCustomerContext.customerno }, (...reply) => morvane.app.checkregCB?.(...reply))
}

export const ipoOps = { iporegistration, apply, orderhis, checkregCB: openApplication('IPO_NOT_REGISTERED') }
