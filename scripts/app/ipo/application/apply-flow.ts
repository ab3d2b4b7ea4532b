/*
 * Leads one visit from the choice of an issue to the result, or a stored order through its change.
 * Both ways meet in #begin, which sets the application, limits, branch code and bid rows that send
 * depends on. Sending settles the balance, prepares the order and waits for the OTP; #end then
 * shows the result or steps back. The customer may leave during a wait, so the code tests whether
 * the page is still connected before it goes on to paint or to tell anything.
 */
import {
  askList,
  literal,
  openScreen,
  payingAccounts,
  quietly,
  readPaise,
  readText,
  reasonOf,
  receiptStamp,
  renewBalances,
  settleAccounts,
  setShown,
  setText,
  takeContent,
  whileBusy,
} from '#core'
import { ask } from '#morvane'
import { ownAccount } from '../../shared/accounts/own'
import { ifscOfBranch } from '../../shared/accounts/branch'
import { Questions, showFacts, Terms, Stages } from '../../shared/controls/kit'
import { byId, inputOf } from '../../shared/controls/parts'
import { type Ending, type Notice, PendingOrder, tell } from '../../shared/orders/kit'
import { type Application, changedApplication, newApplication, type Order } from './application'
import { factsOf } from './application-facts'
import { applicationRules, settleHold } from './application-rules'
import { BidRows } from './bid-rows'
import type { BidEntry, Limit } from './bids'
import { ChoiceForm } from './choice-form'
import { toMenu, turnAway } from '../doors'
import { notRegular } from '../funding'
import { readOrder, type StoredOrder } from '../orders/orders'

/** The web has the bids beside the details and a step for the OTP; the phone a step for the bids and a panel. */
const stages = {
  choice: { place: 'sinstruction_row_main_div', mark: 0 },
  verify: { place: 'verify_confirm_main_div', mark: 1 },
  bids: { place: 'Bid_row_main_div', mark: 1 },
  otp: { place: 'ipoconfirm_main_div', mark: 2 },
  panel: { mark: 2 },
  done: { place: 'si_success_main_div' },
  unknown: { place: 'unknownrow_main_div' },
}
const unreadable: Notice = { code: 'ERR-AddBenf-001', text: 'POPMSG_ID_323' }

/**
 * All or nothing: a single amount that is present but unreadable voids the whole list, as its
 * category would otherwise pass for unlimited. An empty or absent amount does mean that there is
 * no limit.
 */
async function fetchLimits(): Promise<Limit[] | undefined> {
  const { status, rows } = await askList('getCategoryBidAmount')
  const limits = rows.map(({ INVESTOR_CATEGORY: category = '', INVESTOR_CATEGORY_BIDAMOUNT: amount = '' }) => ({
    category,
    isLimited: amount !== '',
    amount: readPaise(amount),
  }))
  const isUnreadable = limits.some(({ isLimited, amount }) => isLimited && amount === undefined)
  if (status !== 'success' || isUnreadable) return undefined
  // Rounds down to whole rupees: 20000050 paise become 20000000. An undefined amount stays
  // undefined and a limit of 0 stays 0.
  return limits.map(({ category, amount }) => ({ category, amount: amount && amount - (amount % 100) }))
}

/** Nobody waits for it: a bid takes the discount that was shown with its category. */
function ipoapply_DiscountDtls({ particulars }: Application): void {
  const { IssueName, InvestorCategory, ScripCode, IssueType } = particulars
  const request = { custid: gCustomerContext.customerno, IssueName, InvestorCategory, ScripCode, IssueType }
  void quietly(() => ask('IPODiscountDtls', request, { paint: true }))
}

/** One visit: a new application, or the change of the order that the history has handed over. */
export class ApplyFlow {
  readonly form = new ChoiceForm()
  readonly terms = new Terms('tcCheckbox', 'TCIPOAPPLY')
  /**
   * Undefined until #begin has run. Going back to the choice leaves it in place, so that typed
   * bids can be taken over.
   */
  rows: BidRows | undefined
  readonly #page = byId('scr_UIUX_IPOApply_main')
  readonly #stages = new Stages(stages, 'ipoSteps')
  readonly #details = new Questions('verify_confirm_main_div')
  readonly #pending = new PendingOrder(
    applicationRules(() => {
      // The site shows its OTP step from send instead, once the order is prepared.
      if (lmobile) this.#stages.show('panel')
    }),
  )
  /**
   * Copied when the flow is made, because open clears the global flag; later steps must ask this
   * field.
   */
  readonly #isChange = isEntryModified
  #application: Application | undefined
  #limits: readonly Limit[] | undefined
  /**
   * The request for the limits, shared by open and #begin so that neither starts a second one
   * while it runs.
   */
  #askedLimits: ReturnType<typeof fetchLimits> | undefined
  #ifsc = ''

  async open(): Promise<void> {
    const stored = readOrder(takeContent('ORDERDATA')?.presp)
    // Whoever opens this screen next, by the search too, begins a new application.
    isEntryModified = false
    setShown(stages.choice.place, !this.#isChange)
    if (this.#isChange) setText('ipoApplyTitle', literal('LIT_IPO_CHANGE'))
    // The accounts may not have arrived yet, so they are settled once before a customer without
    // any is turned away.
    if (!payingAccounts().length) await settleAccounts(true)
    if (!this.#page.isConnected) return
    if (!payingAccounts().length) return turnAway(notRegular)
    if (this.#isChange) return this.#reopen(stored)
    this.form.funding.getAccounts()
    // The accounts are filled in first and painted again when the balances come, so the lists need
    // not wait for the renewal.
    void renewBalances({ paint: () => this.form.funding.renew() })
    await Promise.all([this.form.fetchLists(), this.#learnLimits()])
  }

  async verify(): Promise<void> {
    const choice = await this.form.validateipodtls()
    if (!choice) return
    const request = {
      IssueName: choice.issue,
      InvestorCategory: choice.category.label,
      custid: gCustomerContext.customerno,
      AccNo: choice.account.acctId,
    }
    const answer = await this.#details.ask(() =>
      ask('ipoIssueDetails_Req', request, { reply: 'ipoIssueDetails_Res', paint: true }),
    )
    if (!answer) return
    if (answer.status !== 'success') return void tell({ code: 'ERR-AddBenf-001', detail: reasonOf(answer.errors) })
    // #begin also gives false when the page has gone, so the message needs its own test that the
    // customer is still here.
    if (!(await this.#begin(newApplication(choice, answer.body ?? {}))) && this.#page.isConnected)
      await tell(unreadable)
  }

  toBids(): void {
    this.#stages.show('bids')
  }

  async send(): Promise<void> {
    // Until #begin has succeeded, one of these is missing and the press has no effect.
    const [application, limits, entries] = [this.#application, this.#limits, this.rows?.read()]
    if (!application || !limits || !entries) return
    // Has to come before prepare, since the check there weighs the bids against the spendable
    // balance.
    await settleHold(application, entries)
    if (!this.#page.isConnected) return
    const entry = { application, limits, entries, ifsc: this.#ifsc, isAgreed: inputOf('tcCheckbox').checked }
    // Paints the bids of the prepared order, so the page shows what will be signed even if the
    // fields are edited later.
    const order = await this.#pending.prepare(entry, ({ bids }) => showFacts(this.#page, factsOf(application, bids)))
    if (!order || !this.#page.isConnected) return
    if (!lmobile) this.#stages.show('otp')
    const ending = await this.#pending.confirm(() => this.#page.isConnected)
    if (ending) this.#end(ending)
  }

  back(): void {
    const { current } = this.#stages
    // Comes first at whatever step, so that an order waiting for its OTP does not outlive the way
    // back.
    this.#pending.drop()
    // From the OTP, on either device, the way leads to the details and not to the bids. A change
    // has no choice step before its details, so from there it leaves for the menu.
    if (current === 'otp' || current === 'panel' || current === 'bids') this.#stages.show('verify')
    else if (current === 'verify' && !this.#isChange) this.#stages.show('choice')
    else toMenu()
  }

  cancel(): void {
    this.#pending.drop()
    // Opening the screen again makes a new flow, and since open has cleared the flag it starts as
    // a new application.
    if (lmobile || this.#isChange) toMenu()
    else openScreen('UIUX_IPOApply', 'IPO')
  }

  async #reopen(stored: StoredOrder | undefined): Promise<void> {
    const id = globalThis.modifyappno
    const account = ownAccount(readText(stored?.head.AccNumber))
    // The missing order is dealt with before the missing account, because without the order there
    // is no account number to look up.
    if (!stored || !id) return turnAway(unreadable)
    if (!account) return turnAway(notRegular)
    if (!(await this.#begin(changedApplication(id, stored, account))) && this.#page.isConnected)
      await turnAway(unreadable)
  }

  /** The choice goes on meanwhile. What is on its way is not asked again; what did not come is. */
  async #learnLimits(): Promise<void> {
    // Known limits are kept, a running request is joined, and a new one starts only if neither
    // exists. Clearing the request after a failure is what allows the next attempt.
    this.#askedLimits ??= quietly(fetchLimits)
    this.#limits ??= await this.#askedLimits
    if (!this.#limits) this.#askedLimits = undefined
  }

  /** No bid is taken without the limits of the categories. */
  async #begin(application: Application | undefined): Promise<boolean> {
    if (!application) return false
    ipoapply_DiscountDtls(application)
    // An empty branch code does not stop the application, as freeze looks it up again; missing
    // limits do.
    const [ifsc] = await whileBusy(() => Promise.all([ifscOfBranch(application.account.brnchId), this.#learnLimits()]))
    if (!this.#limits || !this.#page.isConnected) return false
    // Must be read before the fields below are replaced, because #typedFor compares with the
    // earlier application and reads its rows.
    const entries = application.before ?? this.#typedFor(application)
    this.#application = application
    this.#ifsc = ifsc
    this.rows = new BidRows(application.rules, this.#limits, entries)
    // A change starts with the terms ticked. A new application has to be agreed to afresh, even
    // after a mere step back to the choice.
    inputOf('tcCheckbox').checked = this.#isChange
    showFacts(this.#page, factsOf(application))
    this.#stages.show('verify')
    return true
  }

  /** Who went back to the first step, perhaps for the right category, finds the bids for the issue as they were. */
  #typedFor({ particulars }: Application): BidEntry[] | undefined {
    // Changing only the category keeps the issue's name, so the bids survive; another issue starts
    // without any.
    return this.#application?.particulars.IssueName === particulars.IssueName ? this.rows?.read() : undefined
  }

  #end(ending: Ending<Order>): void {
    // An ending that carries an order is final for this page, even if its outcome is unknown. Any
    // other returns the customer to where the order can be sent again: the details on the site,
    // the bids on the phone.
    if ('order' in ending) return this.#showResult(ending.order, ending.outcome !== 'unknown')
    this.#pending.drop()
    if (this.#stages.current === 'otp') this.#stages.show('verify')
    else if (this.#stages.current === 'panel') this.#stages.show('bids')
  }

  #showResult({ application, bids }: Order, isDone: boolean): void {
    // Send stops without an application, so the same order cannot be sent again from the result.
    this.#application = undefined
    // The blank InvestorPan comes after the spread facts and so replaces theirs: the result no
    // longer shows it.
    showFacts(this.#page, { ...factsOf(application, bids), InvestorPan: '', time: receiptStamp() })
    setText('success_msg', literal(`LIT_IPO_Order${this.#isChange ? 'Modified' : 'Placed'}Successfully`))
    this.#stages.show(isDone ? 'done' : 'unknown')
  }
}
