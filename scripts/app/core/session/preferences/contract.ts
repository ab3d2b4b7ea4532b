import type { ServerCallback } from '#morvane'

interface PreferenceOps {
  /** Tells the bank in which language the customer reads. */
  updateLanguagePref: () => void
  LanguagePrefCB: ServerCallback
}
declare global {
  interface MorvaneApp extends PreferenceOps {}
  interface ContentKeys {
    CustTheme: string
  }
}
