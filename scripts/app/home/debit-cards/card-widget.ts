import {
  cardLock,
  type CardRow,
  type Deck,
  isLocked,
  replaceContent,
  rowOf,
  setShown,
  startDeck,
  storedCards,
} from '#core'
import { view } from '../money/account-cards'
import { faceFor, type InView } from './card-faces'
import { lockPlaces, type WidgetPlaces } from '../places'

declare global {
  interface ContentKeys {
    /** The cards among which the customer moved a switch, and the place of that card. */
    GSCRDATA: readonly CardRow[]
    ROWNOO: number
  }
}

type Secret = readonly [open: 'cardNb' | 'dmsAtmLmt', hidden: 'mskCardNb' | 'AtmLmtAstrix']

/** The debit cards of the account in view. */
export class CardWidget {
  #rows: readonly CardRow[] = []
  readonly #deck: Deck

  constructor(
    readonly places: WidgetPlaces,
    readonly inView: () => InView,
  ) {
    this.#deck = startDeck(`fgp_${places.list}_ul`)
  }

  paint = (): void => {
    const { node, list, noCard, noCardText, fetch } = this.places
    const face = faceFor(storedCards(), this.inView(), fetchCard, lmobile)
    this.#rows = face.kind === 'cards' ? face.rows : []
    view.data()[node] = this.#rows.map(({ mskCardNb, AtmLmtAstrix, clntSrchNm = '' }) => ({
      mskCardNb,
      AtmLmtAstrix,
      clntSrchNm,
    }))
    view.paint(node)
    this.#rows.forEach((card, at) => this.#paintControls(card, at))
    setShown(`fgp_${list}_main`, face.kind === 'cards')
    setShown(noCard, face.kind === 'none')
    setShown(fetch, face.kind === 'to fetch')
    morvane.data.setElemValue(noCardText, dMessage)
    this.#deck.refit()
  }

  #paintControls(card: CardRow, at: number): void {
    const { lock, numberButton, limitButton } = this.places
    const field = document.getElementById(`${lock}_${at}`)
    if (field instanceof HTMLInputElement) field.checked = isLocked(card)
    for (const eye of [numberButton, limitButton])
      document.getElementById(`${eye}_${at}`)?.setAttribute('aria-pressed', 'false')
  }

  /** Shows the number or the limit of a card, or hides it again. */
  reveal(eye: HTMLElement, [open, hidden]: Secret): void {
    const at = rowOf(eye)
    const isOpen = eye.getAttribute('aria-pressed') !== 'true'
    eye.setAttribute('aria-pressed', String(isOpen))
    view.write(`${this.places.node}__${hidden}`, this.#rows[at]?.[isOpen ? open : hidden] ?? '', at)
  }

  /** The customer moved the switch of a card: that card is locked or unlocked, once it is signed off. */
  changeLock(field: HTMLInputElement): void {
    const at = rowOf(field)
    const { cardNb = '', prmryAcctNb = '' } = this.#rows[at] ?? {}
    replaceContent('GSCRDATA', this.#rows)
    replaceContent('ROWNOO', at)
    cardLock.begin(
      { card: cardNb, account: prmryAcctNb, locks: field.checked },
      {
        ids: lockPlaces,
        finished: this.paint,
        turn: (isLocked) => {
          field.checked = isLocked
        },
      },
    )
  }
}
