import { type AccountRecord, type CardRecord, payingAccounts, setText, signing } from '#core'
import { withNotes } from '../shared/accounts/own'
import { Picker, showAwaited } from '../shared/controls/kit'
import { whenGone } from '../shared/controls/parts'
import { availableRupees } from '../shared/money/rupees'
import type { Brand } from './brands'
import { CardIssue } from './issue'
import { CardLookUp } from './look-up'
import { commonPlaces } from './places'
import { AccountView } from './view'

const { awaited, account, notHeld } = commonPlaces

/** What a screen does with the look-up. */
interface Outcomes {
  /** With the card that was found; without one when it is looked up anew or the screen is left. */
  readonly card: (card: CardRecord | undefined, view: AccountView) => void
  readonly refused?: () => void
}

/** One opening of a branded account: its card, or the offer of one. The list of accounts is for display alone. */
export class BrandedAccount {
  readonly accounts = new Picker<AccountRecord>('accnumber')
  readonly issue: CardIssue
  readonly #view: AccountView
  readonly #lookUp: CardLookUp

  constructor(
    private readonly brand: Brand,
    private readonly outcomes: Outcomes,
  ) {
    this.#view = new AccountView(brand.places)
    this.#lookUp = new CardLookUp(outcomes.refused)
    this.issue = new CardIssue(brand, this.#view)
    // The side menu leads away without a word to the screen.
    whenGone(this.#view.page, () => outcomes.card(undefined, this.#view))
  }

  async open(): Promise<void> {
    const accounts = withNotes(payingAccounts())
    this.accounts.show(accounts)
    this.accounts.choose(accounts[0])
    if (accounts.length) return this.lookUp()
    showAwaited(awaited, 'ready')
    this.#view.show(notHeld)
  }

  async lookUp(): Promise<void> {
    signing.giveUp()
    this.issue.drop()
    setText('accname_0', gCustomerContext.name)
    setText('rs_0', availableRupees(this.accounts.chosen ?? {}))
    this.outcomes.card(undefined, this.#view)
    const cards = await this.#lookUp.cards()
    if (!cards) return
    const card = this.brand.cardAmong(cards)
    if (card) this.outcomes.card(card, this.#view)
    else this.#view.show(account, this.brand.account() ? this.brand.places.none : notHeld)
  }
}
