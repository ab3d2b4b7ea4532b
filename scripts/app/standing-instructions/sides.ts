/*
 * Keeps the account, the transfer type, the payee and the purpose of a new instruction in step
 * with each other. Choosing a type fetches a fresh list of payees, and choosing an account or a
 * payee may ask whether the pair is allowed. Those early answers only warn; check asks again at
 * the submission and alone decides whether a pair is handed on. Since answers can arrive after the
 * customer has moved on, requests run through two Questions objects, and an answer that comes back
 * undefined is dropped.
 */
import { messageText, publish, say, setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { joined } from '../shared/accounts/own'
import { Picker, Questions } from '../shared/controls/kit'
import { mandateRefusal, markProblems, tell, tellProblems } from '../shared/orders/kit'
import type { Payee } from '../shared/payees/kit'
import { leaveWithoutAccounts } from '../shared/transfers/kit'
import { leaveForMenu } from './exits'
import { askPayees } from './payees'
import { accountPicker, typePicker, WordPicker } from './pickers'
import { needsNre, Residence } from './residence'
import { purposes } from './vocabulary'

/** What tells a payee from others of the name. The search finds it, too. */
const noteOn = ({ name, nick, bank, ifsc }: Payee): string => joined(nick !== name && nick, bank, ifsc)

export const payeeField = 'toaccountno_opener'
export const IntraaccountNRE = (): void => showFieldError(payeeField, messageText('POPMSG_ID_303'))

/** Who pays whom, and what for: the upper half of a new instruction's form. */
export class Sides {
  readonly account = accountPicker()
  readonly type = typePicker()
  readonly payee = new Picker<{ readonly name: string; readonly note: string; readonly payee: Payee }>('toaccountno')
  readonly purpose = new WordPicker('purposeType', 'purposetype', purposes)
  readonly #residence = new Residence()
  readonly #lists = new Questions('toaccountno')
  /**
   * Kept apart from #lists, so that a change of account withdraws a pending verdict without giving
   * up the list that is being fetched.
   */
  readonly #verdicts = new Questions('toaccountno')

  async start(): Promise<void> {
    // With no account chosen there is nothing to pay from, so the page is left. Otherwise the kind
    // of account is learned beside the list, not after it.
    const account = this.account.chosen?.cardNb
    if (account) await Promise.all([this.#residence.learn(account), this.listPayees(true)])
    else await leaveWithoutAccounts(() => leaveForMenu('CreateSI'))
  }

  /** An account that the customer may not pay from leaves the earlier choice as it is. */
  async pickAccount(row: Element): Promise<void> {
    const { cardNb } = this.account.itemOf(row)
    // Asked before the row is taken; once take has run, the earlier choice would be gone.
    const refusal = mandateRefusal(cardNb)
    if (refusal) {
      await tell(refusal)
      return
    }
    this.account.take(row)
    showFieldError(payeeField, '')
    this.#verdicts.withdraw()
    // learn resolves to nothing, so the true is what tells a finished question from a dropped one.
    // A payee within the bank is not judged again here; check does that at the submission.
    const isLatest = await this.#verdicts.askBeside(() => this.#residence.learn(cardNb).then(() => true))
    if (isLatest && this.#isOther) await this.#warn()
  }

  pickType(row: Element): Promise<void> {
    this.type.take(row)
    return this.listPayees()
  }

  pickPayee(row: Element): Promise<void> {
    this.payee.take(row)
    return this.#payeeTaken()
  }

  pickPurpose(row: Element): void {
    this.purpose.take(row)
    this.#showPurpose()
  }

  /** Whoever has no payee at this bank begins with those of other banks. */
  async listPayees(isOpening = false): Promise<void> {
    // Held for the whole run, because the customer can change the type while the answers are on
    // their way.
    const isOther = this.#isOther
    this.#showPurpose()
    this.payee.wait()
    // Comes after wait, so that the shown name and TOACCOUNT follow what the picker holds now.
    this.#mirrorPayee()
    this.#verdicts.withdraw()
    const answers = await this.#lists.askBeside(() =>
      Promise.all([askPayees(isOther), this.#residence.learnPayees(isOther ? 'other' : 'same')]),
    )
    if (!answers) return
    // Only the first answer is looked at. If the registered details did not arrive, the notes fall
    // back on the payee from the list, and for other banks the residence check fetches them again.
    const [{ status, payees }] = answers
    if (status !== 'success') {
      this.payee.fail()
      await say('BA_COM_ERROR', messageText('POPMSG_ID_308'))
      return
    }
    const lines = payees.map((payee) => ({
      name: `${payee.name} - ${payee.account}`,
      note: noteOn(this.#residence.registered(payee) ?? payee),
      payee,
    }))
    this.payee.show(lines)
    if (lines.length) return
    // The second call leaves isOpening false, so an empty list for other banks ends in the message
    // below and not in another round.
    if (isOpening) {
      this.type.chooseTerm('Inter Bank')
      return this.listPayees()
    }
    await markProblems([
      { code: 'BA-COM-ERROR', text: isOther ? 'POPMSG_ID_171' : 'POPMSG_ID_221', fields: [payeeField] },
    ])
  }

  /** The pair, if the one may pay the other. The customer has been told why not. */
  async check(): Promise<{ readonly account: string; readonly payee: Payee } | undefined> {
    const account = this.account.check()?.cardNb
    // The payee is checked only once the account has passed, so one missing choice is reported at
    // a time.
    const payee = account ? this.payee.check()?.payee : undefined
    if (!account || !payee) return undefined
    // The wrapping object separates two cases: a verdict without a refusal allows the pair, while
    // no verdict at all means that the question was dropped, and then no pair is returned either.
    const verdict = await this.#verdicts.ask(async () => ({
      refusal: mandateRefusal(account) ?? (await this.#residence.refusal(account, payee, 'submission')),
    }))
    const { refusal } = verdict ?? {}
    if (!refusal) return verdict && { account, payee }
    // Compared by text, because the refusal at the submission can be a copy of needsNre under
    // another code. Only this refusal marks the payee field.
    await tellProblems([{ ...refusal, ...(refusal.text === needsNre.text && { fields: [payeeField] }) }])
    return undefined
  }

  get #isOther(): boolean {
    return this.type.chosen?.term === 'Inter Bank'
  }

  #payeeTaken(): Promise<void> {
    this.#mirrorPayee()
    return this.#warn()
  }

  #mirrorPayee(): void {
    const payee = this.payee.chosen?.payee
    setText('payeename', payee?.name ?? '')
    publish({ TOACCOUNT: payee?.account ?? '' })
  }

  /** Tells at once that a pair will be refused. What the bank cannot say now is asked again at the submission. */
  async #warn(): Promise<void> {
    const [account, payee] = [this.account.chosen?.cardNb, this.payee.chosen?.payee]
    if (!account || !payee) return
    const refusal = await this.#verdicts.askBeside(() => this.#residence.refusal(account, payee, 'choice'))
    // Compared by identity: at the moment of choice the residence check returns needsNre itself.
    // Any other refusal stays silent until the submission.
    if (refusal === needsNre) IntraaccountNRE()
  }

  #showPurpose(): void {
    setShown('purposetype_row_main_div', this.#isOther)
    // The field for a reason needs both conditions, since 'Others' can still be chosen while the
    // purpose row is hidden.
    setShown('fgp_Otherreason_Form_main', this.#isOther && this.purpose.chosen?.term === 'Others')
  }
}
