import type { ServerCallback } from '#morvane'

interface PayeeLimitOps {
  /**
   * Opens the add-payee screen when the bank lets the customer add one now. The page code says where the customer comes
   * from: "TM" the transfer menu, "FT" and "NEFT" the transfer forms.
   */
  beneAddLimit: (pageCode: string) => void
  limitCallback: ServerCallback
}
declare global {
  interface PublishedKeys {
    DASHBRDCALLED: string
  }
  interface MorvaneApp extends PayeeLimitOps {}
  interface ContentKeys {
    /** The gate has just asked the bank: the screen that it opens need not. */
    payeeAllowed: boolean
  }
  var scrid: string | undefined
}
