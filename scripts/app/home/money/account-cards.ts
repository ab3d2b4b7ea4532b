import { screenView } from '#morvane'
import { accountIn, type AccountRow, cardsOf, type Deck, type FamilyCards, readPaise, setShown, startDeck } from '#core'
import type { homeData } from '../../../../screens/home/data'
import { cardTitle, noteOf, ownAccount } from '../../shared/accounts/own'
import { availableRupees, rupees } from '../../shared/money/rupees'
import type { AccountPlaces } from '../places'
import { clearTotal, showTotal } from './total-lines'

export const view = screenView<typeof homeData>()

/** Never torn apart at the end of a line. */
export const lastDigits = (number: string): string => `••\u00a0${number.slice(-4)}`
export const inBrief = ({ accNum }: AccountRow): string => `${noteOf(accNum)} ${lastDigits(accNum)}`

/** The stored rows call an overdraft nothing. */
function netOf({ accNum, accBal }: AccountRow): string {
  const net = readPaise(ownAccount(accNum)?.netBalance) ?? 0
  return net < 0 ? rupees(net) : availableRupees({ avlBal: accBal })
}

/** The cards of the savings or of the current accounts, and which account they show. */
export class AccountCards {
  #cards: FamilyCards = { rows: [], isAlone: false }
  readonly #deck: Deck

  constructor(
    readonly places: AccountPlaces,
    moved: () => void,
  ) {
    this.#deck = startDeck(`fgp_${places.list}_ul`, {
      wheel: true,
      moved: () => {
        this.#showBars()
        moved()
      },
    })
  }

  /** The account in view; nothing while the totals are. */
  get account(): AccountRow | undefined {
    return this.at(this.#deck.row)
  }
  at(row: number): AccountRow | undefined {
    return accountIn(this.#cards, row)
  }
  /** The account that something opens with: the one in view, or else the first. */
  get chosen(): AccountRow | undefined {
    return this.account ?? this.accounts[0]
  }
  get accounts(): readonly AccountRow[] {
    return this.#cards.rows.filter(({ accNum }) => accNum)
  }
  get isAlone(): boolean {
    return this.#cards.isAlone
  }

  paint(rows: readonly AccountRow[]): void {
    const { node, list, summary } = this.places
    const before = { row: this.#deck.row, account: this.account?.accNum }
    this.#cards = cardsOf(rows)
    const hasTotals = this.#cards.rows.length > 0 && !this.#cards.isAlone
    clearTotal(list)
    view.data()[node] = this.#cards.rows.map((row, at) => ({
      ...row,
      prodName: cardTitle(row),
      AvailBal: availableRupees({ avlBal: row.AvailBal }),
      accBal: netOf(row),
      ...(hasTotals && at === 0 && { accNum: gCustomerContext.customerno }),
    }))
    view.paint(node)
    const lines = this.#cards.rows.map((account, row) => ({ name: inBrief(account), amount: account.AvailBal, row }))
    if (hasTotals) showTotal(list, summary, lines.slice(1), this.#deck)
    // What stands below belongs to the account in view, wherever its card is now.
    const found = this.#cards.rows.findIndex(({ accNum }) => accNum === before.account)
    const row = Math.max(found, 0)
    if (row !== before.row) this.#deck.show(row)
    this.comeIntoSight()
  }

  comeIntoSight(): void {
    this.#deck.refit()
    this.#showBars()
  }

  #showBars(): void {
    const { manageBar, recentBar } = this.places
    const isTotal = this.account === undefined
    setShown(manageBar, isTotal)
    setShown(recentBar, !isTotal || !lmobile)
  }
}
