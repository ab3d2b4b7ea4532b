/** What a customer under 18 with a product for minors may open: screen ids and feature labels. */
export interface ProductCheck {
  readonly status: boolean
  readonly arr: readonly string[]
}
export interface FeatureRow {
  readonly products: string
  readonly featureName: string
}

interface GatedLaunchOps {
  /** True when the customer may open it; a refusal is told, an empty key is refused in silence. */
  access_restriction_minoraccnt: (screenOrFeature: string | null | undefined) => boolean | undefined
  validate_produtsbased: () => ProductCheck | undefined
  common_launchscreen: (screen: ScreenId) => void
  common_launchsubscreen: (screen: ScreenId, element: string) => void
  common_launchcallfrom: (screen: ScreenId, element: string) => void
  common_navigate_urls: (feature: string, address: string) => void
  /**
   * Opens a screen in the landing's place for sub-screens ("Front") or brings the landing back ("Back"). The module
   * names the caller: "DebitSub", "ProfileSettings" and "NPS" matter on the way back. False when the customer may not.
   */
  customScreenLaunch: (module: string, direction: 'Front' | 'Back', screen: ScreenId) => false | void
}

interface DestinationOps {
  homeClickEvent: () => void
  closeFDRDSummary: () => void
  backFDRDSummaryMenu: () => void
  redirectToSR: () => void
  /** Opens an address in the device's browser. */
  redirectToPage: (address: string) => void
  onClickUsefulLinksMenuMB: () => void
  globalSearchDebitCard: () => void
  popUpComingSoon: () => void
  comingSoonUpi: () => void
  getCMScardlist: () => void
  setPseudoTitle: (literal: string) => void
  removeslideMenu: (button: string) => void
}

/** The texts are dotted names, or calls with literal arguments. */
interface WaitingCallOps {
  /** Runs the call, looks at the flag every half second, and runs the next call once the flag is set. */
  executeFunctionInSync: (call: string, flag: string, next: string) => void
  executepostCallBackFun: (flag: string, next: string) => void
}

declare global {
  interface MorvaneApp extends GatedLaunchOps, DestinationOps, WaitingCallOps {}
  interface HalvernApp {
    launchAniscr: (screen: ScreenId, animation: number) => void
    launchScreen: (screen: ScreenId) => void
    /** Loads a phone sub-screen; the title is a literal's code, "LIT_<screen>" unless given. */
    launchSubScreen: (screen: string, title?: string) => void
  }
  interface PageGlobals {
    qxlaunchanipage: HalvernApp['launchAniscr']
    qxlaunchpage: HalvernApp['launchScreen']
    qxlaunchSub: HalvernApp['launchSubScreen']
  }
  interface ContentKeys {
    FEATURE_ACCESS_LIST: FeatureRow[] | ''
  }
  var check_product: ProductCheck | undefined
}
