/*
 * Turns a page choice, a step between records, a click on a row or a keyboard focus into a record
 * number and hands it to `morvane.data.goToRecord`. Pages count from 1 and records from 0, so the
 * conversions are done here. A pre hook can refuse a step, but the post hooks of the exported
 * actions run after a refusal too. The counters and page buttons are also input: the number
 * written to them is read back when the customer chooses a page or record.
 */
import { askHook, callHook } from '../names/guard'
import type { Direction, ScreenContainer } from './contract'
import { containerOf, rowElement } from './rows'

/** Moving to another page, record or row, and the counters that tell where the customer is. */
const part = (id: string, name: string): HTMLElement | null => document.getElementById(`fgp_${id}_${name}`)
const shownNumber = (element: Element | null | undefined): number | null =>
  element ? morvane.util.getInt(element instanceof HTMLInputElement ? element.value : element.textContent) : null

export const changePage: MorvaneData['changePage'] = (id, direction, element) => {
  if (askHook('preChangePage', id, direction, element)) {
    const container = containerOf(id)
    const { currpage, totalpages, pagesize = 0 } = container
    // Functions, so that only the requested direction is worked out and the field or button is
    // read for S alone.
    const pages: Record<Direction, () => number> = {
      N: () => currpage + 1,
      P: () => currpage - 1,
      F: () => 1,
      L: () => totalpages,
      S: () => chosenPage(container, element) ?? 0,
    }
    const page = pages[direction]?.() ?? 0
    // Page 3 with 10 records a page starts at record 20. A page out of range, or the one already
    // shown, moves nothing; the current number then replaces what was typed.
    if (page >= 1 && page <= totalpages && page !== currpage) morvane.data.goToRecord(id, (page - 1) * pagesize, 'P')
    else write(id, 'cp', currpage)
  }
  callHook('postChangePage', id, direction, element)
}
/**
 * PAGE2 takes the number from the pressed button. Other styles read the `cp` field, and without
 * one the current page is the answer, so nothing moves.
 */
const chosenPage = ({ id, paginationstyle, currpage }: ScreenContainer, button: Element | undefined): number | null => {
  const input = part(id, 'cp')
  return paginationstyle === 'PAGE2' ? shownNumber(button) : input ? shownNumber(input) : currpage
}

export const changeRow: MorvaneData['changeRow'] = (id, direction) => {
  if (askHook('preChangeRow', id, direction)) {
    const { currrec, totalrecs } = containerOf(id)
    const input = part(id, 'cr')
    const records: Record<Direction, () => number> = {
      N: () => currrec + 1,
      P: () => currrec - 1,
      F: () => 0,
      L: () => totalrecs - 1,
      // The field counts from 1: a typed 5 means record 4. Without a field the current record is
      // the answer, which is no move.
      S: () => (input ? (shownNumber(input) ?? 0) - 1 : currrec),
    }
    const record = records[direction]?.() ?? 0
    if (record >= 0 && record < totalrecs && record !== currrec) morvane.data.goToRecord(id, record, 'N')
    else write(id, 'cr', currrec + 1)
  }
  callHook('postChangeRow', id, direction)
}

const rowId = /^fgp_(.+)_row_(\d+)$/
export const rowClicked: MorvaneData['rowClicked'] = (row) => {
  // `fgp_payees_row_3` gives `payees` and 3.
  const [, id = '', number = ''] = rowId.exec(row.id) ?? []
  const agreed = askHook('preRowClicked', id, Number(number))
  const boxes = [...row.querySelectorAll<HTMLInputElement>('input[type="checkbox" i], input[type="radio"]')]
  // Noted before the move and put back after it, so that moving to the record cannot change the
  // boxes of the clicked row.
  const ticks = boxes.map((box) => box.checked)
  if (agreed) moveToRow(id, Number(number))
  boxes.forEach((box, at) => {
    if (box.checked !== ticks[at]) box.checked = ticks[at]!
  })
  callHook('postRowClicked', id, Number(number))
}

/** Rows that a screen builds itself, beside the screen data, have no record to move to. */
function moveToRow(id: string, row: number): void {
  const { data } = morvane
  const container = data.scrmetadata.containersmap[id]
  if (!container?.totalrecs) return
  const record = data.getDataRec(id, row)
  // Row 3 on page 2 with 10 records a page is record 13. If that is current already, nothing is
  // moved or painted again.
  if (record === container.currrec) return
  data.goToRecord(id, record, 'N')
  data.appendnestList(id, row)
}

/**
 * Only the current record is read back. A field that is reached by the keyboard makes its record the current one, as a
 * click on its row does, before the page's own focus handlers change what it shows.
 */
export function followFocus({ target }: FocusEvent): void {
  if (!(
    target instanceof HTMLInputElement ||
    target instanceof HTMLSelectElement ||
    target instanceof HTMLTextAreaElement
  ))
    return
  const element = morvane.data.scrmetadata.elmsmap[morvane.util.getObjIdWORowNumber(target)]
  const container = element && morvane.data.scrmetadata.containersmap[element.container]
  const row = morvane.util.getObjRowNumber(target)
  // Only fields of an editable container with several records count, and only when their row
  // exists on the page.
  if (
    !element?.node ||
    container?.multirec !== 'Y' ||
    container.readonly === 'Y' ||
    row < 0 ||
    !rowElement(container.id, row)
  )
    return
  if (askHook('preRowClicked', container.id, row)) moveToRow(container.id, row)
}

export const setContainerCounters: MorvaneData['setContainerCounters'] = (id) => {
  const { paginationstyle, multirec, currpage, totalpages, pagerows, currrec, totalrecs } = containerOf(id)
  const agreed = askHook('preSetContainerCounters', id)
  // The page buttons are brought up to date even when the hook refuses the counters.
  if (paginationstyle === 'PAGE2') morvane.data.showPageStyle2Controls(id)
  const counters =
    multirec === 'Y' ? { cp: currpage, tp: totalpages, pr: pagerows } : { cr: currrec + 1, tr: totalrecs }
  if (agreed) for (const [name, number] of Object.entries(counters)) write(id, name, number)
  callHook('postSetContainerCounters', id)
}
const write = (id: string, name: string, number: number): void => morvane.data.setElemValue(`fgp_${id}_${name}`, number)

/** Five numbered buttons with the current page among them; from page 6 on it is the last of them. */
export const showPageStyle2Controls: MorvaneData['showPageStyle2Controls'] = (id) => {
  const { currpage, totalpages } = containerOf(id)
  // Page 3 gives buttons 1 to 5, page 7 gives 3 to 7.
  const first = Math.max(1, currpage - 4)
  for (let at = 0; at < 5; at += 1) {
    const page = first + at
    const button = part(id, `${at + 1}_btn`)
    if (!button) continue
    toggle(button.id, page <= totalpages)
    // `shownNumber` reads the page back from the same place, so both must treat inputs and other
    // elements alike.
    if (button instanceof HTMLInputElement) button.value = String(page)
    else button.textContent = String(page)
    button.classList.toggle('active', page === currpage)
    if (page === currpage) button.setAttribute('aria-current', 'page')
    else button.removeAttribute('aria-current')
  }
  for (const name of ['first', 'prev', 'next', 'last']) toggle(`fgp_${id}_${name}_btn`, totalpages > 0)
}
const toggle = (id: string, shown: boolean): void => morvane.util[shown ? 'show' : 'hide'](id)
