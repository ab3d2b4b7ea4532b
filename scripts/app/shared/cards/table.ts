import { type CardRecord, cardRow, type LockRules } from '#core'
import { CardFaces } from './faces'
import { tablePlaces } from './places'

/** The cards of the hub or of a service. On the web they lie side by side, and the chosen one is framed. */
export class CardTable {
  readonly faces: CardFaces

  constructor(lock: Omit<LockRules, 'turn'>, rowKey: 'LROWNO' | 'ROWNO') {
    this.faces = new CardFaces({ ...tablePlaces, rowKey }, lock)
  }

  paint(cards: readonly CardRecord[]): void {
    this.faces.paint(cards.map((card) => ({ ...cardRow(card), AtmLmtAstrix: '*****' })))
  }

  mark(row: number): void {
    const radios = document.querySelectorAll<HTMLInputElement>(`#fgp_${tablePlaces.list}_ul .card-pick input`)
    for (const [at, radio] of radios.entries()) radio.checked = at === row
  }
}
