/*
 * Paints the cardless cash screen: which step is in view, the texts that name the limits, the
 * facts of the record, and the list of earlier requests. The functions take what they show as
 * arguments, and the one object they share is the set of stages. A step's contents and its
 * visibility are separate matters: describe fills the facts, showStep brings the step into view.
 */
import { literal, readPaise, receiptStamp, setShown, setText, shownTime, usualFactor } from '#core'
import { accountFacts } from '../shared/accounts/own'
import { showFacts, Stages } from '../shared/controls/kit'
import { byId, paintList } from '../shared/controls/parts'
import { shownMobile } from '../shared/details/mobile'
import { rupees, shortRupees } from '../shared/money/rupees'
import { offerSignOff } from '../shared/orders/kit'
import { type CashRequest, type Limits, modes, type Withdrawal } from './model'

/**
 * The keys are the step names used by callers. The form and the summary share mark 0, the
 * confirmation has mark 1, and the closing steps and the list have none.
 */
const stages = new Stages(
  {
    form: { place: 'CashWithdrawalpage1_main_div', mark: 0 },
    list: { place: 'transHistory_main_div' },
    summary: { place: 'transactionsummary_main_div', mark: 0 },
    confirm: { place: 'CashWithdrawalpage2_main_div', mark: 1 },
    ordered: { place: 'CashWithdrawalpage3_main_div' },
    cancelled: { place: 'summarySuccessPage_main_div' },
    unknown: { place: 'unknownrow_main_div' },
  },
  'cashSteps',
)
/**
 * Derived from the stages, so a step added above is accepted by showStep without a second list to
 * maintain.
 */
export type StepName = Parameters<typeof stages.show>[0]
const statuses: Readonly<Record<string, string>> = { A: 'LIT_CCW_ADDED', C: 'LIT_CCW_CANCELLED' }

/**
 * An amount that cannot be read is shown as zero rupees.
 */
const shownAmount = (amount: string): string => rupees(readPaise(amount) ?? 0)
/**
 * Compares with the bank's own word, not a translated one. Whatever is not exactly "By Others", an
 * empty mode included, is shown as the customer's own.
 */
const shownMode = (mode: string): string => literal(mode === modes.others ? 'LIT_CCW_BY_OTHERS' : 'LIT_CCW_BY_SELF')

export function showStep(step: StepName): void {
  offerSignOff(usualFactor())
  // Both fields are written at every step, so the stamp belongs to the moment when the latest step
  // was shown.
  for (const id of ['orderdate_time', 'sumdate_time']) setText(id, receiptStamp())
  stages.show(step)
}

/** The terms and the page's own texts name the limits by these words. */
export const withLimits = (text: string, { day, least, most, multiple, hours }: Limits): string =>
  text
    .replaceAll('valtime', String(hours))
    .replaceAll('valmax', shortRupees(day))
    .replaceAll('valmin', shortRupees(least))
    .replaceAll('valone', shortRupees(most))
    .replaceAll('valmul', shortRupees(multiple))

/**
 * Take care with the words in these texts: "valmax" becomes the day's limit, while the most for a
 * single order is "valone". With 10,000 a day and 5,000 an order, "valmax" names the 10,000.
 */
export function showLimits(limits: Limits): void {
  const texts = {
    witdrawalAmt_hint: 'LIT_CCW_LIMITS',
    Success_BySelf: 'LIT_Success_BySelf',
    Success_ByOther: 'LIT_Success_ByOthers',
  }
  for (const [id, text] of Object.entries(texts)) setText(id, withLimits(literal(text), limits))
}

/** Every step after the form and the list shows the record that is sent. */
export function describe({
  accountNo,
  amount,
  infunction,
  mobileNoAuth,
  inMobNumberSelf,
  mode,
  reqId,
}: Withdrawal): void {
  showFacts(byId('scr_UIUX_CardlessWithdrawal_main'), {
    what: literal(infunction === 'A' ? 'LIT_CCW_ORDER' : 'LIT_CCW_CANCELLATION'),
    ...accountFacts(accountNo),
    amount: shownAmount(amount),
    mode: shownMode(mode),
    mobile: shownMobile(inMobNumberSelf),
    otherMobile: shownMobile(mobileNoAuth),
    request: reqId,
  })
  // Unlike shownMode, these two want an exact match: a mode that is neither word hides both texts.
  setShown('Success_BySelf', mode === modes.self)
  setShown('Success_ByOther', mode === modes.others)
}

/** As a question names it. */
export const namedRequest = ({ AMOUNT, EFFECTIVE_DATE }: CashRequest): string =>
  `${shownAmount(AMOUNT)}, ${shownTime(EFFECTIVE_DATE)}`

/**
 * An action other than "A" or "C" has no status text of its own, yet its row is still listed.
 */
export function paintRequests(requests: readonly CashRequest[]): void {
  paintList(
    'request_list',
    requests.map((request) => ({
      acctId: request.ACCOUNTNUMBER,
      reqstatus: literal(statuses[request.ACTION] ?? ''),
      amount: shownAmount(request.AMOUNT),
      date: shownTime(request.EFFECTIVE_DATE),
      mode: shownMode(request.WITHDRAWALMODE),
      req_id: request.REQUESTID,
    })),
  )
  // Must follow paintList, which makes the rows. Links are found by row number, so cancellink_0
  // belongs to the first request in the same order as painted.
  for (const [row, { ACTION }] of requests.entries()) setShown(`cancellink_${row}`, ACTION !== 'C')
  setShown('fgp_request_list_main', requests.length > 0)
  setShown('noRequests', requests.length === 0)
}
