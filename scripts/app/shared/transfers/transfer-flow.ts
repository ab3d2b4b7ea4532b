import {
  Alone,
  type DebitAccount,
  formatPaise,
  type Paise,
  publish,
  replaceContent,
  say,
  takeContent,
  usualFactor,
  whileBusy,
} from '#core'
import { answeredSoon, showFieldError } from '#morvane'
import { holderName } from '../accounts/own'
import { writeLines } from '../controls/facts'
import { readAmount } from '../orders/amount'
import type { Ending } from '../orders/contract'
import { mandateRefusal, settleBalance } from '../orders/debit'
import type { Limits } from '../limits/contract'
import { tell } from '../orders/notice'
import { offerSignOff } from '../orders/offer'
import { PendingOrder } from '../orders/pending-order'
import { brokenResidence } from '../payees/checks'
import { AccountLimits } from './account-limits'
import { firstProblems, withinLimits } from './checks'
import type { CreditSide, Transfer, TransferEntry, TransferRules } from './contract'
import { ProductTypes } from '../payees/product-types'
import { DebitSide } from './debit-side'
import { showLimits } from './limits'
import { leaveFor, leaveForTransfers } from './exits'
import { mostFavourites } from './favourites'
import { creditedIn, namesOf, Receipt, showUnknown } from './receipt'
import { favouriteOrder } from './request'
import { signOffOf } from './sign-off'
import { showStepOf, type StepName } from './steps'
import { type Typed, type TypedFields, typedFields } from './typed-fields'

/**
 * One opening of a transfer screen: which account pays whom, how far the customer is, and the order that is pending.
 * The screen brings its credit side:
 *
 *     await transfer.open()
 *     transfer.creditTo({ account, name })
 */
export class TransferFlow<To extends CreditSide = CreditSide> {
  /** The screen was opened to repeat a favourite, and leads back to them. */
  repeatsFavourite = false
  /** The form is filled as its customer has left it, for a look at an earlier payment. */
  protected comesBack = false
  receipt: Receipt<To> | undefined
  readonly debit: DebitSide
  protected readonly fields: TypedFields = typedFields
  /** What the bank still has to say of the credit side: the customer fills in the form, and "Continue" awaits it. */
  protected learning: Promise<unknown> = Promise.resolve()
  readonly #types = new ProductTypes()
  readonly #limits = new AccountLimits()
  readonly #alone = new Alone()
  readonly #pending: PendingOrder<TransferEntry<To>, Transfer<To>>
  #to: To | undefined
  #step: StepName = 'credit'
  #page: HTMLElement | null = null
  /** JSON text of the order as it was last sent, for a favourite. */
  #sent = ''

  constructor(public rules: TransferRules<To>) {
    this.debit = new DebitSide({
      rules: () => this.rules,
      types: this.#types,
      creditAccount: () => this.#to?.account,
      taken: () => this.showLimits(),
      renewed: () => this.showBalances(),
    })
    this.#pending = new PendingOrder({
      check: (entry) => firstProblems([...this.rules.checks, withinLimits], entry),
      freeze: (entry) =>
        this.#complete({ ...entry, from: entry.from!, to: entry.to!, amount: readAmount(entry.amount)! }),
      signOff: (transfer) =>
        signOffOf(this.rules, transfer, (order) => {
          this.#sent = order
        }),
      judge: (reply) => this.rules.judge(reply),
      whereabouts: (transfer) => ({
        screen: 'UIUX_TransferHistory',
        account: transfer.from.foracid,
        lines: [{ amount: transfer.amount, payees: namesOf(this.rules, transfer) }],
        to: `${transfer.to.name} ${creditedIn(this.rules, transfer)}`,
      }),
      refresh: (transfer) => this.rules.refresh(transfer),
    })
  }

  /** The customer has not gone to another screen meanwhile. */
  get isOpen(): boolean {
    return this.#page?.isConnected === true
  }

  get step(): StepName {
    return this.#step
  }

  /** Whatever an earlier visit has left under the shared names is gone. */
  async open(first: StepName = 'credit'): Promise<void> {
    this.#page = document.getElementById(`scr_${this.rules.screen}_main`)
    const { order, record } = this.rules.favourite.keys
    for (const key of [order, record]) replaceContent(key, '')
    publish({ SelectedPayeeDetails: '', FromAcc_IB: '', ReqBackup: '', favouriteCount: mostFavourites })
    this.debit.clear()
    this.#go(first)
    this.debit.load()
  }

  /** A screen with several modes changes the rules with the mode. What one has refused may pass in another. */
  protected goBy(rules: TransferRules<To>): void {
    this.rules = rules
    this.#pending.forgetRefusals()
  }

  /** What can go to them in one transfer, whatever the account's limits are. */
  protected mostFor(_to: To | undefined): Paise | undefined {
    return undefined
  }

  /** For the pages that name them. */
  protected showLimits(): void {
    const { limitedAs } = this.rules
    if (limitedAs) void showLimits(limitedAs, this.#ownLimits(), this.mostFor(this.#to))
  }

  async #ownLimits(): Promise<Limits | undefined> {
    const [{ chosen }, { limitedAs }] = [this.debit, this.rules]
    return chosen && limitedAs && !gOffline ? this.#limits.of(chosen.foracid, limitedAs) : undefined
  }

  /** Nobody is refused by limits that may have been raised since. */
  async #limitsFor(amount: Paise): Promise<Limits | undefined> {
    const known = await this.#ownLimits()
    if (!known || (known.least <= amount && amount <= known.most)) return known
    this.#limits.forget()
    this.showLimits()
    return this.#ownLimits()
  }

  /** Shows who can get the money; the screen's own. */
  listCredits(): void {}

  /** Its list may name balances, too. */
  protected showBalances(): void {}

  /** What fills the form again: a favourite, or its own order from before a look at an earlier payment. */
  protected takeKept(): string {
    const [left, favourite] = [takeContent('FORM_LEFT'), takeContent('FAVJSON')]
    this.comesBack = Boolean(left)
    return left || favourite || ''
  }

  protected keep(transfer: Transfer<To>): string {
    return favouriteOrder(this.rules, transfer, usualFactor())
  }

  /** To the payment that this one may repeat. Back leads to the form as it is. */
  seeEarlier(): void {
    const [earlier, { order }] = [morvane.app.retrieveContent('LAST_ORDER'), this.#pending]
    if (!earlier || !order) return
    const soughtFrom = { screen: this.rules.screen, entry: this.keep(order) }
    replaceContent('LAST_ORDER', { ...earlier, soughtFrom })
    morvane.app.seeOrder()
  }

  /** The other side is chosen: on to the details. A transfer that is repeated brings the account that paid it. */
  creditTo(to: To, payer?: DebitAccount): void {
    // With the first choice they are empty, or hold what was typed before the device was turned.
    if (this.#to) this.fillIn({})
    this.#pending.forgetRefusals()
    this.#to = to
    publish({ FromAcc_IB: to.account, SelectedPayeeDetails: { accNo: to.account, payee_name: to.name } })
    this.#go('details')
    this.debit.offer(payer, !this.comesBack)
    this.showLimits()
    if (!payer || to.productType !== undefined) void this.learnAbout(to)
  }

  learnAbout({ account, productType }: Pick<CreditSide, 'account' | 'productType'>): Promise<void> {
    return this.#types.learn(account, productType)
  }

  /** Puts these texts into the typed fields, and empties the others. */
  protected fillIn(texts: Readonly<Record<string, string>>): void {
    for (const [name, field] of Object.entries(this.fields)) {
      morvane.data.setElemValue(field, texts[name] ?? '')
      showFieldError(field, '')
    }
  }

  #typed(): Typed & Readonly<Record<string, string>> {
    const texts = Object.entries(this.fields).map(([name, id]) => [name, morvane.data.getElemValue(id).trim()])
    return Object.fromEntries(texts) as Typed & Record<string, string>
  }

  /** The credit side with what the customer has typed of it in the screen's own fields. */
  entered(chosen: To | undefined, _typed: Readonly<Record<string, string>>): To | undefined {
    return chosen
  }

  /** The same with what the bank must say of it. Nothing, when the customer has been told why they cannot go on. */
  settled(to: To): Promise<To | undefined> {
    return Promise.resolve(to)
  }

  /** A second press finds the first at work: it must not pass for want of a balance that is being fetched. */
  async proceed(): Promise<void> {
    await this.#alone.run(() => this.#proceed())
  }

  async #proceed(): Promise<void> {
    const { rules } = this
    const typed = this.#typed()
    const payer = this.debit.chosen?.foracid
    const amount = readAmount(typed.amount) ?? 0
    if (payer) await settleBalance(payer, amount, this.debit.paint)
    const { chosen: from } = this.debit
    const [own, isWarned] = await whileBusy(() =>
      Promise.all([answeredSoon(this.#limitsFor(amount)), this.debit.warning, this.learning]),
    )
    if (!this.isOpen || isWarned || this.#step !== 'details') return
    // A card that still moved when they went on has come to rest: the bank is asked about that account, too.
    if (!this.debit.isPaidBy(from)) return this.#proceed()
    const to = this.#to
    const entry = {
      ...typed,
      from,
      to: this.entered(to, typed),
      mandate: from && mandateRefusal(from.foracid),
      breaksResidence: this.#types.breakResidence(from?.foracid, this.#to?.account) === true,
      limits: { least: own?.least ?? 0, most: Math.min(own?.most ?? Infinity, this.mostFor(to) ?? Infinity) },
    }
    await this.#pending.prepare(entry, (transfer) => {
      if (!this.isOpen) return
      // The keyboard reaches the page while the bank is asked: what was checked must still be what is chosen.
      const isSame = this.rules === rules && this.#to === to && this.debit.isPaidBy(from)
      if (!isSame || this.#step !== 'details') return this.#pending.drop()
      this.#summarise(transfer)
      offerSignOff(usualFactor())
      this.#go('summary')
    })
  }

  async #complete(entered: Transfer<To>): Promise<Transfer<To> | undefined> {
    const { enquire, brokenResidence: inOwnWords } = this.rules
    const to = await this.settled(entered.to)
    if (!to) return undefined
    const transfer = { ...entered, to }
    if (to.productType !== undefined) await this.#types.learn(to.account, to.productType)
    const refusal = await this.#types.refusal(transfer.from.foracid, to.account)
    if (refusal) return tell(refusal === brokenResidence ? (inOwnWords ?? refusal) : refusal).then(() => undefined)
    return enquire ? whileBusy(() => enquire(transfer)) : transfer
  }

  #summarise(transfer: Transfer<To>): void {
    const { from, amount, remarks } = transfer
    writeLines({
      summary_amt: formatPaise(amount),
      fromacc_name: holderName(from.foracid),
      fromacc_num: from.foracid,
      verify_Desc: remarks,
      ...this.rules.summary(transfer),
    })
  }

  /** Has the order of the summary signed off, and shows how it ended. */
  async confirm(): Promise<void> {
    const ending = gOffline ? this.#demonstrate() : await this.#pending.confirm()
    if (!ending) return
    if (ending.outcome === 'scheduled') await tell({ code: 'BA_COM_INFO', text: 'POPMSG_ID_316' })
    if (this.isOpen) return this.#end(ending)
    // Whoever has gone on meanwhile would send the money again, did nobody tell them.
    if (ending.outcome === 'accepted') void say('FT-SENT-MEANWHILE', formatPaise(ending.order.amount), ending.reference)
  }

  /** The offline demo sends nothing and ends well. */
  #demonstrate(): Ending<Transfer<To>> | undefined {
    const { order } = this.#pending
    return order && { outcome: 'accepted', order, reference: 'DEMO000000001', reply: {} }
  }

  #end(ending: Ending<Transfer<To>>): void {
    if (ending.outcome === 'unknown') {
      showUnknown(this.rules, ending.order)
      return this.#go('unknown')
    }
    if (ending.outcome === 'accepted') {
      const { order: transfer, reference } = ending
      this.receipt = new Receipt(this.rules, { transfer, reference, order: this.#sent })
      this.receipt.show(this.debit.balanceAfter(transfer.from.foracid, transfer.amount))
      return this.#go('receipt')
    }
    if (ending.outcome === 'scheduled' || (ending.outcome === 'refused' && ending.leave)) return this.leave()
    // What the bank has refused is changed, not sent again: the form shows what the accounts hold now.
    if (ending.outcome === 'refused' && ending.reply) {
      this.back()
      return this.debit.renew()
    }
    if (this.#step === 'summary') showStepOf('summary')
  }

  /** One step back, and out of the screen from the first one. */
  back(): void {
    if (this.#step === 'summary') {
      this.#pending.drop()
      this.#go('details')
      return this.debit.showChosen()
    }
    if (this.#step === 'details' && !this.repeatsFavourite) {
      this.listCredits()
      return this.#go('credit')
    }
    if (this.#step === 'credit') this.toMenu()
    else this.leave()
  }

  /** To the menu from which the customer came: the phone has smaller ones below the hub. */
  toMenu(): void {
    if (lmobile && !this.repeatsFavourite) leaveFor(this.rules.before, this.rules.module)
    else this.leave()
  }

  leave(): void {
    this.#pending.drop()
    const isOver = this.#step === 'receipt' || this.#step === 'unknown'
    if (this.repeatsFavourite && (!isOver || this.rules.favourite.returns))
      leaveFor('UIUX_FavouriteTransaction', 'FavouriteTransactions')
    else leaveForTransfers(this.rules.module)
  }

  #go(step: StepName): void {
    this.#step = step
    showStepOf(step)
  }
}
