import { replaceContent, setShown, setText, signing, takeContent } from '#core'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { tellMeanwhile } from '../shared/orders/kit'
import { firstLimits } from '../shared/payees/first-limits'
import { fromBeneBackup, leaveForHub, newPayeeLimits, type Payee, type PayeeKind, register } from '../shared/payees/kit'
import { AddForm } from './add-form'
import { addingRules } from './add-rules'
import { showStep, showTab, type StepName, write } from './add-view'
import { sendMoneyTo } from './send-money'
import { result, summary } from './sheets'
import { writeWho } from './who'

/** One opening of the add-payee screen: form, summary, sign-off, result. */
export class AddPayee {
  readonly form = new AddForm()
  readonly #page = document.getElementById('tab_dtls_row_main_div')!
  #step: StepName = 'form'
  #isProceeding = false
  /** What the summary shows, until the bank has had its last word on it. */
  #payee: Payee | undefined
  #added: Payee | undefined

  constructor() {
    replaceContent('UCIC', gCustomerContext.customerno)
    const backup = takeContent('BeneBackup')
    const handed = backup ? fromBeneBackup(backup) : undefined
    this.#open(handed?.kind ?? 'other')
    if (!handed || !backup) return
    if (backup.reload) this.form.fill(handed)
    replaceContent('BeneBackup', { ...backup, reload: false })
  }

  /** What was typed in a tab goes when the customer leaves it. */
  async switchTo(kind: PayeeKind): Promise<void> {
    const open = this.form.kind
    if (kind === open) return
    if (this.#isProceeding) return showTab(open)
    showTab(lmobile ? kind : open)
    if (!this.form.isBlank && !(await yesOrNo('MRV-QPLD-BACK'))) return showTab(open)
    this.form.empty(open)
    this.#open(kind)
  }

  async proceed(kind: PayeeKind): Promise<void> {
    if (this.#isProceeding || this.#step !== 'form' || kind !== this.form.kind) return
    this.#isProceeding = true
    this.#payee = await this.form.proceed().finally(() => (this.#isProceeding = false))
    if (!this.#payee || !this.#page.isConnected) return
    write(summary, this.#payee)
    this.#show('summary')
  }

  async confirm(): Promise<void> {
    const payee = this.#payee
    if (!payee) return
    const answer = await register(payee, addingRules(payee.kind))
    if (!this.#page.isConnected) return tellMeanwhile(answer.outcome)
    if (answer.outcome === 'done' || answer.outcome === 'unknown') return this.#end(payee, answer.outcome)
    if (this.#step === 'summary') this.#show('summary')
  }

  sendMoney(): void {
    if (this.#added) sendMoneyTo(this.#added)
  }

  toForm(): void {
    signing.giveUp()
    this.#payee = undefined
    this.#show('form')
  }

  /** The arrow of the title. */
  back(): void {
    if (this.#step === 'summary') this.toForm()
    else this.toHub()
  }

  done(): void {
    if (lmobile) this.back()
    else this.toHub()
  }

  toHub(): void {
    signing.giveUp()
    leaveForHub('AddBeneficiary')
  }

  #open(kind: PayeeKind): void {
    this.form.kind = kind
    showTab(kind)
  }

  #end(payee: Payee, outcome: 'done' | 'unknown'): void {
    this.#payee = undefined
    this.#added = payee
    write(result, payee)
    writeWho('unknown', payee)
    firstLimits.forEach((limit, step) => setShown(`firstLimit_${step}`, newPayeeLimits().includes(limit)))
    for (const id of ['datetime', 'datetime_same']) setText(id, morvane.app.generateDateTime())
    this.#show(outcome === 'done' ? 'result' : 'unknown')
  }

  #show(step: StepName): void {
    this.#step = step
    showStep(step)
  }
}
