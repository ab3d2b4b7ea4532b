import { screenView } from '#morvane'
import { type Deck, startDeck } from '#core'
import type { accountsData } from '../../../screens/accounts/data'
import { findRecord } from './find'
import type { TabPlaces } from './places'

export const view = screenView<typeof accountsData>()
export const setShown = (id: string, isShown: boolean): void => void document.getElementById(id)?.classList.toggle('dispnone', !isShown)

const perPage = (): number => (innerWidth >= 1000 ? 3 : innerWidth >= 600 ? 2 : 1)

/** The cards of one tab. */
export class Cards {
  readonly #deck: Deck
  #records: readonly object[] = []

  constructor(readonly places: TabPlaces) {
    const list = document.getElementById(`fgp_${places.list}_ul`)!
    this.#deck = startDeck(list.id, { perPage })
    list.addEventListener('wheel', this.#turn, { passive: false })
  }

  /** The first card of the deposits holds their total, which stands above the cards. */
  paint(records: readonly object[], hasTotal = false): void {
    const { node, list, count } = this.places
    this.#records = records
    Object.assign(view.data(), { [node]: records.map((record) => ({ ...record })) })
    view.paint(node)
    const first = document.getElementById(`fgp_${list}_row_0`)
    first?.classList.toggle('listclass1', hasTotal)
    if (hasTotal) first?.classList.add('dispnone')
    morvane.data.setElemValue(count, String(records.length - Number(hasTotal)))
    this.#deck.refit()
  }

  find(text: string): void {
    const found = findRecord(this.#records, text)
    if (found >= 0) this.#deck.show(found - (found % perPage()))
  }

  /** The wheel turns the cards while there are more of them; then it moves the page again. */
  #turning = 0
  #turn = (event: WheelEvent): void => {
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return
    const next = this.#deck.row + (event.deltaY < 0 ? perPage() : -perPage())
    const isTurning = event.timeStamp - this.#turning < 300
    if (!isTurning && (next <= -perPage() || next >= this.#records.length)) return
    event.preventDefault()
    if (isTurning) return
    this.#turning = event.timeStamp
    this.#deck.show(Math.max(next, 0))
  }
}
