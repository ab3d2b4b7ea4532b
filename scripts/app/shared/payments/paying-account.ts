import {
  type AccountRecord,
  areBalancesStale,
  type DebitAccount,
  type MandateService,
  passesMandateGate,
  payingAccounts,
  replaceContent,
  setShown,
} from '#core'
import { showFieldError } from '#morvane'
import { spendable } from '../accounts/own'
import { byId } from '../controls/parts'
import { Picker } from '../controls/picker'
import { availableRupees } from '../money/rupees'
import { amountAbove } from '../orders/amount'
import { debitAccounts, doubtsBalance } from '../orders/debit'
import { tellProblems } from '../orders/notice'
import { debitNote } from '../transfers/debit-side'
import type { Payment } from './contract'

export interface PayingAccountRules {
  /** Of the page's `PayingAccount`. */
  readonly id: string
  /** What a mandate holder must be allowed to do with the account. */
  readonly service: MandateService
  /** The messages that carry their refusal, at the choice and when they go on, where it is not the usual error. */
  readonly refusedIn?: { readonly choice?: string; readonly check?: string }
  /** Which accounts are offered, in their order. Usually savings accounts, then current ones. */
  readonly offered?: () => readonly AccountRecord[]
  /** Mirrors each choice into the screen's keys. */
  readonly taken?: (account: DebitAccount) => void
}
interface Line {
  readonly acctId: string
  readonly AccNo: string
  readonly avlBal: string
  readonly account: DebitAccount
}

/** The account that pays, picked from a list: the first to begin with. */
export class PayingAccount {
  readonly #list: Picker<Line>
  readonly #none: HTMLElement
  #first: Line | undefined
  #areStale = false
  /** The field that says how much is missing. */
  #shortAt = ''

  constructor(readonly rules: PayingAccountRules) {
    this.#list = new Picker(rules.id)
    this.#none = byId(`${rules.id}_none`)
  }

  get chosen(): DebitAccount | undefined {
    return this.#list.chosen?.account
  }

  /** Also to show what the accounts hold now: the choice stays. */
  async load(): Promise<void> {
    const fetched = await debitAccounts(false, true)
    if (!this.#none.isConnected) return
    const { offered = payingAccounts } = this.rules
    const accounts = offered().flatMap(({ acctId }) => fetched.filter(({ foracid }) => foracid === acctId))
    replaceContent('ACCOUNTS', JSON.stringify(accounts))
    this.#areStale = areBalancesStale()
    const lines = accounts.map(lineOf)
    const { chosen } = this
    this.#first = lines[0]
    this.#list.show(lines)
    setShown(this.#none.id, !lines.length)
    const line = lines.find(({ acctId }) => acctId === chosen?.foracid) ?? this.#first
    if (line) this.#take(line)
  }

  reset(): void {
    if (this.#first) this.#take(this.#first)
  }

  /** No account is chosen. */
  clear(): void {
    this.#list.choose(undefined)
  }

  open(): void {
    this.#list.open()
  }

  /** An account that the customer may not use leaves the earlier choice as it is. */
  async pick(row: Element): Promise<void> {
    const line = this.#list.itemOf(row)
    if ((await this.#mayPay(line, 'choice')) && this.#none.isConnected) this.#take(line)
  }

  /** The chosen account, if the customer may pay from it. They have been told why not. */
  async check(): Promise<DebitAccount | undefined> {
    const line = this.#list.check()
    if (!this.#first) {
      setShown(this.#none.id, false)
      showFieldError(this.#opener, this.#none.textContent ?? '')
    }
    const mayPay = line && (await this.#mayPay(line, 'check'))
    return mayPay && line === this.#list.chosen ? line.account : undefined
  }

  /** Whether it has as much to spend. If not, this field says so until another account pays. */
  async covers({ from, amount }: Pick<Payment, 'from' | 'amount'>, field: string): Promise<boolean> {
    this.#forgetShort()
    if (doubtsBalance(from.foracid, amount)) await this.load()
    if (!this.#none.isConnected) return false
    const problems = amountAbove(spendable(from.foracid), amount, field)
    if (problems.length) this.#shortAt = field
    if (problems.length) await tellProblems(problems)
    return !problems.length
  }

  #forgetShort(): void {
    showFieldError(this.#shortAt, '')
    this.#shortAt = ''
  }

  get #opener(): string {
    return `${this.rules.id}_opener`
  }

  /**
   * What the account holds after this payment. Empty where nobody knows, where an earlier order may be missing from its
   * balance, or where that was fetched anew.
   */
  balanceAfter(from: DebitAccount, amount: number): string {
    const isKnown = !this.#areStale && from === this.chosen
    return isKnown ? availableRupees(from, amount) : ''
  }

  #mayPay({ acctId }: Line, moment: 'choice' | 'check'): Promise<boolean> {
    return passesMandateGate(this.rules.service, acctId, this.rules.refusedIn?.[moment])
  }

  #take(line: Line): void {
    this.#forgetShort()
    this.#list.choose(line)
    this.rules.taken?.(line.account)
  }
}

const lineOf = (account: DebitAccount): Line => ({
  acctId: account.foracid,
  AccNo: account.foracid,
  avlBal: debitNote(account),
  account,
})
