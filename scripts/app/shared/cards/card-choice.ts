import { type CardRecord, type LockRules, sameCard } from '#core'
import { Picker } from '../controls/picker'
import { areCardsKnown, type CardPlace, cardsOf, chooseCard, handedOver, maskedNumber } from './chosen'
import { CardTable } from './table'

interface ChoiceRules {
  readonly field: string
  /** Without it the screen shows no card, only its field. */
  readonly lock: Omit<LockRules, 'turn'> | undefined
  readonly offers: (card: CardRecord) => boolean
  readonly changed: (card: CardRecord) => void
}

/**
 * The card of a service. The field, the frame and the request show one value: `card`. Only a press on a card or on a
 * line of the field changes it, and of several cards none is chosen before. Nothing here scrolls: a deck also moves
 * under the keyboard's focus and with the window.
 */
export class CardChoice {
  readonly table: CardTable | undefined
  /** The phone shows the hub's card alone, and has no field. */
  readonly field: Picker<{ mskCardNb: string }> | undefined
  readonly #account: string | undefined
  #number: string | undefined
  #cards: readonly CardRecord[] = []
  #lines: readonly { mskCardNb: string }[] = []

  constructor(readonly rules: ChoiceRules) {
    const { account, card } = handedOver()
    this.#account = account
    this.#number = card?.cardNb
    this.field = lmobile ? undefined : new Picker(rules.field)
    this.table = rules.lock && new CardTable(rules.lock, 'ROWNO')
  }

  get card(): CardRecord | undefined {
    return this.#held.find(this.#isChosen)
  }

  readonly #isChosen = ({ cardNb }: CardRecord): boolean => sameCard(cardNb, this.#number)

  /** Those of the account; while nobody knows them, the ones that are on show. */
  get #held(): readonly CardRecord[] {
    return areCardsKnown() ? cardsOf(this.#account ?? '') : this.#cards
  }

  /** Also of a card that is gone, or not known for the moment. */
  get place(): CardPlace {
    return { account: this.#account, number: this.#number }
  }

  /** Shows the cards as they are now. False: the chosen one is gone, or there is none to choose. */
  paint(): boolean {
    if (this.#number && !this.card) return false
    this.#cards = this.#held.filter((one) => this.#isChosen(one) || (!lmobile && this.rules.offers(one)))
    this.#lines = this.#cards.map((one) => ({ mskCardNb: maskedNumber(one) }))
    this.table?.paint(this.#cards)
    this.field?.offer(this.#lines)
    this.#point(this.#cards.findIndex(this.#isChosen))
    return this.#cards.length > 0
  }

  choose(row: number): void {
    const card = this.#cards[row]
    if (!card || sameCard(card.cardNb, this.#number)) return
    this.#number = card.cardNb
    chooseCard(card)
    this.#point(row)
    this.rules.changed(card)
  }

  #point(row: number): void {
    this.field?.choose(this.#lines[row])
    this.table?.mark(row)
  }
}
