import { rowOf } from '#core'
import { showAwaited } from './awaited'
import { byId, paintedRows, paintList, partOf } from './parts'

/** Dated entries, a page at a time. Records hold the container's fields, and those of one day follow each other. */
export class Entries<Entry extends object> {
  private readonly root: HTMLElement
  private readonly more: HTMLElement
  private entries: readonly Entry[] = []
  private dress: ((row: HTMLElement, entry: Entry) => void) | undefined

  /** Without `sideOf` the amounts have no sign. */
  constructor(
    private readonly container: string,
    private readonly sideOf?: (entry: Entry) => 'credit' | 'debit' | undefined,
  ) {
    this.root = byId(`${container}_entries`)
    this.more = partOf(this.root, '.entries-more')
    this.more.addEventListener('click', () => this.showMore())
  }

  /** `dress` sets what else differs from row to row, also on those that come with "Show more". */
  show(entries: readonly Entry[], dress?: (row: HTMLElement, entry: Entry) => void): void {
    this.entries = entries
    this.dress = dress
    paintList(this.container, entries)
    this.mark()
    showAwaited(`${this.container}_awaited`, entries.length ? 'ready' : 'empty')
  }

  wait(): void {
    showAwaited(`${this.container}_awaited`, 'waiting')
  }

  fail(): void {
    showAwaited(`${this.container}_awaited`, 'failed')
  }

  /** The record in whose row a button stands. */
  entryOf(button: Element): Entry {
    return this.entries[rowOf(button)]!
  }

  /** Reading goes on at the first new row. */
  private showMore(): void {
    const known = paintedRows(this.root).length
    morvane.data.changePage(this.container, 'N')
    this.mark()
    const first = paintedRows(this.root)[known]
    first?.setAttribute('tabindex', '-1')
    first?.focus({ preventScroll: true })
  }

  private mark(): void {
    const rows = paintedRows(this.root)
    const days = rows.map((row) => partOf(row, '.entry-day').textContent)
    rows.forEach((row, at) => {
      row.classList.toggle('same-day', days[at] === days[at - 1])
      row.dataset.side = this.sideOf?.(this.entries[at]!) ?? ''
      this.dress?.(row, this.entries[at]!)
      for (const fact of row.querySelectorAll('.entry-fact')) {
        fact.parentElement!.classList.toggle('without-value', !fact.lastElementChild?.textContent)
      }
    })
    this.more.classList.toggle('dispnone', rows.length >= this.entries.length)
  }
}
