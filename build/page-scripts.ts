/*
 * Decides which scripts a page loads and in what order. A screen's own script comes first, a table
 * adds what follows for the screen or for one layout of it, and the caller's `isThere` then drops
 * paths without a file. Nothing here reads the disk, so the build can ask the file system while a
 * test passes a check of its own.
 */
import type { Layout } from './page/jsx-runtime'

/**
 * The scripts that a page lists, in the order in which they run: where two define one name, the later one's holds.
 * A page lists the script of its own screen; the table says what follows it.
 */
type Further = readonly string[]
const transfers = 'UIUX_FT_Common'
const customerKind = 'UIUX_MFIDetails'
const search = 'UIUX_GlobalSearch'
const swiping = 'listSwipe'
const rating = 'rating'
const cipher = 'tripleDes'

/**
 * An entry is one list for both layouts, or a record with a list for each. Names may repeat:
 * UIUX_MFISADashboardHome lists itself, so it runs first and again after UIUX_AssetTabDetails, and
 * its definitions win over those of the two scripts between. Sorting or deduplicating a list would
 * change which definition holds.
 */
const further: Readonly<Record<string, Further | Readonly<Record<Layout, Further>>>> = {
  UIUX_LOGIN: { IB: [customerKind], MB: [customerKind, cipher] },
  UIUX_PRELOGIN: [customerKind, cipher],
  UIUX_PLIMSYPRELOGIN: [customerKind, cipher],
  UIUX_RegByUserDtls: [customerKind],
  UIUX_Help: [customerKind],
  UIUX_HelpWriteToUs: [customerKind],

  UIUX_DashboardLanding: [search, rating],
  UIUX_MFIDashboardLanding: [search, rating, 'UIUX_DashboardLanding'],
  UIUX_DashboardHome: ['UIUX_MFIDashboardHome', 'UIUX_MFISADashboardHome'],
  UIUX_MFIDashboardHome: ['UIUX_MFISADashboardHome', 'UIUX_DashboardHome', 'UIUX_DashboardLanding'],
  UIUX_MFISADashboardHome: [
    'UIUX_DashboardHome',
    'UIUX_AssetTabDetails',
    'UIUX_MFISADashboardHome',
    'UIUX_DashboardLanding',
  ],
  UIUX_AccountDashboard: ['UIUX_MFISAAccountDashboard'],
  UIUX_MFIAccountDashboard: ['UIUX_AccountDashboard', 'UIUX_MFISADashboardHome'],
  UIUX_MFISAAccountDashboard: ['UIUX_AccountDashboard', 'UIUX_MFISADashboardHome'],
  UIUX_MFIInsuranceInfoPage: ['UIUX_MFISADashboardHome'],
  UIUX_MFILoanInfoPage: ['UIUX_MFISADashboardHome'],
  UIUX_DemographicNew: [search],
  UIUX_QueryGenerateMMID: [search],
  UIUX_RateUS: [rating],

  UIUX_TransferOwn: [transfers],
  UIUX_TransferWithin: [transfers],
  UIUX_TransferWithinQFT: [transfers],
  UIUX_TransferOther: [transfers],
  UIUX_TransferOtherQFT: [transfers],
  UIUX_FavouriteTransaction: [transfers, swiping],
  UIUX_ManageBeneficiary: [swiping],
  UIUX_MobileRecharge: [transfers],
  UIUX_DTHRecharge: [transfers],
  UIUX_DataCardRecharge: [transfers],
  UIUX_InstantBillPayment: [transfers],
  UIUX_BillNestMenu: [swiping],

  UIUX_ApplyDeposits: [transfers],
  UIUX_ApplySavings: [transfers],
  UIUX_DepositMenu: [customerKind],
  UIUX_MFIDepositMenu: ['UIUX_DepositMenu'],
  UIUX_IPORegistration: ['documentQueries', swiping],

  UIUX_MFIServiceRequestMenu: ['UIUX_ServiceRequestMenu'],
  UIUX_AssistedServiceReqStatus: ['UIUX_ServiceReqStatus'],
  UIUX_DIYServiceReqStatus: ['UIUX_ServiceReqStatus'],
  UIUX_AccountClosureRequest: ['UIUX_Common1'],
  UIUX_AssistedUpdateEmailID: ['UIUX_Common1'],
  UIUX_Assisted_ChangeCommunicationAddr: ['UIUX_Common1'],
  UIUX_DormantAccountActivationRequest: ['UIUX_Common1'],
}
/**
 * A screen named here gets not even its own script; one that is merely absent from `further` still
 * gets that.
 */
const withoutScripts = ['UIUX_ForgotUserID']

/** A script that is not there is left out: asking for it would only hold the page up. */
export function scriptsOf(screen: string, layout: Layout, isThere: (path: string) => boolean): readonly string[] {
  if (withoutScripts.includes(screen)) return []
  const entry = further[screen] ?? []
  // An array has no key `IB`, which tells the two kinds of entry apart. UIUX_LOGIN in MB gives
  // UIUX_LOGIN, UIUX_MFIDetails, tripleDes; in IB it stops after the second.
  const names = [screen, ...('IB' in entry ? entry[layout] : entry)]
  // The path is relative to the folder of the pages, and `isThere` gets it in that same form.
  return names.map((name) => `../scripts/app/${name}.js`).filter(isThere)
}
