import { type DebitAccount, type Paise, quietly, say, whileBusy } from '#core'
import { tell } from '../../shared/orders/kit'
import { isFound, needsNreAccount, type Payee, payeeForms, PayeeVerdicts } from '../../shared/payees/kit'
import type { CreditSide, PayeeSide } from '../../shared/transfers/kit'
import { mirror, PayeeTransfer, showNewPayeeLimit } from './payee-transfer'
import type { StoredOrder } from '../favourites/stored-order'
import { ownBankName, withinRules } from './within-rules'

/** A transfer to a registered payee of this bank. */
export class WithinTransfer extends PayeeTransfer {
  readonly #verdicts = new PayeeVerdicts()
  /** The chosen payee with the ids that the bank tells of them; nothing when it knows them no more. */
  #identified: Promise<Payee | undefined> = Promise.resolve(undefined)

  #picked: Payee | undefined

  /** Once the bank has told them: only they say since when the payee is one. */
  #known: Payee | undefined

  constructor() {
    super(withinRules, 'same')
  }

  protected override mostFor(to: PayeeSide | undefined): Paise | undefined {
    return super.mostFor(to?.account === this.#known?.account ? this.#known : to)
  }

  protected async picked(listed: Payee): Promise<void> {
    const payee = { ...listed, id: '', createdTs: '' }
    this.#picked = payee
    this.creditTo(payee)
    this.learning = this.#learnPayee(payee)
    await this.learning
  }

  async #learnPayee(payee: Payee): Promise<void> {
    this.#identified = this.#identify(payee)
    const [known, type] = await Promise.all([this.#identified, this.#typeOf(payee.account)])
    if (!this.#isChosen(payee)) return
    mirror(known)
    this.#known = known
    if (known) showNewPayeeLimit(known)
    if (!known) return say('Halv-CHOOSEBEN-NoBenDet').then(() => this.back())
    if (isFound(type) && type.found === 'NRE' && !isNREAccountAvailable)
      await tell(needsNreAccount).then(() => this.back())
  }

  /** The customer has neither gone back nor picked anew meanwhile. */
  #isChosen(payee: Payee): boolean {
    return this.isOpen && this.step === 'details' && this.#picked === payee
  }

  async #identify(payee: Payee): Promise<Payee | undefined> {
    if (!payee.nick || gOffline) return payee
    const how = { wait: quietly, isWanted: () => this.#isChosen(payee) }
    const found = await this.lookUp('getloviname', payee.nick, { ...payee, ifsc: '' }, how)
    if (found === 'gone') return undefined
    return found === 'failed' ? payee : { ...payee, id: found.id ?? '', createdTs: found.createdTs ?? '' }
  }

  protected populateManageBeneficiaries(handed: Payee): Promise<boolean> {
    if (handed.id) return this.#prefill(handed)
    void this.picked({ ...handed, bank: ownBankName })
    return Promise.resolve(true)
  }

  /** Such a payee brings their ids along. */
  #prefill(known: Payee, payer?: DebitAccount): Promise<boolean> {
    const payee = { ...known, bank: ownBankName }
    this.#identified = Promise.resolve(payee)
    this.creditTo(payee, payer)
    return Promise.resolve(true)
  }

  /** One that was kept from a quick transfer may pay somebody who is no payee. */
  protected async repeat({ account }: StoredOrder, payer: DebitAccount): Promise<boolean> {
    const payee = await this.listed({ account, ifsc: '' })
    return payee !== undefined && this.#prefill(payee, payer)
  }

  #typeOf(account: string): ReturnType<PayeeVerdicts['sameBankAccount']> {
    return quietly(() => this.#verdicts.sameBankAccount(account, payeeForms.quickWithin))
  }

  /** The account is somebody else's: its product is not among the customer's. */
  override async learnAbout({ account }: Pick<CreditSide, 'account'>): Promise<void> {
    const type = await this.#typeOf(account)
    if (isFound(type)) await super.learnAbout({ account, productType: type.found })
  }

  override async settled({ account }: PayeeSide): Promise<PayeeSide | undefined> {
    const [payee, type] = await whileBusy(() => Promise.all([this.#identified, this.#typeOf(account)]))
    if (!isFound(type)) return tell(type.refusal).then(() => undefined)
    return payee?.account === account ? { ...payee, productType: type.found } : undefined
  }
}
