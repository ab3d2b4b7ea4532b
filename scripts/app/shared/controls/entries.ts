import { rowOf } from '#core'
import { showAwaited } from './awaited'
import { byId, paintedRows, paintList, partOf } from './parts'

/** Whatever the browser does to a page takes longer with every row in it: so many pages stand there at most. */
const mostPages = 6

/**
 * Dated entries, a page at a time. Records hold the container's fields, and those of one day follow each other.
 * For who reads far, the rows that are long out of sight make room, and come back by a button above the list.
 */
export class Entries<Entry extends object> {
  private readonly root: HTMLElement
  private readonly earlier: HTMLElement
  private readonly more: HTMLElement
  private entries: readonly Entry[] = []
  /** Which of the entries stands in row 0. */
  private first = 0
  private dress: ((row: HTMLElement, entry: Entry) => void) | undefined

  /** Without `sideOf` the amounts have no sign. */
  constructor(
    private readonly container: string,
    private readonly sideOf?: (entry: Entry) => 'credit' | 'debit' | undefined,
  ) {
    this.root = byId(`${container}_entries`)
    this.earlier = partOf(this.root, '.entries-earlier')
    this.more = partOf(this.root, '.entries-more')
    this.earlier.addEventListener('click', () => this.showEarlier())
    this.more.addEventListener('click', () => this.showMore())
  }

  /** `dress` sets what else differs from row to row, also on those that come with "Show more". */
  show(entries: readonly Entry[], dress?: (row: HTMLElement, entry: Entry) => void): void {
    this.entries = entries
    this.dress = dress
    this.beginAt(0)
    this.mark()
    showAwaited(`${this.container}_awaited`, entries.length ? 'ready' : 'empty')
  }

  /** What `dress` goes by has changed. */
  dressAnew(): void {
    if (this.entries.length) this.mark()
  }

  wait(): void {
    showAwaited(`${this.container}_awaited`, 'waiting')
  }

  fail(): void {
    showAwaited(`${this.container}_awaited`, 'failed')
  }

  /** The record in whose row a button stands. */
  entryOf(button: Element): Entry {
    return this.entries[this.first + rowOf(button)]!
  }

  private get pageSize(): number {
    return morvane.data.scrmetadata.containersmap[this.container]!.pagesize!
  }

  /** Reading goes on at the first new row. */
  private showMore(): void {
    const rows = paintedRows(this.root).length
    const next = this.first + rows
    if (rows < mostPages * this.pageSize) this.addPage()
    else this.moveTo(next - this.pageSize, next - 1)
    this.focus(next)
  }

  private showEarlier(): void {
    const known = this.first
    this.moveTo(known - this.pageSize, known)
    this.focus(known - 1)
  }

  /** Two pages from that entry on. The one that the customer is looking at keeps its place in the window. */
  private moveTo(first: number, inView: number): void {
    const place = (): number => this.rowAt(inView).getBoundingClientRect().bottom
    const before = place()
    this.beginAt(first)
    this.addPage()
    scrollBy({ top: place() - before, behavior: 'instant' })
  }

  private beginAt(first: number): void {
    this.first = first
    paintList(this.container, this.entries.slice(first, first + mostPages * this.pageSize))
  }

  private addPage(): void {
    morvane.data.changePage(this.container, 'N')
    this.mark()
  }

  private rowAt(entry: number): HTMLElement {
    return byId(`fgp_${this.container}_row_${entry - this.first}`)
  }

  private focus(entry: number): void {
    const row = this.rowAt(entry)
    row.tabIndex = -1
    row.focus({ preventScroll: true })
  }

  private mark(): void {
    const rows = paintedRows(this.root)
    const days = rows.map((row) => partOf(row, '.entry-day').textContent)
    rows.forEach((row, at) => {
      const entry = this.entries[this.first + at]!
      row.classList.toggle('same-day', days[at] === days[at - 1])
      row.dataset.side = this.sideOf?.(entry) ?? ''
      this.dress?.(row, entry)
      for (const fact of row.querySelectorAll('.entry-fact')) {
        fact.parentElement!.classList.toggle('without-value', !fact.lastElementChild?.textContent)
      }
    })
    this.earlier.classList.toggle('dispnone', this.first === 0)
    this.more.classList.toggle('dispnone', this.first + rows.length >= this.entries.length)
  }
}
