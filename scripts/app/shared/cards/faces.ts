import { cardLock, type CardRow, isLocked, type LockRules, readPaise, rowOf, setText } from '#core'
import { areCardsKnown } from './chosen'
import { byId, paintList, partOf } from '../controls/parts'
import { shortRupees } from '../money/rupees'
import type { FacePlaces } from './places'

/** A limit as the customer reads it. */
export const wholeRupees = (limit: string): string => shortRupees(readPaise(limit) ?? 0)

/** Cards as a list shows them, each with its eyes and its lock. Their secrets stay out of the page until asked for. */
export class CardFaces {
  #rows: readonly CardRow[] = []

  constructor(
    readonly places: FacePlaces,
    readonly lock: Omit<LockRules, 'turn'>,
  ) {}

  get rows(): readonly CardRow[] {
    return this.#rows
  }

  paint(rows: readonly CardRow[]): void {
    const { list, lock, numberButton, limitButton } = this.places
    this.#rows = rows
    paintList(
      list,
      rows.map(({ mskCardNb, AtmLmtAstrix, clntSrchNm = '' }) => ({ mskCardNb, AtmLmtAstrix, clntSrchNm })),
    )
    for (const [at, row] of rows.entries()) {
      const toggle = byId<HTMLInputElement>(`${lock}_${at}`)
      const card = toggle.closest('.debit-card')!
      toggle.checked = isLocked(row)
      toggle.closest('.lock-switch')!.classList.toggle('dispnone', !areCardsKnown())
      partOf(card, '[data-locked]').classList.toggle('dispnone', !isLocked(row) || !areCardsKnown())
      // Each switch is known by its card, also to whoever does not see where it stands.
      partOf(card, '[data-digits]').textContent = row.mskCardNb.slice(-4)
      for (const eye of [numberButton, limitButton]) byId(`${eye}_${at}`).setAttribute('aria-pressed', 'false')
    }
  }

  toggleNumber(eye: HTMLElement): void {
    this.#toggle(eye, 'mskCardNb', ({ cardNb = '' }) => cardNb)
  }

  toggleLimit(eye: HTMLElement): void {
    this.#toggle(eye, 'AtmLmtAstrix', ({ dmsAtmLmt = '0' }) => wholeRupees(dmsAtmLmt))
  }

  /** A switch acts on its own card, whichever one is chosen. */
  changeLock(field: HTMLInputElement): void {
    const { cardNb = '', prmryAcctNb = '', mskCardNb } = this.#rows[rowOf(field)]!
    const turn = (isOn: boolean): void => {
      field.checked = isOn
    }
    morvane.app.storeContent(this.places.rowKey, rowOf(field))
    setText('lockedCard', mskCardNb)
    cardLock.begin({ card: cardNb, account: prmryAcctNb, locks: field.checked }, { ...this.lock, turn })
  }

  #toggle(eye: HTMLElement, mask: 'mskCardNb' | 'AtmLmtAstrix', secretOf: (row: CardRow) => string): void {
    const row = this.#rows[rowOf(eye)]!
    const isOpen = eye.getAttribute('aria-pressed') !== 'true'
    eye.setAttribute('aria-pressed', String(isOpen))
    const place = `${this.places.node}__${mask}_${rowOf(eye)}`
    setText(place, isOpen ? secretOf(row) : row[mask])
    byId(place).classList.toggle('unmasked', isOpen)
  }
}
