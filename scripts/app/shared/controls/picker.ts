import { isFree, rowOf } from '#core'
import { focusFirstRefused, showFieldError, showFieldMissing } from '#morvane'
import { type AwaitedState, showAwaited } from './awaited'
import { byId, paintedRows, paintList, paintMore, partOf } from './parts'
import { searchFor } from './search'

/** More than a window shows. A page that made hundreds of rows at once would be deaf for as long. */
const rowsAtOnce = 20
const steps: Readonly<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1, PageDown: 8, PageUp: -8 }
/** Who pauses for so many milliseconds begins another word. */
const pause = 1000
const isLetter = ({ key, ctrlKey, altKey, metaKey }: KeyboardEvent): boolean =>
  key.length === 1 && key !== ' ' && !ctrlKey && !altKey && !metaKey

/**
 * A list to choose from. `show` gives it records; the choice is the record itself, never found again by its caption.
 * Where one list depends on another, `wait()` empties it for the time that the bank is asked.
 */
export class Picker<Item extends object> {
  private readonly root: HTMLElement
  private readonly opener: HTMLButtonElement
  private readonly window: HTMLDialogElement
  private readonly list: HTMLElement
  private readonly filter: HTMLInputElement | null
  private items: readonly Item[] = []
  private choice: Item | undefined
  private isSuggested = false
  /**
   * How many of the records have their rows; before the first, those of an earlier list stand there. Most lists of a
   * form are never opened: the rows are made when somebody looks at them.
   */
  private made: number | 'none' = 0
  /** The frame in which the next rows are made. */
  private coming = 0
  /** The rows that pass the filter, and the one that Enter would choose. */
  private offered: HTMLElement[] = []
  private active: HTMLElement | undefined
  /** What is being typed at a list without a filter, and when its last letter came. */
  private typed = { text: '', at: 0 }

  constructor(private readonly id: string) {
    this.root = byId(`${id}_ctrl_grp_div`)
    this.opener = partOf(this.root, '.picker-opener')
    this.window = partOf(this.root, 'dialog')
    this.list = partOf(this.window, '[role="listbox"]')
    this.filter = this.window.querySelector('input')
    this.opener.addEventListener('keydown', (event) => this.openByKey(event))
    this.filter?.addEventListener('input', () => this.narrow())
    this.window.addEventListener('keydown', (event) => this.pressed(event))
    this.window.addEventListener('close', () => this.tellOpener())
    // Before the row's own call, which may open a message or the next list.
    this.window.addEventListener('click', (event) => this.clicked(event), { capture: true })
    new ResizeObserver(() => this.closeIfGone()).observe(this.window)
  }

  get chosen(): Item | undefined {
    return this.choice
  }

  /** Offers these records. Of several none is chosen; the only one is, unless the customer is already at the list. */
  show(items: readonly Item[]): void {
    this.offer(items)
    queueMicrotask(() => {
      if (this.items === items && !this.choice) this.pressOnly()
    })
  }

  /** The same with none chosen: where a choice may refuse the customer, or comes too early. */
  offer(items: readonly Item[]): void {
    this.put(items, items.length ? 'ready' : 'empty')
  }

  /** The same records with what the bank says of them now: the choice stays, and so does the row that Enter means. */
  renew(items: readonly Item[], keyOf: (item: Item) => unknown): void {
    const same = (old: Item): Item | undefined => items.find((item) => keyOf(item) === keyOf(old))
    const chosen = this.choice && same(this.choice)
    const active = this.active && same(this.itemOf(this.active))
    const { made } = this
    const { scrollTop } = this.list
    this.activate(undefined)
    this.items = items
    this.made = 'none'
    this.mark(chosen)
    if (!this.window.open) return
    // A press may be on its way: the row that it means stays under the finger.
    this.rows(Number(made))
    this.narrow(active)
    this.list.scrollTop = scrollTop
  }

  wait(): void {
    this.put([], 'waiting')
  }

  fail(): void {
    this.put([], 'failed')
  }

  /** Empty and out of reach, until it shows records or waits again. */
  disable(): void {
    this.put([], 'empty')
    this.opener.disabled = true
  }

  open(): void {
    if (this.window.open) return
    if (this.filter) this.filter.value = ''
    this.typed = { text: '', at: 0 }
    // All that the window needs is there before it shows: the page is laid out once.
    this.place()
    this.narrow()
    this.window.showModal()
    this.tellOpener()
    ;(this.filter ?? this.list).focus()
    this.active?.scrollIntoView({ block: 'nearest' })
    // The observer does not hear of a window that goes before it was ever drawn.
    requestAnimationFrame(() => this.closeIfGone())
  }

  /** The record of a row, for a check before `take`. */
  itemOf(row: Element): Item {
    return this.items[rowOf(row)]!
  }

  /** Makes the row's record the choice. */
  take(row: Element): Item {
    this.choose(this.itemOf(row))
    return this.itemOf(row)
  }

  /** Chooses one of the records for the customer, or none. */
  choose(item: Item | undefined): void {
    this.isSuggested = false
    this.mark(item)
    showFieldError(this.opener.id, '')
  }

  /** The same as a suggestion: it takes the place of an earlier one, and never that of a choice. */
  preset(item: Item | undefined): void {
    if (this.choice && !this.isSuggested) return
    this.choose(item)
    this.isSuggested = true
  }

  private mark(item: Item | undefined): void {
    const at = item ? this.items.indexOf(item) : -1
    this.choice = this.items[at]
    const rows = this.choice ? this.rows(at + 1) : paintedRows(this.list)
    rows.forEach((row, number) => row.setAttribute('aria-selected', String(number === at)))
    const textIn = (part: string): string => rows[at]?.querySelector(part)?.textContent ?? ''
    byId(this.id).textContent = textIn('[data-text]')
    const note = this.root.querySelector('.picker-note')
    if (note) note.textContent = textIn('.row-note')
  }

  /**
   * A record that stands alone is nobody's choice: all happens that a press on it would bring about. Who is already at
   * the list presses it themselves.
   */
  pressOnly(): void {
    if (this.items.length === 1 && !this.window.open) this.rows(1)[0]!.click()
  }

  /** The chosen record. Without one, the field says so and takes the focus. */
  check(): Item | undefined {
    if (this.choice) return this.choice
    showFieldMissing(this.opener.id)
    focusFirstRefused([this.opener.id])
    return undefined
  }

  /** Left open in a panel or a step that has gone, it would keep the whole page out of reach. */
  private closeIfGone(): void {
    if (!this.window.getClientRects().length) this.window.close()
  }

  private put(items: readonly Item[], state: AwaitedState): void {
    this.activate(undefined)
    this.choose(undefined)
    this.items = items
    this.made = 'none'
    this.opener.disabled = false
    showAwaited(`${this.id}_choices`, state)
    if (!this.window.open) return
    this.narrow()
    if (state === 'ready') (this.filter ?? this.list).focus()
  }

  /** The rows of so many records at least. */
  private rows(wanted = this.items.length): HTMLElement[] {
    const container = this.root.dataset.container!
    const known = this.made === 'none' ? 0 : this.made
    const added = this.items.slice(known, wanted)
    if (this.made === 'none') paintList(container, added)
    else if (added.length) paintMore(container, known, added)
    this.made = known + added.length
    const rows = paintedRows(this.list)
    // A new row is a copy of the first one or was hidden meanwhile: it bears the marks of another.
    for (const row of rows.slice(known)) {
      row.setAttribute('aria-selected', 'false')
      row.classList.remove('active')
      row.hidden = false
    }
    return rows
  }

  private narrow(active?: Item): void {
    this.offered = []
    this.activate(undefined)
    const at = this.items.indexOf((active ?? this.choice)!)
    const rows = this.rows(at + rowsAtOnce)
    if (active) this.activate(rows[at])
    this.sift(rows)
    this.makeOthers()
  }

  /** Offers those of the rows that pass the filter. */
  private sift(rows: readonly HTMLElement[]): void {
    const sought = this.filter?.value.trim() ?? ''
    const isSought = searchFor(sought)
    for (const row of rows) row.hidden = !isSought([row.textContent ?? ''])
    this.offered.push(...rows.filter(({ hidden }) => !hidden))
    const isFound = this.offered.length > 0
    partOf(this.window, '.picker-count').textContent = String(sought ? this.offered.length : this.items.length)
    partOf(this.window, '.picker-none').classList.toggle('dispnone', isFound || this.made !== this.items.length)
    this.list.hidden = !isFound
    if (this.active) return
    const chosen = sought ? undefined : this.offered.find((row) => row.getAttribute('aria-selected') === 'true')
    this.activate(chosen ?? this.offered[0])
  }

  /** The others follow while the customer looks at the first. */
  private makeOthers(): void {
    cancelAnimationFrame(this.coming)
    this.coming = requestAnimationFrame(() =>
      setTimeout(() => {
        if (this.window.open && this.makeMore(rowsAtOnce)) this.makeOthers()
      }),
    )
  }

  private makeMore(count: number): boolean {
    const made = Number(this.made)
    const added = this.rows(made + count).slice(made)
    if (added.length) this.sift(added)
    return added.length > 0
  }

  private activate(row: HTMLElement | undefined): void {
    this.active?.classList.remove('active')
    this.active = row
    row?.classList.add('active')
    if (this.window.open) row?.scrollIntoView({ block: 'nearest' })
    for (const owner of [this.filter, this.list]) {
      if (row) owner?.setAttribute('aria-activedescendant', row.id)
      else owner?.removeAttribute('aria-activedescendant')
    }
  }

  /** As any list box does; Enter and the space bar press the button by themselves. */
  private openByKey(event: KeyboardEvent): void {
    const isTyped = isLetter(event)
    if (!isTyped && !['ArrowDown', 'ArrowUp'].includes(event.key)) return
    // A letter is for the filter, which takes the focus before the letter is written.
    if (!isTyped || !this.filter) event.preventDefault()
    if (isFree()) this.opener.click()
    if (isTyped && !this.filter && this.window.open) this.seek(event)
  }

  /** Goes to the entry that begins with what is typed; the same letter once more leads to the next such entry. */
  private seek({ key, timeStamp }: KeyboardEvent): void {
    const { text, at } = this.typed
    const typed = (timeStamp - at < pause ? text : '') + key.toLowerCase()
    this.typed = { text: typed, at: timeStamp }
    const [letter = ''] = typed
    const isOneLetter = typed === letter.repeat(typed.length)
    const sought = isOneLetter ? letter : typed
    // Whoever has just opened the list is at its first entry without having gone there.
    const hasGone = at > 0 || this.active?.getAttribute('aria-selected') === 'true'
    const from = this.offered.indexOf(this.active!) + Number(isOneLetter && hasGone)
    const inTurn = [...this.offered.slice(from), ...this.offered.slice(0, from)]
    const nameOf = (row: HTMLElement): string => partOf(row, '[data-text]').textContent.trim().toLowerCase()
    // The whole name of one may begin that of another.
    const found = inTurn.find((row) => nameOf(row) === sought) ?? inTurn.find((row) => nameOf(row).startsWith(sought))
    if (found) this.activate(found)
  }

  private pressed(event: KeyboardEvent): void {
    if (event.key === 'Backspace') {
      this.typed.text = this.typed.text.slice(0, -1)
      // Outside a field the app would take it for the back key, and leave the form.
      return event.stopPropagation()
    }
    if (event.isComposing || (event.target !== this.filter && event.target !== this.list)) return
    // Who types fast presses Enter before the row that they mean is there.
    if (event.key === 'Enter' && !this.active) this.makeMore(Infinity)
    const step = steps[event.key]
    const { text, at: typedAt } = this.typed
    // The blank between two words chooses nothing.
    const isOfWord = isLetter(event) || (event.key === ' ' && text !== '' && event.timeStamp - typedAt < pause)
    if (step) {
      this.typed.text = ''
      const at = this.offered.indexOf(this.active!) + step
      this.activate(this.offered[Math.max(0, Math.min(at, this.offered.length - 1))])
    } else if (event.target === this.list && isOfWord) this.seek(event)
    else if (event.key === 'Enter' || (event.key === ' ' && event.target === this.list)) this.active?.click()
    else return
    event.preventDefault()
  }

  private clicked({ target }: Event): void {
    if (
      !this.window.open ||
      (target !== this.window && !(target as Element).closest('[role="option"], .picker-head button'))
    )
      return
    this.window.close()
    this.opener.focus()
  }

  private tellOpener(): void {
    this.opener.setAttribute('aria-expanded', String(this.window.open))
    this.opener.classList.toggle('selected', this.window.open)
  }

  /** The web's style sheet hangs the list from its field, on the side that has more room. */
  private place(): void {
    const { left, width, top, bottom } = this.opener.getBoundingClientRect()
    const below = innerHeight - bottom
    const isAbove = below < 280 && top > below
    const place = { left, width, 'edge-at': isAbove ? innerHeight - top : bottom, room: isAbove ? top : below }
    for (const [name, pixels] of Object.entries(place)) this.window.style.setProperty(`--${name}`, `${pixels}px`)
    this.window.classList.toggle('above', isAbove)
  }
}

/** For a screen's `backPressed`: closes the list that is open, and answers whether there was one. */
export function closePicker(): boolean {
  const open = document.querySelector<HTMLDialogElement>('.picker-window[open]')
  open?.close()
  return open !== null
}
