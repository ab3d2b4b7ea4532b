import { signOffBars } from '../shared/orders/places'

/** The ids that the pages of the branded accounts and their flows agree on. */
export const instantPlaces = {
  card: 'debitCardRow_main_div',
  none: 'Sorryrow_main_div',
  name: 'nameoncard_main_div',
  otp: 'otpRow',
  cvv: 'cvv_value',
} as const
export const coBrandedPlaces = {
  card: 'debitQZS_main_div',
  none: 'SorryrowQZS_main_div',
  name: 'nameoncardQZS_main_div',
  otp: 'grid_row_13',
  cvv: 'cvv',
} as const
export type Places = Readonly<Record<keyof typeof instantPlaces, string>>

export const commonPlaces = {
  awaited: 'cardAwaited',
  account: 'accountrow_main_div',
  notHeld: 'notHeld_main_div',
  marks: 'issueSteps',
  proceed: 'savebutton_navbar_ul',
  summary: 'cardOrder_main_div',
  unknown: 'unknownrow_main_div',
  done: 'conf3_navbar_ul',
  reveal: 'conf4_navbar_ul',
  usage: 'ecomDiv_main_div',
} as const

export const nameField = 'element_inputbox_1'
export const usageField = (onPhone: boolean): string => (onPhone ? 'domEcomSelectMB' : 'domEcomSelect')

/** For each thing that is signed off: the bars that offer a factor on the phone, and those that confirm its digits. */
export const signedThings = {
  issue: { offers: signOffBars, confirms: ['conf2_navbar_ul', 'container_navbar_4_navbar_div'] },
  reveal: { offers: signOffBars, confirms: ['conf5_navbar_ul', 'container_navbar_4_navbar_div'] },
  usage: {
    offers: { otp: 'sendotprowforflag_navbar_ul', mpin: 'sendmpinrow1_navbar_ul', face: 'sendfrsrow1_navbar_ul' },
    confirms: ['flagOtp_navbar_ul', 'container_navbar_5_navbar_div'],
  },
} as const
export type Purpose = keyof typeof signedThings
