/*
 * Brings a payee of another bank into the transfer form, whether tapped in the list, handed over
 * or recalled from a favourite. These three ways meet in `picked`, which stores the open modes,
 * chooses the rules of one and then credits the payee. `setMode` depends on that stored list, so
 * it has to be filled first. Handed-over payees and favourites may need a fresh look-up before
 * that, and confirming goes ahead only once the terms are accepted.
 */
import { type DebitAccount, say } from '#core'
import type { Terms } from '../../shared/controls/kit'
import { tell } from '../../shared/orders/kit'
import { blankPayee, brokenResidence, newPayeeLimit, type Payee } from '../../shared/payees/kit'
import { type Mode, openModes, type PayeeSide, showMode, typedFields } from '../../shared/transfers/kit'
import { otherRules } from './other-rules'
import { PayeeTransfer } from './payee-transfer'
import type { StoredOrder } from '../favourites/stored-order'
import { areAccepted, termsOf } from '../transfer-terms'

/** A transfer to a registered payee of another bank, in one of four modes. */
export class OtherTransfer extends PayeeTransfer {
  protected override readonly fields = { ...typedFields, mobile: 'mob', mmid: 'mmid' }
  #terms: Terms | undefined
  #modes: readonly Mode[] = []

  constructor() {
    super(otherRules.NEFT, 'other')
  }

  /**
   * Built at first use and then kept, so the acceptance that `confirm` checks is held by the same
   * object that the page's handlers change.
   */
  get terms(): Terms {
    return (this.#terms ??= termsOf('other'))
  }

  /** A mode that is not open to this customer and payee gives way to the first that is. */
  setMode(wanted: string): void {
    // Needs a filled `#modes`: with only 'IMPSMMID' open, a wanted 'NEFT' becomes 'IMPSMMID', but
    // an empty list would leave no mode at all.
    const mode = this.#modes.find((open) => open === wanted) ?? this.#modes[0]!
    this.goBy(otherRules[mode])
    showMode(mode, this.#modes)
    this.showLimits()
  }

  protected async picked(payee: Payee, mode = payee.mode, payer?: DebitAccount): Promise<void> {
    this.#modes = payee.account ? openModes() : ['IMPSMMID']
    this.setMode(mode)
    this.creditTo({ ...payee, productType: payee.accountType }, payer)
    if (payee.accountType !== 'NRE' || isNREAccountAvailable) return
    await tell(brokenResidence)
    // The customer may have left while the notice was up, and going back then would move a screen
    // that is no longer theirs.
    if (this.isOpen) this.back()
  }

  protected async populateManageBeneficiaries(handed: Payee): Promise<boolean> {
    const payee = (lmobile && handed.id) || gOffline ? handed : await this.#registered(handed.name, handed)
    // Not awaited, yet the form is filled on return: `picked` runs up to its first await at once.
    // The account type handed over counts only where the looked-up one is empty.
    if (payee) void this.picked({ ...payee, accountType: payee.accountType || handed.accountType }, handed.mode)
    return payee !== undefined
  }

  protected async repeat(order: StoredOrder, payer: DebitAccount): Promise<boolean> {
    const payee = await this.#payeeOf(order)
    if (!payee) return false
    void this.picked(payee, order.mode, payer)
    return true
  }

  /** An IMPS order keeps no nick name, and one by mobile number no account. */
  async #payeeOf(order: StoredOrder): Promise<Payee | undefined> {
    if (order.mode === 'IMPSMMID') return this.#reachedAs(order.name)
    if (order.mode !== 'IMPSP2A' && !gOffline) return this.#registered(order.nick, order)
    return this.listed(order)
  }

  /** Of several registered by that name, the one who may be sent least. After a quick transfer it may be nobody's. */
  async #reachedAs(name: string): Promise<Payee | undefined> {
    const all = await this.payees.load()
    const most = (payee: Payee): number => newPayeeLimit(payee) ?? Infinity
    // Payees without a limit count as Infinity and sort last, so limits of none, 500 and 200 yield
    // the one with 200.
    const [known] = (all ?? []).filter((one) => one.name === name).sort((one, other) => most(one) - most(other))
    const { id = '', createdTs = '' } = known ?? {}
    return all && { ...blankPayee('other'), name, id, createdTs }
  }

  async #registered(name: string, known: Pick<Payee, 'account' | 'ifsc'>): Promise<Payee | undefined> {
    const found = await this.lookUp('getlovname', name, known)
    // A failure has already been told by `lookUp`, and a customer who has left is told nothing.
    if (!this.isOpen || found === 'failed') return undefined
    return found === 'gone' ? say('Halv-CHOOSEBEN-NoBenDet').then(() => undefined) : found
  }

  protected override fillIn({ mobile = '', ...texts }: Readonly<Record<string, string>>): void {
    // Puts 91 before the stored number: '12345' is filled in as '9112345', and a missing one as
    // '91'.
    super.fillIn({ ...texts, mobile: `91${mobile}` })
  }

  override entered(
    payee: PayeeSide | undefined,
    { mobile = '', mmid = '' }: Readonly<Record<string, string>>,
  ): PayeeSide | undefined {
    return payee && { ...payee, phone: { mobile, mmid } }
  }

  override async confirm(): Promise<void> {
    if (areAccepted(this.terms)) await super.confirm()
  }
}
