import {
  type AccountRecord,
  isWeb,
  neededSetting,
  openInBrowser,
  openPartnerPage,
  payingAccounts,
  profileReady,
  readText,
  settleAccounts,
} from '#core'
import { ownAccountsFirst } from '../shared/accounts/own'
import { toDeposits } from '../shared/deposits/exits'

/** A non-resident without a PAN declares Form 60 in its place. */
export const needsForm60 = (): boolean => isNRCustomer && !readText(gCustomerContext.panNumber)

/** The web lists first what the customer holds alone. */
const debitAccounts = (): AccountRecord[] => (isWeb() ? ownAccountsFirst() : payingAccounts())

/** The accounts that can pay. Nothing when the bank no longer says what there is to know of the customer. */
export async function payers(): Promise<[AccountRecord, ...AccountRecord[]] | undefined> {
  if (!(await profileReady())) return undefined
  if (!debitAccounts().length) await settleAccounts(true)
  const [first, ...others] = debitAccounts()
  return first && [first, ...others]
}

/** To the customer's deposits. */
export const leave = (): void => toDeposits('')

export function toForm15(accNo: string): void {
  Object.assign(globalThis, { newDepositInfofalse: true, newDepositInfo: { isOpenDeposit: true, accNo } })
  if (lmobile) morvane.app.common_launchscreen('UIUX_Form15G15H')
  else morvane.app.customScreenLaunch('FORM15G/15H', 'Front', 'UIUX_Form15G15H')
}

export function getDepositRates(kind: string): void {
  const sheet = `${neededSetting('HALVERNSITE')}/documents/${kind === 'fixed' ? 'fixed' : 'recurring'}-deposit-rates.pdf`
  if (morvane.plugin.retrieve('PLUGIN.OS') === 'iOS') openPartnerPage(sheet)
  else openInBrowser(sheet)
}
