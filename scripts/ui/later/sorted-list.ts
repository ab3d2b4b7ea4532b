/*
 * Makes the items of a list sortable by pointer through Sortable and by keyboard through a
 * listener of its own. Both ways end in the `moved` callback with the row and its new index. The
 * Sortable objects are kept in `sorted`, and each new start destroys those whose list has left the
 * document.
 */
import Sortable from 'sortablejs'
import type { SortSettings } from '../lists/contract'
import { caption } from '../texts'

/** The kit holds on to every list until it is told that the list has gone. */
let sorted: Sortable[] = []
function keep(list: Sortable): void {
  const gone = sorted.filter(({ el }) => !el.isConnected)
  for (const old of gone) old.destroy()
  sorted = [...sorted.filter((old) => !gone.includes(old)), list]
}

/** Rows that are put into another order, by dragging or with the arrow keys. */
export function startSortedList(
  list: HTMLElement,
  { byHandle }: SortSettings,
  moved: (row: HTMLElement, index: number) => void,
): void {
  const rows = (): HTMLElement[] => [...list.querySelectorAll<HTMLElement>(':scope > li')]
  // A row that already has a handle gets no second one.
  if (byHandle) for (const row of rows()) if (!row.querySelector(':scope > .sorthandle')) row.prepend(handle())
  keep(
    Sortable.create(list, {
      draggable: 'li',
      animation: 160,
      delay: byHandle ? 0 : 200,
      delayOnTouchOnly: true,
      ...(byHandle && { handle: '.sorthandle' }),
      onEnd: ({ item, newIndex }) => moved(item, newIndex ?? 0),
    }),
  )
  list.addEventListener('keydown', (event) => {
    const from = event.target as HTMLElement
    const row = from.closest<HTMLElement>('li')
    const way = { ArrowUp: -1, ArrowDown: 1 }[event.key]
    // Without handles the arrows need Alt; on a handle they work alone.
    if (!row || !way || !(from.matches('.sorthandle') || (!byHandle && event.altKey))) return
    const index = rows().indexOf(row) + way
    if (index < 0 || index >= rows().length) return
    event.preventDefault()
    if (way < 0) rows()[index]!.before(row)
    else rows()[index]!.after(row)
    // Moving a row within the document takes the focus from it, and the next key press would go
    // nowhere.
    from.focus()
    moved(row, index)
  })
}

function handle(): HTMLElement {
  const button = document.createElement('button')
  button.type = 'button'
  button.className = 'sorthandle'
  button.setAttribute('aria-label', caption('LIT_UI_MOVE'))
  return button
}
