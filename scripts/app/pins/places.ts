/*
 * Names the elements of the two PIN forms, so that reading, checking and emptying can share one
 * code.
 */
import type { ServicePlaces } from '../shared/cards/places'

/** The fields of a PIN form. A PIN's boxes are `<stem>1` to `<stem>4`. */
export interface PinPlaces extends ServicePlaces {
  readonly month: string
  readonly year: string
  readonly cvv: string
  /**
   * Decides which boxes are read, checked and emptied: with two stems a form has eight boxes, with
   * three it has twelve.
   */
  readonly stems: readonly PinStem[]
}
export type PinStem = 'oldpin' | 'newpin' | 'confpin'
export const boxesOf = (stem: PinStem): string[] => [1, 2, 3, 4].map((digit) => `${stem}${digit}`)

export const setPlaces: PinPlaces = {
  form: 'InstantPage1',
  confirm: 'InstantPage2',
  done: 'InstantPage3',
  otpPanel: 'OTPModel',
  lockMpin: 'tmpin',
  cardField: 'cardno',
  month: 'month',
  year: 'year',
  cvv: 'cvvno',
  stems: ['newpin', 'confpin'],
}

/**
 * Has 'oldpin' besides the other stems, and no places for an OTP.
 */
export const changePlaces: PinPlaces = {
  form: 'modifyPinPage1',
  done: 'SuccessPage',
  month: 'expMonth',
  year: 'expYear',
  cvv: 'CVV',
  stems: ['oldpin', 'newpin', 'confpin'],
}
