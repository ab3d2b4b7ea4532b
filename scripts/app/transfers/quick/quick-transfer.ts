/*
 * Takes a quick transfer from the typed form towards the order, on top of TransferFlow. start()
 * opens the details and either restores a kept form or offers the debit accounts. proceed() has
 * the form and the bank vet the payee, stores the result in #payee and hands over to the base
 * flow, to which entered() gives it. The customer can type or leave during a wait, so isOpen is
 * asked again afterwards and the form is compared with what was vetted.
 */
import {
  formatPaise,
  holdsMinorProduct,
  messageText,
  openScreen,
  type Paise,
  publish,
  readPaise,
  readText,
  replaceContent,
  setShown,
  setText,
} from '#core'
import type { Terms } from '../../shared/controls/kit'
import { mandateRefusal, missing, type Notice, tell, tellProblems } from '../../shared/orders/kit'
import { type PayeeKind, toBeneBackup } from '../../shared/payees/kit'
import {
  debitField,
  leaveWithoutAccounts,
  type PayeeSide,
  tickedMode,
  type Transfer,
  TransferFlow,
  type TransferRules,
} from '../../shared/transfers/kit'
import { askQuickStatus, noticeOnShow } from './quick-service'
import { areAccepted, termsOf } from '../transfer-terms'
import type { TypedPayee } from './typed-payee'

/** The form as its customer has left it. */
interface Kept {
  readonly from: string
  readonly payee: PayeeSide
  readonly mode: string
  readonly texts: Readonly<Record<string, string>>
}

/** A transfer to somebody who is no payee: they are typed among the details, and can be added from the receipt. */
export class QuickTransfer<Form extends TypedPayee = TypedPayee> extends TransferFlow<PayeeSide> {
  readonly form: Form
  readonly terms: Terms
  /**
   * Held from the first call until super.proceed() settles, so a second click cannot run the
   * checks twice.
   */
  #isProceeding = false
  /**
   * Stays undefined until the bank's status has arrived; mostFor() passes it on as it stands.
   */
  #most: Paise | undefined
  /** As they passed the checks: the summary and the order read no field. */
  #payee: PayeeSide | undefined

  constructor(
    rules: TransferRules<PayeeSide>,
    readonly kind: PayeeKind,
    Typed: new () => Form,
  ) {
    super(rules)
    this.form = new Typed()
    this.terms = termsOf(kind)
  }

  async start(): Promise<void> {
    replaceContent('UCIC', gCustomerContext.customerno)
    replaceContent('FromManToTransfer', '')
    publish({ SENDERIFSC: '' })
    await this.open('details')
    if (!this.isOpen) return
    const { accounts } = this.debit
    if (!accounts.length) return leaveWithoutAccounts(() => this.leave())
    const kept = this.takeKept()
    if (this.comesBack) this.#typeAgain(JSON.parse(kept) as Kept)
    else this.debit.offer()
  }

  protected override keep({ from, amount, remarks }: Transfer<PayeeSide>): string {
    const kept: Kept = {
      from: from.foracid,
      payee: this.form.read(),
      mode: tickedMode(),
      texts: { amount: formatPaise(amount), remarks },
    }
    return JSON.stringify(kept)
  }

  /**
   * The mode goes first, so that the rules belong to the kept form before its fields are filled.
   * The debit account is found again by its number, and is undefined if it is no longer among the
   * accounts.
   */
  #typeAgain({ from, payee, mode, texts }: Kept): void {
    this.setMode(mode)
    this.form.write(payee)
    this.fillIn(texts)
    this.debit.offer(
      this.debit.accounts.find(({ foracid }) => foracid === from),
      false,
    )
  }

  /** For a form that has several. */
  setMode(_wanted: string): void {}

  /** Without an answer the form stays usable: the bank has its say again before any money moves. */
  async verifyQFTAvailInitial(): Promise<void> {
    // Offline nothing is asked: the empty object leaves known undefined, and the next line ends
    // the method.
    const { known } = gOffline ? {} : await askQuickStatus()
    if (!known || !this.isOpen || this.step !== 'details') return
    const limit = readText(holdsMinorProduct() ? known.ALL_TUMBLY_MINOR : known.All)
    this.#most = readPaise(limit)
    setText('qftlimittext', messageText('POPMSG_ID_8') + limit + messageText('POPMSG_ID_400'))
    setShown('qftlimit_main_div', limit !== '')
    const notice = noticeOnShow(known, this.kind)
    if (notice) await tell(notice)
    if (notice?.leave && this.isOpen) this.leave()
  }

  protected override mostFor(): Paise | undefined {
    return this.#most
  }

  /** Why the bank does not take this kind of transfer now. */
  protected closed(): Promise<Notice | undefined> {
    return Promise.resolve(undefined)
  }

  override async proceed(): Promise<void> {
    if (this.#isProceeding || this.step !== 'details') return
    this.#isProceeding = true
    try {
      // Assigned even when undefined, so a payee from an earlier attempt does not outlive a failed
      // check.
      this.#payee = await this.#checkedPayee()
      if (!this.#payee) return
      replaceContent('BeneBackup', toBeneBackup(this.#payee))
      await super.proceed()
    } finally {
      // Runs after an early return or an error too; otherwise later calls would end at the first
      // line.
      this.#isProceeding = false
    }
  }

  async #checkedPayee(): Promise<PayeeSide | undefined> {
    // A function rather than a list, so the fields are read at the moment allPass asks. Once the
    // page is gone, nothing is reported as lacking.
    const lacking = (): string[] =>
      this.isOpen ? [...(this.debit.chosen ? [] : [debitField]), ...this.form.empty] : []
    if (!(await this.form.checks.allPass(lacking)) || !this.isOpen) return undefined
    const { rules } = this
    const { chosen: from } = this.debit
    // The snapshot that the bank is asked about, and that the last line compares with the form.
    const typed = this.form.read()
    const forbidden = mandateRefusal(from?.foracid ?? '')
    // A mandate refusal makes both questions needless: the empty array leaves closed and
    // registered undefined. Otherwise the two run side by side.
    const [closed, registered] = forbidden ? [] : await Promise.all([this.closed(), this.form.registered(typed)])
    if (!this.isOpen) return undefined
    const refusal = forbidden ?? closed
    if (refusal && from) return tell(refusal).then(() => undefined)
    // With no debit account chosen, the refusal is shown at that field, together with the fields
    // still empty.
    if (refusal)
      return tellProblems([{ ...refusal, fields: [debitField] }, ...missing(this.form.empty)]).then(() => undefined)
    const payee = await this.form.confirmPayee(typed, registered)
    if (!payee || !this.isOpen) return undefined
    // The keyboard reaches the page while the bank is asked: what was checked must still be what stands there.
    const isSame = this.rules === rules && this.debit.isPaidBy(from)
    // Both strings come from read(), which builds its keys in one order, so equal contents compare
    // equal. The payee itself would not do, as it already carries looked-up data.
    return isSame && JSON.stringify(this.form.read()) === JSON.stringify(typed) ? payee : undefined
  }

  override entered(): PayeeSide | undefined {
    return this.#payee
  }

  override async confirm(): Promise<void> {
    if (areAccepted(this.terms)) await super.confirm()
  }

  override back(): void {
    if (this.step === 'summary') super.back()
    else this.toMenu()
  }

  addFilledBene(): void {
    // Needs a receipt to be there; without one the assertion fails at run time.
    replaceContent('BeneBackup', toBeneBackup(this.receipt!.carried.transfer.to, true))
    openScreen('UIUX_AddBeneficiary', 'Transfers')
  }
}
