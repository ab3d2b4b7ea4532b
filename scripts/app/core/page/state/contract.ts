/** How somebody signs in: "MPIN" stands for the password too. */
type LoginMode = 'MPIN' | 'FRS' | 'FACEID' | 'FPT'

interface StateOps {
  loadMessages: () => void
  loadLits: () => void
  /** Content of a data file of the app, or false when there is none. */
  getJSONfileData: (name: string) => unknown
  toggleRecentTrxnAcc: () => void
}

declare global {
  interface MorvaneApp extends StateOps {
    /** Where the login screen keeps its callbacks. */
    readonly ba: MorvaneBa
  }
  interface MorvaneBa {}

  var MPIN: 'MPIN', FRS: 'FRS', FACEID: 'FACEID', FPT: 'FPT'
  var loginMode: LoginMode, authMode: LoginMode
  var FPTMODE: string, LOGINFPTMODE: string
  /** Minutes that an OTP is valid. */
  var otpexpiry: number
  var gLovPageSize: string, gSubscreenDiv: string, rptDesignPath: string
  var AGE_MINOR: string, AGE_SENIOR: string
  var DUPLICATE_LEAD: string, LEAD_FULFILLER: string
  var CRM_STATUS_NEW_LEAD: string, CRM_STATUS_LEADS_NEW_LEADFDRD: string, CRM_STATUS_DOCS_COLLECTION: string
  var CRM_STATUS_DOCS_COLLECTED: string, CRM_STATUS_FIX_APPOINT: string, CRM_STATUS_LEADS_NEEDS_CURING: string
  var CRM_STATUS_LEADS_NEW_LEADSA: string, CRM_STATUS_LEADS_NEW_LEADFDRDCHD: string

  /** From the deployment's settings. Reading one that is missing tells the customer and stops the request. */
  var gAuthToken: string, regSimSubid_IOS: string
  /** Addresses of the instant account on the bank's own site. */
  var PlimsySavings: string, PlimsyFD: string, PlimsyV: string, PlimsyWallet: string

  var isAndroid: boolean, isIOS: boolean
  var lFrsReg: boolean, lFrsCustReg: boolean, isFaceSupport: boolean
  /** Demo mode: screens answer from data files, nothing is sent. */
  var gOffline: boolean
  /** True while the app itself reloads the page: leaving is then not asked about. */
  var glogoutRefresh: boolean
  /** Whether the busy overlay may be hidden, and whether it may be shown. */
  var ploader: boolean, pAsyncLoader: boolean

  /** The call that waits for the customer's accounts, as a call text; "dashboard" opens the first dashboard. */
  var triggeredfunction: string
  var fromfetchaccount: boolean
  var custType: string, custFlag: string, gBranch: string
  var isNRCustomer: boolean, isNREAccountAvailable: boolean, isNROAccountAvailable: boolean
  var gPlimsyAccNum: string, gOchrelAccNum: string

  /** Where the dashboards' way back leads. */
  var gBackNavigation: { screen: { subScreen: string; fromModule: string } }
  var gMbBackNav: { screen: { subscreen: string } }
  /** A debit card that was chosen outside the card screens. */
  var gManagecard: { Selected: boolean; cardDetails: Record<string, unknown> }
  /** Flags that a waiting screen looks at, such as `isDebitCardListFetched`. */
  var cbStatus: Record<string, boolean | undefined>
  /** Digits of the six OTP boxes: `pin1` to `pin6`. */
  var gOtp: Record<string, string>
  /** Texts for a customer without a usable debit card: in the card's place, and as a message. */
  var dMessage: string, dMenuMessage: string

  var fromRecentTrxn: boolean,
    fromDeposit: boolean,
    fromLoan: boolean,
    fromSRmenu: boolean,
    fromcustInfo: boolean,
    fromBbps: boolean
  var fromBookDeposit: boolean,
    fromFAQ: boolean,
    openAcc: boolean,
    fetchCard: boolean,
    fptdeletion: boolean,
    forDashboardhome: boolean
  var glo_assetLoaded: boolean,
    linkflag: boolean,
    faqfromusrlandpage: boolean,
    isEntryModified: boolean,
    isplimsyProd: boolean
  var debitcardview: boolean,
    FENLOCust: boolean,
    inactiveCard: boolean,
    mfiCustData: boolean,
    checkVirMob: boolean,
    newDepositInfofalse: boolean
  var mopCheckComplete: boolean, PMSBYDOWNFLAG: boolean, gMFAccFlag: boolean, gLoanAccFlag: boolean
  var gInterfaceDynamicChequeLeaves: boolean,
    gInterfaceCovidGetOrvixDetails: boolean,
    gInterfaceHoldFunds: boolean,
    gInterfacefetchNetBalance: boolean
  var gInterfaceHoldFundsFirst: boolean, holdFundsRefreshFlag: boolean, holdFundsCBComplete: boolean
  var gProfileAlert: boolean,
    gProfileServiceRedirect: boolean,
    gProfileFirst: boolean,
    gDemolertShown: boolean,
    tourShown: boolean
  var plimsypop: boolean, canUpdateLang: boolean

  var gdebitFlagFrom: string,
    gfromflag: string,
    lotpflag: string,
    gfrsfrom: string,
    gfromTransfer: string,
    gmenu: string,
    gBack: string
  var gnickname: string,
    gLastAcctId: string,
    glLastLoginTs: string,
    selected_val: string,
    restrictedChars: string,
    sysdate: string
  var gProfileScreen: string, gProfileCountry: string, gDemoRedirectFun: string, gDemoGrapicFrom: string
  /** What the customer can share of the last transfer. */
  var gCustomMessage: string
  /** The mode of the transfer in hand. */
  var gTransactionType: string
  /** The favourite of the last transfer has been saved. */
  var gisFavSet: boolean
  /** Operation and interfaces that a sign-off by MPIN or face was armed with. */
  var gInterface: string | undefined, gJavaInterface: string | undefined
}
export {}
