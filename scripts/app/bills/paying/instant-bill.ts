/*
 * Takes the customer from a choice of biller to a payment whose biller they have not registered.
 * open() loads the accounts and the billers; fetch() then checks biller, authenticators and
 * account, asks for the bill and hands the answer on to #take. A bill with something due goes
 * straight to the payment flow, while one with nothing due first needs a yes and then an amount,
 * which reviewOwnAmount() passes to the same flow. #withoutDues is the state between those two
 * steps: while it is set, the amount row is open and the bill's details are locked.
 */
import { messageText, publish, replaceContent, setShown } from '#core'
import { ask, focusFirstRefused, showFieldError } from '#morvane'
import { Picker, Questions } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { yesOrNo } from '../../shared/controls/yes-or-no'
import { PayingAccount, PaymentFlow } from '../../shared/payments/kit'
import { AuthenticatorFields } from '../authenticator-fields'
import { billService, dueOf } from './bill-order'
import { type Biller, instantBillers, noteOn } from '../billers'
import type { Answered } from '../contract'
import { amountField, type FetchedBill, instantRules } from './instant-rules'
import { forgetBillWith, keepBill } from './kept-bill'
import { billerMaster } from '../master'
import { hear, tellNoYes, unclear, whoAsks } from '../replies'

interface Line {
  readonly BillerListVal: string
  readonly BillerListDesc: string
  readonly BillerListNote: string
}
const lineOf = (biller: Biller): Line => ({
  BillerListVal: biller.id,
  BillerListDesc: biller.name,
  BillerListNote: noteOn(biller),
})

/** One opening of the page on which a bill is fetched and paid without registering its biller. */
export class InstantBill {
  readonly billers = new Picker<Line & { readonly biller: Biller }>('Biller')
  readonly account = new PayingAccount({
    id: 'AccNo',
    service: billService,
    taken: ({ avlBal }) => publish({ AvailableBalance: avlBal }),
  })
  readonly payment = new PaymentFlow(instantRules, this.account)
  readonly #fields = new AuthenticatorFields('insta_fetch_auth_', 6)
  readonly #questions = new Questions('detailsrow_main_div')
  /** Nothing is due on it, and the customer has said that they want to pay all the same. */
  #withoutDues: FetchedBill | undefined

  /**
   * The forgetting is set up before populateBillerDetails() reaches #begin(), where keepBill is
   * first called, so no bill is kept without its removal being arranged.
   */
  async open(): Promise<void> {
    for (const key of ['USERID', 'UCIC'] as const) replaceContent(key, gCustomerContext.customerno)
    forgetBillWith(byId('scr_UIUX_InstantBillPayment_main'))
    this.account.load()
    await this.populateBillerDetails()
  }

  async populateBillerDetails(): Promise<void> {
    this.billers.wait()
    const master = await billerMaster(this.#questions, { reportable: false, saysItWaits: true })
    // The page may have gone during the wait. Asking before the test of master keeps a late
    // failure, too, from being written to it.
    if (!this.#questions.isOnShow) return
    if (!master) return this.billers.fail()
    const billers = instantBillers(master)
    // The picker's lines carry the whole biller, since #begin needs its asks and fetch its id;
    // what is published holds just the three texts.
    const lines = billers.map((biller) => ({ ...lineOf(biller), biller }))
    publish({ BillerListValues: billers.map(lineOf) })
    this.billers.show(lines)
    this.#begin()
  }

  pickBiller(row: Element): void {
    this.billers.take(row)
    this.#begin()
  }

  /**
   * What belonged to the former choice goes together: its questions, its fields, its open amount
   * and its kept bill. With no biller chosen the list of fields is empty.
   */
  #begin(): void {
    this.#questions.withdraw()
    this.#fields.show(this.billers.chosen?.biller.asks ?? [])
    this.#askAmountFor(undefined)
    keepBill(undefined)
  }

  checkField(field: HTMLInputElement): void {
    const refusal = this.#fields.refusalOf(field)
    if (refusal) showFieldError(field.id, refusal)
  }

  async fetch(): Promise<void> {
    const biller = this.billers.check()?.biller
    if (!biller) return
    const fields = this.#fields.check()
    if (fields.length) return focusFirstRefused(fields)
    // Values go by position. The first falls back to '' because FetchedBill wants a string there;
    // the other four stay undefined where the biller asks for less.
    const [consumer = '', auth_2, auth_3, auth_4, auth_5] = this.#fields.values
    // The request does not name the account, yet it is checked here, because a bill with something
    // due goes on to the review with no further stop.
    const from = await this.account.check()
    if (!from) return
    const Bill = { ...whoAsks(), billerId: biller.id, auth_1: consumer, auth_2, auth_3, auth_4, auth_5 }
    const answer = await this.#questions.ask(() =>
      ask('InstaBillFetch', { Bill }, { reply: 'InstaBilLFetch', callId: 'BillerList', async: true }),
    )
    if (answer) await this.#billFetchCallback({ from, biller, consumer }, answer)
  }

  async #billFetchCallback(asked: Omit<FetchedBill, 'bill'>, answer: Answered<'InstaBillFetch'>): Promise<void> {
    // A reply that arrived counts here even if the verdict on the bill, read next, is a no.
    if (answer.status === 'success') morvane.app.storeContent('isTransactionCompleted', true)
    const heard = hear(answer, answer.body?.BillResp)
    if (heard.verdict === 'yes') await this.#take({ ...asked, bill: heard.block })
    else void tellNoYes('QPLD-ERROR-001', heard)
  }

  async #take(fetched: FetchedBill): Promise<void> {
    const due = dueOf(fetched.bill)
    if (due === undefined) return void tellNoYes('QPLD-ERROR-001', unclear)
    // Zero and undefined differ: '0.00' gives 0 and leads to the question below, '' gives
    // undefined and has ended above. Just the kept copy loses its amount; fetched goes on as it
    // came.
    keepBill(due ? fetched.bill : { ...fetched.bill, billAmount: '' })
    if (due) await this.payment.review(fetched)
    else if ((await yesOrNo('BA-COM-CONFIRM', messageText('POPMSG_ID_181'))) && this.#questions.isOnShow)
      this.#askAmountFor(fetched)
  }

  /** While the amount is asked, what the bill was fetched for cannot change. */
  #askAmountFor(fetched: FetchedBill | undefined): void {
    this.#withoutDues = fetched
    byId<HTMLFieldSetElement>('billDetails').disabled = fetched !== undefined
    for (const id of ['AmounRow_main_div', 'ConfirmNavbar_navbar_div']) setShown(id, fetched !== undefined)
    setShown('benefbtnow_btn_navbar_ul', !fetched)
    // Emptied on opening and on closing alike, so an amount typed for one bill cannot turn up
    // under the next.
    const amount = byId<HTMLInputElement>(amountField)
    amount.value = ''
    showFieldError(amountField, '')
    // Comes after the row is shown, since a hidden field takes no focus.
    if (fetched) amount.focus()
  }

  async reviewOwnAmount(): Promise<void> {
    const typed = morvane.data.getElemValue(amountField)
    const from = this.#withoutDues && (await this.account.check())
    // #withoutDues is read again because a new choice of biller may have cleared it during the
    // check. The account just checked replaces the one from the fetch, and an empty field gives
    // '', not undefined, so the rules still judge it as the customer's own amount.
    if (from && this.#withoutDues) await this.payment.review({ ...this.#withoutDues, from, typed })
  }

  /**
   * #withoutDues outlives the summary, so at the details the first step back closes the amount and
   * unlocks the bill, and the next one leaves.
   */
  back(): void {
    const { step } = this.payment
    if (step === 'summary') this.payment.edit()
    else if (step === 'details' && this.#withoutDues) this.#askAmountFor(undefined)
    else instantRules.leave()
  }
}
