/*
 * Asks the bank for the bills paid in a period and lists them, failed ones included. A search
 * checks the period, hides the former result, and sends for the payments and the billers' names
 * side by side; whichever comes first, the rows end up with names where these are known. The same
 * answer is used to settle doubts about earlier payments whose outcome was unclear. #showsResult
 * remembers which of the two views the phone is on, and back() depends on it.
 */
import { format } from 'date-fns'
import {
  bankTime,
  readBankTime,
  readList,
  readPaise,
  readText,
  replaceContent,
  setShown,
  setText,
  settleDoubts,
  showDoubt,
  soughtOrder,
} from '#core'
import { ask, writeDay } from '#morvane'
import { type Days, Entries, monthsBeforeRunningOn, Period, Questions } from '../shared/controls/kit'
import { partOf } from '../shared/controls/parts'
import { amountIn } from '../shared/money/rupees'
import { backToHub, hasFailed, shownStatus } from '../shared/payments/kit'
import { namesOf } from './billers'
import type { Answered, Fields } from './contract'
import { billersIfAny } from './master'
import { dayOf, hear, tellNoYes, whoAsks } from './replies'

/**
 * Texts ready for display. The doubts are settled from the raw fields instead, since they need the
 * amount in paise and the time as the bank gave it.
 */
type Line = Readonly<Record<'transDt' | 'transId' | 'paymentAmount' | 'billerId' | 'transStatus', string>>

/** A day that cannot be read stands as it came: a payment is never left out for its form. */
function lineOf({ transDt, transId, paymentAmount, billerId, transStatus }: Fields): Line {
  return {
    transDt: dayOf(transDt) || readText(transDt),
    transId: readText(transId),
    paymentAmount: amountIn(paymentAmount),
    billerId: readText(billerId),
    transStatus: shownStatus(readText(transStatus)),
  }
}

const screen = 'UIUX_PaymentHistory'
const form = 'PaymentDate_main_div'

/** The bills that were paid in a period: below its fields on the web, in their place on the phone. */
export class PaymentHistory {
  /**
   * Today and the earliest day are worked out once, when the page object is made, and do not move
   * on while it stays open.
   */
  readonly #period = new Period('History_period', {
    today: bankTime(),
    earliest: monthsBeforeRunningOn(bankTime(), 6),
    monthsBefore: monthsBeforeRunningOn,
  })
  readonly #list = new Entries<Line>('PaymentList')
  readonly #questions = new Questions(form)
  /**
   * Empty until the billers are in, and then replaced as a whole. The rows look a name up when
   * they are dressed, so they must be dressed anew after a change.
   */
  #names: ReadonlyMap<string, string> = new Map()
  #showsResult = false

  constructor() {
    replaceContent('USERID', gCustomerContext.customerno)
    this.#period.set('month')
  }

  /** Who comes from a payment sees at once what the bank lists. */
  settle(): void {
    showDoubt(screen)
    // Without an order that is being sought, the search waits for the customer.
    if (soughtOrder(screen)) void this.search()
  }

  async search(): Promise<void> {
    const days = this.#period.check()
    // A result with a kind is no pair of days, so nothing is asked and the former result stays.
    if ('kind' in days) return
    // Hidden before the question goes out: if the answer fails or never comes, no list of another
    // period stands under the new days.
    this.#show(false)
    const History = {
      timeStamp: format(bankTime(), 'yyyyMMddHHmmss'),
      ...whoAsks(),
      fromDt: format(days.from, 'yyyyMMdd'),
      toDate: format(days.to, 'yyyyMMdd'),
    }
    // Deliberately not awaited, so slow or missing names do not hold up the payments.
    void this.#learnNames()
    const options = { callId: 'PaymentHistory', async: true }
    const answer = await this.#questions.ask(() => ask('PayHistory', { History }, options))
    if (answer) this.#paymentHistoryCallback(days, answer)
  }

  /** No payment waits for the name of its biller: until that is in, the bank's code stands there. */
  async #learnNames(): Promise<void> {
    this.#names = namesOf(await billersIfAny())
    // Needed when the names arrive after the rows. If they arrive first, #paint finds them in the
    // map already.
    if (this.#questions.isOnShow) this.#list.dressAnew()
  }

  #paymentHistoryCallback(days: Days, answer: Answered<'PayHistory'>): void {
    if (answer.status === 'success') morvane.app.storeContent('isTransactionCompleted', true)
    const heard = hear(answer, answer.body?.PaymentResp)
    if (heard.verdict === 'yes') return this.#paint(days, readList(heard.block.HistoryList))
    void tellNoYes('QPLD-ERROR-001', heard, { unclear: 'POPMSG_ID_340', failed: 'POPMSG_ID_343' })
  }

  #paint({ from, to }: Days, payments: readonly Fields[]): void {
    setText('PH_Startdate', writeDay(from))
    setText('PH_Enddate', writeDay(to))
    // One that failed may be an earlier try.
    const made = payments.filter(({ transStatus }) => !hasFailed(readText(transStatus)))
    // Settling comes before showDoubt, so that the notice reflects what this list has cleared up.
    // The payee is compared by the biller's code, not by its name.
    settleDoubts({
      screen,
      lines: made.map(({ paymentAmount, transDt, billerId }) => ({
        amount: readPaise(readText(paymentAmount)),
        booked: readBankTime(transDt),
        payee: readText(billerId),
      })),
    })
    showDoubt(screen)
    // Takes payments, not made: a failed one cannot settle a doubt, but the customer still sees
    // it.
    this.#list.show(payments.map(lineOf), (row, { billerId }) => {
      partOf(row, '.entry-title').textContent = this.#names.get(billerId) || billerId
    })
    this.#show(true)
  }

  back(): void {
    // On the web the fields stay beside the result, so there is no view to return to and the page
    // is left.
    if (lmobile && this.#showsResult) this.#show(false)
    else backToHub('')
  }

  #show(result: boolean): void {
    this.#showsResult = result
    setShown(lmobile ? 'PaymentdateSumm_main_div' : 'BankStmntRowtwoasdasd_main_div', result)
    // The fields are hidden in one case of four: on the phone with a result. The height is
    // adjusted after both parts have changed.
    setShown(form, !(lmobile && result))
    guiutils.readjustHeight()
  }
}
