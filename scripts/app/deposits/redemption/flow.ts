/*
 * Carries one visit to the redemption screen from the choice of a deposit to the bank's final
 * answer. Taking a deposit starts an enquiry, whose result stays in #whole and #isWholeOnly. goOn
 * waits for that enquiry and freezes the entry into an order for the summary; sign confirms this
 * order and shows how it ended. The customer may choose another deposit or leave during a wait, so
 * several steps look again at the choice or the screen before they go on.
 */
import {
  type AccountRecord,
  askList,
  formatPaise,
  literal,
  type Paise,
  productCode,
  quietly,
  readVerdict,
  settleAccounts,
  messageText,
  reportFailure,
  type ReplyMessage,
  say,
  setShown,
  setText,
  whileBusy,
} from '#core'
import { focusFirstRefused } from '#morvane'
import { accountNote, ownAccountsFirst } from '../../shared/accounts/own'
import { noDeposit } from '../../shared/admission/refusals'
import { Picker, Questions, showAwaited } from '../../shared/controls/kit'
import { chosenDeposit, depositKey } from '../../shared/deposits/chosen'
import { backToOpener, toOpener } from '../../shared/deposits/exits'
import { gateRefusal } from '../../shared/deposits/gate'
import { PaidAccount } from '../../shared/deposits/paid-account'
import { askProductType, lacksAccountFor, type ProductType } from '../../shared/deposits/product-match'
import { PendingOrder, readAmount, tell, wordsOf } from '../../shared/orders/kit'
import type { RedemptionFigures } from '../contract'
import { type DepositChoice, depositChoice, isFixed, keyOf } from '../../shared/deposits/held'
import { askQuote, type Denial, type Quote, quoteIn } from './enquiry'
import { type Entry, fields, type Redemption, redemptionRules } from './rules'
import {
  amountField,
  awaitQuote,
  describe,
  figures,
  showDeposit,
  showNoQuote,
  showQuote,
  stages,
  type StepName,
} from './view'

interface AccountChoice {
  readonly acctntId: string
  readonly balance: string
  readonly account: AccountRecord
}

/** Those that are the customer's alone come first. */
const creditAccounts = (): AccountChoice[] =>
  ownAccountsFirst().map((account) => ({ acctntId: account.acctId.trim(), balance: accountNote(account), account }))

/** The web's openers name an account, and the chosen deposit counts only where it lies in that one. */
function handedOver(choices: readonly DepositChoice[]): DepositChoice | undefined {
  // A deposit is opened at once if it is the chosen one, or the only one in the account. With two
  // deposits in the account and neither of them chosen, nothing is opened and the customer picks
  // one.
  const account = lmobile ? chosenDeposit()?.Accum : morvane.app.retrieveContent('storeReedemAcc')
  const within = choices.filter(({ deposit }) => deposit.acctId === account)
  const opened = within.find(({ deposit }) => keyOf(deposit) === depositKey(chosenDeposit()))
  return opened ?? (within.length === 1 ? within[0] : undefined)
}

/** One visit: a fixed deposit is redeemed in part or whole, or a recurring one is closed. */
export class RedemptionFlow {
  readonly deposits = new Picker<DepositChoice>('RD_depositnumber')
  readonly accounts = new Picker<AccountChoice>('RD_creditacc')
  readonly #quotes = new Questions(figures)
  readonly #paidTo = new PaidAccount('redemption', fields.account)
  readonly #pending = new PendingOrder(
    redemptionRules(
      (entry) => this.#freeze(entry),
      () => stages.show('signing'),
    ),
  )
  readonly #types = new Map<string, ProductType>()
  /**
   * Signing is no step of its own here: the rules show it on the stages directly, and this field
   * stays at 'summary' meanwhile. Both sign and back count on that.
   */
  #step: StepName = 'details'
  /** What all of the chosen deposit would bring. */
  #whole: Quote | undefined
  /**
   * Stays false until the bank has answered about parts, so a failed question does not restrict
   * the amount.
   */
  #isWholeOnly = false
  /** The figures that are on their way: nobody goes on without them. */
  #awaited: Promise<void> = Promise.resolve()

  async open(): Promise<void> {
    // A function rather than a list, because the customer's deposits are read again after the
    // accounts have settled.
    const held = (): readonly AccountRecord[] => [...gCustomerContext.TD, ...gCustomerContext.RD]
    await settleAccounts(!held().length)
    if (!this.#quotes.isOnShow) return
    const choices = held().map(depositChoice)
    if (!choices.length) return this.#leaveAfter(tell(noDeposit))
    const opened = handedOver(choices)
    this.deposits.show(choices)
    this.accounts.show(creditAccounts())
    if (opened) await this.#take(opened)
    else showAwaited(figures, 'empty')
  }

  async chooseDeposit(row: Element): Promise<void> {
    await this.#take(this.deposits.itemOf(row))
  }

  async chooseAccount(row: Element): Promise<void> {
    const { account } = this.accounts.take(row)
    const deposit = this.deposits.chosen?.deposit
    if (deposit) await this.#paidTo.look(deposit, account.acctId)
  }

  enquire(): Promise<void> {
    // The promise is kept before anybody waits for it, so that goOn finds the latest enquiry even
    // while it is running.
    return (this.#awaited = this.#enquire())
  }

  async #enquire(): Promise<void> {
    const deposit = this.deposits.chosen?.deposit
    if (!deposit) return
    // What was learnt of the deposit before must go first: #presetWhole could otherwise enter the
    // old amount for the new deposit.
    this.#whole = undefined
    this.#isWholeOnly = false
    morvane.app.storeContent('isTransactionCompleted', true)
    awaitQuote(deposit)
    // This runs beside the quote, and either may come back first. Both call #presetWhole, which
    // acts only once the two answers are there.
    if (isFixed(deposit)) void quietly(() => this.#getPartialwithDraw(deposit))
    const answer = await this.#quotes.askBeside(() => this.#quote(deposit))
    if (!answer) return
    // Having no answer at all leaves the figures alone, whereas 'untold' means that the bank was
    // asked in vain and the customer is told so.
    if (answer === 'untold') showNoQuote()
    else if ('reason' in answer) showNoQuote(answer.reason)
    else {
      this.#whole = answer
      showQuote(deposit, answer)
      this.#presetWhole()
    }
  }

  /** Where nothing else can be entered, the amount stands there already, unless somebody is about to type it. */
  #presetWhole(): void {
    const field = amountField()
    if (this.#isWholeOnly && this.#whole && !field.value && field !== document.activeElement)
      field.value = formatPaise(this.#whole.principal)
  }

  /** A warning only: the bank decides. */
  amountTyped(): void {
    // An amount that cannot be read counts as 0, and a whole that is not known as Infinity, so
    // neither gives a warning. With a principal of 5,000,000 paise, 50,000 rupees pass silently
    // and 50,001 rupees, which are 5,000,100 paise, show the text.
    const amount = readAmount(amountField().value) ?? 0
    setShown('amountValidationTxt', amount > (this.#whole?.principal ?? Infinity))
  }

  async goOn(): Promise<void> {
    // The step and the deposit are read after the wait, since either can change during it.
    await whileBusy(() => this.#awaited)
    const deposit = this.#step === 'details' && this.deposits.check()?.deposit
    if (!deposit) return
    const entry = { deposit, account: this.accounts.chosen?.account, typed: amountField().value }
    const order = await this.#pending.prepare(entry, (prepared) => {
      describe(prepared)
      this.#show('summary')
    })
    // Without an order the customer is still at the details, so the warning is brought up to date
    // with the amount.
    if (!order && this.#quotes.isOnShow) this.amountTyped()
  }

  async sign(): Promise<void> {
    const ending = await this.#pending.confirm(() => this.#quotes.isOnShow)
    if (!ending) return
    // The signing stage has taken the place of the summary's buttons, so the summary is put back
    // before the ending is looked at. Endings that return below without another step leave the
    // customer there.
    if (this.#step === 'summary') stages.show('summary')
    if (ending.outcome === 'refused' && ending.leave) return this.leave()
    if (ending.outcome === 'unknown') return this.#show('unknown')
    if (ending.outcome !== 'accepted') return
    const { body } = readVerdict(ending.reply.redeemDigiDepositResponse as ReplyMessage<RedemptionFigures>)
    // quoteIn gives nothing when the reply lacks the principal or the net amount, as after the
    // closing of a recurring deposit. The receipt then shows the frozen quote.
    describe(ending.order, quoteIn(body))
    this.#show('done')
  }

  back(): void {
    // Once an order has gone out there is no way back to its summary or details, so going back
    // leaves the screen.
    if (this.#step === 'done' || this.#step === 'unknown') return this.leave()
    this.#pending.drop()
    if (this.#step === 'summary') this.#show('details')
    else if (this.#quotes.isOnShow) backToOpener('Deposit', 'UIUX_AccountDashboard')
  }

  /** Only Cancel and Done lead to the dashboard of the customer's type. */
  leave(dashboard: ScreenId = 'UIUX_AccountDashboard'): void {
    this.#pending.drop()
    if (this.#quotes.isOnShow) toOpener('Deposit', dashboard)
  }

  async #take(choice: DepositChoice): Promise<void> {
    // What was found out about the paying-in account held for the former deposit, so it is
    // withdrawn before another one is chosen.
    this.#paidTo.withdraw()
    this.deposits.choose(choice)
    showDeposit(choice.deposit)
    await this.enquire()
  }

  async #getPartialwithDraw(deposit: AccountRecord): Promise<void> {
    const { status, rows } = await askList('checkPartialWithdraw', [productCode(deposit)])
    // The answer counts only for the deposit it was asked for: the very same record must still be
    // chosen and the screen still be there.
    if (status !== 'success' || this.deposits.chosen?.deposit !== deposit || !this.#quotes.isOnShow) return
    // Only a plain 'Yes' allows parts. An answer without rows therefore means that the whole must
    // be redeemed.
    const isAllowed = rows[0]?.PRTL_WTHDWAL === 'Yes'
    this.#isWholeOnly = !isAllowed
    this.#presetWhole()
    setText('PartialAmtAllowRNot', literal(isAllowed ? 'LIT_PartioalWidrawlAllow' : 'LIT_PartioalWidrawlNotAllow'))
  }

  /**
   * Makes the order that the summary shows and the signature covers. The bank is asked again for
   * the amount entered, because the figures on show are those of the whole deposit. Returning
   * nothing means that there is no order, and the customer has been told why wherever there is a
   * reason.
   */
  async #freeze({ deposit, account, typed }: Entry): Promise<Redemption | undefined> {
    if (!account) return undefined
    if (!(await this.#paidTo.suits(deposit, account.acctId))) {
      focusFirstRefused()
      return undefined
    }
    // A recurring deposit has no part, so its order takes the net amount of the quote. For a fixed
    // one, 25,000 rupees typed become 2,500,000 paise, both in the question and in the order.
    const part = isFixed(deposit) ? readAmount(typed) : undefined
    const answer = await this.#quotes.ask(() => this.#quote(deposit, part))
    if (answer === 'untold') await reportFailure('SI_VIEW_GENERIC_ERROR')
    else if (answer && 'reason' in answer) await say('BA_COM_ERROR', answer.reason)
    else return answer && { deposit, account, amount: part ?? answer.net, quote: answer }
    return undefined
  }

  /** What the bank would pay, or why it would not. */
  async #quote(deposit: AccountRecord, amount?: Paise): Promise<Quote | Denial | 'untold'> {
    // The refusals that need no quote come first: the gate, then a product for which the customer
    // lacks an account. The bank is asked for figures only when the product type is known;
    // otherwise the result is 'untold'.
    const reason = gateRefusal(keyOf(deposit))
    if (reason !== undefined) return { reason }
    const type = await this.#typeOf(productCode(deposit))
    const lack = type && lacksAccountFor('redemption', type)
    if (lack) return { reason: wordsOf(lack) }
    const answer = type && (await quietly(() => askQuote(deposit, amount)))
    return answer && 'reason' in answer
      ? { reason: answer.reason || messageText('BA_GENERIC_ERROR') }
      : answer || 'untold'
  }

  /** What kind of product it is does not change while somebody looks at its figures. */
  async #typeOf(product: string): Promise<ProductType | undefined> {
    const type = this.#types.get(product) ?? (await askProductType(product))
    // Only types that were found are kept, so a question that failed is asked again next time.
    if (type) this.#types.set(product, type)
    return type
  }

  async #leaveAfter(read: Promise<unknown>): Promise<void> {
    await read
    this.leave()
  }

  #show(step: StepName): void {
    this.#step = step
    stages.show(step)
  }
}
