interface PageChromeOps {
  /** "C" dresses the page as a function of the core banking system. */
  screenAndBackground: (type: string) => void
}
interface PageFieldOps {
  /** Captions of a phone sub-screen's fields stand in the fields until something is typed. */
  invokeFloatingLabel: () => void
  /** Every character but the last ones becomes "X". */
  getMaskedAccountNo: (text: string, visible: number) => string
  /**
   * For screens that know it by this name: `morvane.data.setElemValue` passes over what the page does not have, too.
   */
  setElemValueUndefinedChecked: (id: string, value: unknown) => void
  populateDropDown: (value: string, text: string, selectId: string) => void
  /** iOS: keeps a one-digit box at one digit, with the telephone keypad. */
  changeMaxLengthValueTxn: (id: string) => void
}
declare global {
  interface MorvaneApp extends PageChromeOps, PageFieldOps {}
  interface PageGlobals {
    /** The device's back key. A screen that defines its own is asked while it is on display. */
    backPressed: () => void
  }
  interface ContentKeys {
    /** When the customer last signed in, as the side menu shows it. */
    menuDate: string
    menutime: string
  }
  var backPressed: PageGlobals['backPressed']
  /**
   * When the password expires, as the customer reads it, and the days until then. Unknown until the bank has answered.
   */
  var pwdChangedTs: string | undefined, days_left: number
}
export {}
