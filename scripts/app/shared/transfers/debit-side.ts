import {
  accountTitle,
  areBalancesTrue,
  type DebitAccount,
  type Deck,
  literal,
  type Paise,
  publish,
  renewBalances,
  startDeck,
} from '#core'
import { answeredSoon, showFieldError } from '#morvane'
import { holderName, joined, noteOf, ownAccount } from '../accounts/own'
import { Picker } from '../controls/picker'
import { Questions } from '../controls/questions'
import { availableRupees } from '../money/rupees'
import { mandateRefusal } from '../orders/debit'
import { tell, tellUnanswered } from '../orders/notice'
import { brokenResidence } from '../payees/checks'
import type { ProductTypes } from '../payees/product-types'
import type { TransferRules } from './contract'
import { restrictionOf } from './debit-checks'
import { typedFields } from './typed-fields'

const cards = 'fgp_fromacc_list_ul'
const kindOf = ({ acctTp }: Pick<DebitAccount, 'acctTp'>): string =>
  literal(acctTp === 'SA' ? 'LIT_SAVINGS_ACCOUNT' : 'LIT_CURRENT_ACCOUNT')
/** What tells the account from the others of a list. */
export function titleOf(account: DebitAccount): string {
  const own = ownAccount(account.foracid)
  return own ? accountTitle(own) : kindOf(account)
}
/** The same where money is to leave it: a blocked one says so. */
const payerTitle = (account: DebitAccount): string => noteOf(account.foracid) || titleOf(account)
/** With what it has to spend, below its number in a list. */
export const debitNote = (account: DebitAccount): string => joined(payerTitle(account), availableRupees(account))

interface Line {
  readonly AccNb: string
  readonly AccNote: string
}
const lineOf = (account: DebitAccount): Line => ({ AccNb: account.foracid, AccNote: debitNote(account) })

interface Surroundings {
  readonly rules: () => Pick<TransferRules, 'debit' | 'restriction' | 'restrictionAsync'>
  readonly types: ProductTypes
  readonly creditAccount: () => string | undefined
  /** Another account pays. */
  readonly taken: () => void
  /** The bank has said anew what the accounts hold. */
  readonly renewed: () => void
}

/** Which account pays: the card in view on the phone, a line of a list on the web. */
export class DebitSide {
  /** The one whose details led here comes first, else the default account. */
  accounts: readonly DebitAccount[] = []
  /** As they are shown: no order is missing from them. */
  #areTrue = false
  /** While the bank is asked about the account: whether it has anything against it, which the customer is told. */
  warning: Promise<boolean> | undefined
  readonly #verdicts = new Questions(typedFields.amount)
  #chosen: DebitAccount | undefined
  #cards: Deck | undefined
  /** Whose cards they are. */
  #offered: readonly DebitAccount[] = []
  #list: Picker<Line> | undefined
  #lines: readonly Line[] = []

  constructor(readonly around: Surroundings) {}

  get chosen(): DebitAccount | undefined {
    return this.#chosen
  }

  /** Whether this account still pays. Its record is a new one whenever the bank has said what it holds. */
  isPaidBy(account: DebitAccount | undefined): boolean {
    return this.#chosen?.foracid === account?.foracid
  }

  load(): void {
    this.accounts = this.#known()
    void renewBalances({ paint: this.paint })
  }

  #known(): DebitAccount[] {
    const { toOtherBank, quick } = this.around.rules().debit
    this.#areTrue = areBalancesTrue()
    return morvane.app.sortAccountsByDefaultAcc(toOtherBank, quick)
  }

  /** What the bank has said since is there at once, and what it says now as soon as it comes. */
  renew(): void {
    this.paint()
    void renewBalances({ paint: this.paint })
  }

  /** Shows what the accounts hold: their order and the choice stay. */
  readonly paint = (): void => {
    const known = this.#known()
    const renewed = (old: DebitAccount): DebitAccount => known.find(({ foracid }) => foracid === old.foracid) ?? old
    this.accounts = this.accounts.map(renewed)
    this.#chosen = this.#chosen && renewed(this.#chosen)
    if (this.#cards) this.#paintCards(this.#offered.map(renewed))
    else if (this.#list) this.#list.renew((this.#lines = this.accounts.map(lineOf)), ({ AccNb }) => AccNb)
    this.showChosen()
    this.around.renewed()
  }

  /** What the account holds after this transfer; empty where nobody knows. */
  balanceAfter(payer: string, amount: Paise): string {
    return this.#areTrue && this.#chosen?.foracid === payer ? availableRupees(this.#chosen, amount) : ''
  }

  /** The phone begins with the first card, the web waits for a choice, unless it is known who pays. */
  offer(wanted?: DebitAccount, isAlone = wanted !== undefined): void {
    // Its record may be a new one since the screen has found it.
    const payer = this.accounts.find(({ foracid }) => foracid === wanted?.foracid)
    if (lmobile) return this.#offerCards(payer && isAlone ? [payer] : this.accounts, payer)
    this.#offerLines(this.accounts)
    const known = payer ?? (this.accounts.length === 1 ? this.accounts[0] : undefined)
    if (known) this.take(known)
  }

  #offerCards(accounts: readonly DebitAccount[], payer = accounts[0]!): void {
    if (this.#cards) return this.showChosen()
    this.#paintCards(accounts)
    this.take(payer)
    this.#cards = startDeck(cards, { moved: (row) => void this.choose(this.#offered[row]!) })
    this.#cards.show(accounts.indexOf(payer))
  }

  #paintCards(accounts: readonly DebitAccount[]): void {
    this.#offered = accounts
    morvane.data.scrdata.accounts = accounts.map((account) => ({
      acctId: account.foracid,
      avlBal: availableRupees(account),
      clntSrchNm: holderName(account.foracid),
      acctTp: payerTitle(account),
    }))
    morvane.data.loadData('AccountList')
  }

  /** Cards that went out of sight while they moved have stopped short of the one that pays. */
  showChosen(): void {
    this.#cards?.refit()
  }

  #offerLines(accounts: readonly DebitAccount[]): void {
    this.#lines = accounts.map(lineOf)
    this.#list ??= new Picker('AccNo')
    this.#list.show(this.#lines)
    this.clear()
  }

  openList(): void {
    this.#list?.open()
  }

  /** A line of the web's list. */
  pickLine(line: number): void {
    void this.choose(this.accounts[line]!)
  }

  /** The customer goes on with the form meanwhile: whoever leaves it awaits the `warning`. */
  async choose(account: DebitAccount): Promise<void> {
    // "Not enough money" was said of the other account.
    showFieldError(typedFields.amount, '')
    const mandate = mandateRefusal(account.foracid)
    // The card in view is the account that pays: it is taken in any case, and refused when the customer wants to go on.
    if (!mandate || lmobile) this.take(account)
    if (mandate) return void tell(mandate)
    const warning = (this.warning = this.#isWarnedOf(account))
    await warning
    if (this.warning === warning) this.warning = undefined
  }

  async #isWarnedOf(account: DebitAccount): Promise<boolean> {
    const { rules, types, creditAccount } = this.around
    const { restriction: operation, restrictionAsync: async = lmobile } = rules()
    const answers = await this.#verdicts.askBeside(() =>
      Promise.all([restrictionOf(operation, account.foracid, async), answeredSoon(types.learn(account.foracid))]),
    )
    if (!answers || !this.isPaidBy(account)) return false
    const [restriction] = answers
    // Who has no such account at all is told so of the payee.
    if (isNREAccountAvailable && types.breakResidence(account.foracid, creditAccount())) await tell(brokenResidence)
    else if (restriction) await (restriction.isFailure ? tellUnanswered : tell)(restriction)
    else return false
    return true
  }

  /** Without asking the bank about it: the order is refused if the account may not pay. */
  take(account: DebitAccount): void {
    this.#chosen = account
    this.#show(account)
    publish({
      FromAcc: account.foracid,
      DBTAccBalance: String(account.avlBal),
      DBTbankAddress: account.bankAddress,
      SENDERBRANCH: account.solId,
    })
    this.around.taken()
  }

  clear(): void {
    this.#chosen = undefined
    this.#show(undefined)
    publish({ FromAcc: '', DBTAccBalance: '', DBTbankAddress: '', SENDERBRANCH: '' })
  }

  #show(account: DebitAccount | undefined): void {
    this.#list?.choose(this.#lines.find(({ AccNb }) => AccNb === account?.foracid))
  }
}
