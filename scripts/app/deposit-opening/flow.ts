/*
 * Drives the opening of a deposit from the details, past an optional nominee page, to the summary
 * and the receipt. goOn() settles the balance, checks the details and asks the bank for what is
 * needed, then hands a plan to the later steps; confirm() turns plan and nomination into an order.
 * Steps change through #show(), which drops the application and, on the details, the plan as well.
 * Answers can come late, so the methods that wait look again at the plan, the application, the
 * step or the page before they act.
 */
import {
  type AccountRecord,
  Alone,
  areBalancesTrue,
  askAdvice,
  formatPaise,
  quietly,
  say,
  setShown,
  showRepeated,
  typedPaise,
  renewBalances,
} from '#core'
import { answeredSoon } from '#morvane'
import { Questions, Terms } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { isNonResident } from '../shared/nominee/kit'
import { settleBalance } from '../shared/orders/debit'
import {
  isHeldBack,
  markProblems,
  type Notice,
  PendingOrder,
  type Problem,
  tell,
  tellProblems,
} from '../shared/orders/kit'
import { DetailsPage } from './details-page'
import { leave, needsForm60, toForm15 } from './doors'
import { calcMaturity, fetchDepAccDtls, type Figures } from './figures'
import { Form60 } from './form60'
import { Lead } from './lead'
import { NomineePage } from './nominee-page'
import type { Application, Opening } from './order'
import {
  balanceProblem,
  boundsProblem,
  type Details,
  enteredAmountProblem,
  fields,
  neededFor,
  type Plan,
  planOf,
  tenureProblem,
  wrong,
} from './plan'
import { listedAs, openingRules, untold } from './rules'
import {
  isResult,
  pageId,
  showCalculation,
  showNomination,
  showPlan,
  showReceipt,
  showStep,
  type StepName,
} from './view'

const termsBox = 'depositTerms'

/** One visit: the details, the nominee, the summary, and the deposit that comes of them. */
export class OpeningFlow {
  readonly form60 = needsForm60() ? new Form60() : undefined
  readonly terms = new Terms(termsBox)
  readonly details: DetailsPage
  readonly nominee = new NomineePage(
    () => this.details.debit,
    (nomination) => this.#summarise(nomination),
  )
  readonly #questions = new Questions(pageId)
  /** When the plan was made: else an earlier order may be missing from them. */
  #areBalancesKnown = false
  readonly #alone = new Alone()
  readonly #lead = new Lead()
  /**
   * The rules share the lead with #prepare(), so the id asked for ahead of the summary can serve
   * the order as well.
   */
  readonly #pending = new PendingOrder(openingRules(this.#lead))
  #step: StepName = 'details'
  #plan: Plan | undefined
  /**
   * Set on the summary only. confirm() also relies on its identity: #summarise() makes a new
   * object each time, so leaving the summary and coming back does not pass for having stayed.
   */
  #application: Omit<Application, 'declaration'> | undefined
  #opened: { readonly order: Opening; readonly accountNo: string } | undefined

  constructor(accounts: readonly [AccountRecord, ...AccountRecord[]]) {
    this.details = new DetailsPage(accounts, this.form60 !== undefined)
    this.#show('details')
    void this.details.accountChosen()
    void renewBalances({ paint: this.details.renewAccounts })
    if (this.form60) void say('DEPOSIT_OPEN_NR_VAL_MSG')
  }

  chooseAccount(row: HTMLElement): void {
    // Picking the account already in use must not throw away the figures, the nominee copy or the
    // faults shown.
    if (this.details.accounts.take(row).record === this.details.debit.record) return
    this.changed()
    this.nominee.dropCopy()
    void this.details.accountChosen()
  }

  chooseType(row: HTMLElement): void {
    this.details.types.take(row)
    this.changed()
    void this.details.typeChosen()
  }

  /** A mandate holder opens no deposit for a non-resident. */
  chooseProduct(row: HTMLElement): void {
    const { prodname } = this.details.products.itemOf(row)
    const { isMandate, record } = this.details.debit
    // Both names have to match, the account's and the product's. The test comes before take(), so
    // a refused row does not replace the earlier choice or its figures.
    if (isMandate && [record.prdNm, prodname].every((name) => /nre|nro/i.test(name)))
      return void tellProblems([wrong('POPMSG_ID_51', fields.account)])
    this.details.products.take(row)
    this.changed()
    void this.details.prodTypChange()
  }

  /** Figures, also those on their way, hold only for what they were asked for. */
  changed(): void {
    this.#questions.withdraw()
    showCalculation()
  }

  checkAmount(): void {
    void markProblems([enteredAmountProblem(this.details.read()) ?? []].flat())
  }

  checkTenure(): void {
    void markProblems([tenureProblem(this.details.read()) ?? []].flat())
  }

  async calculate(): Promise<void> {
    const details = this.details.read()
    // A problem carries `code` and a plan does not, which is how the two are told apart here and
    // in goOn().
    const plan = details.product ? planOf(details) : wrong('POPMSG_ID_68', fields.product)
    const problem = 'code' in plan ? plan : boundsProblem(plan)
    if (isHeldBack([problem ?? []].flat()) || 'code' in plan) return
    const figures = await this.#questions.ask(() => calcMaturity(plan))
    if (figures && 'code' in figures) await tell(figures)
    else showCalculation(plan, figures)
  }

  async goOn(): Promise<void> {
    if (this.#step !== 'details') return
    const isSettled = await this.#alone.run(() => this.#settle())
    // Settling may take a while, so step and page are looked at again. The details are read only
    // after it, because the account's balance may be a new one by then.
    if (!isSettled || this.#step !== 'details' || !this.#questions.isOnShow) return
    const details = this.details.read()
    setShown('form60Link', this.form60 !== undefined)
    const plan = this.#checked(details)
    // Faults in the plan and missing ticks are reported together. Without a product the ticks are
    // left out, and only the missing choice is named.
    const problems = ['code' in plan ? plan : [], details.product ? this.#missingTicks() : []].flat()
    if (isHeldBack(problems) || 'code' in plan) return
    // A change to the details withdraws this question through changed(). No answer comes back
    // then, and the customer stays where they are.
    const answer = await this.#questions.ask(() => this.#prepare(plan))
    if (!answer) return
    if ('code' in answer) return tellProblems([answer])
    this.#leaveDetails(plan, answer.figures)
  }

  reopenForm60(): void {
    const paise = typedPaise(this.details.read().amount)
    // No `declined` is passed, and that replaces the one from #leaveDetails(): closing a reopened
    // form does not send the customer back to the details.
    void this.form60?.open(paise ? formatPaise(paise) : '')
  }

  async confirm(): Promise<void> {
    const application = this.#application
    if (!application || this.#step !== 'summary') return
    // Read when the customer confirms and not when the summary is made, so a Form 60 accepted
    // again in between is the one that goes with the order.
    const declared = { declaration: this.form60?.accepted, needsDeclaration: this.form60 !== undefined }
    const order = await this.#pending.prepare({ ...application, ...declared, debit: this.details.debit })
    // Going back while the order is being prepared clears the application, and the order must then
    // not be confirmed.
    if (!order || application !== this.#application || !this.#questions.isOnShow) return
    const ending = await this.#pending.confirm(() => this.#questions.isOnShow)
    if (!ending) return
    if (ending.outcome === 'unknown') this.#show('unknown')
    else if ('reference' in ending) await this.#welcome(ending.order, ending.reference)
    else if (ending.outcome === 'refused' && ending.leave) morvane.app.logoutVAPT()
  }

  downloadAdvice(): void {
    if (!this.#opened) return
    const { order, accountNo } = this.#opened
    askAdvice(order.plan.type === 'TD' ? 'term' : 'recurring', {
      depNo: accountNo,
      depCode: '1',
      isMinor: order.isMinor,
    })
  }

  goToForm15(): void {
    if (this.#opened) toForm15(this.#opened.accountNo)
  }

  get #hasEnded(): boolean {
    return isResult(this.#step)
  }

  back(): void {
    if (this.#step === 'details' || this.#hasEnded) return this.leave()
    // Only a summary that has a nomination returns to the nominee page; from any other, and from
    // the nominee page itself, the way back is to the details.
    this.#show(this.#step === 'summary' && this.#application?.nomination ? 'nominee' : 'details')
  }

  leave(): void {
    if (this.#questions.isOnShow) leave()
  }

  #checked(details: Details): Plan | Problem {
    if (!details.product) return wrong('POPMSG_ID_271', details.type ? fields.product : fields.type)
    const plan = planOf(details)
    if ('code' in plan) return plan
    // The first problem wins: the balance is checked before the bounds of the product, and the
    // plan comes back only when both pass.
    return balanceProblem(details) ?? boundsProblem(plan) ?? plan
  }

  /** Money may have come in for this deposit. A second press finds the first at it, and ends there. */
  async #settle(): Promise<true> {
    const details = this.details.read()
    await settleBalance(details.account.acctId, neededFor(details), this.details.renewAccounts)
    this.#areBalancesKnown = areBalancesTrue()
    return true
  }

  #missingTicks(): Problem[] {
    return [
      this.nominee.lacksWaiver ? wrong('POPMSG_ID_61', 'nominee_check_cond') : [],
      byId<HTMLInputElement>(termsBox).checked ? [] : wrong('POPMSG_ID_40', termsBox),
    ].flat()
  }

  /** What the next steps need. The lead goes out beside it: only the order waits for its id. */
  async #prepare(plan: Plan): Promise<{ readonly figures?: Figures } | Problem> {
    const { debit } = this.details
    // The lead names the child as holder, so a minor's details must be there before it is sent.
    const minor = debit.isMinor ? await debit.detail() : undefined
    if (debit.isMinor && !minor) return debit.whyNoDetail
    // A term deposit waits for its figures, and a refusal ends the step below. A recurring one
    // goes on without them, since #promised() turns a refusal into undefined.
    const calculation = plan.type === 'TD' ? calcMaturity(plan) : answeredSoon(this.#promised(plan))
    // Not awaited: a lead that fails is told to the customer but does not stop this step. Lead
    // forgets a refusal, so a later call asks again.
    void this.#lead.idFor({ ...plan, minor }).then((id) => typeof id !== 'string' && this.#tellIfHere(id))
    const [figures, isEntitled, hasLists] = await Promise.all([
      calculation,
      plan.product.IS_STAFF !== 'Y' || debit.isStaffAccount(),
      !this.nominee.isWanted || this.nominee.form.prepare(),
    ])
    if (figures && 'code' in figures) return figures
    // Only a plain false means that the account may not have a staff product. An undefined answer
    // is no refusal and ends as `untold` below.
    if (isEntitled === false) return { code: 'STAFF_PRODUCT_ALERT', fields: [fields.account] }
    return isEntitled && hasLists ? { figures } : untold
  }

  /** What a recurring deposit will pay, where the bank tells it: late, it still reaches the page that is checked. */
  async #promised(plan: Plan): Promise<Figures | undefined> {
    const figures = await calcMaturity(plan)
    if ('code' in figures) return undefined
    // Until #leaveDetails() stores this plan the test fails, and early figures are shown there
    // instead. After a return to the details the plan is gone, and late figures are not painted
    // over another one.
    if (this.#plan === plan && !this.#hasEnded) showPlan(plan, figures)
    return figures
  }

  /** On to the nominee, or past it; a non-resident without a PAN declares Form 60 there. */
  #leaveDetails(plan: Plan, figures: Figures | undefined): void {
    // Stored before anything else, because #summarise() returns at once when there is no plan.
    this.#plan = plan
    showPlan(plan, figures)
    if (this.nominee.isWanted) this.#show('nominee')
    else this.#summarise(undefined)
    // Comes last, so the next step is already set when the form opens. Declining it shows the
    // details again, which drops the plan.
    void this.form60?.open(formatPaise(plan.paise), () => this.#show('details'))
  }

  #tellIfHere(notice: Notice): void {
    if (this.#questions.isOnShow) void tell(notice)
  }

  #summarise(nomination: Application['nomination']): void {
    if (!this.#plan || this.#hasEnded) return
    showNomination(nomination)
    showRepeated(listedAs(this.#plan))
    this.#show('summary')
    // Has to follow #show(), which clears the application. The other way round confirm() would
    // find none and do nothing.
    this.#application = { plan: this.#plan, nomination }
  }

  /** The deposit is open, whether or not the bank tells its figures. */
  async #welcome(order: Opening, accountNo: string): Promise<void> {
    this.#opened = { order, accountNo }
    const addFigures = showReceipt(order.plan, accountNo, this.#areBalancesKnown)
    setShown('form15ghLink', !isNonResident())
    this.#show('opened')
    // The receipt is already on show by now, so slow or failing figures cost the customer nothing
    // but those lines.
    const figures = await quietly(() => fetchDepAccDtls(accountNo, order.plan.type))
    if (figures && this.#questions.isOnShow) addFigures(figures)
  }

  #show(step: StepName): void {
    if (step === 'details') this.#plan = undefined
    this.#application = undefined
    this.#step = step
    showStep(step)
  }
}
