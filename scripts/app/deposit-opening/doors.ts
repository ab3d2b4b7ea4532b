import {
  type AccountRecord,
  isWeb,
  neededSetting,
  newDepositRefusal,
  openInBrowser,
  openPartnerPage,
  ownLanding,
  payingAccounts,
  profileReady,
  publish,
  readText,
  renewBalances,
  say,
} from '#core'
import { backToSearch } from '../shared/service-menu/kit'
import { ownAccountsFirst } from '../shared/accounts/own'
import { toDeposits } from '../shared/deposits/exits'

/** A non-resident without a PAN declares Form 60 in its place. */
export const needsForm60 = (): boolean => isNRCustomer && !readText(gCustomerContext.panNumber)

/** The web lists first what the customer holds alone. */
const debitAccounts = (): AccountRecord[] => (isWeb() ? ownAccountsFirst() : payingAccounts())

/**
 * The accounts that can pay. The search opens the screen without its gate, so who may not be here is told so now, and
 * nothing comes back.
 */
export async function admit(): Promise<[AccountRecord, ...AccountRecord[]] | undefined> {
  const lacksPan = !readText(gCustomerContext.panNumber) && !isNRCustomer
  const refusal = newDepositRefusal() ?? (lacksPan ? (['DEPOSIT_OPEN_VAL_MSG'] as const) : undefined)
  if (refusal) return say(refusal[0], ...refusal.slice(1)).then(() => undefined)
  if (!(await profileReady())) return undefined
  await renewBalances()
  const [first, ...others] = debitAccounts()
  return first && [first, ...others]
}

/** To the customer's deposits. */
export function leave(): void {
  publish({ DEPOMB: false })
  toDeposits('')
}

/** After a refusal at the door. */
export function launchGlobalback(): void {
  if (lmobile) morvane.util.launchScreen(ownLanding())
  else backToSearch()
}

export function toForm15(accNo: string): void {
  Object.assign(globalThis, { newDepositInfofalse: true, newDepositInfo: { isOpenDeposit: true, accNo } })
  if (lmobile) morvane.util.launchScreen('UIUX_Form15G15H')
  else morvane.app.customScreenLaunch('FORM15G/15H', 'Front', 'UIUX_Form15G15H')
}

export function getDepositRates(kind: string): void {
  const sheet = `${neededSetting('HALVERNSITE')}/documents/${kind === 'fixed' ? 'fixed' : 'recurring'}-deposit-rates.pdf`
  if (morvane.plugin.retrieve('PLUGIN.OS') === 'iOS') openPartnerPage(sheet)
  else openInBrowser(sheet)
}
