/*
 * Loads the customer's registered billers, paints them and keeps one of them marked. The records
 * are held in the order of the painted rows, and a control finds its record by the number of its
 * row. The mark is kept as an id and not as a position, so it survives a reload. A deletion that
 * may have changed the list loads it again.
 */
import { rowOf } from '#core'
import { Questions, showAwaited } from '../../shared/controls/kit'
import { byId, paintedRows, paintList } from '../../shared/controls/parts'
import { deleteRegistration, fetchRegistrations, type Registration } from './registrations'
import { isSameCategory } from '../billers'
import { tellNoYes } from '../replies'

const place = 'billers_awaited'

/** The customer's registered billers: the phone's menu, and the first step of a payment on the web. */
export class BillerList {
  readonly #questions = new Questions(place)
  #registrations: readonly Registration[] = []
  #markedId = ''

  /** The screen's words for a failure that has none, and for a deletion. */
  constructor(readonly words: { readonly failed: string; readonly deleted: () => string }) {}

  /** Found by its id: after a deletion its row is another one. */
  get marked(): Registration | undefined {
    return this.#registrations.find(({ billerAccountId }) => billerAccountId === this.#markedId)
  }

  async load(): Promise<void> {
    this.#registrations = []
    showAwaited(place, 'waiting')
    const found = await fetchRegistrations(this.#questions)
    // Nothing at all means that the customer has gone on, so the page is left alone. An empty list
    // is still an array and ends as 'empty', not as 'failed'.
    if (!found) return
    if (!Array.isArray(found)) {
      showAwaited(place, 'failed')
      return void tellNoYes('QPLD-ERROR-001', found, { failed: this.words.failed })
    }
    this.#registrations = found
    paintList('billers', found)
    // Needs the rows just painted, which it matches to the records by position.
    this.#dress()
    showAwaited(place, found.length ? 'ready' : 'empty')
  }

  at(control: Element): Registration {
    return this.#registrations[rowOf(control)]!
  }

  mark(control: Element): void {
    this.#markedId = this.at(control).billerAccountId
    this.#dress()
  }

  async delete(control: Element): Promise<void> {
    const hasChanged = await deleteRegistration(this.at(control), this.words.deleted())
    // A deletion with an unknown outcome reloads too; only a refusal or a declined question leaves
    // the list as it is.
    if (hasChanged && this.#questions.isOnShow) await this.load()
  }

  #dress(): void {
    const rows = paintedRows(byId(place))
    this.#registrations.forEach(({ billerAccountId, billerCateg }, at) => {
      const row = rows[at]!
      const isMarked = billerAccountId === this.#markedId
      row.classList.toggle(lmobile ? 'active-btn' : 'active', isMarked)
      row.querySelector('.row')!.setAttribute(lmobile ? 'aria-expanded' : 'aria-pressed', String(isMarked))
      const pictures = [...row.querySelectorAll<HTMLElement>('[data-category]')]
      const own = pictures.find(({ dataset }) => isSameCategory(dataset.category!, billerCateg))
      // One picture stays visible per row: that of the biller's category, or the first where none
      // matches.
      for (const picture of pictures) picture.classList.toggle('dispnone', picture !== (own ?? pictures[0]))
    })
  }
}
