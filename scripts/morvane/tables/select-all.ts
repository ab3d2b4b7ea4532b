/*
 * Passes the state of a table's header box on to the others, between two hooks. `selectAll` copies
 * that state to the rows on show, while `unSelectAll` turns it round and sets every box, hidden
 * rows and header included.
 */
import { askHook, callHook } from '../names/guard'

/** The first box of a table stands in its header and speaks for the others. */
const boxesOf = (table: string): HTMLInputElement[] => [
  ...(document.getElementById(table)?.querySelectorAll<HTMLInputElement>('input.group-checkable') ?? []),
]
const isShown = (box: Element): boolean => !box.closest('tr')?.matches('.dispnone, .viewhidden')

export function selectAll(table: string): void {
  const [header, ...boxes] = boxesOf(table)
  if (askHook('preSelectAll', table) && header) for (const box of boxes.filter(isShown)) box.checked = header.checked
  callHook('postSelectAll', table)
}

export function unSelectAll(table: string): void {
  const boxes = boxesOf(table)
  // Read before the loop, which changes the header's box first.
  const state = !boxes[0]?.checked
  if (askHook('preUnSelectAll', table)) for (const box of boxes) box.checked = state
  callHook('postUnSelectAll', table)
}
