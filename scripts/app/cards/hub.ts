import {
  type CardRecord,
  type Deck,
  fetchCards,
  formatPaise,
  payingAccounts,
  readPaise,
  say,
  serviceMatrixReady,
  startDeck,
  whileBusy,
} from '#core'
import {
  CardFaces,
  cardList,
  cardsOf,
  chooseCard,
  chosenCard,
  heldCards,
  lockIds,
  lockTexts,
} from '../shared/cards/kit'
import { Picker, showAwaited } from '../shared/controls/kit'
import { accountsWithCards } from './hub-accounts'
import { openService, type ServiceScreen } from './hub-entries'
import { leaveWithoutCard } from './hub-exits'

interface AccountLine {
  readonly prmryAcctNb: string
  readonly avlBal: string
}

function accountLine(prmryAcctNb: string): AccountLine {
  const balance = readPaise(payingAccounts().find(({ acctId }) => acctId === prmryAcctNb)?.avlBal)
  return { prmryAcctNb, avlBal: balance === undefined ? '' : `₹${formatPaise(balance)}` }
}

const restricted = { AccRestrictionFailure: { code: 'BA-COM-ERROR', leave: true } }

/** One opening of the hub: an account, its cards, and the one that a service is to work on. */
export class Hub {
  readonly accounts = new Picker<AccountLine>('accno')
  readonly faces = new CardFaces(
    {
      ids: lockIds(''),
      gated: true,
      say: { ...lockTexts, refusedRequest: { ...lockTexts.refusedRequest, ...restricted } },
      finished: () => this.#paint(chosenCard()),
    },
    'LROWNO',
  )
  /** On the phone the card in view is the chosen one. The web shows all, and the customer picks. */
  readonly #deck: Deck | undefined = lmobile
    ? startDeck(`fgp_${cardList}_ul`, { moved: (row) => this.pick(row) })
    : undefined
  readonly #page = document.getElementById('cardHub')!
  #cards: readonly CardRecord[] = []
  #picked: number | undefined

  async open(): Promise<void> {
    showAwaited('cardHub', 'waiting')
    const [cards] = await Promise.all([fetchCard || whileBusy(fetchCards), serviceMatrixReady()])
    if (cards !== 'signed out') this.#paint(undefined)
  }

  /** A pick does not outlive its account. */
  showAccount(line: AccountLine): void {
    this.#picked = lmobile ? 0 : undefined
    this.#showCards(line)
  }

  pick(row: number | undefined): void {
    this.#picked = row
    chooseCard(this.#cards[row ?? 0]!, row !== undefined)
    for (const [at, radio] of this.#page.querySelectorAll<HTMLInputElement>('.card-pick input').entries())
      radio.checked = at === row
  }

  goTo(screen: ServiceScreen): void {
    const card = chosenCard()
    if (card) openService(screen, { card, isPicked: this.#picked !== undefined })
  }

  /** With a card, the customer stays where they were. */
  #paint(kept: CardRecord | undefined): void {
    if (!this.#page.isConnected) return
    const lines = accountsWithCards(heldCards(), payingAccounts()).map(accountLine)
    if (!lines.length) return this.#showNone()
    showAwaited('cardHub', 'ready')
    this.accounts.show(lines)
    const line = lines.find(({ prmryAcctNb }) => prmryAcctNb === kept?.prmryAcctNb)
    if (!line) return this.showAccount(lines[0]!)
    if (this.#picked !== undefined)
      this.#picked = cardsOf(line.prmryAcctNb).findIndex(({ cardNb }) => cardNb === kept?.cardNb)
    this.#showCards(line)
  }

  /** Cards that could not be fetched are not "no card". */
  #showNone(): void {
    showAwaited('cardHub', fetchCard ? 'empty' : 'failed')
    if (fetchCard) void say('BA-COM-ERROR', dMenuMessage).then(leaveWithoutCard)
  }

  #showCards(line: AccountLine): void {
    const row = this.#picked
    this.accounts.choose(line)
    this.#cards = cardsOf(line.prmryAcctNb)
    this.faces.paint(this.#cards)
    this.#deck?.refit()
    this.#deck?.show(row ?? 0)
    this.pick(row)
  }
}
