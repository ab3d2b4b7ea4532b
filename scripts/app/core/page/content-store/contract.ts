/**
 * What screens hand to one another for the session. Each feature adds the keys that it writes:
 *
 *     declare global { interface ContentKeys { referenceno: string } }
 */
declare global {
  interface PublishedKeys {
    GCUST_CAACC: string
    GCUST_SAACC: string
  }
  interface ContentKeys {
    /** The reference of the last OTP; goes back with the digits. */
    referenceno: string
    /** True once the customer completed something worth a rating. */
    isTransactionCompleted: boolean | string
    /** The debit accounts of the current screen as JSON, the default account first. */
    ACCOUNTS: string
    UCIC: string
    USERID: string
    DEFAULTACCNUM: string
    /** Display lists as JSON; row 0 holds the totals. */
    SavingsAccount: string
    CurrentAccount: string
    DepositsAccount: string
    /** Language word of the terms files: "Hindi", "Tamil", "Kannada" or "". */
    termsConLang: string
  }
  interface ContentStoreOps {
    /** Merges records and lists into what is there; texts and other values replace it. */
    storeContent: <Key extends keyof ContentKeys>(key: Key, value: ContentKeys[Key] | null | undefined) => void
    retrieveContent: <Key extends keyof ContentKeys>(key: Key) => ContentKeys[Key] | undefined
  }
  interface MorvaneApp extends ContentStoreOps {}
  var storeData: Record<string, unknown>
}
export {}
