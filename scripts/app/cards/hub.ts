import {
  type CardRecord,
  type Deck,
  fetchCards,
  payingAccounts,
  quietly,
  renewBalances,
  restricted,
  sameCard,
  say,
  startDeck,
  takeContent,
} from '#core'
import { accountNote, ownAccount } from '../shared/accounts/own'
import { cardList, cardsOf, CardTable, heldCards, lockIds, lockTexts } from '../shared/cards/kit'
import { Picker, showAwaited } from '../shared/controls/kit'
import { loadAccountDetails } from './hub-accounts'
import { openService, type ServiceScreen } from './hub-entries'
import { leaveHub } from './hub-exits'

interface AccountLine {
  readonly prmryAcctNb: string
  readonly avlBal: string
}

/** Of an account that is not the customer's own, its card alone says whose it is. */
function accountLine(prmryAcctNb: string): AccountLine {
  const account = ownAccount(prmryAcctNb)
  return { prmryAcctNb, avlBal: account ? accountNote(account) : (cardsOf(prmryAcctNb)[0]?.clntFstNm ?? '') }
}

const accountLines = (): AccountLine[] => loadAccountDetails(heldCards(), payingAccounts()).map(accountLine)

/** One opening of the hub: an account, its cards, and the one that a service is to work on. */
export class Hub {
  readonly accounts = new Picker<AccountLine>('accno')
  readonly table = new CardTable(
    {
      ids: lockIds(''),
      gated: true,
      say: { ...lockTexts, refusedRequest: { ...lockTexts.refusedRequest, ...restricted } },
      finished: () => this.AccNoChange(),
    },
    'LROWNO',
  )
  /** On the phone the card in view is the chosen one. The web shows all, and the customer picks one of several. */
  readonly #deck: Deck | undefined = lmobile
    ? startDeck(`fgp_${cardList}_ul`, { moved: (row) => this.pick(row) })
    : undefined
  readonly #page = document.getElementById('cardHub')!
  /** Who comes back from a service finds the account and the card that they left. */
  readonly #left = takeContent('CARD_PLACE')
  #cards: readonly CardRecord[] = []
  #number = this.#left?.number

  readonly money = {
    remark: 'cardHubStale',
    paint: (): void => {
      if (this.accounts.chosen) this.accounts.renew(accountLines(), ({ prmryAcctNb }) => prmryAcctNb)
    },
  }

  async open(): Promise<void> {
    showAwaited('cardHub', 'waiting')
    void renewBalances(this.money)
    if (fetchCard || (await quietly(fetchCards)) !== 'signed out') this.AccNoChange()
  }

  /** Shows the cards as they are stored now. The customer stays at the account and the card where they were. */
  AccNoChange(): void {
    if (!this.#page.isConnected) return
    const account = this.accounts.chosen?.prmryAcctNb ?? this.#left?.account
    const lines = accountLines()
    if (!lines.length) return this.#showNone()
    showAwaited('cardHub', 'ready')
    this.accounts.show(lines)
    this.onClickAcc(lines.find(({ prmryAcctNb }) => prmryAcctNb === account) ?? lines[0]!)
  }

  /** A pick does not outlive its account. */
  onClickAcc(line: AccountLine): void {
    this.accounts.choose(line)
    this.#cards = cardsOf(line.prmryAcctNb)
    const kept = this.#cards.findIndex(({ cardNb }) => sameCard(cardNb, this.#number))
    const isGiven = lmobile || this.#cards.length === 1
    const row = isGiven ? Math.max(kept, 0) : kept
    this.table.paint(this.#cards)
    this.#deck?.show(row)
    // At once: nothing slides past while the page opens.
    this.#deck?.refit()
    this.pick(row)
  }

  pick(row: number): void {
    this.#number = this.#cards[row]?.cardNb
    this.table.mark(row)
  }

  goTo(screen: ServiceScreen): void {
    const picked = this.#cards.find(({ cardNb }) => sameCard(cardNb, this.#number))
    void openService(screen, { card: picked ?? this.#cards[0]!, isPicked: picked !== undefined })
  }

  /** Cards that could not be fetched are not "no card". */
  #showNone(): void {
    showAwaited('cardHub', fetchCard ? 'empty' : 'failed')
    if (fetchCard && !morvane.app.retrieveContent('hasBlockedCard'))
      void say('BA-COM-ERROR', dMenuMessage).then(leaveHub)
  }
}
