import { countryPrefix, publish, whileBusy } from '#core'
import { focusFirstRefused, showFieldError } from '#morvane'
import { inputOf, typedIn } from '../shared/controls/parts'
import {
  blankPayee,
  checkAccount,
  checkContacts,
  checkEmail,
  checkMobile,
  checkName,
  checkOwnBank,
  compareAnew,
  IfscField,
  ifscId,
  ifscRules,
  IfscSearch,
  inTurn,
  isFound,
  isLeft,
  labelOf,
  mobileOf,
  needsNreAccount,
  noneMissing,
  nreRule,
  passes,
  type Payee,
  type PayeeKind,
  PayeeVerdicts,
  type Refusal,
  refuseField,
  RunningChecks,
} from '../shared/payees/kit'
import { accountTypeField, PayeeChoices } from './add-choices'
import { fill, isBlank, neededFields, type Tab, tabs, typedPayee } from './add-fields'

declare global {
  interface PublishedKeys {
    Bcode: string
  }
}

/** The add-payee form: the checks of its fields, and the payee that comes of it. */
export class AddForm {
  kind: PayeeKind = 'other'
  readonly choices = new PayeeChoices()
  readonly #verdicts = new PayeeVerdicts()
  readonly #ifsc = new IfscField(ifscRules.addOther, this.#verdicts)
  readonly search = new IfscSearch((branch) => this.#ifsc.take(branch))
  readonly #page = this.#ifsc.input
  readonly #checks = new RunningChecks()
  /** The account of this bank when its field was last left. */
  #accountLeft = ''
  /** The account that the bank has accepted last, with its product type. */
  #accepted: Pick<Payee, 'account' | 'accountType'> | undefined

  constructor() {
    this.empty('same')
    this.empty('other')
  }

  get #tab(): Tab {
    return tabs[this.kind]
  }

  get isBlank(): boolean {
    return isBlank(this.#tab)
  }

  empty(kind: PayeeKind): void {
    this.fill(blankPayee(kind))
  }

  fill(payee: Payee): void {
    fill(tabs[payee.kind], payee)
    this.choices.suggestType(payee.accountType)
    this.#ifsc.forget()
    this.#accepted = undefined
    // Nobody leaves the field of an account that came from a quick transfer.
    this.#accountLeft = payee.kind === 'same' ? payee.account : ''
    if (this.#accountLeft) this.#checks.watch(() => this.#checkIntraAccno(this.#accountLeft), tabs.same.account)
  }

  accountChanged({ id, value }: HTMLInputElement): void {
    compareAnew(this.#tab.account, this.#tab.again)
    this.#checks.watch(() => passes(id, checkAccount(value, this.#tab.form)), id)
  }

  /** The account comes before its repetition. */
  againChanged(field: HTMLInputElement): void {
    const { account } = this.#tab
    if (field.value && !typedIn(account))
      this.#checks.watch(() => passes(account, { code: 'FT-BenfAdd-AccNoNull' }), account)
    else this.accountChanged(field)
  }

  sameBankAccountLeft(field: HTMLInputElement): void {
    const account = typedIn(field.id)
    if (!isLeft(field) || account === this.#accountLeft) return
    compareAnew(field.id, this.#tab.again)
    this.#accountLeft = account
    this.#checks.watch(() => this.#checkIntraAccno(account), field.id)
  }

  ifscLeft(field: HTMLInputElement): void {
    if (!isLeft(field) || this.search.isOpen || !this.#ifsc.code) return
    this.#checks.watch(() => this.#ifsc.check().then(Boolean), ifscId)
  }

  nameChanged(field: HTMLInputElement): void {
    field.value = field.value.trim()
    const refusal = checkName(field.value, labelOf(field.id))
    if (refusal || field.id !== this.#tab.nick) return this.#checks.watch(() => passes(field.id, refusal), field.id)
    field.value = field.value.toUpperCase()
    if (field.value) this.#checks.watch(() => this.#isNickFree(field.value), field.id)
  }

  mobileChanged({ id }: HTMLInputElement): void {
    this.#checks.watch(() => passes(id, checkMobile(typedIn(id), this.#tab.form)), id)
  }

  emailChanged({ id, value }: HTMLInputElement): void {
    this.#checks.watch(() => passes(id, checkEmail(value, this.#tab.form)), id)
  }

  typeChosen(row: Element): void {
    this.choices.type.take(row)
    this.#checks.watch(() => this.#checkNREAvailability())
  }

  /** The payee as the summary shows them. Nothing where a check has failed: the customer has been told. */
  async proceed(): Promise<Payee | undefined> {
    const tab = this.#tab
    const missing = (): string[] => (this.#page.isConnected ? emptyFields(tab) : [])
    if (!(await this.#checks.allPass(missing)) || !this.#page.isConnected) return undefined
    const typed = typedPayee(tab)
    const again = typedIn(tab.again)
    // A stray digit goes without a word.
    if (!mobileOf(typed.mobile)) inputOf(tab.form.fields.mobile).value = countryPrefix
    const checks = [
      () => isComplete(tab),
      () => passes(tab.form.fields.mobile, checkMobile(typed.mobile, tab.form)),
      () => this.#validateBenForm({ ...typed, account: again }, tab),
      () => passes(tab.name, checkName(typed.name, labelOf(tab.name))),
      () => passes(tab.nick, checkName(typed.nick, labelOf(tab.nick))),
      () => !tab.ifsc || this.#checkNREAvailability(),
      () => this.#isNickFree(typed.nick),
      () => typed.account === again || passes(tab.again, { code: 'FT-BenfAdd-AccNoMat' }),
    ]
    if (!(await inTurn(checks)) || !this.#page.isConnected) return undefined
    const looked = await (tab.ifsc ? this.#ofOtherBank() : this.#ofThisBank(typed.account))
    if (!looked && this.#page.isConnected) focusFirstRefused()
    return looked && { ...typed, ...looked, mobile: mobileOf(typed.mobile) }
  }

  /** An answer counts only while its text stands in the field. */
  #stillHolds(id: string, text: string): boolean {
    return this.#page.isConnected && typedIn(id) === text
  }

  async #validateBenForm(payee: Payee, tab: Tab): Promise<boolean> {
    return (
      (!tab.ifsc || (await passes(ifscId, checkOwnBank(this.#ifsc.code, ifscRules.addOther)))) &&
      (await this.#validateDuplicateBen(payee)) &&
      this.#page.isConnected &&
      hasGoodContacts(payee, tab)
    )
  }

  async #ofOtherBank(): Promise<Partial<Payee> | undefined> {
    const branch = await this.#ifsc.check()
    return branch && { ...branch, ...this.choices.chosen }
  }

  /** An account that the bank has not accepted is looked up again: the line may have been down. */
  async #ofThisBank(account: string): Promise<Partial<Payee> | undefined> {
    if (account !== this.#accepted?.account) await whileBusy(() => this.#checkIntraAccno(account))
    return account === this.#accepted?.account ? this.#accepted : undefined
  }

  async #checkIntraAccno(account: string): Promise<boolean> {
    const { account: id, form } = tabs.same
    const refuse = (refusal: Refusal): Promise<boolean> => passes(id, refusal)
    if (!account || account === 'null') return refuse({ code: 'FT-BenfAdd-AccNoNull' })
    const malformed = checkAccount(account, form)
    if (malformed) return refuse(malformed)
    const verdict = await this.#verdicts.sameBankAccount(account, form)
    if (!this.#stillHolds(id, account)) return false
    if (!isFound(verdict)) return refuse(verdict.refusal)
    const broken = nreRule(undefined, verdict.found, isNREAccountAvailable)
    if (broken) return refuse(broken)
    showFieldError(id, '')
    this.#accepted = { account, accountType: verdict.found }
    return true
  }

  async #isNickFree(nick: string): Promise<boolean> {
    const { nick: id } = this.#tab
    const isTaken = await this.#verdicts.nickTaken(this.kind, nick)
    return this.#stillHolds(id, nick) && passes(id, isTaken ? { code: 'ERR-BENEF' } : undefined)
  }

  async #validateDuplicateBen(payee: Payee): Promise<boolean> {
    return passes(this.#tab.account, await this.#verdicts.alreadyRegistered(payee, this.#tab.form))
  }

  /** Of the kind of account that the customer names. */
  async #checkNREAvailability(): Promise<boolean> {
    const isNre = this.choices.chosen.accountType === 'NRE'
    return passes(accountTypeField, isNre && !(await this.#verdicts.holdsNre()) ? needsNreAccount : undefined)
  }
}

function isComplete(tab: Tab): boolean {
  publish({ Bcode: tab.code })
  return noneMissing(emptyFields(tab))
}
const emptyFields = (tab: Tab): string[] => neededFields(tab).filter((id) => !typedIn(id))

async function hasGoodContacts(payee: Payee, { form }: Tab): Promise<boolean> {
  const refused = checkContacts(payee, form, labelOf)
  for (const [id, refusal] of refused) await refuseField(id, refusal)
  return refused.length === 0
}
