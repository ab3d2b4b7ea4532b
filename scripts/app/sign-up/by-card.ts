/*
 * Recognises a customer for sign-up by a debit card number, its PIN and a customer id. The form is
 * checked on the page first, then the customer, and last the card, and whichever objects first
 * ends the attempt. A card is accepted when the bank's answer names the typed id among its
 * holders. The result keeps the card number and PIN block in its otpRequest, because the later OTP
 * request sends them again.
 */
import { messageText, readFailure, readList, readVerdict, whileBusy, withCardHeader } from '#core'
import { type Answer, ask, showFieldError } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import {
  bankingTerms,
  inWords,
  prevention,
  refusal,
  refuseAt,
  takePinBlock,
  type Told,
} from '../shared/credentials/kit'
import type { CardReply, Recognised, SignUpRoad } from './contract'
import { CheckAllowedCustomer } from './customer-check'
import { cardPlaces } from './places'

export const byCard: SignUpRoad = {
  channel: 'D',
  places: cardPlaces,
  answerMissing: 'POPMSG_ID_237',
  resent: 'POPMSG_ID_213',
  tellsSim: true,
  onPhone: () => ({}),
}

interface Card {
  readonly cardNb: string
  readonly crntPnBlck: string
}
const fields = {
  card: 'debitCardDetails__debitNumber',
  pin: 'debitCardDetails__debitPin',
  customerId: 'debitCardDetails__ucic',
}
const ids = Object.values(fields)
const failures = new Map([
  ['MRV_FM_EX_038', 'POPMSG_ID_445'],
  ['MRV-RS-003', 'POPMSG_ID_293'],
  ['', 'POPMSG_ID_293'],
])

/** A debit card with its PIN, and the id of a customer to whom it belongs. */
export class CardForm {
  readonly terms = bankingTerms('agreementCheckBox')

  /**
   * Gives the customer, a refusal to be told, or undefined when the attempt ends with nothing more
   * to say; SignUp.recognise then stays on the same stage.
   */
  recognise = async (): Promise<Recognised | Told | undefined> => {
    const isAgreed = this.terms.check('POPMSG_ID_225')
    // The terms are checked before this line but count after it, so a form that lacks both a field
    // and the agreement is refused for the field.
    if (!morvane.app.validateMandatory(ids)) return refuseAt(ids, refusal('POPMSG_ID_237'))
    if (!isAgreed) return undefined
    // The bank would count a PIN that is cut short among the wrong ones, which block the card.
    if (typedIn(fields.pin).length < 4) {
      showFieldError(fields.pin, messageText('LIT_PINVALID'))
      return refuseAt([fields.pin], refusal('LIT_PINVALID'))
    }
    const [cardNb, ucic] = [typedIn(fields.card), typedIn(fields.customerId)]
    // The block is made from the PIN together with the card number, so the number has to be read
    // first and the same one must go into the request.
    const crntPnBlck = takePinBlock(fields.pin, cardNb)
    if (!crntPnBlck) return undefined
    // The card request goes out when the customer check returns undefined; a customer refused
    // there costs no PIN attempt.
    return whileBusy(async () => (await CheckAllowedCustomer(ucic)) ?? checkCard({ cardNb, crntPnBlck }, ucic))
  }
}

async function checkCard(card: Card, ucic: string): Promise<Recognised | Told> {
  // The spread has to come first, or the number as typed would overwrite the encrypted one.
  const msgBdy = { ...card, cardNb: morvane.app.getEncryptedPass(card.cardNb), ucic }
  const request = {
    manageCMSPinRequest: { msgBdy, ...withCardHeader({}) },
    getPreventiveReq: {
      prevention: prevention(['ipAddress', 'browser', 'ucicId', 'mobile'], { ucicId: ucic }),
      interfaceId: 'ValidateUserESB',
    },
  }
  return validateUserCB(await ask('validateCMSPin', request, { reply: '' }), ucic) ?? holderOf(card, ucic)
}

/** Why the card does not prove this customer, unless it does. */
function validateUserCB({ status, errors, body }: Answer<CardReply>, ucic: string): Told | undefined {
  if (status !== 'success') {
    const { code, reason } = readFailure(errors)
    return failures.has(code) ? refusal(failures.get(code)!) : inWords(reason)
  }
  const { result, reason, body: holders } = readVerdict(body?.manageCMSPinResponse)
  if (result !== 'ok') return inWords(reason)
  // Ids become text before the comparison because the typed id is text: a 1234 sent as a number
  // still matches '1234'. An answer without the id is refused.
  return readList(holders?.ucic).map(String).includes(ucic) ? undefined : refusal('POPMSG_ID_39')
}

const holderOf = (card: Card, ucic: string): Recognised => ({
  customerId: ucic,
  mobile: '',
  otpRequest: (rest) => ({
    custDetails: {
      getDigiCustomerDetailsRequest: { ...withCardHeader({}), msgBdy: { customerDetailsReq: [{ ucic }] } },
    },
    debitCardRequest: { manageCMSPinRequest: { ...withCardHeader({}), msgBdy: card } },
    regType: 'D',
    reqType: 'S',
    ucic,
    mobile: '',
    email: '',
    dob: '',
    ...rest,
  }),
})
