/** What other screens may ask of the account dashboard, once it has been opened. */
interface AccountDashboardOps {
  /** "SA" and "CA" preselect the kind of account; any other word leaves the choice to the statement. */
  fnBankStatement: (kind: string) => void
  clickTDSenquiry: () => void
  /** The pages of microfinance customers load it as part of their own. */
  load_UIUX_AccountDashboard: () => void
  UIUX_AccountDashboard_Shown: () => void
  /** The tabs of a customer who has accounts and a microfinance loan. */
  showSAMFIAccountDashboardTab: () => void
}
/** The landing's numbered menu: "5" redeems a deposit that is chosen there. */
interface LandingMenu {
  menuScreenLaunch: (code: string) => void
}

declare global {
  interface PublishedKeys {
    LOANMOD: string
  }
  interface MorvaneApp extends Partial<AccountDashboardOps & LandingMenu> {}
  interface ContentKeys {
    /** Row of the card whose transactions are being fetched. */
    POSITIONSA: string
    POSITIONCA: string
    /** JSON of the chosen card's record. */
    SAVINGSMOD: string
    CURRENTMOD: string
    /** Account number of the deposit or loan that was opened last. */
    storeReedemAcc: string
    /** Whether a redemption was opened from the menu and not from a deposit. */
    fromTheGlobalmenu: boolean
  }
}
export {}
