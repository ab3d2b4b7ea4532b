/*
 * Recognises a customer by customer id, debit card and PIN, and states how this road differs from
 * the others. The form checks its fields in the page before the bank is asked. A yes from the bank
 * becomes a `Recognised` whose functions hold the values that were sent, so the later reminder and
 * reset do not read the form again.
 */
import { isWeb, readFailure, readText, type ReplyText, withCardHeader } from '#core'
import { typedIn } from '../shared/controls/parts'
import { bankingTerms, inWords, refusal, refuseAt, takePinBlock } from '../shared/credentials/kit'
import { askBank, fraudBlock, termsMissing } from './asking'
import type { Recognition, RecoveryRoad } from './contract'
import { otpTexts } from './otp'
import { cardPlaces } from './places'
import { secretRules } from './secret-rules'

export const byCard = (): RecoveryRoad => ({
  places: cardPlaces(lmobile),
  remindTitle: 'LIT_MRV_LITCODE_11',
  otp: {
    expiryFirst: true,
    say: otpTexts(),
  },
  secret: secretRules('ERR_PIN_NOT_CONS_SEQ'),
  reminder: { sent: ['True', 'success'], notSent: 'POPMSG_ID_414', leadsTo: 'menu', async: true, needsOtp: true },
})

const ids = ['custid', 'debitno', 'debitpin']
const ValidateDebitNumber = (number: string): boolean => /^\d{16}$/.test(number)
const ValidateDebitPin = (pin: string): boolean => /^\d{4}$/.test(pin)
/**
 * The customer id has no pattern here: it must be filled in, but whether it is right is left to
 * the bank.
 */
const forms = { debitno: ValidateDebitNumber, debitpin: ValidateDebitPin }
const who = ['ipAddress', 'browser', 'userid', 'ucicId'] as const
const fraudKeys = {
  check: [...who, 'maskCardNo', 'mobile', 'deviceid'],
  reset: [...who, 'mobile', 'maskCardNo', 'deviceid', 'Eventid'],
  reminder: [...who, 'mobile', 'deviceid', 'maskCardNo'],
} as const

/** A debit card with its PIN, and the id of the customer to whom it belongs. */
export class CardForm {
  readonly terms = bankingTerms('Checkbx')

  /**
   * An arrow function in a field, so that the screen can pass it on by itself without losing
   * `this`.
   */
  userValidationID = async (): Promise<Recognition> => {
    const { app } = morvane
    // The terms are checked first, but their result counts only after empty fields have been
    // refused.
    const isAgreed = this.terms.check(termsMissing)
    if (!app.performValidation(ids)) return refuseAt(ids, { code: 'BA_UPS_ERR_MANDATORY_FLD_MISSING' })
    if (!isAgreed) return undefined
    // Collects the ids whose text has the wrong form: 15 digits with the PIN 1234 gives
    // `['debitno']`. An empty list is passed on as well.
    const odd = Object.entries(forms).flatMap(([id, isRight]) => (isRight(typedIn(id)) ? [] : [id]))
    app.addErrorClass(odd)
    if (odd.length) return refuseAt(odd, refusal('POPMSG_ID_39'))
    const number = typedIn('debitno')
    // The block is made from the PIN together with the card number, so both must have the right
    // form by now. Without a block nothing is sent.
    const block = takePinBlock('debitpin', number)
    return block ? checkCard(typedIn('custid'), number, block) : undefined
  }
}

async function checkCard(ucic: string, number: string, crntPnBlck: string): Promise<Recognition> {
  const { app, plugin } = morvane
  const msgBdy = { cardNb: app.getEncryptedPass(number), crntPnBlck }
  const debitCardRequest = { manageCMSPinRequest: { ...withCardHeader({}), msgBdy } }
  // The fraud block gets just the last four digits of the card.
  const asking = { ucicId: ucic, userid: ucic, maskCardNo: number.slice(-4) }
  const name = 'forgotPasswordDC'
  const request = { ucic, userid: ucic, debitCardRequest, ...fraudBlock(fraudKeys.check, asking) }
  const { status, errors, body } = await askBank(name, request, { callId: name })
  if (status !== 'success') return inWords(readFailure(errors).reason, { code: 'SI_VIEW_GENERIC_ERROR' })
  // The call can succeed and the answer still be no. `isUserValid` must be the boolean true; the
  // text "true" is refused.
  if (body?.status !== 'success' || body.isUserValid !== true) return { code: 'BA_LP_FGTPWD_INVALIDUSRDETAILS' }
  const userId = isWeb() ? ucic : plugin.deviceId()
  return {
    ucic,
    mobile: readText(body.mobile as ReplyText),
    emailid: readText(body.emailid as ReplyText),
    user: () => userId,
    reminder: () => fraudBlock(fraudKeys.reminder, asking),
    // Sends the same card request once more, next to the new password and the reference of the
    // OTP.
    reset: ({ password, refNo }) => ({
      UserResetPass: { userId, customerId: ucic, password, type: 'DC', refNo },
      debitCardRequest,
      ucic,
      ...fraudBlock(fraudKeys.reset, asking),
    }),
  }
}
