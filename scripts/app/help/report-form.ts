/*
 * Offers what can be blocked for a reported line and reads the answers back. A line that counts as
 * paid by card gets a tick box for each open card of its account; any other gets the block of the
 * account, or the word that it is blocked already. The map #boxes links each box to its card
 * record, and read uses it to turn ticks into cards.
 */
import {
  areAccountsKnown,
  type CardRecord,
  cardRow,
  fetchCards,
  type ReportedTransaction,
  setShown,
  settleAccounts,
  whileBusy,
} from '#core'
import { chosenOption } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { cardsOf, isByCard, type ReportEntry } from './report-records'
import { accountOf } from './report-rules'

const noDebits = '3'

/** What the customer says of the line, and what they want blocked. Nothing is blocked unless they tick it. */
export class ReportForm {
  readonly #list = byId('cardsToBlock')
  /**
   * The markup must hold one sample row: the constructor takes it out of the list, and #addBox
   * clones it for each card.
   */
  readonly #pattern = this.#list.firstElementChild!
  #boxes = new Map<HTMLInputElement, CardRecord>()
  #blockedBefore: readonly CardRecord[] = []

  constructor(private readonly line: ReportedTransaction) {
    this.#pattern.remove()
  }

  async offerBlock(): Promise<void> {
    if (isByCard(this.line)) return this.#offerCards()
    // A function, because the status is read twice: before the accounts are settled and again
    // after the wait, when the records may have changed.
    const isBlocked = (): boolean => accountOf(this.line)?.crntSts === noDebits
    await settleAccounts(isBlocked())
    // If the accounts are still not known, the block is offered even where the record at hand says
    // blocked.
    if (this.#list.isConnected) setShown(areAccountsKnown() && isBlocked() ? 'blockedAlready' : 'accountBlock', true)
  }

  read(): ReportEntry {
    return {
      category: chosenOption('queryCat'),
      description: morvane.data.getElemValue('queryDescription'),
      blocksAccount: morvane.data.getElemValue('blockAccount') === 'y',
      cards: [...this.#boxes].filter(([box]) => box.checked).map(([, card]) => card),
      blockedBefore: this.#blockedBefore,
    }
  }

  async #offerCards(): Promise<void> {
    const outcome = await whileBusy(fetchCards)
    // The customer may have left during the fetch; a list outside the document is not painted.
    if (!this.#list.isConnected || outcome === 'signed out') return
    setShown('cardsFailed', outcome === 'failed')
    // A failure leaves the boxes as they were, so after a failed first fetch read returns no
    // cards.
    if (outcome === 'failed') return
    const all = JSON.parse(morvane.app.retrieveContent('CMSCARDLISTRES_ACTUAL') || '[]') as CardRecord[]
    const { open, blocked } = cardsOf(this.line.AccNum, all)
    this.#blockedBefore = blocked
    // Asking again starts from an empty list, so no card stands there twice; ticks made before are
    // lost.
    this.#list.replaceChildren()
    this.#boxes = new Map(open.map((card) => [this.#addBox(card), card]))
    setShown(open.length ? 'cardBlock' : 'noCards', true)
  }

  #addBox(card: CardRecord): HTMLInputElement {
    const row = this.#list.appendChild(this.#pattern.cloneNode(true) as Element)
    row.querySelector('.figures')!.textContent = cardRow(card).mskCardNb
    return row.querySelector('input')!
  }
}
