import { whileBusy } from '#core'
import { typedIn } from '../../shared/controls/parts'
import { checkAccount, isFound, nreRule, payeeForms, refuseField } from '../../shared/payees/kit'
import type { PayeeSide } from '../../shared/transfers/kit'
import { TypedPayee } from './typed-payee'

/** Somebody with an account at this bank, which knows whether it exists and of what kind it is. */
export class TypedWithin extends TypedPayee {
  constructor() {
    super(payeeForms.quickWithin, { account: 'QVMAccNo', again: 'QVMAccNoconf', name: 'QVMBeneName' })
  }

  protected override async accountVerdict(id: string, value: string): Promise<boolean> {
    const refusal = value.trim() ? checkAccount(value, this.form) : { code: 'FT-BenfAdd-AccNoNull' }
    const type = await (refusal ? refuseField(id, refusal) : this.#validateNREAccountNo(value))
    return type !== undefined
  }

  protected lacking(): readonly string[] {
    return []
  }

  protected async lookedUp(typed: PayeeSide): Promise<PayeeSide | undefined> {
    const productType = await whileBusy(() => this.#validateNREAccountNo(typed.account))
    return productType === undefined ? undefined : { ...typed, productType }
  }

  /** The account's product type. An answer counts only while the account stands in its field. */
  async #validateNREAccountNo(account: string): Promise<string | undefined> {
    const { account: id } = this.ids
    const verdict = await this.verdicts.sameBankAccount(account, this.form)
    if (!this.isOpen || typedIn(id) !== account) return undefined
    if (!isFound(verdict)) return refuseField(id, verdict.refusal)
    const refusal = nreRule(undefined, verdict.found, isNREAccountAvailable)
    return refusal ? refuseField(id, refusal) : verdict.found
  }
}
