/*
 * Sets a new PIN on one of the customer's debit cards, either as a reset or as a change. Both
 * interfaces come from the same function, told apart by the field that names the account; the
 * reset goes through `signedOff`, while the change checks its headers and runs at once. The tests
 * on card, print and PINs run in order, the first that fails is answered in the response header,
 * and the card is written only after the last.
 */
import type { Context, Interface } from '../bank'
import { hasPin } from '../model/credentials'
import { checkFields, checkHeaders } from '../model/form'
import { signedOff } from '../model/held-orders'
import { inWordsOf } from '../model/language'
import { pinCheck, readPinBlock } from '../model/pin-block'
import { ok, refused } from '../wire'

/** The PINs of debit cards. */
interface PinRequest {
  readonly manageCMSPinRequest: { readonly msgBdy: Readonly<Record<string, string>> }
}
const answer = (msgHdr: object): object => ({ manageCMSPinResponse: { msgHdr } })

const wrongPrint = {
  en: 'The expiry date or the CVV is not correct.',
  hi: 'कार्ड की समाप्ति तिथि या CVV सही नहीं है।',
  ka: 'ಕಾರ್ಡ್‌ನ ಮುಕ್ತಾಯ ದಿನಾಂಕ ಅಥವಾ CVV ಸರಿಯಾಗಿಲ್ಲ.',
  ta: 'கார்டின் காலாவதித் தேதி அல்லது CVV சரியில்லை.',
}
const wrongPin = {
  en: 'The current PIN is not correct.',
  hi: 'मौजूदा PIN सही नहीं है।',
  ka: 'ಈಗಿನ PIN ಸರಿಯಾಗಿಲ್ಲ.',
  ta: 'தற்போதைய PIN சரியில்லை.',
}

/** `account` is the field that names it; a change wants the current PIN, too. */
const givePin =
  (account: 'AccNb' | 'AccNbCP') =>
  ({ manageCMSPinRequest: { msgBdy } }: PinRequest, { customer }: Context): object => {
    checkFields('the PIN request', msgBdy, [account, 'cardNb', 'nwPnBlck', 'expDt', 'cvv'])
    // Number and account must both match, so a card named with the wrong account gets the same
    // refusal as a blocked one.
    const card = customer.cards.find(
      ({ number, accountId }) => number === msgBdy.cardNb && accountId === msgBdy[account],
    )
    if (!card || card.status === 'hotlisted' || card.status === 'locked')
      return answer(refused('LC12', 'This card cannot be given a PIN'))
    // The record keeps the expiry with a slash and the request sends it without: `12/29` is
    // compared as `1229`.
    if (msgBdy.expDt !== card.expiry.replace('/', '') || msgBdy.cvv !== card.cvv)
      return answer(refused('LC21', inWordsOf(customer, wrongPrint)))
    // `crntPnBlck` is not among the required fields above because the reset shares that list and
    // does not look at it.
    if (account === 'AccNbCP' && !hasPin(card, msgBdy.crntPnBlck, customer))
      return answer(refused('LC22', inWordsOf(customer, wrongPin)))
    const pin = readPinBlock(msgBdy.nwPnBlck, card.number)
    if (!pin) return answer(refused('LC23', 'The new PIN cannot be read'))
    // Reading the block and making the check value both take the card number, so the two calls
    // must be given the same one.
    card.pinCheck = pinCheck(pin, card.number)
    return answer(ok)
  }

export const pins: Record<string, Interface> = {
  ...signedOff({ resetCMSPin: givePin('AccNb') }),
  modifyCMSPin: (request: PinRequest, context) => {
    checkHeaders(request)
    return givePin('AccNbCP')(request, context)
  },
}
