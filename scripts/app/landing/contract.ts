import type { ServerCallback } from '#morvane'
import type { AccountRecord, ReplyList, ReplyText } from '#core'
import type { HandOff } from './partners/e-filing-records'

/** What other screens may ask of the landing, once it has been opened. */
interface HomeOps {
  /** Opens the home of the customer's type in the landing's slot. */
  showHomeScreen: () => void
  /** The same after the debit cards have arrived; the phone's home is refreshed where it stands. */
  showHomeCardListScreen: () => void
  showHomeScreenFunctionMB: () => void
  showAccountDashboardScreen: () => void
  homeClick: () => void
  /** Runs the call that waits for the accounts, or opens the landing of the customer's type. */
  fnHdrHome: () => void
  /** Opens the accounts; `fromDeposit` and `fromLoan` choose the tab. */
  accountClick: () => void
  funAccount: () => void
  /** Opens the service hub of the customer's type. */
  customizeServiceRequestMenu: () => void
  profileSetting: () => void
  clickForm15G15HSubmission: () => void
  logOut_fn: () => void
  /** Leaves the bottom bar without a mark. */
  footerfunction: () => void
  /** Opens or closes the search of the page on display. */
  searchModal: () => void
}
interface LoadOps {
  load_UIUX_DashboardLanding: () => void
  load_UIUX_DashboardLanding_proceed: () => void
}
interface NewsOps {
  bannerMessageLanding: () => void
  BannerCBLanding: ServerCallback
  fn_alertPopup: () => void
  getConsumerNotificationlov: (channel: 'MB' | 'IB') => void
  consumernotificationcallback: ServerCallback
  updateReadNotification: () => void
  updateReadNotificationCb: ServerCallback
}
interface ContactDetailsStep {
  /** Asks the customer to confirm the contact details; then the entry named in `gDemoGrapicFrom` goes on. */
  processDemographic: () => void
}
interface PartnerOps {
  fnContinueInvestmentCB: ServerCallback
  redirecttoWealvora: (confirmed: boolean) => void
  /** Asks for the customer's demat accounts; the IPO menu has its own. */
  checkreg: () => void
  checkregCB: ServerCallback
  callDigitalServer: ServerCallback
  /** Runs after each refusal on the way to the tax portal. */
  sessionFailedFun: () => void
}
interface TourOps {
  showDemo: () => void
  guidedTour: () => void
  casaGuidedTour: () => void
}
/** Steps of the home that the menus call. */
interface HomeSteps {
  /** Draws the standard home anew where it stands. */
  reloadDashboardObject: () => void
  fn_addDeposit: () => void
}

declare global {
  interface PublishedKeys {
    FROMPROFILE: string
    'MULTI-WM': string
  }
  interface MorvaneApp extends Partial<
    HomeOps & LoadOps & NewsOps & ContactDetailsStep & PartnerOps & TourOps & HomeSteps
  > {}
  interface ContentKeys {
    DASHBOARDMENUCALLED: string
    storeReedemAcc: string
    fromTheGlobalmenu: boolean
    /** The part of the profile settings that opens, "1" to "5", while `launchflag` is false. */
    profileNO: string
    /**
     * "Y" while the mutual-fund partner's view stands above the app,
     * and until the home has made room for its close button.
     */
    WM: string
  }
  interface BankInterfaces {
    ReportBanner: {
      request: { place: 'LOGIN' | 'LANDING' }
      reply: { tbReportBanner?: ReplyList<{ readonly message?: ReplyText }> }
    }
    MutualFundSso: { request: { data: '' }; reply: { MFLoginResponse?: { readonly URL?: ReplyText } } }
    CustomerTokenGenerationITR: {
      request: { RequestJson: { dataPart1: string; dataPart2: string; purpose: 'ITRSSO' } }
      reply: { readonly status?: string; readonly encryptedData?: ReplyText }
    }
  }
  var launchflag: boolean
  /** The time of the previous login. */
  var lastLogin: string
  var holdFundsRecheckCount: number
  var bannerCount: number, bannerTimer: ReturnType<typeof setInterval> | undefined
  /** Addresses of the partner pages that were asked for last: mutual funds, an offer. */
  var rURL: string, lurl: string | undefined
  var mergedAccounts: readonly AccountRecord[]
  var selectedUserDataforItPortal: HandOff | undefined
}
