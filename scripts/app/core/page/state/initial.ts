/*
 * Gives the shared globals their starting values once, when the module loads. Tables grouped by
 * kind of value are merged onto globalThis in a single step, and other modules then read and write
 * the names bare. Nothing here runs again, so a changed value stays until other code sets it or
 * the page reloads. Names that settings.ts defines with a getter alone stay out of the tables,
 * since assigning to them would throw.
 */
import './contract'

/** The state that every screen shares, as it stands when a session begins. A reload of the page brings it back. */
type Name = keyof typeof globalThis
/**
 * Only the names are checked, as `value` is unknown: a text name listed under `no` would compile
 * and start as false.
 */
const all = (names: readonly Name[], value: unknown): object => Object.fromEntries(names.map((name) => [name, value]))

/**
 * Apart from otpexpiry the numbers are text, so AGE_MINOR + 1 gives '181'. CRM_STATUS_NEW_LEAD and
 * CRM_STATUS_DOCS_COLLECTION both hold '100002' and cannot be told apart by value.
 */
const constants = {
  MPIN: 'MPIN', FRS: 'FRS', FACEID: 'FACEID', FPT: 'FPT',
  otpexpiry: 3, gLovPageSize: '75000', gSubscreenDiv: 'BA_DASHBOARDLANDING_PHONE_SUBSCR_main_div',
  rptDesignPath: '/com.brontel.halvern.consumer/Report/Retail',
  AGE_MINOR: '18', AGE_SENIOR: '60', DUPLICATE_LEAD: '100020', LEAD_FULFILLER: 'fullfilled',
  CRM_STATUS_NEW_LEAD: '100002', CRM_STATUS_LEADS_NEW_LEADFDRD: '102139', CRM_STATUS_DOCS_COLLECTION: '100002',
  CRM_STATUS_DOCS_COLLECTED: '100010', CRM_STATUS_FIX_APPOINT: '100007', CRM_STATUS_LEADS_NEEDS_CURING: '100043',
  CRM_STATUS_LEADS_NEW_LEADSA: '102200', CRM_STATUS_LEADS_NEW_LEADFDRDCHD: '102184',
} satisfies Partial<typeof globalThis>

/**
 * One object each for the whole page: a digit written to gOtp.pin1 stays there until it is
 * overwritten or removed. A flag missing from cbStatus reads as undefined, which counts as false.
 */
const records = {
  gBackNavigation: { screen: { subScreen: '', fromModule: '' } },
  gMbBackNav: { screen: { subscreen: '' } },
  gManagecard: { Selected: false, cardDetails: {} },
  cbStatus: {},
  gOtp: {},
} satisfies Partial<typeof globalThis>

const modes = { loginMode: 'MPIN', authMode: 'MPIN', FPTMODE: 'DISABLE', LOGINFPTMODE: 'PRELOGIN', triggeredfunction: 'dashboard' } satisfies Partial<typeof globalThis>

const yes: readonly Name[] = [
  'ploader', 'pAsyncLoader', 'fromBookDeposit', 'fromFAQ', 'plimsypop', 'canUpdateLang', 'holdFundsRefreshFlag', 'holdFundsCBComplete',
  'gInterfaceHoldFundsFirst', 'gProfileFirst',
]
/**
 * isAndroid and isIOS can be relied on only after DOMContentLoaded, when register.ts asks the
 * device.
 */
const no: readonly Name[] = [
  'isAndroid', 'isIOS', 'lFrsReg', 'lFrsCustReg', 'isFaceSupport', 'gOffline', 'glogoutRefresh', 'openAcc', 'fromfetchaccount', 'gCustomerContextFlag',
  'isNRCustomer', 'isNREAccountAvailable', 'isNROAccountAvailable',
  'fromRecentTrxn', 'fromDeposit', 'fromLoan', 'fromSRmenu', 'fromcustInfo', 'fromBbps', 'fetchCard', 'fptdeletion', 'forDashboardhome', 'glo_assetLoaded',
  'linkflag', 'faqfromusrlandpage', 'isEntryModified', 'isplimsyProd', 'debitcardview', 'FENLOCust', 'inactiveCard', 'mfiCustData', 'checkVirMob',
  'newDepositInfofalse', 'mopCheckComplete', 'PMSBYDOWNFLAG', 'gMFAccFlag', 'gLoanAccFlag', 'gInterfaceDynamicChequeLeaves',
  'gInterfaceCovidGetOrvixDetails', 'gInterfaceHoldFunds', 'gInterfacefetchNetBalance', 'gProfileAlert', 'gProfileServiceRedirect', 'gDemolertShown', 'tourShown', 'gisFavSet',
]
const emptyTexts: readonly Name[] = [
  'custType', 'custFlag', 'gBranch', 'gPlimsyAccNum', 'gOchrelAccNum', 'gdebitFlagFrom', 'gfromflag', 'lotpflag', 'gfrsfrom', 'gfromTransfer', 'gmenu', 'gBack',
  'gnickname', 'gLastAcctId', 'glLastLoginTs', 'selected_val', 'restrictedChars', 'sysdate', 'gProfileScreen', 'gProfileCountry', 'gDemoRedirectFun', 'gDemoGrapicFrom', 'gCustomMessage',
]

/** Names that one feature alone fills: it says there what they hold. */
const ofFeatures = {
  NreNroAccountDetails: {}, NreNroFdRdDetails: {}, NreScreenStatus: {}, gotbenefdtails: {}, geqbenefdtails: {}, newDepositInfo: {}, lastLoginDetails: {},
  wizCustDetRep: {}, alchemyLOVResp: {}, gOfflineContent: {}, PMSBYObj: {}, searchArrayObj: [], NPSARR: [], gUdid: [], LoanNumArr: [],
  fileName: 'NPS FAQs.pdf', isFaceRegStatus: '', transobj: '', strKey: '', keyBoardStr: '', viewLOVData: '', onlyassetLoad: '', onlyassetLoadCommon: '', MFIHomeLoad: '',
  LoanAccStat: '', normalAcc: '', vehicleFlag: '', dayscompleted: '', asset_LoanAccount_BalInquiry: '', asset_LoanInst_PaymentInq: '',
  asset_LoanSchedule_Details: '', asset_LoanClosure_Details: '', asset_LoanRelationship: '', maskedMobLength: '', maskedEmailLength: '', tenure: 0, gProfileCount: 0,
}
/**
 * Listed so that reading the bare name gives undefined instead of a ReferenceError. The list is
 * untyped, so a misspelt name compiles.
 */
const unset = [
  'MobileIp', 'check_product', 'faceLoginMode', 'otptimer', 'gCallBack', 'gInterface', 'gJavaInterface', 'devImei', 'bannerTimer', 'forgotPasswordID', 'Mop_AccountList',
  'NPSVARIABLE', 'NPSVALUE', 'BASE64', 'customerUCIC',
]

// Later sources win: a name in two tables takes its value from the last.
Object.assign(
  globalThis, constants, records, modes, all(yes, true), all(no, false), all(emptyTexts, ''), ofFeatures,
  Object.fromEntries(unset.map((name) => [name, undefined])),
)
