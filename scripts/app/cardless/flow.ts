/*
 * Runs a visit to cardless cash, from the first look-ups to the final step. An order and a
 * cancellation share one path: `#proceed` prepares the record, `sign` confirms it and `#end` picks
 * the step to show. `#step` says which step is on show and guards against actions that belong to
 * another. The limits and the list of requests are fetched on opening; the list is dropped once a
 * record has gone out and fetched again when next needed. After a wait the flow checks that its
 * page is still in the document before it paints.
 */
import {
  bankTime,
  literal,
  outdateBalances,
  payingAccounts,
  profileReady,
  refuse,
  renewBalances,
  rowOf,
  say,
  settleAccounts,
  whileBusy,
} from '#core'
import { Terms } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { shortRupees } from '../shared/money/rupees'
import { type Ending, markProblems, PendingOrder, readAmount } from '../shared/orders/kit'
import { amountProblem, cancellationOf, type CashEntry, checkOrder, orderOf, termsNeeded } from './entry'
import { backEvent, exit } from './exits'
import { CashForm } from './form'
import { fetchAccounts, fetchLimits, fetchRequests } from './look-ups'
import { type CashRequest, isPastCutOff, type Limits, requestedOn, type Withdrawal } from './model'
import { cashRules, type Wish } from './rules'
import { describe, namedRequest, paintRequests, showLimits, showStep, type StepName, withLimits } from './view'

const boxes = { order: 'agreementCheckBox', cancellation: 'agreementCheckBoxsummary' }

/** One visit: an order for cash, or the list of requests and the cancellation of one. */
export class CashFlow {
  readonly form = new CashForm()
  readonly orderTerms = this.#terms(boxes.order)
  readonly cancellationTerms = this.#terms(boxes.cancellation)
  readonly #page = byId('CashWithdrawalpage1_main_div')
  readonly #pending = new PendingOrder(cashRules(() => this.#show('confirm')))
  #step: StepName = 'form'
  /**
   * Set once by `open`. While it is missing, no amount is judged and nothing can be ordered or
   * cancelled.
   */
  #limits: Limits | undefined
  /** Missing until the bank has listed them, and again once nobody knows what became of a record. */
  #requests: readonly CashRequest[] | undefined
  #cancellation: Withdrawal | undefined

  async open(): Promise<void> {
    if (!gCustomerContext.mobile) return this.#giveUp('POPMSG_Mobnotfound')
    if (!payingAccounts().length) return this.#giveUp('POPMSG_ID_464')
    if (!(await profileReady())) return this.leave()
    const [limits, accounts, requests] = await whileBusy(() =>
      Promise.all([fetchLimits(), fetchAccounts(), fetchRequests()]),
    )
    if (!this.#page.isConnected) return
    // Limits and accounts are indispensable, the requests are not: `#listed` tries again for them
    // when they are needed.
    if (!limits) return this.#giveUp('SI_GENERIC_ERROR')
    if (!accounts) return this.#giveUp('POPMSG_ID_140')
    if (!accounts.length) return this.#giveUp('POPMSG_ID_Acc_NF')
    this.#limits = limits
    this.#requests = requests
    this.form.offer(accounts)
    // Follows the offer, because painting renews the lines that the offer has put there.
    void renewBalances({ paint: this.form.showBalances })
    showLimits(limits)
    // Today's requests may already use up the day's limit. The customer is told so, but the form
    // stays open.
    if (requests && requestedOn(bankTime(), requests) >= limits.day)
      await say('POPMSG_CCW_MAX_AMT', shortRupees(limits.day))
  }

  /** What was typed stays, and is judged by the new account. */
  takeAccount(row: Element): void {
    this.form.takeAccount(row)
    void this.checkAmount()
  }

  async checkAmount(): Promise<void> {
    if (!this.#limits || !this.#requests) return
    const problem = amountProblem(await this.#read(this.#limits, this.#requests))
    if (problem && this.#page.isConnected) await markProblems([problem])
  }

  /** The form as it stands. Money may have come in since its balances did. */
  async #read(limits: Limits, requests: readonly CashRequest[]): Promise<CashEntry> {
    const read = (): CashEntry => this.form.read(limits, requestedOn(bankTime(), requests))
    // The first reading only tells whether the amount exceeds the balance, as 500000 paise would
    // against 300000 held. The entry is read again after the wait, since balances and fields may
    // have changed.
    const { amount, held } = read()
    await settleAccounts((readAmount(amount) ?? 0) > held, { paint: this.form.showBalances })
    return read()
  }

  async order(): Promise<void> {
    const limits = this.#limits
    const requests = limits && this.#step === 'form' && (await this.#listed('POPMSG_ID_140'))
    if (!requests) return
    const entry = await this.#read(limits, requests)
    // One reading serves both the check and the record, so what was judged is what gets ordered.
    // The record is a function because `orderOf` must not run on an entry with gaps.
    if (this.#page.isConnected) await this.#proceed({ problems: checkOrder(entry), record: () => orderOf(entry) })
  }

  async showRequests(): Promise<void> {
    if (!morvane.app.access_restriction_minoraccnt(literal('LIT_Last_Ten_Transactions'))) return
    const requests = await this.#listed('IPOPOPMSG_ID_01')
    if (!requests) return
    // Consent ticked for one order or cancellation is not carried over to the next.
    for (const box of Object.values(boxes)) byId<HTMLInputElement>(box).checked = false
    // Cutting from the front keeps the row numbers equal to the positions in `#requests`, which
    // `pickRequest` relies on.
    paintRequests(requests.slice(0, 10))
    this.#show('list')
  }

  async pickRequest(link: HTMLElement): Promise<void> {
    const request = this.#requests?.[rowOf(link)]
    const limits = this.#limits
    if (!request?.REQUESTID || !limits) return void refuse('SI_GENERIC_ERROR')
    if (!(await yesOrNo('FT-CANCEL-TRNS', namedRequest(request))) || !this.#page.isConnected) return
    // Checked after the question, so the time that counts is that of the customer's answer.
    if (isPastCutOff(request, limits, bankTime())) return void say('MSGPOP_CCW_CUTOFFTIME', String(limits.hours))
    this.#cancellation = cancellationOf(request)
    describe(this.#cancellation)
    this.#show('summary')
  }

  async cancelRequest(): Promise<void> {
    const record = this.#cancellation
    // The record is not cleared after a cancellation, so the step has to be right as well, or the
    // same one could be sent twice.
    if (!record || this.#step !== 'summary') return
    const isAgreed = byId<HTMLInputElement>(boxes.cancellation).checked
    await this.#proceed({ problems: isAgreed ? [] : [termsNeeded(boxes.cancellation)], record: () => record })
  }

  async sign(): Promise<void> {
    const ending = await this.#pending.confirm(() => this.#page.isConnected)
    if (ending) this.#end(ending)
  }

  /**
   * The list shown on the way back from the summary is the one already held, if there is one. From
   * a final step, back leaves the screen.
   */
  back(): void {
    if (this.#step === 'confirm') this.#unconfirm()
    else if (this.#step === 'summary') void this.showRequests()
    else if (this.#step === 'list') this.#show('form')
    else if (this.#step === 'form') backEvent()
    else this.leave()
  }

  leave(): void {
    this.#pending.drop()
    if (this.#page.isConnected) exit()
  }

  /** The web sends its OTP at once; the phone first shows what is to be signed off. */
  async #proceed(wish: Wish): Promise<void> {
    const record = await this.#pending.prepare(wish, (prepared) => this.#page.isConnected && describe(prepared))
    if (!record || !this.#page.isConnected) return
    if (lmobile) this.#show('confirm')
    else await this.sign()
  }

  #end(ending: Ending<Withdrawal>): void {
    if (!('order' in ending)) return this.#endUnordered('reply' in ending)
    // The old list no longer holds true once a record has gone out, even with an unknown outcome.
    this.#requests = undefined
    describe(ending.order)
    this.form.empty('witdrawalAmt')
    // Comes first, because the kind of record alone would announce a success that nobody has
    // confirmed.
    if (ending.outcome === 'unknown') this.#show('unknown')
    else this.#show(ending.order.infunction === 'A' ? 'ordered' : 'cancelled')
  }

  /** What the bank has refused is changed, not sent again: the form shows what the accounts are now. */
  #endUnordered(isRefused: boolean): void {
    if (isRefused) {
      outdateBalances('refusal')
      void renewBalances({ paint: this.form.showBalances })
    }
    // On the phone, an ending without a refusal leaves the confirmation open, so the customer can
    // sign again.
    if (isRefused || !lmobile) this.#unconfirm()
  }

  #unconfirm(): void {
    // Taken before the order is dropped, as its kind decides the way back: 'C' to the summary,
    // anything else to the form. With no order pending the step stays.
    const record = this.#pending.order
    this.#pending.drop()
    if (record) this.#show(record.infunction === 'C' ? 'summary' : 'form')
  }

  async #listed(failure: string): Promise<readonly CashRequest[] | undefined> {
    // Asks the bank only while there is no list. An empty list counts as one; a failed request
    // leaves it missing, so the next call tries again.
    this.#requests ??= await whileBusy(fetchRequests)
    if (!this.#page.isConnected) return undefined
    if (!this.#requests) await refuse(failure)
    return this.#requests
  }

  async #giveUp(message: string): Promise<void> {
    await refuse(message)
    this.leave()
  }

  #terms(box: string): Terms {
    // The limits are read when the text arrives, since these terms are created before `open` has
    // fetched any.
    return new Terms(box, 'CardlessCashWithdrawalTC', (text) => (this.#limits ? withLimits(text, this.#limits) : text))
  }

  #show(step: StepName): void {
    this.#step = step
    showStep(step)
  }
}
