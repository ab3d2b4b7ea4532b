import { type CardRecord, type Deck, type LockRules, sameCard, startDeck } from '#core'
import { Picker } from '../controls/picker'
import { cardsOf, chooseCard, chosenCard, heldCard, maskedNumber } from './chosen'
import { CardFaces } from './faces'
import { cardList } from './places'

interface ChoiceRules {
  /** Without it the screen shows no card, only its field. */
  readonly lock: Omit<LockRules, 'turn'> | undefined
  readonly offers: (card: CardRecord) => boolean
  /** The customer may still choose. A deck that is out of sight loses its place, and that is no choice. */
  readonly isOpen: () => boolean
  readonly changed: (card: CardRecord) => void
}

/** The card of a service. The field, the card in view and the request show one value: `card`. */
export class CardChoice {
  readonly faces: CardFaces | undefined
  /** The phone shows the hub's card alone, and has no field. */
  readonly field = lmobile ? undefined : new Picker<{ mskCardNb: string }>('cardNum')
  readonly #deck: Deck | undefined
  #number = chosenCard()?.cardNb
  #cards: readonly CardRecord[] = []
  #lines: readonly { mskCardNb: string }[] = []

  constructor(readonly rules: ChoiceRules) {
    if (!rules.lock) return
    this.faces = new CardFaces(rules.lock, 'ROWNO')
    this.#deck = startDeck(`fgp_${cardList}_ul`, { moved: (row) => this.choose(row) })
  }

  get card(): CardRecord | undefined {
    return heldCard(this.#number)
  }

  paint(card: CardRecord): void {
    const isChosen = ({ cardNb }: CardRecord): boolean => sameCard(cardNb, card.cardNb)
    this.#cards = cardsOf(card.prmryAcctNb).filter((one) => isChosen(one) || (!lmobile && this.rules.offers(one)))
    this.#lines = this.#cards.map((one) => ({ mskCardNb: maskedNumber(one) }))
    this.faces?.paint(this.#cards)
    this.field?.show(this.#lines)
    this.#point(this.#cards.findIndex(isChosen))
    this.#deck?.refit()
  }

  choose(row: number): void {
    const card = this.#cards[row]
    if (!card || !this.rules.isOpen() || sameCard(card.cardNb, this.#number)) return
    this.#number = card.cardNb
    chooseCard(card)
    this.#point(row)
    this.rules.changed(card)
  }

  #point(row: number): void {
    this.field?.choose(this.#lines[row])
    if (this.#deck?.row !== row) this.#deck?.show(row)
  }
}
