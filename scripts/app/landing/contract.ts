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
  profileSetting: () => void
  logOut_fn: () => void
}
interface LoadHook {
  load_UIUX_DashboardLanding: () => void
}
interface ContactDetailsStep {
  /** Asks the customer to confirm the contact details; then the entry named in `gDemoGrapicFrom` goes on. */
  processDemographic: () => void
}

declare global {
  interface MorvaneApp extends Partial<HomeOps & LoadHook & ContactDetailsStep> {
    /** Draws the standard home anew where it stands. */
    reloadDashboardObject?: () => void
  }
  interface ContentKeys {
    /** "Dashboardmenu": the screen was opened from the landing's menu and leads back there. */
    FROMPROFILE: string
    /** "RDType": a deposit summary was asked for before the accounts were in. */
    RDAccType: string
  }
}
export {}
