import { formatPaise, messageText, publish, replaceContent, rowOf, setShown, shownAmount } from '#core'
import { ask, isRefused, showFieldError, showFieldMissing } from '#morvane'
import { Questions, writeLines } from '../../shared/controls/kit'
import { PayingAccount, PaymentFlow } from '../../shared/payments/kit'
import { billService, dueOf } from './bill-order'
import { BillerList } from '../registration/biller-list'
import type { Answered } from '../contract'
import { backToBillDesk } from '../exits'
import { amountField, type Enquired, preparedPayment, registeredRules } from './registered-rules'
import { answersOf, billFor, readRegistration, type Registration } from '../registration/registrations'
import { dayOf, hear, tellNoYes, whoAsks } from '../replies'

/** What to offer as the amount: empty where nothing is due. */
function offered({ bill }: Enquired): string {
  const due = bill && dueOf(bill)
  return due ? formatPaise(due) : ''
}

interface Chosen extends Enquired {
  readonly registration: Registration
}
/** Some billers take a bill that is due, and nothing in advance. */
const isNothingToPay = ({ registration, noBill }: Chosen): boolean =>
  registration.billerType === 'Presentment Only' && noBill !== undefined

/** On the web's summary, for billers that take a part of what is due. */
const partField = 'summ_partAmount'

/**
 * One opening of the page on which a registered biller is paid. The web asks for the bill before the details. The phone
 * comes with its biller and asks at once, and again before the summary: somebody else may have paid meanwhile.
 */
export class RegisteredBill {
  readonly account = new PayingAccount({
    id: 'AccNumber',
    service: billService,
    refusedIn: { choice: 'BA-COM-INFO' },
    taken: ({ avlBal }) => publish({ ViewPayBillBalance: avlBal }),
  })
  readonly payment = new PaymentFlow(registeredRules, this.account)
  readonly list = lmobile
    ? undefined
    : new BillerList({ failed: 'POPMSG_ID_343', deleted: () => `\n${messageText('POPMSG_ID_169')}` })
  readonly #questions = new Questions('detailsrow_main_div')
  #chosen: Chosen | undefined
  #isChanging = false

  async open(): Promise<void> {
    replaceContent('USERID', gCustomerContext.customerno)
    for (const key of ['PAYBILLADOC', 'pBill'] as const) replaceContent(key, '')
    const fromMenu = morvane.app.retrieveContent('VIEW_PAY_LIST_MB')
    if (this.list) this.payment.edit('choice')
    else if (fromMenu) this.#showDetails(readRegistration(fromMenu), {})
    this.account.load()
    await this.list?.load()
  }

  /** The phone has no list here: whoever comes without a biller is led to it, and who has one reads what is due. */
  async begin(): Promise<void> {
    if (this.list) return
    if (!this.#chosen) return backToBillDesk('ViewPayBills')
    const { registration } = this.#chosen
    const found = await this.#enquire(registration)
    if (!found) return
    this.#take(registration, found)
    if (!morvane.data.getElemValue(amountField)) morvane.data.setElemValue(amountField, offered(found))
  }

  choose(row: Element): void {
    this.#questions.withdraw()
    showFieldError('chosenBiller', '')
    this.list?.mark(row)
    replaceContent('pBill', rowOf(row))
  }

  async proceed(): Promise<void> {
    const registration = this.list ? this.list.marked : this.#chosen?.registration
    if (!registration) return showFieldMissing('chosenBiller')
    if (!this.list && !(await this.account.check())) return
    const found = await this.#enquire(registration)
    if (!found) return
    if (this.list) return this.#showDetails(registration, found)
    this.#take(registration, found)
    if (!isNothingToPay({ registration, ...found })) await this.review()
  }

  /** The bill that is due, if any. Nothing comes back when the customer has been told why they cannot pay. */
  async #enquire(registration: Registration): Promise<Enquired | undefined> {
    const { billerType, billerAccountId: billerAcctId } = registration
    if (billerType === 'Payment Only') return {}
    const Bill = { ...whoAsks(), billerAcctId }
    const answer = await this.#questions.ask(() => ask('ViewBillPay', { Bill }, { callId: 'ViewBills', async: true }))
    return answer && this.#readBill(registration, answer)
  }

  #readBill(registration: Registration, answer: Answered<'ViewBillPay'>): Enquired | undefined {
    const heard = hear(answer, answer.body?.BillResp)
    if (heard.verdict === 'unclear' || heard.verdict === 'failed')
      return void tellNoYes('BA-COM-ERROR', heard, { failed: 'POPMSG_ID_343' })
    const bill = heard.verdict === 'yes' ? billFor(registration, heard.block.BillList) : undefined
    const reason = 'reason' in heard && heard.reason
    const none = registration.billerType === 'Presentment Only' ? 'BILL-NONE-DUE' : 'BILL-NONE'
    return bill ? { bill } : { noBill: reason || messageText(none) }
  }

  /** Whoever comes back from the summary reads there what is due, also on the phone. */
  #take(registration: Registration, found: Enquired): void {
    this.#chosen = { registration, ...found }
    const { bill, noBill = '' } = found
    for (const id of ['billPayment', 'goToSummary']) setShown(id, !isNothingToPay({ registration, ...found }))
    const due = bill && dueOf(bill)
    writeLines({
      details_due: due === undefined ? '' : formatPaise(due),
      details_nobill: noBill,
      details_duedate: dayOf(bill?.billDueDate),
    })
  }

  #showDetails(registration: Registration, found: Enquired): void {
    this.#take(registration, found)
    writeLines({
      details_biller: registration.billerFullName,
      details_nickname: registration.billerNickName,
      details_registration: registration.billerAccountId,
    })
    for (const [at, [label, value]] of answersOf(registration).entries())
      writeLines({ [`details_auth${at + 1}_lbl`]: label, [`details_auth${at + 1}`]: value })
    morvane.data.setElemValue(amountField, offered(found))
    showFieldError(amountField, '')
    setShown(`${partField}_ctrl_grp_div`, registration.partPayFlag === 'Y')
    const prepared = { ...preparedPayment(registration), billerNumber: 'NA', billAmount: 'NA' }
    replaceContent('PAYBILLADOC', JSON.stringify(prepared))
    this.payment.edit()
  }

  /** Answers whether the summary shows what the details hold. If not, the field says so in which that was typed. */
  async review(typedAt = amountField): Promise<boolean> {
    const chosen = this.#chosen
    const from = chosen && (await this.account.check())
    const typed = morvane.data.getElemValue(amountField)
    const order = from && (await this.payment.review({ ...chosen, from, typed, typedAt }))
    if (order) morvane.data.setElemValue(partField, formatPaise(order.amount))
    return order !== undefined
  }

  /**
   * There is one amount: an edit on the summary is written back and goes the same way. Where its own field has nothing
   * against it, what keeps it from going on ends at the details. It is also read when the field is left, since one
   * whose typing was filtered reports no change.
   */
  async changeAmount(field: HTMLInputElement): Promise<void> {
    morvane.app.formatNumberamount(field)
    const isSame = field.value === shownAmount(morvane.data.getElemValue(amountField))
    // What was refused is checked anew once the customer has typed it again: the field says nothing of it any more.
    if (isSame && (this.#isChanging || this.payment.isReady || isRefused(field))) return
    morvane.data.setElemValue(amountField, field.value)
    this.#isChanging = true
    const isDone = (await this.review(field.id)) || isRefused(field)
    this.#isChanging = false
    if (!isDone && this.payment.step === 'summary') this.payment.edit()
  }

  back(): void {
    const { step } = this.payment
    if (step === 'summary') this.payment.edit()
    else if (step === 'details' && this.list) this.payment.edit('choice')
    else backToBillDesk('ViewPayBills')
  }
}
