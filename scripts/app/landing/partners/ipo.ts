import type { ServerCallback } from '#morvane'
import { callBank, messageText, readFields, readList, refuse, releaseBusy, replaceContent, say } from '#core'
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

/** The registered demat accounts are handed to the page where the customer applies. */
const checkregCB: ServerCallback = (_callId, _interface, status, _errors, body) => {
  releaseBusy()
  if (status === 'failure') return void say('BA_COM_ERROR', messageText('IPO_NOT_REGISTERED'))
  if (status !== 'success') return void say('BA_GENERIC_ERROR')
  const { BenefDetails }: BankInterfaces['IPOApply']['reply'] = body ?? {}
  const registered = readList(BenefDetails).map(readFields)
  replaceContent(
    'BENEF',
    registered.map(({ AccNumber, DpName, NickName, RegDate, DpId, ClientId }) => ({
      AccNumber,
      DpName,
      NickName,
      RegDate,
      DpId,
      ClientId,
    })),
  )
  if (registered.length) offer(registered.map(({ NickName }) => NickName))
  if (lmobile) morvane.util.launchScreen('UIUX_IPOApply')
  else morvane.app.customScreenLaunch('IPO', 'Front', 'UIUX_IPOApply')
}

const pleaseSelect = 'Please Select'
function offer(names: readonly string[]): void {
  const rows = [pleaseSelect, ...names].map((NickName) => ({ NickName }))
  morvane.data.scrdata.BenefDetails = rows
  morvane.data.loadData('ipoapplydtls')
  morvane.data.setElemValue('IPObd', names.length === 1 ? names[0] : pleaseSelect)
  morvane.app.storeContent('BeneficiaryLength', rows.length)
}

export const ipoOps = { iporegistration, apply, orderhis, checkregCB }
