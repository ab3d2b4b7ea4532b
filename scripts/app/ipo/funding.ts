import { type AccountRecord, payingAccounts, whileBusy } from '#core'
import { accountNote } from '../shared/accounts/own'
import { Picker, Questions } from '../shared/controls/kit'
import { type Notice, tell, tellUnanswered } from '../shared/orders/kit'
import { restrictionOf } from '../shared/transfers/debit-checks'

/** What speaks against an account. After a failure nobody knows: the account stays, and is asked about again. */
export type Objection = Notice & { readonly isFailure?: boolean }
type Check = (account: AccountRecord) => Promise<Objection | undefined>

export const notRegular: Notice = { code: 'BA_COM_INFO', text: 'POPMSG_ID_500' }
export const restriction: Check = ({ acctId }) => restrictionOf('NEFT', acctId, false)

interface Line {
  readonly AccNb: string
  readonly balance: string
  readonly account: AccountRecord
}
const lineOf = (account: AccountRecord): Line => ({ AccNb: account.acctId, balance: accountNote(account), account })

/** The account in which the money for shares is blocked. Only one that has passed its check goes on. */
export class Funding {
  readonly picker = new Picker<Line>('AccNo')
  readonly #questions = new Questions('AccNo')
  #lines: readonly Line[] = []
  #asked: { readonly account: string; readonly verdict: Promise<boolean> } | undefined

  constructor(private readonly check: Check) {}

  get account(): AccountRecord | undefined {
    return this.picker.chosen?.account
  }

  getAccounts(): void {
    this.picker.offer((this.#lines = payingAccounts().map(lineOf)))
    this.preset()
  }

  /** Shows what the accounts hold now. */
  renew(): void {
    this.picker.renew((this.#lines = payingAccounts().map(lineOf)), ({ AccNb }) => AccNb)
  }

  /** Unchecked. For a number that is not the customer's none is chosen, unless they have but one. */
  preset(number = ''): void {
    const only = this.#lines.length === 1 ? this.#lines[0] : undefined
    this.picker.preset(only ?? this.#lines.find(({ AccNb }) => AccNb === number))
  }

  take(row: Element): void {
    this.picker.take(row)
    void this.look()
  }

  isCleared(): Promise<boolean> {
    return whileBusy(() => this.look())
  }

  /**
   * The customer goes on with the form: whoever leaves it awaits `isCleared`. What the bank is being asked, or has
   * nothing against, is not asked again.
   */
  async look(): Promise<boolean> {
    const { account } = this
    if (account && account.acctId !== this.#asked?.account)
      this.#asked = { account: account.acctId, verdict: this.#clears(account) }
    return account !== undefined && this.#asked!.verdict
  }

  async #clears(account: AccountRecord): Promise<boolean> {
    const answer = await this.#questions.askBeside(async () => ({ objection: await this.check(account) }))
    if (!answer?.objection) return answer !== undefined
    this.#asked = undefined
    if (account.acctId === this.account?.acctId) await this.#object(answer.objection)
    return false
  }

  #object(objection: Objection): Promise<unknown> {
    if (objection.isFailure) return tellUnanswered(objection)
    this.picker.choose(undefined)
    return tell(objection)
  }
}
