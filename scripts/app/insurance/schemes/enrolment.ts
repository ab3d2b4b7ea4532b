/*
 * Leads a customer through a scheme's page, from the form over the summary and the signing to the
 * receipt. `start` picks the opening step, `submit` prepares the order, and `pay` or a counted
 * `retry` confirms it. The ending then leads to the receipt, to the doubt, or back to a step from
 * which to try again. `#step`, `#paid` and `#wasDeclined` decide which actions may run. Answers
 * can arrive after the customer has left, so the page is checked before it is drawn on, while the
 * result of a payment is followed up regardless.
 */
import {
  Alone,
  bankTime,
  leadTo,
  messageText,
  neededSetting,
  receiptStamp,
  orderInDoubt,
  readPaise,
  say,
  setShown,
  setText,
  signing,
  type Whereabouts,
} from '#core'
import { Terms } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { backToMenu } from '../../shared/menus/way-back'
import { type Ending, PendingOrder, tell } from '../../shared/orders/kit'
import { shareByMail, shareBySms, shareText } from '../../shared/transfers/kit'
import { countRetry, eligibleAccounts, newApplicationId, recordApplication } from './application'
import type { Application, Paid, SchemeRules, Tried } from './contract'
import { type Entry, SchemeForm } from './form'
import { nomineeOf, nomineeProblems } from './nominee'
import { typedNominee } from './nominee-fields'
import { placesOf, type SchemeStep } from './places'
import {
  awaitingActivation,
  deliverCertificate,
  downloadCertificate,
  noteDoubt,
  premiumInDoubt,
  updatePolicyStatus,
} from './policy'
import { isDeclined, judgePremium, premiumSignOff } from './premium-order'
import { showActivation, showApplication, showSchemeStep, shownRupees } from './view'

const menu = 'UIUX_ApplyInsurance'
const statement = 'UIUX_BankStatement'
/** On the statement of any other account the premium would seem unpaid. */
const debitOf = ({ id, account, premium }: Application): Whereabouts => ({
  screen: statement,
  account: account.acctId,
  lines: [{ amount: readPaise(premium.premium) ?? 0, payees: [id] }],
  to: id,
})

/** One opening of a scheme's page: form, application, premium, policy. */
export class Enrolment {
  readonly form: SchemeForm
  readonly terms: Terms
  readonly #page: HTMLElement
  readonly #pending: PendingOrder<Entry, Application>
  #step: SchemeStep | undefined
  /**
   * Stays empty when `start` ends at a receipt or at a premium in doubt.
   */
  #applicationId = ''
  #wasBegun = false
  /** After the fraud watch has declined the premium, every further try is counted. */
  #wasDeclined = false
  readonly #alone = new Alone()
  /**
   * Set as soon as the premium is accepted, before the policy is activated. From then on `submit`
   * does nothing, and `activateAgain` has a payment to work with.
   */
  #paid: Paid | undefined

  constructor(readonly rules: SchemeRules) {
    const { scheme } = rules
    this.#page = byId(`scr_UIUX_${scheme}Insurance_main`)
    // `leave` is an arrow field, so it exists before the constructor's body runs and keeps its
    // `this` when the form calls it.
    this.form = new SchemeForm(rules, this.leave)
    this.terms = new Terms(placesOf(scheme, lmobile).termsBox, `${scheme}TC`)
    this.#pending = new PendingOrder({
      check: ({ typed }) => nomineeProblems(typed, lmobile, this.form.recorded),
      freeze: (entry) => this.#apply(entry),
      signOff: (application) => ({ ...premiumSignOff(rules, application), opened: () => this.#sign() }),
      judge: (reply) => judgePremium(rules, reply),
      whereabouts: debitOf,
    })
  }

  /**
   * The order of the checks keeps a premium from being asked for twice: first a requested receipt,
   * then a premium already paid, then one in doubt. The form loads only if none of them applies.
   */
  async start(): Promise<void> {
    const wantsReceipt = this.rules.scheme === 'PMSBY' && PMSBYDOWNFLAG
    // Cleared on any opening, whichever the scheme, so the request for a receipt holds for one
    // opening only.
    PMSBYDOWNFLAG = false
    if (wantsReceipt) return this.#fetchReceipt(PMSBYObj.ApplicationId ?? '')
    const paid = awaitingActivation(this.rules)
    // Shown as not active. Nothing is activated from here; that waits for `activateAgain`.
    if (paid) return this.#showReceipt(paid, false)
    const tried = premiumInDoubt(this.rules)
    if (tried) {
      leadTo(debitOf(tried.application), bankTime())
      return this.#showUnknown(tried)
    }
    // What another device has paid for looks the same to the bank as what was never paid.
    this.#wasBegun = ApplicationId !== ''
    if (this.#wasBegun) leadTo({ screen: statement, account: this.#likelyPayer() }, bankTime())
    // Keeps an id that is already in the global and otherwise stores a new one there, so a
    // reopened page goes on with the same application. `#wasBegun` has to be read before this line
    // fills the global.
    this.#applicationId = ApplicationId ||= newApplicationId()
    setText('applicationId', this.#applicationId)
    this.#show(lmobile ? 'account' : 'details')
    await this.form.load()
  }

  async toDetails(): Promise<void> {
    if (await this.form.payment()) this.#show('details')
  }

  async submit(): Promise<void> {
    const payment = this.#paid ? undefined : await this.form.payment()
    if (!payment) return
    await this.#pending.prepare({ ...payment, typed: typedNominee() }, (application) => {
      // The customer may have left while the application was being recorded. The summary is drawn
      // from that application and not from the form.
      if (!this.#page.isConnected) return
      showApplication(this.#page, application)
      this.#show('summary')
    })
  }

  async pay(): Promise<void> {
    // After a decline the premium can go out only through `retry`, which counts the try first.
    if (this.#step !== 'summary' || this.#wasDeclined) return
    if (this.terms.check('POPMSG_ID_223')) await this.#debit()
  }

  /**
   * 'failed' needs no branch, as `countRetry` has told the customer and the step stays as it was.
   * If the page was left during the count, the try is counted but no premium goes out.
   */
  retry = (): Promise<void> =>
    this.#alone.run(async () => {
      const outcome = await countRetry(this.rules, this.#applicationId)
      if (outcome === 'spent') await tell({ code: 'BA-COM-ERROR', text: 'SCHEME_RETRIES_SPENT' }).then(this.leave)
      else if (outcome === 'counted' && this.#page.isConnected) await this.#debit()
    })

  /**
   * A success redraws the receipt, so only a failure needs a message.
   */
  activateAgain = (): Promise<void> =>
    this.#alone.run(async () => {
      if (this.#paid && !(await this.#activate(this.#paid))) await say('BA_GENERIC_ERROR')
    })

  download = (): Promise<void> =>
    this.#alone.run(() => downloadCertificate(this.rules, this.#paid?.application.id ?? ''))
  /**
   * Both ways of sharing send the text that `#showReceipt` put into the global, so the receipt
   * must have been shown first.
   */
  shareBySms = (): void => shareBySms(gCustomMessage)
  shareByMail = (): void => shareByMail(messageText('FT-SHARE-EMAIL-SUBJECT'), gCustomMessage)

  /**
   * On a phone the details lead back to the account. The summary leads back to the details, except
   * after a decline, when it can only be showing for a retry and the signing is given up instead.
   * Every other step leaves the page, as do the details on the site, which has no account step.
   */
  back = (): void => {
    if (this.#step === 'details' && lmobile) return this.#show('account')
    if (this.#step !== 'summary') return this.leave()
    if (this.#wasDeclined) return signing.giveUp()
    this.#backToDetails()
  }

  /**
   * Does nothing once the page is gone, so a late call cannot pull the customer away from another
   * screen.
   */
  leave = (): void => {
    if (!this.#page.isConnected) return
    this.#pending.drop()
    backToMenu(menu)
  }

  /**
   * Only the order is dropped. The application id stays, so the next `submit` records the changed
   * application under the same id.
   */
  #backToDetails(): void {
    this.#pending.drop()
    this.#show('details')
  }

  /** The account of a payment that this phone still doubts, else the first that can pay. */
  #likelyPayer(): string {
    return orderInDoubt(statement)?.account ?? eligibleAccounts()[0]?.acctId ?? ''
  }

  /**
   * Neither form nor receipt is drawn on this path; the page only downloads and returns to the
   * menu.
   */
  async #fetchReceipt(applicationId: string): Promise<void> {
    await downloadCertificate(this.rules, applicationId)
    this.leave()
  }

  /** The bank records the application before its premium is asked for. */
  async #apply({ account, premium, typed }: Entry): Promise<Application | undefined> {
    const { rules } = this
    const collectionAccount = rules.collectionSetting ? neededSetting(rules.collectionSetting) : ''
    const nominee = nomineeOf(typed)
    // The account is copied, so a field changed later on the form's record does not reach the
    // order.
    const application = {
      id: this.#applicationId,
      customer: gCustomerContext.customerno,
      account: { ...account },
      premium,
      nominee,
      collectionAccount,
    }
    return (await recordApplication(rules, application)) ? application : undefined
  }

  /**
   * `#step` remains 'summary' while the signing is in view, because the second call changes only
   * the view. `back` relies on this.
   */
  #sign(): void {
    this.#show('summary')
    showSchemeStep(this.rules.scheme, 'signing')
  }

  /** A paid premium gets its policy, and the customer hears of it, wherever they have gone meanwhile. */
  async #debit(): Promise<void> {
    const ending = await this.#pending.confirm()
    // Handled before any look at the page: the doubt has to be noted even if the customer has
    // left, or the next opening would ask for the premium again.
    if (ending?.outcome === 'unknown') return this.#doubt({ application: ending.order, time: receiptStamp() })
    if (ending?.outcome !== 'accepted') return ending && this.#page.isConnected ? this.#endUnpaid(ending) : undefined
    const { order: application, reference } = ending
    await this.#activate({ application, reference, time: receiptStamp() })
    // `#activate` draws no receipt on a page that is gone, so this message is then the customer's
    // only word of the payment.
    if (!this.#page.isConnected) await say('PAID-MEANWHILE', shownRupees(application.premium.premium), reference)
  }

  #doubt(tried: Tried): void {
    noteDoubt(this.rules, tried)
    if (this.#page.isConnected) this.#showUnknown(tried)
  }

  #showUnknown(tried: Tried): void {
    showApplication(this.#page, tried.application, tried)
    this.#show('unknown')
  }

  #endUnpaid(ending: Ending<Application>): void {
    const application = this.#pending.order
    if (ending.outcome === 'refused' && ending.leave) return this.leave()
    if (!application) return
    // Never reset, so after one decline every later unpaid ending that stays on the page shows
    // 'declined' too, whatever its own cause.
    if (ending.outcome === 'refused' && isDeclined(ending.reply)) this.#wasDeclined = true
    showApplication(this.#page, application, { time: receiptStamp() })
    this.#show(this.#wasDeclined ? 'declined' : 'summary')
  }

  async #activate(paid: Paid): Promise<boolean> {
    this.#paid = paid
    const isActive = await updatePolicyStatus(this.rules, paid)
    if (this.#page.isConnected) this.#showReceipt(paid, isActive)
    // Only an active policy has its certificate delivered. The delivery is not awaited, so it
    // holds up neither the result nor a further action.
    if (isActive) void this.#deliver(paid)
    return isActive
  }

  async #deliver(paid: Paid): Promise<void> {
    const trouble = await deliverCertificate(this.rules, paid)
    if (trouble && this.#page.isConnected) await say('BA_COM_ERROR', trouble)
  }

  #showReceipt(paid: Paid, isActive: boolean): void {
    const { application, reference } = paid
    const sides = { from: { foracid: application.account.acctId }, to: { account: '' } }
    // Needed for a receipt that `start` shows directly, without passing through `#activate`.
    this.#paid = paid
    gCustomMessage = shareText(sides, application.premium.premium, reference)
    showApplication(this.#page, application, paid)
    showActivation(isActive)
    this.#show('receipt')
  }

  #show(step: SchemeStep): void {
    this.#step = step
    // The notice of an earlier beginning belongs to the steps before the payment, and goes once
    // the outcome is a receipt, a decline or a doubt.
    setShown('begunEarlier', this.#wasBegun && ['account', 'details', 'summary'].includes(step))
    showSchemeStep(this.rules.scheme, step)
  }
}
