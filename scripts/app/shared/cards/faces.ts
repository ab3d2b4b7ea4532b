import {
  cardLock,
  type CardRecord,
  cardRow,
  formatPaise,
  isLocked,
  type LockRules,
  readPaise,
  rowOf,
  setText,
} from '#core'
import { paintList } from '../controls/parts'
import { maskedNumber } from './chosen'
import { cardList } from './places'

declare global {
  interface ContentKeys {
    /** The place of the card whose switch was moved: on the hub, and on a service's screen. */
    LROWNO: number
    ROWNO: number
  }
}

const hiddenLimit = '*****'
/** A limit as the customer reads it. */
export const wholeRupees = (limit: string): string => `₹${formatPaise(readPaise(limit) ?? 0).replace(/\.00$/, '')}`

/** Cards as they lie on the table, each with its eyes and its lock. */
export class CardFaces {
  #cards: readonly CardRecord[] = []

  constructor(
    readonly lock: Omit<LockRules, 'turn'>,
    readonly rowKey: 'LROWNO' | 'ROWNO',
  ) {}

  paint(cards: readonly CardRecord[]): void {
    this.#cards = cards
    const rows = cards.map((card) => ({
      mskCardNb: maskedNumber(card),
      AtmLmtAstrix: hiddenLimit,
      clntSrchNm: card.clntSrchNm ?? '',
    }))
    paintList(cardList, rows)
    for (const [at, card] of cards.entries()) {
      document.querySelector<HTMLInputElement>(`#toggle_${at}`)!.checked = isLocked(card)
      for (const eye of document.querySelectorAll(`#fgp_${cardList}_row_${at} .eye`))
        eye.setAttribute('aria-pressed', 'false')
    }
  }

  toggleNumber(eye: HTMLElement): void {
    const at = rowOf(eye)
    const { cardNb = '', mskCardNb } = cardRow(this.#cards[at]!)
    setText(`DebitCrd__mskCardNb_${at}`, opens(eye) ? cardNb : mskCardNb)
  }

  toggleLimit(eye: HTMLElement): void {
    const at = rowOf(eye)
    setText(`DebitCrd__AtmLmtAstrix_${at}`, opens(eye) ? wholeRupees(this.#cards[at]!.dmsAtmLmt ?? '0') : hiddenLimit)
  }

  /** A switch acts on its own card, whichever one is chosen. */
  changeLock(field: HTMLInputElement): void {
    const card = this.#cards[rowOf(field)]!
    const turn = (isOn: boolean): void => {
      field.checked = isOn
    }
    morvane.app.storeContent(this.rowKey, rowOf(field))
    setText('lockedCard', maskedNumber(card))
    cardLock.begin({ card: card.cardNb, account: card.prmryAcctNb, locks: field.checked }, { ...this.lock, turn })
  }
}

function opens(eye: HTMLElement): boolean {
  const isOpen = eye.getAttribute('aria-pressed') !== 'true'
  eye.setAttribute('aria-pressed', String(isOpen))
  return isOpen
}
