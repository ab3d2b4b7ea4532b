import { type CardRecord, type Factor, type SignOffTexts, usualFactor } from '#core'
import { coBrandedPlaces, instantPlaces, type Places } from './places'
import { cardOf } from './records'

/** How the two branded accounts differ. */
export interface Brand {
  readonly screen: ScreenId
  readonly places: Places
  /** Empty for a customer who does not hold it. */
  readonly account: () => string
  readonly cardAmong: (cards: readonly CardRecord[]) => CardRecord | undefined
  readonly factor: () => Factor
  /** The text for a name with more than letters and blanks. */
  readonly oddName: string
  readonly say: SignOffTexts
}

const tooShort = { code: 'BA_COM_ERROR', text: 'POPMSG_ID_248' }
const issueTexts = (shortMpin: string): SignOffTexts => ({
  sent: { code: 'DCRP_OTP_SENT' },
  tooShort,
  wrong: { code: 'BA_FGTPWD_ENTERCORRECTOTP', entry: 'empty' },
  mpinTooShort: { code: 'BA_COM_ERROR', text: shortMpin, entry: 'empty' },
  refusedCheck: {
    OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
    'MRV-DM-063': { code: 'BA-COM-ERROR', text: 'POPMSG_ID_91', entry: 'empty' },
  },
})

export const instant: Brand = {
  screen: 'UIUX_PlimsyAccount',
  places: instantPlaces,
  account: () => gPlimsyAccNum,
  cardAmong: (cards) => cardOf(gPlimsyAccNum, cards),
  factor: usualFactor,
  oddName: 'POPMSG_ID_128',
  say: { ...issueTexts('POPMSG_ID_346'), tooShort: { ...tooShort, entry: 'empty' } },
}

export const coBranded: Brand = {
  screen: 'UIUX_QZSAccount',
  places: coBrandedPlaces,
  account: () => gOchrelAccNum,
  // Any card counts, whatever its account: who has an ordinary one is offered no virtual card.
  cardAmong: ([first]) => first,
  factor: () => (isAndroid ? usualFactor() : 'otp'),
  oddName: 'POPMSG_ID_246',
  say: issueTexts('POPMSG_ID_233'),
}
