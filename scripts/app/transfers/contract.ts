import type { ServerCallback } from '#morvane'

/** What transfer, recharge and application pages share; they list the script that brings it. */
export interface TransferHelperOps {
  /** JSON text of `{ tbKorbFavourites }`. */
  FT_Common_save_fav: (record: string) => void
  FT_Common_getFavCount: (userId: string) => Promise<number | undefined>
  /** Ask for the id and time stamp of a favourite's payee, which go to `FTBenId-Ts`. */
  FT_Common_getFavBenDetails: (userId: string, payeeAccount: string) => void
  FT_Common_getFavIntraBenDetails: (userId: string, payeeAccount: string) => void
  plovgetfavbenback: ServerCallback
  plovgetfavintrabenback: ServerCallback
  FT_Common_valRemarks: (field: HTMLInputElement) => void
  FT_Common_validateMobile: (field: HTMLInputElement) => void
  FT_Common_addMandatory: (ids: readonly string[]) => void
  shareSMS: (message: string) => void
  shareEmail: (subject: string, body: string) => void
  /** The container tells nobody whether something was sent. */
  smsSuccessCallback: () => void
  smsFailureCallback: () => void
  mailSuccessCallback: () => void
  mailFailureCallback: () => void
}
declare global {
  interface MorvaneApp extends Partial<TransferHelperOps> {}
  interface ContentKeys {
    /** Payee id and time stamp, joined by "#". */
    'FTBenId-Ts': string
    /** "2": the screen for the MMID was opened from the transfer menu and leads back there. */
    SHMMID: string
  }
  /** The rows of the last payee look-up. */
  var gotbenefdtails: readonly object[]
}
