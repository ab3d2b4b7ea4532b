import { type AccountRecord, passesMandateGate, renewBalances } from '#core'
import { ownAccount, withNotes } from '../accounts/own'
import { Picker, Questions } from '../controls/kit'
import type { AccountRules, Refusal } from './contract'

type Line = AccountRecord & { readonly AccNo: string; readonly note: string }

/** The account of a request. It counts as chosen only once every check has passed. */
export class AccountChoice {
  readonly #picker: Picker<Line>
  readonly #questions: Questions
  #chosen: AccountRecord | undefined
  #hasOther = false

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
    return this.#hasOther
  }

  /** `preset`: the number of the account that is chosen from the start, if not the first. */
  show(accounts: readonly AccountRecord[], preset?: string): void {
    const lines = withNotes(accounts).map((account) => ({ ...account, AccNo: account.acctId }))
    this.#picker.show(lines)
    this.#hasOther = lines.length > 1
    if (!this.rules.preset) return
    const line = lines.find(({ acctId }) => acctId === preset) ?? lines[0]
    this.#picker.choose((this.#chosen = line))
  }

  /** Whether a mandate holder may use the account that may have been chosen for them. A refusal has been told. */
  async allowsPreset(toldIn = this.rules.mandateToldIn): Promise<boolean> {
    const { preset, mandate } = this.rules
    const account = this.#chosen
    if (!preset || !mandate || !account) return true
    return (await this.#questions.ask(() => passesMandateGate(mandate, account.acctId, toldIn))) === true
  }

  open(): void {
    this.#picker.open()
  }

  /** Unless it is chosen anyway. */
  pressOnly(): void {
    if (!this.rules.preset) this.#picker.pressOnly()
  }

  /** Nothing comes back while the earlier choice stands, or when a later one has been made. */
  async take(row: Element): Promise<{ readonly refusal: Refusal | undefined } | undefined> {
    const line = this.#picker.itemOf(row)
    const { mandate, mandateToldIn, refusal } = this.rules
    if (mandate && !(await this.#questions.ask(() => passesMandateGate(mandate, line.acctId, mandateToldIn))))
      return undefined
    this.#chosen = undefined
    this.#picker.choose(line)
    const answer = await this.#questions.ask(async () => {
      if (refusal) await renewBalances()
      const account = ownAccount(line.acctId) ?? line
      const [earlier, own] = await Promise.all([this.earlier?.(account.acctId), refusal?.(account)])
      // The bank may refuse the account for the very request that is still open.
      return { account, refusal: earlier ?? own }
    })
    if (answer?.refusal) this.#picker.choose(undefined)
    else if (answer) this.#chosen = answer.account
    return answer
  }
}
