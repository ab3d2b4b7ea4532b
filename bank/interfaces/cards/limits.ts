/*
 * Offers the limits a debit card may have and changes them on the customer's card. The table kinds
 * ties it together: the lists offer its values, and changeLimits uses it to name the required
 * fields, to check the wishes and to store them. The interface is reached through signedOff, and a
 * wish is checked completely before anything on the card is changed.
 */
import type { Context, Interface } from '../../bank'
import { checkFields } from '../../model/form'
import { signedOff } from '../../model/held-orders'
import { answerLists, systemHas } from '../../model/lists'
import { rupees } from '../../model/money'
import { ok, refused } from '../../wire'

/** Where a card may be used, and for how much. */
const kinds = [
  { type: 'CARD_DOM_ATM_LIMIT', field: 'New_DomAtm', limit: 'atm', allowed: [10_000, 25_000, 40_000, 50_000] },
  { type: 'CARD_DOM_POS_LIMIT', field: 'New_DomPos', limit: 'pos', allowed: [25_000, 50_000, 1_00_000, 2_00_000] },
  { type: 'CARD_INT_ATM_LIMIT', field: 'New_IntAtm', limit: 'atmAbroad', allowed: [0, 10_000, 25_000] },
  { type: 'CARD_INT_POS_LIMIT', field: 'New_IntPos', limit: 'posAbroad', allowed: [0, 25_000, 50_000, 1_00_000] },
] as const
const isInternational = (number: string): boolean => !number.startsWith('5089')

answerLists({
  FlagDbCard: ([bin = '']) => [{ INT_FLG: isInternational(bin) ? '1' : '0' }],
  // One row for each pair of kind and value, 4 + 4 + 3 + 4 = 15 in all, so a type repeats on
  // several rows.
  debitcardlimit: () =>
    kinds.flatMap(({ type, allowed }) => allowed.map((value) => ({ LIMIT_TYPE: type, ALLOWED_VALUES: String(value) }))),
  // The name is built from the values asked for: 25000 and 50000 give DOM-25000-50000.
  profilename: ([atm, pos]) => [{ PROFILE_NAME: `DOM-${atm}-${pos}` }],
  profilenameint: (limits) => [{ PROFILE_NAME: `INT-${limits.slice(0, 4).join('-')}` }],
})
systemHas({ VISA_CONTACTLESS_CLASSIC: '400000|Classic|Y', RIB_OTHER_CUSTOMERS_PRODUCTCODE: '1301, 1302' })

type Details = Readonly<Record<string, string>>
/**
 * The names from kinds are included, so a kind added to the table becomes a required field as
 * well.
 */
const needed = ['AccNo', 'CardNo', 'OverseasValue', 'fieldValue', 'LimitProfile', ...kinds.map(({ field }) => field)]
const answer = (msgHdr: object): object => ({ amendCMSCardLimitResponse: { msgHdr } })

function changeLimits({ CardLimitDetails: wish }: { CardLimitDetails: Details }, { customer }: Context): object {
  checkFields('the change of limits', wish, needed)
  const { cards } = customer
  const card = cards.find(({ number, accountId }) => number === wish.CardNo && accountId === wish.AccNo)
  // When no card matches both number and account, card is undefined and fails this test too, so a
  // missing card and an inactive one get the same answer.
  if (card?.status !== 'active') return answer(refused('LC12', 'This card cannot be changed'))
  // The present limit is accepted beside the offered ones, so that a customer can change one limit
  // and leave another at a value no longer on offer. Limits are stored in paise, hence the
  // division by 100. The comparison is between strings: '25000' matches and '25,000' does not.
  const isPossible = kinds.every(({ field, limit, allowed }) =>
    [...allowed, card.limits[limit] / 100].map(String).includes(wish[field]!),
  )
  if (!isPossible || !wish.LimitProfile) return answer(refused('LC21', 'These limits are not offered for this card'))
  const goesAbroad = wish.OverseasValue === 'Allowed'
  // Four letters, one for each place. With use abroad on an international card, 'BDIN' passes;
  // otherwise the first two must be D and the others D or N, as in 'DDDN'.
  const channels = goesAbroad && isInternational(card.number) ? /^[BD]{2}[BDIN]{2}$/ : /^DD[DN]{2}$/
  if (!channels.test(wish.fieldValue!)) return answer(refused('LC22', 'This card cannot be used in these ways'))
  for (const { field, limit } of kinds) card.limits[limit] = rupees(Number(wish[field]))
  card.abroad = goesAbroad
  card.channels = wish.fieldValue!
  return answer(ok)
}

export const limits: Record<string, Interface> = signedOff({ CardlimitJVA: changeLimits })
