/*
 * Puts one of three faces where the debit cards stand: the cards, word that there are none, or the
 * offer to fetch them. Each paint asks `inView` anew and lets `faceFor` choose, so the owner
 * paints again when another account comes into view.
 */
import { type CardRow, type Deck, publish, setShown, startDeck, storedCards } from '#core'
import { CardFaces } from '../../shared/cards/kit'
import { lockPlaces, type WidgetPlaces } from '../places'
import { faceFor, type InView } from './card-faces'

declare global {
  interface PublishedKeys {
    GSCRDATA: readonly CardRow[]
  }
}

/** The debit cards of the account in view. */
export class CardWidget {
  readonly faces: CardFaces
  readonly #deck: Deck

  constructor(
    readonly places: WidgetPlaces,
    readonly inView: () => InView,
  ) {
    this.faces = new CardFaces({ ...places, rowKey: 'ROWNOO' }, { ids: lockPlaces, finished: () => this.paint() })
    this.#deck = startDeck(`fgp_${places.list}_ul`, { wheel: true })
  }

  paint(): void {
    const { list, noCard, noCardText, fetch } = this.places
    const face = faceFor(storedCards(), this.inView(), fetchCard, lmobile)
    // Read before anything is hidden: an element that is no longer shown loses the focus, and the
    // check would then miss it.
    const losesFocus = face.kind !== 'to fetch' && document.getElementById(fetch)?.contains(document.activeElement)
    this.faces.paint(face.kind === 'cards' ? face.rows : [])
    setShown(`fgp_${list}_main`, face.kind === 'cards')
    setShown(noCard, face.kind === 'none')
    setShown(fetch, face.kind === 'to fetch')
    morvane.data.setElemValue(noCardText, dMessage)
    this.#deck.refit()
    if (losesFocus) this.#takeFocus()
  }

  changeLock(field: HTMLInputElement): void {
    // Published before the lock change starts, so that GSCRDATA holds the rows of this widget by
    // then.
    publish({ GSCRDATA: this.faces.rows })
    this.faces.changeLock(field)
  }

  /** "Show my cards" goes when it is answered, and would take the keyboard's place in the page with it. */
  #takeFocus(): void {
    const heading = document.querySelector<HTMLElement>(`#${this.places.row} h2`)!
    // A heading takes focus from a script only with a tabindex; -1 keeps it out of the Tab order.
    heading.tabIndex = -1
    heading.focus({ preventScroll: true })
  }
}
