/*
 * Reads, restores and vets the payee of a quick transfer to another bank, adding account type,
 * IFSC, mobile number and MMID to the common fields. The IFSC lives in an IfscField, which a
 * branch taken from the search also fills. TypedPayee asks lacking() for empty fields and calls
 * lookedUp() once its own checks have passed.
 */
import { whileBusy } from '#core'
import { Picker } from '../../shared/controls/kit'
import { typedIn } from '../../shared/controls/parts'
import {
  accountTypes,
  checkOwnBank,
  type Choice,
  choicesOf,
  IfscField,
  ifscId,
  ifscRules,
  IfscSearch,
  isLeft,
  nreRule,
  passes,
  payeeForms,
} from '../../shared/payees/kit'
import type { PayeeSide } from '../../shared/transfers/kit'
import { TypedPayee, writeFields } from './typed-payee'

const typeField = 'BenDropInput_ul'

/** Somebody at another bank: only their branch can be looked up. */
export class TypedOther extends TypedPayee {
  readonly type = new Picker<Choice>('BenefAccType')
  readonly #types = choicesOf(accountTypes, 'type')
  readonly #ifsc = new IfscField(ifscRules.quickOther, this.verdicts)
  readonly search = new IfscSearch((branch) => this.#ifsc.take(branch))

  constructor() {
    super(payeeForms.quickOther, { account: 'OTHAccNo', again: 'OTHAccNoConf', name: 'OTHName' })
  }

  offerTypes(): void {
    this.type.show(this.#types)
  }

  /** The customer's word on the kind of account binds nobody here: the bank decides who may pay it. */
  override read(): PayeeSide {
    return {
      ...super.read(),
      ifsc: this.#ifsc.code,
      accountType: this.type.chosen?.value ?? '',
      productType: '',
      phone: { mobile: typedIn('mob'), mmid: typedIn('mmid') },
    }
  }

  override write(payee: PayeeSide): void {
    super.write(payee)
    const { mobile = '', mmid = '' } = payee.phone ?? {}
    writeFields({ [ifscId]: payee.ifsc, mob: mobile, mmid })
    // The kept payee holds just the value, so the choice is found again in the list; with no
    // match, choose gets undefined.
    this.type.choose(this.#types.find(({ value }) => value === payee.accountType))
  }

  ifscLeft(field: HTMLInputElement): void {
    if (isLeft(field) && !this.search.isOpen && this.#ifsc.code)
      this.checks.watch(() => this.#ifsc.check().then(Boolean), ifscId)
  }

  /** Whether the customer can pay that kind of account. If not, its field says so. */
  checkNREAvailability(accountType: string): Promise<boolean> {
    return passes(typeField, nreRule(undefined, accountType, isNREAccountAvailable))
  }

  protected lacking(): readonly string[] {
    // Each entry is a field id or false, and the filter drops the false ones. With a type chosen
    // and no IFSC, the result is [ifscId].
    return [!this.type.chosen && typeField, !this.#ifsc.code && ifscId].filter((id) => id !== false)
  }

  protected async lookedUp(typed: PayeeSide): Promise<PayeeSide | undefined> {
    // Account type and bank are judged first, so the branch is not asked for when either is
    // refused.
    if (!(await this.checkNREAvailability(typed.accountType))) return undefined
    if (!(await passes(ifscId, checkOwnBank(typed.ifsc, ifscRules.quickOther)))) return undefined
    const branch = await whileBusy(() => this.#ifsc.check())
    // The branch is spread last, so its fields win over the typed ones. Without a branch there is
    // no payee.
    return branch && { ...typed, ...branch }
  }
}
