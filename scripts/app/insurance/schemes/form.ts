import {
  type AccountRecord,
  messageText,
  openInBrowser,
  publish,
  readPaise,
  renewBalances,
  settleAccounts,
  say,
  setShown,
  setText,
} from '#core'
import { showFieldError } from '#morvane'
import { Picker, Questions, showAwaited } from '../../shared/controls/kit'
import { askAccountType } from '../../shared/deposits/product-match'
import { accountNote, ownAccount, spendable } from '../../shared/accounts/own'
import { availableRupees } from '../../shared/money/rupees'
import { askNomineeRecord, askRelations } from '../../shared/nominee/kit'
import { settleBalance } from '../../shared/orders/debit'
import { markProblems, tell, tellProblems } from '../../shared/orders/kit'
import { restrictionOf } from '../../shared/transfers/debit-checks'
import { askPremium, eligibleAccounts } from './application'
import type { Premium, SchemeRules } from './contract'
import { isMinor, nomineeFields, recordedNominee, type TypedNominee } from './nominee'
import { fillNominee, showMinor, typedNominee } from './nominee-fields'
import { shownRupees } from './view'

export interface Entry {
  readonly account: AccountRecord
  readonly premium: Premium
  readonly typed: TypedNominee
}
interface Line {
  readonly acctId: string
  readonly note: string
  readonly account: AccountRecord
}
const linesOf = (accounts: readonly AccountRecord[]): Line[] =>
  accounts.map((account) => ({ acctId: account.acctId, note: accountNote(account), account }))
const premiumPlace = 'premiumDetails'

/**
 * The premium, the account that pays it, and the nominee: the one recorded for that account, unless the customer has
 * entered anything themselves.
 */
export class SchemeForm {
  readonly #accounts = new Picker<Line>('AccNo')
  readonly #premiumQuestions = new Questions(premiumPlace)
  readonly #accountQuestions = new Questions('AccNo')
  #premium: Premium | undefined
  /** The chosen account, once the bank has answered all that was asked about it. */
  #account: AccountRecord | undefined
  /** The nominee as the form was last filled in for the customer. */
  #recorded = typedNominee()
  /** Whom the customer has named for a child, by the child's name: another account may have another nominee. */
  readonly #appointees = new Map<string, Partial<TypedNominee>>()

  constructor(
    readonly rules: SchemeRules,
    readonly leave: () => void,
  ) {}

  get recorded(): TypedNominee {
    return this.#recorded
  }

  async load(): Promise<void> {
    if (!eligibleAccounts().length) await settleAccounts(true)
    if (!this.#accountQuestions.isOnShow) return
    const accounts = linesOf(eligibleAccounts())
    if (!accounts.length) return tell({ code: 'BA-COM-ERROR', text: 'PMJJBYERR_NOACC' }).then(this.leave)
    this.#accounts.show(accounts)
    void renewBalances({
      paint: () => {
        this.#accounts.renew(linesOf(eligibleAccounts()), ({ acctId }) => acctId)
        this.#showBalance(this.#accounts.chosen?.account)
      },
    })
    await this.loadPremium()
  }

  async loadPremium(): Promise<void> {
    showAwaited(premiumPlace, 'waiting')
    const premium = await this.#premiumQuestions.askBeside(() => askPremium(this.rules))
    if (premium === undefined) return
    showAwaited(premiumPlace, typeof premium === 'string' ? 'failed' : 'ready')
    if (typeof premium === 'string') return void say('BA_COM_ERROR', premium)
    this.#premium = premium
    setText('premiumAmt', shownRupees(premium.premium))
    setShown('productFeatures', premium.featureLink !== '')
  }

  openFeatures = (): void => void openInBrowser(this.#premium?.featureLink ?? '')
  openAccounts = (): void => this.#accounts.open()

  async pick(row: Element): Promise<void> {
    const { account } = this.#accounts.take(row)
    this.#account = undefined
    this.#prefillFieldValues({})
    this.#showBalance(account)
    publish({ DBTAccBalance: String(account.avlBal) })
    // A premium has no account on the other side: the type that the bank names forbids nothing.
    void askAccountType(account.acctId)
    const checked = await this.#accountQuestions.ask(async () => ({
      restriction: await restrictionOf('TransferOwn', account.acctId, false),
    }))
    if (!checked) return
    // Where the bank could not say, it refuses the order itself.
    if (!checked.restriction || checked.restriction.isFailure) return this.#getOwnDtls(account)
    this.#accounts.choose(undefined)
    this.#showBalance(undefined)
    await tell(checked.restriction)
  }

  /** Whether the chosen account can pay a known premium. The customer is told what is lacking. */
  async payment(): Promise<Omit<Entry, 'typed'> | undefined> {
    const [account, premium] = [this.#account, this.#premium]
    if (!this.#accounts.check()) return undefined
    if (!premium) void tell({ code: 'BA-COM-ERROR', text: 'SCHEME_NO_PREMIUM' })
    else if (account && (await this.#coversPremium(account, tellProblems)) && account === this.#account)
      // With what it holds now.
      return { account: ownAccount(account.acctId) ?? account, premium }
    return undefined
  }

  /** The date of birth has been set. */
  checkBirthday(): void {
    const { born } = typedNominee()
    const minor = isMinor(born)
    showMinor(minor)
    if (!born || minor !== undefined) return
    showFieldError(nomineeFields.born, messageText('PMJJBYERR_DOB'))
  }

  /** The account may be debited: on to its nominee. */
  async #getOwnDtls(account: AccountRecord): Promise<void> {
    this.#account = account
    if (!(await this.#coversPremium(account)) || account.acctId !== this.#accounts.chosen?.acctId || this.#isTyped())
      return
    const { acctId } = account
    const found = await this.#accountQuestions.ask(async () => {
      const recorded = await askNomineeRecord(acctId, /^[34]/.test(acctId) ? '' : '0')
      const isThere = recorded !== 'none' && 'record' in recorded
      return isThere ? recordedNominee(this.rules, recorded.record, await askRelations()) : recorded
    })
    if (!found) return
    if (found === 'none') await tell({ code: 'BA_COM_ERROR', text: 'MSG_NOM_NOT_AVAILABLE_PMJJBY' })
    else if ('failure' in found) await say('BA_COM_ERROR', found.failure)
    else this.#prefillFieldValues(found)
  }

  /** If not, the account's field says so: another may do. */
  async #coversPremium({ acctId }: AccountRecord, show = markProblems): Promise<boolean> {
    const premium = readPaise(this.#premium?.premium) ?? 0
    await settleBalance(acctId, premium, () => this.#showBalance(ownAccount(acctId)))
    if (!this.#accountQuestions.isOnShow) return false
    const isShort = premium > spendable(acctId)
    showFieldError('AccNo_opener', '')
    if (isShort) void show([{ code: 'BA_COM_ERROR', text: 'POPMSG_Bal_Insuff', fields: ['AccNo_opener'] }])
    return !isShort
  }

  /** Something of the nominee is the customer's own. An appointee goes with their nominee. */
  #isTyped(): boolean {
    const typed = typedNominee()
    const own = ['name', 'born', 'relation', 'address'] as const
    return own.some((field) => typed[field] && typed[field] !== this.#recorded[field])
  }

  /** All or nothing: a nominee who is half typed and half recorded would be nobody. */
  #prefillFieldValues(nominee: Partial<TypedNominee>): void {
    if (this.#isTyped()) return
    const { name, appointeeName, appointeeRelation } = typedNominee()
    this.#appointees.set(name, { appointeeName, appointeeRelation })
    fillNominee({ ...this.#appointees.get(nominee.name ?? ''), ...nominee })
    this.#recorded = typedNominee()
    this.checkBirthday()
  }

  #showBalance(account: AccountRecord | undefined): void {
    const balance = account ? availableRupees(account) : ''
    setShown('fgp_avlBal_main', balance !== '')
    setText('avlBalance', balance)
  }
}
