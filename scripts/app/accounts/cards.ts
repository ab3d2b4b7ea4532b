import { screenView } from '#morvane'
import { type Deck, startDeck } from '#core'
import type { accountsData } from '../../../screens/accounts/data'
import { findRecord } from './find'
import type { TabPlaces } from './places'

export const view = screenView<typeof accountsData>()

const perPage = (): number => (innerWidth >= 1000 ? 3 : innerWidth >= 600 ? 2 : 1)

/** The cards of one tab. */
export class Cards {
  readonly #deck: Deck
  #records: readonly object[] = []
  /** Number of the first record that has a card. */
  #first = 0

  constructor(readonly places: TabPlaces) {
    this.#deck = startDeck(`fgp_${places.list}_ul`, { perPage, wheel: true })
  }

  /** The first card of the deposits holds their total, which stands above the cards. */
  paint(records: readonly object[], hasTotal = false): void {
    const { node, list, count } = this.places
    this.#records = records
    this.#first = Number(hasTotal)
    Object.assign(view.data(), { [node]: records.map((record) => ({ ...record })) })
    view.paint(node)
    const first = document.getElementById(`fgp_${list}_row_0`)
    first?.classList.toggle('listclass1', hasTotal)
    if (hasTotal) first?.classList.add('dispnone')
    morvane.data.setElemValue(count, String(records.length - this.#first))
    this.#deck.refit()
  }

  /** Answers whether there is one. */
  find(text: string): boolean {
    const found = findRecord(this.#records, text)
    if (found >= 0) this.#show(found - ((found - this.#first) % perPage()))
    return found >= 0
  }
  #show = (record: number): void => this.#deck.show(Math.max(record, this.#first))
}
