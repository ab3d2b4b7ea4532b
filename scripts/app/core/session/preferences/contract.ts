import type { ServerCallback } from '#morvane'

interface PreferenceOps {
  /** Tells the bank in which language the customer reads. */
  updateLanguagePref: () => void
  LanguagePrefCB: ServerCallback
  getNickname: () => void
  getNicknameCB: ServerCallback
  /** Looks up the name of the customer's country for `gProfileCountry`. */
  getCountryName: () => void
}
interface SmallServices {
  /** Opens the bank's chat assistant. */
  bot: () => void
  botSuccess: (answer?: unknown) => void
  botFailure: (answer?: unknown) => void
  /** Opens the notifications, or closes them. */
  launchNotifications: () => void
  /** Captions of a phone sub-screen's fields stand in the fields until something is typed. */
  invokeFloatingLabel: () => void
  /** Dials the number that the element shows. */
  initiateDialPad: (element: Element) => void
  getCoupon: () => void
}
declare global {
  interface MorvaneApp extends PreferenceOps, SmallServices {}
  interface ContentKeys {
    CustTheme: string
  }
  /** Address of the chat assistant. */
  var botURL: string
}
