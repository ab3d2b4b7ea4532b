/*
 * Holds the state and steps common to the recharge pages, with their differences supplied by a
 * `RechargeKind`. A form is made at each opening of a page; it starts loading the accounts,
 * operators and areas at once. Choices, suggestions and plans fill the fields, `proceed` gathers
 * them into an entry with the paying account, and `PaymentFlow` takes over from the review on. The
 * two factories at the end turn page events into calls on whichever form is current.
 */
import { askList, formatPaise, publish, quietly, rowOf, signing, whileBusy } from '#core'
import { answeredSoon, focusFirstRefused, showFieldError, showFieldMissing } from '#morvane'
import { Picker, Questions, Terms } from '../shared/controls/kit'
import { byId, typedIn } from '../shared/controls/parts'
import { readAmount, markProblems } from '../shared/orders/kit'
import { PayingAccount, PaymentFlow } from '../shared/payments/kit'
import type { RechargeKind } from './kinds'
import { Plans } from './plans'
import { checkAmount, type Operator, type Recharge, type RechargeEntry, rechargeRules } from './rules'

interface Area {
  readonly name: string
}

const isSameName = (one: string, other: string): boolean => one.toLowerCase() === other.toLowerCase()

/** A name of the bank's counts, whether its own list has it or not. */
function suggestNamed<Named extends Area>(picker: Picker<Named>, listed: readonly Named[], named: Named): void {
  // The listed entry wins over the suggested one because it carries the operator's minimum amount;
  // a name added from a look-up has a minimum of 0.
  const known = listed.find(({ name }) => isSameName(name, named.name))
  picker.renew(known ? listed : [...listed, named], ({ name }) => name)
  picker.preset(known ?? named)
}

/** One opening of a recharge page. */
export class RechargeForm {
  readonly operators: Picker<Operator>
  readonly areas: Picker<Area>
  readonly account: PayingAccount
  readonly payment: PaymentFlow<RechargeEntry, Recharge>
  readonly plans: Plans
  readonly terms = new Terms('Checkboxterms', 'rechargesTC')
  readonly questions: Questions
  /** A look-up that brings what the form asks for. */
  awaited: Promise<void> = Promise.resolve()
  /** Its lists are in. */
  readonly opened: Promise<unknown>
  /**
   * The lists as the bank gave them, without suggestions. Each suggestion is added to a copy of
   * these, so names from earlier numbers do not pile up in the picker.
   */
  #listed: { operators: readonly Operator[]; areas: readonly Area[] } = { operators: [], areas: [] }

  constructor(readonly kind: RechargeKind) {
    // Shared with `Plans` and the mobile number's look-up, so one `isOnShow` tells all of them
    // whether the page is still there.
    this.questions = new Questions(kind.ids.number)
    this.operators = new Picker(kind.ids.operator)
    this.areas = new Picker(kind.ids.area)
    this.account = new PayingAccount({
      id: kind.ids.account,
      service: kind.service,
      taken: ({ foracid }) => publish({ [kind.accountKey]: foracid }),
    })
    this.payment = new PaymentFlow(rechargeRules(kind), this.account)
    this.plans = new Plans(kind, this.questions)
    this.account.load()
    // Comes last because both loaders use the pickers and `questions` set above. The mobile
    // look-up waits for `opened` before it suggests, as a list shown later would replace the
    // suggestion.
    this.opened = Promise.all([this.listOperators(), this.listAreas()])
  }

  /**
   * For a mobile, '919876543210' gives '9876543210', while '9876543210' without the leading 91
   * gives undefined and counts as missing.
   */
  get number(): string | undefined {
    return this.kind.numberIn(typedIn(this.kind.ids.number))
  }

  get #amount(): HTMLInputElement {
    return byId(this.kind.ids.amount)
  }

  async listOperators(): Promise<void> {
    this.operators.wait()
    const { status, rows } = await quietly(() => askList('RechargeOperators', [this.kind.type]))
    // The page may have been left while the bank was answering; a late reply must not touch the
    // picker.
    if (!this.questions.isOnShow) return
    if (status !== 'success') return this.operators.fail()
    // A missing or non-numeric minimum becomes 0. Rows without a name are dropped, and so are
    // withdrawn operators, whatever their case: 'TELVANE' goes as 'Telvane' does.
    this.#listed.operators = rows
      .map(({ SRV_PRV_NAME: name = '', MIN_AMOUNT }) => this.#operatorOf(name, Number(MIN_AMOUNT) || 0))
      .filter(({ name }) => name && !this.#isWithdrawn(name))
    this.operators.show(this.#listed.operators)
  }

  async listAreas(): Promise<void> {
    this.areas.wait()
    const { status, rows } = await quietly(() => askList('RechargeAreas', [this.kind.type]))
    if (!this.questions.isOnShow) return
    if (status !== 'success') return this.areas.fail()
    this.#listed.areas = rows.map(({ LOCATION_NAME: name = '' }) => this.#areaOf(name))
    this.areas.show(this.#listed.areas)
  }

  /** Suggests what the bank found for a number. Answers whether the operator takes recharges. */
  suggest(operator: string, area: string): boolean {
    // A withdrawn operator is not suggested, but the area still is. The false answer lets the
    // caller put a hint at the number.
    const isOpen = !this.#isWithdrawn(operator)
    if (isOpen) suggestNamed(this.operators, this.#listed.operators, this.#operatorOf(operator))
    suggestNamed(this.areas, this.#listed.areas, this.#areaOf(area))
    return isOpen
  }

  #isWithdrawn(operator: string): boolean {
    return this.kind.withdrawn.some((name) => isSameName(name, operator))
  }
  #operatorOf(name: string, minimum = 0): Operator {
    // The name is stored twice: as `name` for the code, and under the field that this page's list
    // rows show, such as 'operatordesc' for a mobile.
    return { name, minimum, [this.kind.lists.operator.field]: name }
  }
  #areaOf(name: string): Area {
    return { name, [this.kind.lists.area.field]: name }
  }

  /** Who has chosen both already waits for no look-up. */
  async settle(): Promise<void> {
    if (!this.operators.chosen || !this.areas.chosen) await whileBusy(() => answeredSoon(this.awaited))
  }

  browsePlans(): void {
    const operator = this.operators.check()
    if (operator) void this.plans.browse(operator.name, this.areas.chosen?.name)
  }

  /** A rupee less than its price, and the operator does not start the plan. */
  takePlan(row: Element): void {
    const price = readAmount(this.plans.take(row))
    // Rounds up to whole rupees, counting in paise: 199.50 is 19950, which becomes 200 * 100 =
    // 20000. A price that cannot be read, or is zero, empties the field.
    this.#amount.value = price ? formatPaise(Math.ceil(price / 100) * 100) : ''
    showFieldError(this.kind.ids.amount, '')
  }

  checkAmount(): void {
    const { value } = this.#amount
    // An empty field is left unmarked here; it is reported as missing when the customer proceeds.
    if (value) void markProblems(checkAmount(this.kind, value, this.operators.chosen))
  }

  async proceed(): Promise<void> {
    await this.settle()
    // On the phone, a kind with `gateFirst` stops here before any field is marked. The account is
    // checked again below, since that later answer is what goes into the entry.
    if (this.kind.gateFirst && lmobile && !(await this.account.check())) return
    // Both waits above can outlast the page, and marking fields moves the focus.
    if (!this.questions.isOnShow) return
    const entry = this.#validateRechargeFields()
    const from = entry && (await this.account.check())
    if (from) await this.payment.review({ ...entry, from })
  }

  /** Marks whatever is missing, from the bottom up: the focus ends at the first of it. */
  #validateRechargeFields(): Omit<RechargeEntry, 'from'> | undefined {
    const { ids } = this.kind
    // Gives the value back unchanged, so that a check can mark its field and still hand its result
    // to the joint test below.
    const need = <Value>(id: string, value: Value): Value => {
      if (value) return value
      showFieldMissing(id)
      focusFirstRefused([id])
      return value
    }
    // All the checks run before the joint test. Chaining them with `&&` would stop at the first
    // miss and leave the other fields unmarked.
    const isAgreed = this.terms.check('POPMSG_ID_40')
    const typed = need(ids.amount, this.#amount.value.trim())
    const area = this.areas.check()?.name
    const operator = this.operators.check()
    const number = need(ids.number, this.number)
    if (!isAgreed || !typed || !area || !operator || !number) return undefined
    // The phone shows it as it stands in the field, with the country's code.
    const shownNumber = lmobile ? typedIn(ids.number) : number
    return { number, shownNumber, operator, area, typed }
  }

  back(): void {
    // From the summary, back returns to the fields with the entry still open to change; from any
    // other step it leaves the page.
    if (this.payment.step === 'summary') this.payment.edit()
    else this.payment.rules.leave()
  }
}

/** What each recharge page calls by names of its own. */
export const rechargeSteps = (form: () => RechargeForm) =>
  ({
    // `form` is called at the time of the event, so a page can build these operations before its
    // load has made a form, and they follow the new one after a reload.
    back: (): void => form().back(),
    proceed: (): void => void form().proceed(),
    confirm: (): void => void form().payment.confirm(),
  }) as const

/** What all three recharge pages call by the same name. */
export const rechargeOps = (form: () => RechargeForm) =>
  ({
    operatorClick: (): void => form().operators.open(),
    selectOperator: (row: HTMLElement): void => void form().operators.take(row),
    loadProviderTypes: (): void => void form().listOperators(),
    areaClick: (): void => form().areas.open(),
    selectArea: (row: HTMLElement): void => void form().areas.take(row),
    addLocation: (): void => void form().listAreas(),
    showAccounts: (): void => form().account.open(),
    showFromSelected: (row: HTMLElement): void => void form().account.pick(row),
    loadPlans: (tab: HTMLElement): void => form().plans.showType(rowOf(tab)),
    selectPlan: (row: HTMLElement): void => form().takePlan(row),
    rechargeTC: (): void => void form().terms.open(),
    agreeTerms: (): void => form().terms.agree(),
    declineTerms: (): void => form().terms.decline(),
    confirmOTP: signing.confirm,
    confirmMpin: signing.confirm,
    backClickEvent: (): void => form().payment.rules.leave(),
  }) as const
export type RechargeOps = ReturnType<typeof rechargeOps>
