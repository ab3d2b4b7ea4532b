/*
 * Supplies the hooks by which the shared order kit carries out an opening. `check` holds back a
 * wish that lacks a needed declaration, `freeze` has `complete` gather the bank's additions into
 * an `Opening`, `signOff` makes the request from it, and `judge` reads the account number from the
 * reply. A failure while gathering travels as a `Notice`, which is told to the customer and leaves
 * no opening to sign off.
 */
import { type ReplyMessage, type ReplyText, unknownCustomer, type Whereabouts, whileBusy } from '#core'
import { askMismatch } from '../shared/deposits/product-match'
import type { AccountDetail } from '../shared/details/account'
import { askDistrict, isNamesake, nobody, type Nomination } from '../shared/nominee/kit'
import { judgeHeader, type Notice, type OrderRules, reasonsOf, tell, type Verdict } from '../shared/orders/kit'
import type { DebitAccount } from './debit-account'
import type { Lead } from './lead'
import { type Application, type Opening, openingRequest } from './order'
import type { Plan } from './plan'

export interface Wish extends Application {
  readonly debit: DebitAccount
  readonly needsDeclaration: boolean
}

export const untold: Notice = { code: 'BA_GENERIC_ERROR' }

/** The holder of a minor's deposit is the minor. */
export const isNamedLikeHolder = (
  nomination: Nomination | undefined,
  { isMinor, record }: DebitAccount,
  detail: AccountDetail | undefined,
): boolean =>
  isNamesake(nomination?.nominee.name ?? '', record.acctId, isMinor ? (detail?.custFlNm ?? '') : gCustomerContext.name)

/** Checks product against account once more, and waits for all that the bank has to add. */
async function complete({ debit, plan, nomination, declaration }: Wish, lead: Lead): Promise<Opening | Notice> {
  // The mismatch comes first and the lead last, so a product that does not suit the account, or a
  // lookup that failed, ends the matter before any lead is asked for.
  const mismatch = await askMismatch('opening', plan.product.PROD_CODE ?? '', plan.account.acctId)
  if (mismatch) return mismatch
  const { nominee = nobody, guardian = nobody } = nomination ?? {}
  const [detail, ifsc, ofNominee, ofGuardian] = await Promise.all([
    debit.detail(),
    debit.ifsc(),
    askDistrict(nominee.city),
    askDistrict(guardian.city),
  ])
  const { isMinor } = debit
  // An undefined district means a failed lookup, whereas an empty one is accepted. Missing account
  // detail stops only a minor's opening, where the lead, the holder's name and the request draw on
  // it.
  if (!ifsc || ofNominee === undefined || ofGuardian === undefined || (isMinor && !detail)) return untold
  const leadId = await lead.idFor({ ...plan, minor: isMinor ? detail : undefined })
  // Anything but a string is the notice that says why there is no lead.
  if (typeof leadId !== 'string') return leadId
  const added = { leadId, ifsc, isMinor, detail, districts: [ofNominee, ofGuardian] as const }
  return { plan, nomination, declaration, ...added, isNamedLikeHolder: isNamedLikeHolder(nomination, debit, detail) }
}

interface Reply {
  readonly createDigiAccountByLeadRep?: ReplyMessage<{ readonly accountID?: ReplyText }>
}
/** The second error holds the reason; the first only names the service. */
const judge = ({ createDigiAccountByLeadRep: reply }: Reply): Verdict =>
  judgeHeader(
    reply,
    (reason) => ({ notice: { code: 'BA-COM-ERROR', detail: reasonsOf(reply)[1] || reason } }),
    ({ accountID }) => accountID,
  )

/**
 * `unknownCustomer` is spread last, so its entry would win over one of the same key above it.
 */
const refusals = {
  InvalidUCIC: { code: 'BA-COM-ERROR' },
  AccRestrictionFailure: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_295' },
  ...unknownCustomer,
}
const name = 'openDigiDepositAccount'

/** Its number is not known before it is open: its product tells it from the others of that day. */
export const listedAs = ({ type, product, paise }: Plan): Whereabouts => ({
  screen: type === 'TD' ? 'UIUX_DepositSummary' : 'UIUX_RDepositSummary',
  lines: [{ amount: paise, payees: [product.PROD_CODE ?? ''] }],
  to: product.PROD_NAME ?? '',
})

/** The bank wants no second factor for an opening. */
export const openingRules = (lead: Lead): OrderRules<Wish, Opening> => ({
  check: ({ needsDeclaration, declaration }) => (needsDeclaration && !declaration ? [{ code: 'FORM60_NEEDED' }] : []),
  freeze: async (wish) => {
    const opening = await whileBusy(() => complete(wish, lead))
    // The two results are told apart by the `code` key alone, so `Opening` must never gain a
    // property of that name. The notice is told first; only then does the hook resolve to
    // undefined.
    return 'code' in opening ? tell(opening).then(() => undefined) : opening
  },
  signOff: (opening) => ({ name, reply: name, body: openingRequest(opening), async: true, paint: true, refusals }),
  judge,
  whereabouts: ({ plan }) => listedAs(plan),
})
