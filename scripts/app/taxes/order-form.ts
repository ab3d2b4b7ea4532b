import { type DebitAccount, isEmail, publish, setText, whileBusy } from '#core'
import { ownAccountsFirst } from '../shared/accounts/own'
import { Questions, Terms } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { tell, markProblems } from '../shared/orders/kit'
import { PayingAccount, type PayingAccountRules } from '../shared/payments/kit'
import type { ClearingMode } from '../shared/transfers/clearing-order'
import { restrictionOf } from '../shared/transfers/debit-checks'
import { branchOf, type OrderEntry, taxOffice } from './gst-order'
import { termsBox } from './problems'

interface FormRules extends Pick<PayingAccountRules, 'service' | 'refusedIn' | 'renewed'> {
  readonly remarks: string
  readonly accountTaken: () => void
}

/** What both payment screens ask beside their challans: account, mode, remarks and terms. */
export class OrderForm {
  readonly account: PayingAccount
  readonly terms = new Terms(termsBox, 'GSTPaymentTC')
  readonly #questions = new Questions('AccNogst')
  /** While the bank is asked about the account. */
  #restricted: Promise<boolean> | undefined

  constructor(readonly rules: FormRules) {
    this.account = new PayingAccount({
      ...rules,
      id: 'AccNogst',
      offered: ownAccountsFirst,
      taken: (account) => {
        publishPayer(account)
        rules.accountTaken()
      },
    })
    setText('ifscCode', taxOffice.ifsc)
  }

  get isOnShow(): boolean {
    return this.#questions.isOnShow
  }

  get mode(): ClearingMode {
    return inputOf('preferedmode_option_RTGS').checked ? 'RTGS' : 'NEFT'
  }

  set mode(mode: ClearingMode) {
    inputOf(`preferedmode_option_${mode}`).checked = true
  }

  answerTerms(choice: string): void {
    if (choice === 'cancel') this.terms.decline()
    else this.terms.agree()
  }

  /**
   * Asks whether the chosen account may be debited for this operation. True once the customer has read that not; they
   * fill in the form meanwhile, and "Continue" awaits it.
   */
  async isRestricted(operation: string): Promise<boolean> {
    const restricted = (this.#restricted = this.#askRestriction(operation))
    const isRestricted = await restricted
    if (this.#restricted === restricted) this.#restricted = undefined
    return isRestricted
  }

  async #askRestriction(operation: string): Promise<boolean> {
    const { chosen } = this.account
    const restriction =
      chosen && (await this.#questions.askBeside(() => restrictionOf(operation, chosen.foracid, false)))
    if (!restriction || chosen.foracid !== this.account.chosen?.foracid) return false
    await tell(restriction)
    return !restriction.isFailure && this.isOnShow
  }

  /** Nothing where no account may pay; the customer has been told. */
  async read(): Promise<OrderEntry | undefined> {
    const from = await this.account.check()
    if (!from || (await whileBusy(async () => this.#restricted)) || !this.isOnShow) return undefined
    const remarks = typedIn(this.rules.remarks)
    return { from, mode: this.mode, remarks, isAgreed: inputOf(termsBox).checked }
  }
}

const publishPayer = (account: DebitAccount): void =>
  publish({
    AACNO: account.foracid,
    FromAcc: account.foracid,
    ACCNOFF: account.foracid,
    TOTALBALANCE: String(account.avlBal),
    SENDERBRANCH: branchOf(account),
  })

/** Says at its field that an address is none. */
export function validateEmail(field: HTMLInputElement): void {
  if (field.value && !isEmail(field.value))
    void markProblems([{ code: 'BA_COM_ERROR', text: 'POPMSG_ID_124', fields: [field.id] }])
}
