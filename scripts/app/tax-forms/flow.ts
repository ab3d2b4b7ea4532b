import {
  literal,
  refuse,
  say,
  setShown,
  setText,
  signOutUnknown,
  type SignOffRules,
  usualFactor,
  whileBusy,
} from '#core'
import { judgeCase } from '../shared/cases/case'
import { rupees } from '../shared/money/rupees'
import { signedAsGate } from '../shared/requests/gate'
import { type Ending, isHeldBack, PendingOrder, type Problem, tell, tellProblems } from '../shared/orders/kit'
import { RequestView } from '../shared/requests/view'
import { backToServices } from '../shared/service-menu/kit'
import { type Declaration, depositIncome, validateBasics, validateIncomes, validateScreen } from './declaration'
import { DepositChoice } from './deposit-choice'
import { Filing } from './filing'
import { FormFields } from './form-fields'
import { formFor, formPages, places, unlinkedStep } from './forms'
import { customerStatus, type Denial, form15GHamtCall, loadDeposits, type Offer } from './look-ups'

/** The deposit that was opened a moment ago and leads here. It does so once. */
function takeNewDeposit(): string | undefined {
  const { isOpenDeposit, accNo } = newDepositInfo
  const isPending = newDepositInfofalse
  newDepositInfofalse = false
  return isPending && isOpenDeposit ? accNo : undefined
}

/** Where the catalogue has no message of its own for a limit, a general one names it. */
function inWords(problem: Problem): Problem {
  const limit = /^FORM15GH_AMT_EXCEED(.+)/.exec(problem.code)?.[1]
  return limit && !morvane.data.messages?.[problem.code] ? { code: 'FORM15GH_AMT_EXCEED', detail: limit } : problem
}

/** One opening of Form 15G or 15H: the deposits, the form, its sign-off, and its way into the bank. */
export class TaxForm {
  readonly #form = formFor(gCustomerContext.age)
  readonly #pages = formPages(this.#form, lmobile)
  readonly #view = new RequestView(places)
  readonly deposits = new DepositChoice()
  readonly fields = new FormFields(this.#form)
  readonly #pending = new PendingOrder<Declaration, Filing>({
    check: (declaration) => validateScreen(declaration, this.#limit).map(inWords),
    freeze: (declaration) => new Filing(declaration),
    signOff: () => this.#signOff(),
    afterSignOff: (filing) => filing.sendFormDetails(),
    judge: judgeCase({ code: 'BA-COM-ERROR' }),
    // A case without its form counts for nothing: only this list tells.
    whereabouts: () => ({ screen: 'UIUX_ViewSubmittedForm15G15H' }),
    // The profile lists the customer's requests.
    refresh: () => void (gInterfaceCovidGetOrvixDetails = false),
  })
  #offer: Offer | undefined
  #limit: string | undefined
  #page = 0
  #unlinked: { readonly filing: Filing; readonly caseNumber: string } | undefined

  async open(): Promise<void> {
    const opened = takeNewDeposit()
    const [offer, limit] = await whileBusy(() => Promise.all([loadDeposits(), form15GHamtCall()]))
    if (!this.#view.isOpen) return
    if ('code' in offer) return this.#turnAway(offer)
    this.#offer = offer
    this.#limit = limit || undefined
    this.deposits.show(offer.deposits)
    if (limit === false) await refuse('SI_AC_GENERIC_ERROR')
    if (opened) await this.#nextPageForm15G15H(opened)
  }

  /** The bank may not list a new recurring deposit yet. */
  async #nextPageForm15G15H(account: string): Promise<void> {
    await this.deposits.tick(account)
    await this.proceed(account.startsWith('4') ? [account] : this.deposits.accounts)
  }

  async proceed(accounts = this.deposits.accounts): Promise<void> {
    const offer = this.#offer
    if (!offer || !this.#view.isAt('form')) return
    if (!accounts.length) return tellProblems([{ code: 'FORM15G15H_SELECT_ACC', fields: ['depositsAwaited'] }])
    const status = this.#form.name === '15G' ? await whileBusy(() => customerStatus(offer.entityType)) : undefined
    if (!this.#view.isAt('form')) return
    if (status) this.fields.showStatus(status)
    this.fields.showAccounts(accounts)
    this.turnTo(0)
  }

  turnTo(page: number): void {
    this.#page = page
    this.#pages.forEach((id, at) => setShown(id, at === page))
    this.#view.show(places.extra.id)
    window.scrollTo(0, 0)
  }

  /** The phone checks a page before it shows the next. */
  next(from: 0 | 1): void {
    const problems = [validateBasics, validateIncomes][from]!(this.fields.read())
    if (!isHeldBack(problems)) this.turnTo(from + 1)
  }

  /** The site goes straight on to its OTP; the phone first shows what is to be signed. */
  async submit(): Promise<void> {
    if (!this.#view.isAt('extra')) return
    const filing = await this.#pending.prepare(this.fields.read(), (one) => this.#view.isOpen && this.#describe(one))
    if (!filing || !this.#view.isOpen) return
    if (lmobile) this.#view.offer(usualFactor())
    else await this.sign()
  }

  async sign(): Promise<void> {
    const ending = await this.#pending.confirm()
    if (ending) await this.#end(ending)
  }

  /** Whoever has left meanwhile still gets the form attached to its case, and reads how it went. */
  async link(): Promise<void> {
    if (!this.#unlinked) return
    const { filing, caseNumber } = this.#unlinked
    this.#unlinked = undefined
    const refusal = await filing.updateDigiDocumentDetails(caseNumber)
    if (!this.#view.isOpen) return void (refusal ? say('FORM15GH_UNLINKED', caseNumber) : say('DONE-MEANWHILE'))
    this.#describe(filing, caseNumber)
    this.#view.stamp()
    setText('form_submit_success_msg', literal(`LIT_FORM_${this.#form.name}_SUBMITTED`))
    this.#view.show(refusal ? unlinkedStep : this.#view.places.done)
    if (!refusal) return morvane.app.storeContent('REF_ID', caseNumber)
    this.#unlinked = { filing, caseNumber }
    await say('BA_COM_ERROR', refusal)
  }

  /** From the sign-off to the form, through its pages to the deposits, from anywhere else out. */
  back(): void {
    this.#pending.drop()
    if (this.#view.isAt('confirm')) this.turnTo(this.#page)
    else if (!this.#view.isAt('extra')) this.leave()
    else if (this.#page > 0) this.turnTo(this.#page - 1)
    else this.#view.show(places.form)
  }

  leave(): void {
    if (!this.#view.isOpen) return
    this.#pending.drop()
    backToServices('Form15G15H')
  }

  async #turnAway(denial: Denial): Promise<void> {
    if (signOutUnknown(denial.errors ?? [])) return
    await tell(denial)
    this.leave()
  }

  #signOff(): SignOffRules {
    const { otpPanel, otpReference, confirm } = this.#view.places
    const ids = { otpPanel: `${otpPanel}_main_div`, reference: otpReference }
    return { ...signedAsGate('getForm15GHRequest'), ids, opened: () => this.#view.show(confirm) }
  }

  async #end(ending: Ending<Filing>): Promise<void> {
    if ('reference' in ending) {
      this.#unlinked = { filing: ending.order, caseNumber: ending.reference }
      await this.link()
    } else if (ending.outcome === 'unknown') this.#view.show(this.#view.places.unknown)
    else if (this.#view.isAt('confirm') && (!lmobile || 'reply' in ending)) this.turnTo(0)
  }

  #describe({ declaration }: Filing, reference = ''): void {
    const { form, values, incomes } = declaration
    this.#view.describe({
      reference,
      form: literal(`LIT_FORM_${form.name}_HEADING`),
      name: values.name ?? '',
      pan: values.pan ?? '',
      year: values.prev_year ?? '',
      deposits: incomes.map(({ account }) => account).join(', '),
      income: rupees(depositIncome(declaration)),
    })
  }
}
