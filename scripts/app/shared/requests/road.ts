import {
  type AccountRecord,
  type Factor,
  isUnsigned,
  messageText,
  type OperationAnswer,
  profileReady,
  quietly,
  refuse,
  renewProfile,
  reportFailure,
  setShown,
  settleAccounts,
  type SignOffRules,
  soughtOrder,
  type UnsignedCall,
  usualFactor,
  whileBusy,
} from '#core'
import { accountFacts, joined } from '../accounts/own'
import { Terms } from '../controls/kit'
import { yesOrNo } from '../controls/yes-or-no'
import { type Ending, PendingOrder, type Problem } from '../orders/kit'
import { AccountChoice } from './account-choice'
import type { Moment, OfAccount, Refusal, RequestRules } from './contract'
import { earlierRefusal } from './earlier'
import { leaveRequest } from './exits'
import { RequestView } from './view'
import { groupOf } from '../service-menu/kit'

const listOf = ({ listedIn, module }: Pick<RequestRules<never, never>, 'listedIn' | 'module'>): ScreenId =>
  listedIn ?? groupOf(module ?? '')?.status ?? 'UIUX_ServiceReqStatus'

/** One opening of a request: gate, account, terms, question, sign-off, case, and the way out. */
export class RequestRoad<Entry, Order extends OfAccount> {
  readonly view: RequestView
  readonly accounts: AccountChoice | undefined
  readonly terms: Terms | undefined
  readonly #pending: PendingOrder<Entry & OfAccount, Order>
  #isAdmitted = false
  /** Ends the wait at the extra step. */
  #leaveExtra: (() => void) | undefined

  /** The outcome of an earlier request is unknown, and the customer has come to see what the bank holds. */
  readonly comesToLook: boolean

  /** `changed` hears of every change of the account, also when none is chosen any more. */
  constructor(
    readonly rules: RequestRules<Entry, Order>,
    readonly changed: (account: AccountRecord | undefined) => unknown = () => {},
  ) {
    const { accounts, terms, pending, seenIn } = rules
    this.comesToLook = seenIn !== undefined && soughtOrder(seenIn) !== undefined
    this.view = new RequestView(rules.places)
    this.terms = terms ? new Terms(this.view.places.termsBox, terms === true ? undefined : terms) : undefined
    this.accounts = accounts?.field
      ? new AccountChoice(accounts.field, accounts, (account) => earlierRefusal(pending, 'choice', { account }))
      : undefined
    this.#pending = new PendingOrder({
      ...rules,
      check: (entry) => this.#check(entry),
      freeze: (entry) => this.#freeze(entry),
      signOff: (order) => this.#signOff(order),
      afterSignOff: (order, passed) => this.#file(order, passed),
      whereabouts: (order, isInDoubt) => ({
        screen: (isInDoubt && rules.seenIn) || listOf(rules),
        account: order.account,
        ...rules.pays?.(order),
      }),
      refresh: (order) => this.#refresh(order),
    })
  }

  /** Whether the customer may make this request. If not, they have been told and led away. */
  async open(): Promise<boolean> {
    const refusal = await whileBusy(() => this.#gate())
    if (refusal) await this.turnAway({ text: refusal, leave: true })
    else if (refusal === false) this.leave()
    this.#isAdmitted = refusal === undefined && this.view.isOpen
    if (this.#isAdmitted && !this.comesToLook) this.accounts?.pressOnly()
    return this.#isAdmitted
  }

  async choose(row: Element): Promise<void> {
    const answer = (this.view.isAt('form') || this.view.isAt('extra')) && (await this.accounts?.take(row))
    if (!answer) return
    this.changed(this.accounts?.chosen)
    const { refusal } = answer
    // Another account may do: only who has no other is led away.
    await this.turnAway(refusal && { ...refusal, leave: refusal.leave === true && this.accounts?.hasOther === false })
  }

  /** The form's last button. The web goes straight on to its OTP; the phone first shows what is to be signed. */
  async proceed(entry: Entry): Promise<void> {
    const wish = { ...entry, account: this.accounts?.chosen?.acctId ?? '' }
    if (!this.#isAdmitted || !this.view.isAt('form') || !(await this.#passes('beforeChecks', wish))) return
    if (!this.#checkFields(wish).length && !(await this.#passes('beforeTerms', wish))) return
    const order = await this.#pending.prepare(wish, (prepared) => this.view.isOpen && this.#describe(prepared))
    if (!order || !this.view.isOpen) return
    const signOff = this.rules.signOff(order)
    const isOffered = lmobile && !isUnsigned(signOff)
    if (isOffered) this.view.offer((signOff.factor ?? usualFactor)())
    if (!isOffered || this.rules.signsAtOnce) await this.sign()
  }

  async sign(): Promise<void> {
    const { order } = this.#pending
    if (!order || (isUnsigned(this.rules.signOff(order)) && !(await this.#passes('filing', order, order)))) return
    const ending = await this.#pending.confirm(() => this.view.isOpen)
    if (ending) this.#end(ending)
  }

  /** What the customer gives at the extra step. Nothing, once they have gone back from it. */
  async atExtra<Given>(given: Promise<Given>): Promise<Given | undefined> {
    this.view.show(this.view.places.extra!.id)
    const left = new Promise<undefined>((resolve) => (this.#leaveExtra = () => resolve(undefined)))
    return Promise.race([given, left])
  }

  /** From a later step to the form, from there and from a result out. */
  back(): void {
    if (!this.view.isAt('confirm') && !this.view.isAt('extra')) return this.leave()
    this.#leaveExtra?.()
    this.#pending.drop()
    this.view.show(this.view.places.form)
  }

  leave(refusal?: string): void {
    if (!this.view.isOpen) return
    this.#pending.drop()
    if (this.rules.exit) return this.rules.exit(refusal)
    leaveRequest(this.rules)
  }

  /** Tells a refusal, if there is one, and leaves where it says so. */
  async turnAway(refusal: Refusal | undefined): Promise<void> {
    if (!refusal || !this.view.isOpen) return
    const { text, failure } = refusal
    await (failure === undefined ? refuse(text) : reportFailure('BA_COM_ERROR', failure, messageText(text)))
    if (refusal.leave) this.leave()
  }

  /** The text that refuses; false when the customer has been told of a failure. */
  async #gate(): Promise<string | false | undefined> {
    const { gate, accounts, pending } = this.rules
    if (!(await this.#learn())) return false
    const refusal = (await earlierRefusal(pending, 'load', { account: '' }))?.text ?? (await gate?.())
    if (refusal || !accounts) return refusal
    let offered = await accounts.offered()
    if (offered?.length === 0) offered = await settleAccounts(true).then(accounts.offered)
    if (!offered) return false
    if (this.view.isOpen) this.accounts?.show(offered)
    return offered.length ? accounts.unfit?.(offered) : 'POPMSG_ID_464'
  }

  /** All that the bank must say before anything can be judged. Where the line is down, one message says so. */
  async #learn(): Promise<boolean> {
    const { withoutProfile, accounts, pending } = this.rules
    // Another channel may have taken the same request meanwhile: that is told before the form is filled in, not after.
    if (pending?.at.load) gInterfaceCovidGetOrvixDetails = false
    const profile = withoutProfile ? Promise.resolve(true) : profileReady()
    const learnt = Promise.all([profile, accounts?.learn?.(profile) ?? true]).then((answers) => answers.every(Boolean))
    if (this.comesToLook) await settleAccounts(true)
    return learnt
  }

  #check(entry: Entry & OfAccount): readonly Problem[] {
    return [...this.#checkFields(entry), ...this.#checkTerms()]
  }

  #checkFields(entry: Entry & OfAccount): readonly Problem[] {
    const { accounts: { field, missing } = {}, check } = this.rules
    const isAccountMissing = missing !== undefined && !entry.account
    return [
      ...(isAccountMissing
        ? [{ code: 'BA-COM-ERROR', text: missing, fields: [`${field}_opener`], missing: true }]
        : []),
      ...(check?.(entry) ?? []),
    ]
  }

  #checkTerms(): Problem[] {
    if (this.terms?.check() !== false) return []
    const { termsRefusal: text = 'POPMSG_ID_40' } = this.rules
    return [{ code: 'BA-COM-ERROR', text, fields: [this.view.places.termsBox] }]
  }

  async #freeze(entry: Entry & OfAccount): Promise<Order | undefined> {
    const { freeze, question = (of: Order) => ['POPMSG_ID_463', this.#nameOf(of)] } = this.rules
    const order = await freeze(entry)
    if (!order || !(await this.#passes('proceed', order, order))) return undefined
    const [code, ...texts] = [question(order) ?? []].flat()
    if (code && !(await yesOrNo(code, ...texts))) return undefined
    return this.rules.complete ? this.rules.complete(order) : order
  }

  async #passes(moment: Moment, { account }: OfAccount, order?: Order): Promise<boolean> {
    const refusal = await earlierRefusal(this.rules.pending, moment, { account, order })
    await this.turnAway(refusal)
    return !refusal && this.view.isOpen
  }

  #signOff(order: Order): SignOffRules | UnsignedCall {
    const own = this.rules.signOff(order)
    if (isUnsigned(own)) return own
    const { otpPanel, otpReference } = this.view.places
    return {
      ...own,
      ids: { otpPanel: `${otpPanel}_main_div`, reference: otpReference, ...own.ids },
      otp: {
        ...own.otp,
        before: async () => (await this.#passes('otp', order, order)) && (await own.otp?.before?.()) !== false,
      },
      opened: (factor) => {
        own.opened?.(factor)
        this.view.show(this.view.places.confirm)
      },
    }
  }

  async #file(
    order: Order,
    passed: OperationAnswer<{ readonly factor?: Factor }>,
  ): Promise<OperationAnswer | UnsignedCall> {
    const own = this.rules.signOff(order)
    const wasCarried = isUnsigned(own) || (own.carried && 'factor' in passed && passed.factor === 'otp')
    if (wasCarried || !this.rules.file) return passed
    return (await this.#passes('filing', order, order)) ? this.rules.file(order, passed) : { outcome: 'given up' }
  }

  /** The profile lists the customer's requests: the next opening must not count on the old one. */
  #refresh(order: Order): void {
    gInterfaceCovidGetOrvixDetails = false
    void quietly(renewProfile)
    this.rules.refresh?.(order)
  }

  #end(ending: Ending<Order>): void {
    const { form, done, unknown } = this.view.places
    if ('reference' in ending) {
      this.#describe(ending.order, ending.reference)
      setShown('withoutNumber', !ending.reference)
      this.view.stamp()
      this.rules.done?.(ending.reply, ending.order, ending.reference)
    }
    const own = this.rules.stepAfter?.(ending)
    if (own) this.view.show(own)
    else if ('order' in ending) this.view.show(ending.outcome === 'unknown' ? unknown : done)
    else if (ending.outcome === 'refused' && ending.leave) this.leave(ending.code)
    // What the bank has refused is changed, not sent again.
    else if (!lmobile || this.view.isAt('extra') || 'reply' in ending) this.view.show(form)
  }

  #accountOf({ account }: Order): ReturnType<typeof accountFacts> {
    return this.accounts?.factsOf(account) ?? accountFacts(account)
  }

  /** Empty for a request of the customer. */
  #nameOf(order: Order): string {
    const { accountTitle, account } = this.#accountOf(order)
    return joined(accountTitle, account)
  }

  #describe(order: Order, reference = ''): void {
    this.view.describe({ ...this.#accountOf(order), reference, ...this.rules.facts?.(order) })
  }
}
