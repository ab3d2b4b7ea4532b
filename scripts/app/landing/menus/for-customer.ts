import { payingAccounts } from '#core'
import { serviceGroups } from '../../shared/service-menu/kit'
import { paymentsMenu } from './destinations'

const { cheque, positivePay, own, assisted, doorstep, direct } = serviceGroups
/** What has become of earlier requests can be read when the account is gone, too, as earlier payments can. */
const requestLists: readonly ScreenId[] = [
  'UIUX_ServiceReqStatus',
  'UIUX_DIYServiceReqStatus',
  'UIUX_AssistedServiceReqStatus',
]
const nominee: ScreenId = 'UIUX_ManageNominee'

/** What can only tell a customer that it needs a savings or current account. */
const forAccounts = new Set<ScreenId>([
  ...[cheque, positivePay, own, assisted, doorstep, direct]
    .flatMap(({ entries }) => entries.map(({ screen }) => screen))
    .filter((screen) => !requestLists.includes(screen)),
  ...Object.values(paymentsMenu).map(({ screen }) => screen),
  'UIUX_BankStatement',
  'UIUX_OpenNewDeposit',
  'UIUX_TransferMenu',
  'UIUX_TransferOwn',
  'UIUX_TransferWithin',
  'UIUX_TransferOther',
  'UIUX_TransferWithinQFT',
  'UIUX_TransferOtherQFT',
  'UIUX_TransferHistory',
  'UIUX_FavouriteTransaction',
  'UIUX_ScheduledTransHistory',
  'UIUX_CreateSI',
  'UIUX_ViewSI',
  'UIUX_AddBeneficiary',
  'UIUX_ManageBeneficiary',
  'UIUX_ManageLimit',
  'UIUX_QueryGenerateMMID',
  'UIUX_DataCardMenu',
  'UIUX_DebitCardMain',
  'UIUX_CardHotlist',
  'UIUX_CardLimit',
  'UIUX_CardUpgrade',
  'UIUX_InstantPin',
  'UIUX_ModifyPin',
  'UIUX_AssistedServicesMBMenu',
  'UIUX_IPOMenu',
  'UIUX_IPOApply',
  'UIUX_IPORegistration',
  'UIUX_PMJJBYInsurance',
])

/** Whether the panel of all services and the search offer the screen. The phone may not have the accounts yet. */
export function isForCustomer(screen: ScreenId): boolean {
  if (!gCustomerContextFlag || payingAccounts().length) return true
  // A deposit has a nominee, too.
  return !forAccounts.has(screen) || (screen === nominee && gCustomerContext.Deposits.length > 0)
}
