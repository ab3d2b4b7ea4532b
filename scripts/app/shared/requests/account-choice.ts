import { type AccountRecord, areAccountsKnown, passesMandateGate, settleAccounts } from '#core'
import { accountFacts, noteOn, ownAccount } from '../accounts/own'
import { Picker, Questions } from '../controls/kit'
import type { AccountRules, Refusal } from './contract'

type Line = AccountRecord & { readonly AccNo: string; readonly note: string }

/** Who has no other account can do nothing here, and is led away before they fill anything in. */
export const unfitAccount = (text: string): Refusal => ({ text, leave: true })

/** The account of a request. It counts as chosen only once every check has passed. */
export class AccountChoice {
  readonly #picker: Picker<Line>
  readonly #questions: Questions
  #lines: readonly Line[] = []
  #chosen: AccountRecord | undefined

  constructor(
    field: string,
    private readonly rules: Omit<AccountRules, 'offered'>,
    private readonly earlier?: (account: string) => Promise<Refusal | undefined>,
  ) {
    this.#picker = new Picker(field)
    this.#questions = new Questions(field)
    this.#picker.wait()
  }

  get chosen(): AccountRecord | undefined {
    return this.#chosen
  }

  get hasOther(): boolean {
    return this.#lines.length > 1
  }

  show(accounts: readonly AccountRecord[]): void {
    this.#lines = accounts.map((account) => ({ ...account, ...this.#named(account) }))
    this.#picker.offer(this.#lines)
  }

  /** Begins with the account of that number, else with the first. Only for a question: it changes nothing. */
  preset(number?: string): void {
    const line = this.#lines.find(({ acctId }) => acctId === number) ?? this.#lines[0]
    this.#picker.choose((this.#chosen = line))
  }

  /** Whether a mandate holder may use the account that may have been preset. A refusal has been told. */
  async allowsPreset(toldIn = this.rules.mandateToldIn): Promise<boolean> {
    const { mandate } = this.rules
    const account = this.#chosen
    if (!mandate || !account) return true
    return (await this.#questions.ask(() => passesMandateGate(mandate, account.acctId, toldIn))) === true
  }

  clear(): void {
    this.#chosen = undefined
    this.#picker.choose(undefined)
  }

  open(): void {
    this.#picker.open()
  }

  pressOnly(): void {
    this.#picker.pressOnly()
  }

  /** How a summary names the account of an order: as its list does. */
  factsOf(number: string): ReturnType<typeof accountFacts> {
    const chosen = this.#chosen
    if (!this.rules.names || chosen?.acctId !== number) return accountFacts(number)
    const { AccNo: account, note: accountTitle } = this.#named(chosen)
    return { account, accountTitle }
  }

  #named(account: AccountRecord): Pick<Line, 'AccNo' | 'note'> {
    const { acctId, note } = this.rules.names?.(account) ?? { acctId: account.acctId, note: noteOn(account) }
    return { AccNo: acctId, note }
  }

  /** Nothing comes back while the earlier choice stands, or when a later one has been made. */
  async take(row: Element): Promise<{ readonly refusal: Refusal | undefined } | undefined> {
    const line = this.#picker.itemOf(row)
    const { mandate, mandateToldIn } = this.rules
    if (mandate && !(await this.#questions.ask(() => passesMandateGate(mandate, line.acctId, mandateToldIn))))
      return undefined
    this.#chosen = undefined
    this.#picker.choose(line)
    const answer = await this.#questions.ask(async () => {
      const [earlier, own] = await Promise.all([this.earlier?.(line.acctId), this.#refusalOf(line)])
      // The bank may refuse the account for the very request that is still open.
      return { account: ownAccount(line.acctId) ?? line, refusal: earlier ?? own }
    })
    if (answer?.refusal) this.#picker.choose(undefined)
    else if (answer) this.#chosen = answer.account
    return answer
  }

  /** A state that would refuse the account is asked for anew: a branch may have changed it. */
  async #refusalOf(line: Line): Promise<Refusal | undefined> {
    const refused = (): Refusal | undefined | Promise<Refusal | undefined> =>
      this.rules.refusal?.(ownAccount(line.acctId) ?? line)
    const refusal = refused()
    if (!refusal || refusal instanceof Promise) return refusal
    await settleAccounts(true)
    return areAccountsKnown() ? refused() : undefined
  }
}
