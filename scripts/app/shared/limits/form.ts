import { formatPaise, literal, messageText, say, setShown, setText, signing, takeContent, usualFactor } from '#core'
import { accountFacts, noteOf } from '../accounts/own'
import { Picker, Questions } from '../controls/kit'
import { isHeldBack, offerSignOff, tell } from '../orders/kit'
import type { LimitChange, Mode, ModeLimits } from './contract'
import { askLimitAccounts, askLimits, objectionTo } from './records'
import { saveLimits } from './save'
import { LimitSliders } from './sliders'

const modeColumn = 'select_trans_typ_col_div'
const sliderRow = 'limitsliders_main_div'
const nameOf = (mode: Mode): string => (mode === 'WITHIN_BANK' ? literal('LIT_WITHIN_BANK') : mode)

/** Account, mode, amounts; then the change as it will be saved, and its sign-off. */
export class LimitsForm {
  readonly account = new Picker<{ readonly accounts: string }>('al_accno')
  readonly mode = new Picker<ModeLimits & { readonly txnType: string }>('al_txnmode')
  readonly #sliders = new LimitSliders()
  readonly #questions = new Questions(modeColumn)
  #change: LimitChange | undefined
  #isSaving = false

  constructor(private readonly leave: () => void) {}

  async fetchAccounts(): Promise<void> {
    this.account.wait()
    const known = takeContent('limitAccounts')
    const numbers = await this.#questions.askBeside(async () => known || askLimitAccounts())
    if (!numbers) return
    if ('reason' in numbers) {
      this.account.fail()
      return void say('BA_COM_ERROR', numbers.reason)
    }
    this.account.show(numbers.map((accounts) => ({ accounts, note: noteOf(accounts) })))
    if (!numbers.length) await say('BA_COM_ERROR', messageText('ALTLPOPMSG_ID_01')).then(this.leave)
  }

  takeAccount(row: Element): void {
    this.account.take(row)
    void this.fetchLimits()
  }

  /** Until the limits of this account are in there is no mode to pick: those of another are never saved for it. */
  async fetchLimits(again?: Mode): Promise<void> {
    this.mode.wait()
    setShown(sliderRow, false)
    setShown(modeColumn, true)
    const limits = await this.#questions.askBeside(() => askLimits(this.account.chosen!.accounts))
    if (!limits) return
    if ('reason' in limits) {
      this.mode.fail()
      return void say('BA_COM_ERROR', limits.reason)
    }
    const modes = limits.map((one) => ({ ...one, txnType: nameOf(one.mode) }))
    this.mode.show(modes)
    this.mode.choose(modes.find(({ mode }) => mode === again))
    this.#showSliders()
  }

  takeMode(row: Element): void {
    this.mode.take(row)
    this.#showSliders()
  }

  submit(): void {
    const account = this.account.check()?.accounts
    const present = account && this.mode.check()
    if (!present || isHeldBack()) return
    const limits = this.#sliders.wanted
    const objection = objectionTo(limits, present.own)
    if (objection) return void tell(objection)
    this.#review({ account, mode: present.mode, limits })
    if (gOffline) void this.confirm()
  }

  async confirm(): Promise<void> {
    const change = this.#change
    if (!change || this.#isSaving) return
    this.#isSaving = true
    const saving = await saveLimits(change).finally(() => (this.#isSaving = false))
    if (saving === 'kept' || !this.#questions.isOnShow) return
    this.#review(undefined)
    if (saving === 'unknown') await this.fetchLimits(change.mode)
    else this.leave()
  }

  back(): void {
    signing.giveUp()
    if (this.#change) this.#review(undefined)
    else this.leave()
  }

  #showSliders(): void {
    const { chosen } = this.mode
    if (chosen) this.#sliders.show(chosen)
    setShown(sliderRow, chosen !== undefined)
  }

  /** Shows the change that waits for its sign-off; without one, the form. */
  #review(change: LimitChange | undefined): void {
    this.#change = change
    setShown('subcan_main_div', !change)
    setShown('summaryrow_main_div', change !== undefined)
    if (!change) return
    setText('review_account', change.account)
    setText('review_owner', accountFacts(change.account).accountTitle)
    setText('review_mode', nameOf(change.mode))
    for (const [name, amount] of Object.entries(change.limits)) setText(`review_${name}`, formatPaise(amount))
    offerSignOff(usualFactor())
  }
}
