import {
  type AccountRecord,
  areBalancesTrue,
  type DebitAccount,
  type MandateService,
  passesMandateGate,
  payingAccounts,
  renewBalances,
  replaceContent,
  setShown,
} from '#core'
import { showFieldError } from '#morvane'
import { spendable } from '../accounts/own'
import { byId } from '../controls/parts'
import { Picker } from '../controls/picker'
import { availableRupees } from '../money/rupees'
import { amountAbove } from '../orders/amount'
import { settleBalance } from '../orders/debit'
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
  /** The bank has said what the accounts hold now. */
  readonly renewed?: () => void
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
  #lines: readonly Line[] = []
  /** As they are shown: no order is missing from their balances. */
  #areTrue = false
  /** The field that says how much is missing. */
  #shortAt = ''

  constructor(readonly rules: PayingAccountRules) {
    this.#list = new Picker(rules.id)
    this.#none = byId(`${rules.id}_none`)
  }

  get chosen(): DebitAccount | undefined {
    return this.#list.chosen?.account
  }

  load(): void {
    this.#list.offer(this.#read())
    if (this.#lines[0]) this.#take(this.#lines[0])
    void renewBalances({ paint: this.#paint })
  }

  /** What the bank has said since is there at once, and what it says now as soon as it comes. */
  renew(): void {
    this.#paint()
    void renewBalances({ paint: this.#paint })
  }

  readonly #paint = (): void => {
    this.#list.renew(this.#read(), ({ acctId }) => acctId)
    this.rules.renewed?.()
  }

  #read(): readonly Line[] {
    const { offered = payingAccounts } = this.rules
    const known = morvane.app.sortAccountsByDefaultAcc(false, true)
    const accounts = offered().flatMap(({ acctId }) => known.filter(({ foracid }) => foracid === acctId))
    replaceContent('ACCOUNTS', JSON.stringify(accounts))
    this.#areTrue = areBalancesTrue()
    this.#lines = accounts.map(lineOf)
    setShown(this.#none.id, !this.#lines.length)
    return this.#lines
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
    const picked = this.#list.itemOf(row)
    const mayPay = await this.#mayPay(picked, 'choice')
    // Its line is a new one if the bank has said meanwhile what it holds.
    const line = this.#lines.find(({ acctId }) => acctId === picked.acctId)
    if (mayPay && line && this.#none.isConnected) this.#take(line)
  }

  /** The chosen account, if the customer may pay from it. They have been told why not. */
  async check(): Promise<DebitAccount | undefined> {
    const line = this.#list.check()
    if (!this.#lines.length) {
      setShown(this.#none.id, false)
      showFieldError(this.#opener, this.#none.textContent ?? '')
    }
    const mayPay = line && (await this.#mayPay(line, 'check'))
    return mayPay && line.acctId === this.#list.chosen?.acctId ? this.chosen : undefined
  }

  /** Whether it has as much to spend. If not, this field says so until another account pays. */
  async covers({ from, amount }: Pick<Payment, 'from' | 'amount'>, field: string): Promise<boolean> {
    this.#forgetShort()
    await settleBalance(from.foracid, amount, this.#paint)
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

  /** What the account holds after this payment; empty where nobody knows. */
  balanceAfter(from: DebitAccount, amount: number): string {
    const { chosen } = this
    return this.#areTrue && chosen?.foracid === from.foracid ? availableRupees(chosen, amount) : ''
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
