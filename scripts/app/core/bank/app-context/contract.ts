import type { ServerCallback } from '#morvane'

/** What the app knows beyond one customer: filled by the bank's pre-login parameters. */
export interface AppContext {
  /** Key of the card PIN block, 32 hexadecimal digits. */
  cardpinkey?: string
  /** How the bank writes dates, and how the app shows and takes them. */
  ESBDateFormat?: string
  AppDateFormat?: string
  /** Today as dd-MMM-yyyy. */
  readonly CURDATE: string
  bankCode?: string
  positivePayMinLimit?: number | string
  originatorId?: string
}
export interface AppParameters {
  readonly securitykey?: string
  readonly ESBDateFormat?: string
  readonly AppDateFormat?: string
  readonly bankCode?: string
  readonly PositivePayMinLmt?: number | string
}

interface AppContextOps {
  getPreloginAppContext: () => void
  preLoginParams: ServerCallback
  buildAppContext: (details: AppParameters) => void
  addOrgtrIdToAppContext: (rows: readonly { readonly sysVarName: string; readonly sysVarValue: string }[]) => void
  /** Takes the bank's day from the answer to the list of values `GetDate`. */
  callbackfordate: ServerCallback
}

declare global {
  interface MorvaneApp extends AppContextOps {}
  interface BankInterfaces {
    preLoginParams: { request: object; reply: { readonly Param?: AppParameters } }
  }

  var gAppContext: AppContext
}
