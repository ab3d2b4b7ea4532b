/*
 * Holds the rules by which a CardService sets or changes a PIN. check judges the typed entry,
 * freeze turns it into an order of card and body, and signOff builds the request from that body
 * alone. common holds what both uses share, and setRules and changeRules add their own checks and
 * sign-off. Because the order no longer needs the form, the secrets can be emptied while it is
 * under way.
 */
import { type CardRecord, isLocked, type ReplyMessage, withOtpRequest } from '#core'
import { accountFacts } from '../shared/accounts/own'
import { cardVerdict, ownQuestion, type ServiceRules, serviceTexts } from '../shared/cards/kit'
import type { Problem } from '../shared/orders/kit'
import { pinBody, type PinBody } from '../shared/pins/body'
import { expiryProblems } from '../shared/pins/expiry'
import { pinRecord } from '../shared/pins/record'
import { emptySecrets, fieldsOf, type PinEntry, pinIn } from './form'
import { boxesOf, changePlaces, type PinPlaces, setPlaces } from './places'

export interface PinOrder {
  readonly card: CardRecord
  readonly body: PinBody
}
type PinRules = ServiceRules<PinEntry, PinOrder>

const code = 'BA-COM-ERROR'
const tooShort = { code, text: 'POPMSG_ID_242' }
const refusedRequest = { other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_215' } }
const refusedCheck = {
  'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
  OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
  'MRV-DM-047': serviceTexts.expired,
  other: { code: 'BA_COM_ERROR', entry: 'empty' },
} as const

/**
 * Gives undefined, not an empty list, when all is well: callers go on to compare the PINs only
 * then.
 */
function misfilled({ typed }: PinEntry, places: PinPlaces): Problem[] | undefined {
  const { month, year } = places
  const boxes = places.stems.flatMap(boxesOf)
  // A PIN box takes exactly one digit, any other field one or more: '12' fails in newpin1 but
  // passes as a month, which expiryProblems then judges.
  const fields = fieldsOf(places).filter((id) => !(boxes.includes(id) ? /^\d$/ : /^\d+$/).test(typed[id]!))
  // Faulty fields end the check here, so the expiry is judged only on digits.
  if (fields.length) return [{ code, text: 'POPMSG_ID_237', fields, missing: true }]
  const problems = [...expiryProblems('month', typed[month]!, month), ...expiryProblems('year', typed[year]!, year)]
  return problems.length ? problems : undefined
}
/**
 * Two empty PINs would also be equal, so this means something only after misfilled has found
 * nothing.
 */
const isRepeated = (entry: PinEntry): boolean => pinIn(entry, 'newpin') === pinIn(entry, 'confpin')

/**
 * The use and the places must fit each other: 'change' needs a form with the boxes of 'oldpin'.
 */
const common = (use: 'set' | 'change', places: PinPlaces): Omit<PinRules, 'check' | 'signOff' | 'lock'> => ({
  places,
  refusal: (card) => (isLocked(card) ? 'POPMSG_ID_BLKUNBLK' : undefined),
  freeze: (entry) => {
    const { card, typed } = entry
    // For 'set' the form has no 'oldpin' boxes, so presentPin joins four undefined values into an
    // empty string. The expiry is month and year put together: '08' and '27' give '0827'.
    const body = pinBody(use, {
      cardNumber: card.cardNb,
      account: card.prmryAcctNb,
      presentPin: pinIn(entry, 'oldpin'),
      newPin: pinIn(entry, 'newpin'),
      expiry: `${typed[places.month]}${typed[places.year]}`,
      cvv: typed[places.cvv]!,
    })
    // When pinBody gives nothing, no order comes about either.
    return body && { card, body }
  },
  facts: ({ card }) => accountFacts(card.prmryAcctNb),
  judge: (reply: { manageCMSPinResponse?: ReplyMessage }) => cardVerdict(reply.manageCMSPinResponse),
  unreferenced: true,
  // Empties the CVV and the PIN boxes but leaves month and year.
  forget: () => emptySecrets(places),
})

/** A new PIN for whoever holds the card and passes the sign-off. */
export const setRules: PinRules = {
  ...common('set', setPlaces),
  lock: { say: { tooShort, refusedRequest } },
  returnsToSearch: true,
  check: (entry) =>
    misfilled(entry, setPlaces) ??
    (isRepeated(entry) ? [] : [{ code, text: 'POPMSG_ID_243', fields: boxesOf('confpin') }]),
  // The request is a function, so each sending builds its record anew from the frozen body, even
  // after opened has emptied the boxes.
  signOff: ({ body }) => ({
    request: () => ({
      name: 'resetCMSPin_Req',
      reply: 'resetCMSPin_Res',
      callId: 'server',
      body: withOtpRequest(pinRecord(body)),
    }),
    resend: 'rebuilt',
    carried: true,
    repeatable: true,
    secret: true,
    proof: { replyId: 'resetCMSPin_Res', service: 'resetCMSPin' },
    // Not earlier: a refused request for the OTP must not cost the customer what they have typed.
    opened: (factor) => factor === 'otp' && emptySecrets(setPlaces),
    say: { ...serviceTexts, tooShort, refusedCheck },
  }),
}

/**
 * Marks both new PINs, eight boxes in all, since either may be the wrong one.
 */
const typeAgain = (text: string): Problem[] => [{ code, text, fields: [...boxesOf('newpin'), ...boxesOf('confpin')] }]

/** The present PIN stands in for a sign-off. */
export const changeRules: PinRules = {
  ...common('change', changePlaces),
  lock: { question: ownQuestion, say: { tooShort: { code: 'BA_LESS_THAN_SIX_DIGIT' }, refusedRequest } },
  // The order matters: first the gaps, then a new PIN equal to the present one, then the
  // repetition. With 1234 as present, new and repeated PIN the customer gets POPMSG_ID_202,
  // although the repetition is right.
  check: (entry) => {
    const missing = misfilled(entry, changePlaces)
    if (missing) return missing
    if (pinIn(entry, 'newpin') === pinIn(entry, 'oldpin')) return typeAgain('POPMSG_ID_202')
    return isRepeated(entry) ? [] : typeAgain('POPMSG_ID_243')
  },
  signOff: ({ body }) => ({
    name: 'modifyCMSPin_Req',
    reply: 'modifyCMSPin_Res',
    body: pinRecord(body),
    // The PIN may be the new one by now: it is tried before anything is typed again.
    otherwise: { code: 'DCCP_ERR_CHNGPINFAIL', text: 'POPMSG_ID_369', leave: true },
  }),
}
