import { countryPrefix, whileBusy } from '#core'
import { focusFirstRefused, showFieldError } from '#morvane'
import { inputOf, typedIn } from '../../shared/controls/parts'
import { type Notice, tell } from '../../shared/orders/kit'
import {
  blankPayee,
  checkAccount,
  checkMobile,
  checkName,
  compareAnew,
  inTurn,
  labelOf,
  mobileOf,
  noneMissing,
  passes,
  type PayeeForm,
  PayeeVerdicts,
  RunningChecks,
} from '../../shared/payees/kit'
import type { PayeeSide } from '../../shared/transfers/kit'

interface Ids {
  readonly account: string
  readonly again: string
  readonly name: string
}

/** Who gets the money of a quick transfer: the checks of their fields, and the payee that comes of them. */
export abstract class TypedPayee {
  protected readonly verdicts = new PayeeVerdicts()
  readonly checks = new RunningChecks()
  readonly #page: HTMLElement

  constructor(
    protected readonly form: PayeeForm,
    protected readonly ids: Ids,
  ) {
    this.#page = inputOf(ids.account)
    inputOf(form.fields.mobile).value ||= countryPrefix
  }

  /** Those that are empty, of the fields that only this form has. */
  protected abstract lacking(): readonly string[]
  /** The payee with what the bank says of them. Nothing, when the customer has been told why not. */
  protected abstract lookedUp(typed: PayeeSide): Promise<PayeeSide | undefined>

  protected get isOpen(): boolean {
    return this.#page.isConnected
  }

  /** What stands in the fields now. */
  read(): PayeeSide {
    const { kind, fields } = this.form
    const name = typedIn(this.ids.name)
    const contacts = { mobile: typedIn(fields.mobile), email: typedIn(fields.email) }
    return { ...blankPayee(kind), account: typedIn(this.ids.account), name, nick: name, ...contacts }
  }

  /** The same again, after the customer has been elsewhere. */
  write({ account, name, mobile, email }: PayeeSide): void {
    const { ids, form } = this
    const texts = { [form.fields.mobile]: mobile, [form.fields.email]: email }
    writeFields({ ...texts, [ids.account]: account, [ids.again]: account, [ids.name]: name })
  }

  accountChanged({ id, value }: HTMLInputElement): void {
    compareAnew(id, this.ids.again)
    this.checks.watch(() => this.accountVerdict(id, value), id)
  }

  protected accountVerdict(id: string, value: string): Promise<boolean> {
    return passes(id, checkAccount(value, this.form))
  }

  againChanged({ value }: HTMLInputElement): void {
    if (value && typedIn(this.ids.account)) this.checks.watch(() => this.#accNumChecker(), this.ids.again)
  }

  nameChanged(field: HTMLInputElement): void {
    field.value = field.value.trim()
    this.checks.watch(() => passes(field.id, checkName(field.value, labelOf(field.id))), field.id)
  }

  mobileChanged({ id }: HTMLInputElement): void {
    this.checks.watch(() => passes(id, checkMobile(typedIn(id), this.form)), id)
  }

  /** Why a payee of the customer's is not paid here. */
  async registered(typed: PayeeSide): Promise<Notice | undefined> {
    return typed.account ? whileBusy(() => this.verdicts.alreadyRegistered(typed, this.form)) : undefined
  }

  /** The fields that are still to be filled. */
  get empty(): string[] {
    const { account, again, name } = this.ids
    return [...[account, again].filter(isEmpty), ...this.lacking(), ...[name, 'amt', 'desc'].filter(isEmpty)]
  }

  /** Nothing where a check has failed: the customer has been told. */
  async confirmPayee(typed: PayeeSide, registered: Notice | undefined): Promise<PayeeSide | undefined> {
    const { account, name } = this.ids
    const checks = [
      async () => !registered || tell(registered).then(() => false),
      () => noneMissing(this.empty),
      () => passes(this.form.fields.mobile, checkMobile(typed.mobile, this.form)),
      () => passes(name, checkName(typed.name, labelOf(name))),
      () => passes(account, checkAccount(typed.account, this.form)),
      () => this.#accNumChecker(),
    ]
    if (!(await inTurn(checks)) || !this.isOpen) return undefined
    const payee = await this.lookedUp({ ...typed, mobile: mobileOf(typed.mobile) })
    if (!payee && this.isOpen) focusFirstRefused()
    return payee
  }

  async #accNumChecker(): Promise<boolean> {
    const { account, again } = this.ids
    if (typedIn(account) !== typedIn(again)) return passes(again, { code: 'FT-BenfAdd-AccNoMat' })
    showFieldError(again, '')
    return true
  }
}

export function writeFields(texts: Readonly<Record<string, string>>): void {
  for (const [id, text] of Object.entries(texts)) inputOf(id).value = text
}
const isEmpty = (id: string): boolean => !typedIn(id)
