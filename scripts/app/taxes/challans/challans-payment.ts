/*
 * Takes a payment of several challans from the form through summary and sign-off to its receipt.
 * The form and the rows hold what the customer enters, review has a pending order prepared from
 * them, and confirm turns the bank's answer into results that the receipt and sharing use. The
 * current step decides where the back key leads and whether a refused order shows the summary
 * again.
 */
import { formatPaise, noteOrder, outdateBalances, reasonOf, type ReplyBody, say } from '#core'
import { ask } from '#morvane'
import { holderName } from '../../shared/accounts/own'
import { paintList, Questions, writeLines } from '../../shared/controls/kit'
import { type Ending, offerSignOff, PendingOrder } from '../../shared/orders/kit'
import { type PaymentStep, showPaymentStep, writeSides } from '../../shared/payments/kit'
import { canBeShared, type ChallanResult, resultsOf, wentThrough } from './challan-results'
import { ChallanRows } from './challan-rows'
import { writeReceipt } from './challans-receipt'
import { challansRules, listedAs } from './challans-rules'
import type { GstOrder } from '../contract'
import { backToGst } from '../exits'
import { taxOffice } from '../gst-order'
import { OrderForm } from '../order-form'

export const leave = (): void => backToGst('UIUX_GSTChallan')
const restrictionIds = { NEFT: 'MultiNEFTGST', RTGS: 'MultiRTGSGST' }

/** One opening of the page that pays several challans from their PDFs. */
export class ChallansPayment {
  /**
   * Must stand before the rows, which are built on this form. The callbacks below may name the
   * rows all the same, since they look them up only when they are called.
   */
  readonly form: OrderForm = new OrderForm({
    service: ['GST_PAYMENTS', 'GST_PAYMENTS-Challan_Upload'],
    refusedIn: { check: 'BA-COM-INFO' },
    remarks: 'rmrks',
    accountTaken: () => void this.rows.recount(),
    renewed: () => this.rows.showTotals(),
  })
  readonly rows = new ChallanRows(this.form)
  readonly #pending = new PendingOrder(challansRules)
  readonly #sharing = new Questions('shareChallans')
  #step: PaymentStep = 'details'
  #results: readonly ChallanResult[] = []

  /** Only the first account is asked about: the bank refuses the order of any other that is restricted. */
  async open(): Promise<void> {
    const { form } = this
    form.account.load()
    if (!form.isOnShow || !(await form.isRestricted(restrictionIds[form.mode]))) return
    // Without an account no total counts as too much, so the recount also takes away an earlier
    // mark about the balance.
    form.account.clear()
    await this.rows.recount()
  }

  async review(): Promise<void> {
    // The balance may have changed since the total was marked as too high. Counting again at the
    // same field either clears the mark or renews it before the order is prepared.
    if (this.rows.tooMuchAt) await this.rows.recount(this.rows.tooMuchAt)
    // The mode is settled before the form is read, because a yes there turns RTGS into NEFT and
    // the entry must carry the new mode. A no empties the small rows and ends the review here.
    const entry = (await this.rows.suitMode()) && (await this.form.read())
    if (!entry) return
    const { table, tooMuchAt } = this.rows
    await this.#pending.prepare({ ...entry, rows: table.rows, tooMuchAt }, (order) => {
      // Preparing may outlast the page; then no summary is written.
      if (!this.form.isOnShow) return
      writeSummary(order)
      offerSignOff('otp')
      this.#show('summary', 'LIT_Summary')
    })
  }

  edit(): void {
    this.#pending.drop()
    this.#show('details', 'LIT_UIUX_GSTChallan')
  }

  back(): void {
    if (this.#step === 'summary') this.edit()
    else leave()
  }

  async confirm(): Promise<void> {
    const ending = await this.#pending.confirm()
    if (!ending) return
    // Read before asking whether the form is still on show, so that challans in doubt are noted
    // even when the customer has left.
    if (ending.outcome === 'accepted') this.#read(ending)
    if (this.form.isOnShow) return this.#end(ending)
    // Whoever has gone on meanwhile would pay again, did nobody tell them.
    const [done, all] = [this.#results.filter(wentThrough).length, this.#results.length]
    // Two of three challans gone through reads "2 / 3", with no-break spaces that keep the figures
    // on one line. Without results, as after a refusal, nothing is said.
    if (all) void say('GST_ANSWERED_MEANWHILE', `${done}\u00a0/\u00a0${all}`)
  }

  /** Has the bank send each paid challan's confirmation to its own number and address. */
  async share(): Promise<void> {
    // Scheduled challans are left out along with those that did not go through.
    const GSTTxns = this.#results.filter(canBeShared).map(({ refNo, txnRefNo }) => ({ refNo, txnRefNo }))
    const options = { reply: 'ShareGSTTxns_Res', callId: 'sharegsttxn', async: true }
    const answer = await this.#sharing.ask(() => ask('ShareGSTTxns_Req', { GSTTxns }, options))
    if (answer) void (answer.status === 'success' ? say('GST_SHARED') : say('BA_COM_ERROR', reasonOf(answer.errors)))
  }

  /** Some may have no answer of their own: they stay in doubt by themselves. */
  #read({ order, reply }: { readonly order: GstOrder; readonly reply: ReplyBody }): void {
    this.#results = resultsOf(order.challans, reply)
    // Only the unclear challans are noted as in doubt, not the whole order: with one of three
    // unknown, the note lists that one.
    const unclear = this.#results.filter(({ state }) => state === 'unknown')
    if (!unclear.length) return
    outdateBalances('doubt')
    noteOrder({ ...listedAs(order, unclear), isInDoubt: true })
  }

  #end(ending: Ending<GstOrder>): void {
    if (ending.outcome === 'accepted')
      return this.#show('receipt', writeReceipt(ending.order, this.#results, this.form.account))
    if (ending.outcome === 'unknown') {
      writeSides('unknown', ending.order)
      return this.#show('unknown', 'LIT_TRANSFER_UNKNOWN')
    }
    if (ending.outcome === 'refused' && ending.code === 'INVALIDCUSTOMER') return morvane.app.logoutVAPT()
    if (ending.outcome === 'refused' && ending.leave) return leave()
    // A customer who went back to the details while the bank was answering stays there.
    if (this.#step === 'summary') this.#show('summary', 'LIT_Summary')
  }

  #show(step: PaymentStep, title: string): void {
    this.#step = step
    showPaymentStep(step, title)
  }
}

function writeSummary({ from, amount, mode, remarks, challans }: GstOrder): void {
  writeLines({
    confirmamount: formatPaise(amount),
    fromacc_name: holderName(from.foracid),
    fromaccountnumber: from.foracid,
    confirmtxntype: mode,
    confirmifsccode: taxOffice.ifsc,
    confirmremarks: remarks,
  })
  paintList(
    'challansToConfirm',
    challans.map(({ cpin, amount, mobile, email }) => ({
      CPIN: cpin,
      Amount: formatPaise(amount),
      MobileNumber: mobile,
      Email: email,
    })),
  )
}
