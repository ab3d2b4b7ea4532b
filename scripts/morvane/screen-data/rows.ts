import type { ScreenContainer, ScreenElement } from './contract'

/**
 * The rows of a table or list on the page. Row 0 is the pattern: other rows are copies of it, made when a row number is
 * first needed, then hidden and used again.
 */
export const containerOf = (id: string): ScreenContainer => morvane.data.scrmetadata.containersmap[id]!
export const rowElement = (container: string, row: number): HTMLElement | null =>
  document.getElementById(`fgp_${container}_row_${row}`)
const selectBox = (container: string, row: number): HTMLInputElement | null =>
  document.getElementById(`${container}_selcb_${row}`) as HTMLInputElement | null

const hidden = ['viewhidden', 'dispnone']
const isVisible = (row: Element): boolean => !hidden.some((name) => row.classList.contains(name))

/** For a list that keeps its rows below each other, rows and records are numbered alike. */
const isOnePage = ({ paginationstyle }: ScreenContainer): boolean =>
  paginationstyle === 'APPEND' || paginationstyle === 'NONE'

export const getRow: MorvaneData['getRow'] = (id, record) => {
  const container = containerOf(id)
  return isOnePage(container) ? record : record % container.pagesize!
}
export const getDataRec: MorvaneData['getDataRec'] = (id, row) => {
  const container = containerOf(id)
  if (container.currpage === 0) return 0
  return isOnePage(container) ? row : (container.currpage - 1) * container.pagesize! + row
}
export const getPage: MorvaneData['getPage'] = (id, record) => {
  const container = containerOf(id)
  return record <= 0 || container.paginationstyle === 'NONE' ? 1 : Math.ceil((record + 1) / container.pagesize!)
}

/** A field in a row is known by its `rowno`; copies take theirs from the pattern. */
export function numberFirstRow({ id, elms = [] }: ScreenContainer): void {
  const inRow = elms.map((element) => document.getElementById(`${element.id}${morvane.data.recSeperator}0`))
  for (const element of [rowElement(id, 0), ...inRow])
    if (element?.getAttribute('rowno') !== '0') element?.setAttribute('rowno', '0')
}

export const addRow: MorvaneData['addRow'] = (id, number) => {
  const row = rowElement(id, number)
  if (row && isVisible(row)) return
  const shown = row ?? copyOfFirst(id, number)
  if (!shown) return
  if (number !== 0) morvane.data.removenestlist(id, number)
  shown.classList.remove(...hidden)
  containerOf(id).pagerows += 1
  if (!row) morvane.util.initRow(id)
}

function copyOfFirst(id: string, number: number): HTMLElement | undefined {
  const first = rowElement(id, 0)
  if (!first) return undefined
  const copy = first.cloneNode(true) as HTMLElement
  for (const element of [copy, ...copy.querySelectorAll('*')]) {
    renumber(element, number)
    if (element instanceof HTMLInputElement && element.type !== 'file') untouched(element)
  }
  copy.removeAttribute('style')
  copy.removeAttribute('data-pos')
  first.parentElement!.append(copy)
  morvane.data.removenestlist(id, number)
  morvane.data.clearRow(id, number)
  return copy
}

/** Ids, names and call texts of the pattern carry its row number as "_0"; texts of the page are left alone. */
function renumber(element: Element, number: number): void {
  // By name: walking `attributes` would have the browser make an object of each.
  for (const name of element.getAttributeNames()) {
    const value = element.getAttribute(name)!
    if (name === 'rowno' && value === '0') element.setAttribute(name, String(number))
    else if (value.includes('_0')) element.setAttribute(name, value.replace(/_0(?=["'_]|$)/g, `_${number}`))
  }
}
function untouched(field: HTMLInputElement): void {
  field.value = field.defaultValue
  field.checked = field.defaultChecked
}

export const deleteRow: MorvaneData['deleteRow'] = (id, number) => {
  const row = rowElement(id, number)
  if (!row || !isVisible(row)) return
  row.classList.add('dispnone')
  containerOf(id).pagerows -= 1
}

export const clearRow: MorvaneData['clearRow'] = (id, number) => {
  const container = containerOf(id)
  const row = container.multirec === 'Y' ? number : -1
  for (const element of (container.elms ?? []) as readonly ScreenElement[])
    if (element.node && element.name) morvane.data.setValue(element, row)
  morvane.data.unselectRow(id, number)
}

export const clearMRMV: MorvaneData['clearMRMV'] = (id) => {
  const { data, util } = morvane
  const container = containerOf(id)
  const all = document.getElementById(`${id}_0`) as HTMLInputElement | null
  if (all?.checked) util.unSelectAll(`fgp_${id}_table`)
  for (let number = 0; number <= container.pagerows; number += 1) {
    const row = rowElement(id, number)
    if (!row) continue
    row.classList.add('viewhidden')
    data.clearRow(id, number)
  }
  container.pagerows = 0
  data.appendnestList(id, 0)
}

/** A row is chosen by its box where it has one, else by its class. Row and record numbers both name it. */
export const isRowSelected: MorvaneData['isRowSelected'] = (id, number) => {
  const row = morvane.data.getRow(id, number)
  return selectBox(id, row)?.checked ?? rowElement(id, row)?.classList.contains('selected') ?? false
}
export const unselectRow: MorvaneData['unselectRow'] = (id, number) =>
  setSelected(id, morvane.data.getRow(id, number), false)
export function setSelected(id: string, row: number, isSelected: boolean): void {
  const box = selectBox(id, row)
  if (box) box.checked = isSelected
  else rowElement(id, row)?.classList.toggle('selected', isSelected)
}
export const selectRow: MorvaneData['selectRow'] = (row, event) => {
  if (event.ctrlKey || event.metaKey) row.classList.toggle('selected')
}
export const getSelectedRows: MorvaneData['getSelectedRows'] = (id) => {
  const rows = Array.from({ length: containerOf(id).pagerows }, (_, number) => rowElement(id, number))
  return Object.fromEntries(rows.flatMap((row) => (row?.classList.contains('selected') ? [[row.id, row]] : [])))
}

/** Lists inside a list stand in its current row: each exists once and moves. */
export const appendnestList: MorvaneData['appendnestList'] = (id, number) => {
  const row = rowElement(id, number)
  for (const child of containerOf(id).childs ?? []) {
    const block = document.getElementById(`${child}_list_div`)
    if (row && block) row.append(block)
  }
}
export const removenestlist: MorvaneData['removenestlist'] = (id, number) => {
  if (!containerOf(id).childs?.length) return
  for (const block of [...(rowElement(id, number)?.children ?? [])].slice(1)) block.remove()
}
