/*
 * Draws the popup's result area afresh from the last reply and wires up its controls. DisplayLov
 * builds the paging bar and a table of blank cells, then calls lov.setvalues to put in the texts,
 * so the rows have to stand in the document before they can be filled. Labels, columns and the
 * current page are read from the shared morvane.lov object, not passed along. Picking a row hands
 * its index to lov and toggles the popup.
 */
import { button, byId, type Drawing, icon, make, onEnter, words } from '../dialogs/elements'
import type { Body } from './contract'
import { pagesOf, rowsOf, textOf } from './rules'

/** The popup's result area: the paging bar and the table of the last reply. */
export function DisplayLov(): void {
  const { data, lov } = morvane
  const box = byId('tablebox')
  const definition = data.lovs[String(lov.lovrequest?.morvaneBody.morvaneLOVReqRequest.lovid)]
  if (!box || !definition) return
  lov.populateResultSetFieldDetails(definition)
  // Set before pagingBar() runs, which prints it after the slash.
  lov.totalpages = pagesOf(lov.queryresult)
  // Noted before replaceChildren takes the old controls out of the document, since a removed
  // element loses the focus. The new control is found again by the same id.
  const focused = box.contains(document.activeElement) ? document.activeElement : null
  const rows = rowsOf(lov.queryresult).length
  box.replaceChildren(pagingBar(), table(rows))
  if (!rows) box.append(make('p', { role: 'status' }, words('LIT_UI_NO_RESULTS')))
  lov.setvalues(lov.queryresult)
  // Whoever pages by keyboard goes on at the same control.
  if (focused) (byId(focused.id) ?? byId('lovwindow'))?.focus()
}

function pagingBar(): HTMLElement {
  const { lov } = morvane
  const control = (id: string, name: string, drawing: Drawing, press: () => void): HTMLElement =>
    button({ id, class: 'icon-button', title: name, 'aria-label': name }, press, icon(drawing))
  const previous = control('prevpage', words('LIT_LOV_PREVIOUS'), 'previous', () => lov.prevpage())
  const next = control('nextpage', words('LIT_LOV_NEXT'), 'next', () => lov.nextpage(next))
  const go = control('pagefrwdicon', words('LIT_LOV_GO'), 'go', () => lov.nextpage(go))
  const page = make('input', {
    id: 'pageno',
    type: 'text',
    class: 'input',
    inputmode: 'numeric',
    value: String(lov.currpage),
    'aria-label': words('LIT_LOV_PAGE'),
  })
  // Enter in the field clicks the go button, so both ways of asking for a page end in
  // nextpage(go).
  onEnter(page, () => go.click())
  const [heading, pages] = [make('h3', {}, words('LIT_LOV_RESULTS')), make('span', {}, `/ ${lov.totalpages}`)]
  return make('div', { class: 'paging' }, heading, previous, next, page, pages, go)
}

function table(rows: number): HTMLElement {
  const { lov } = morvane
  const headings = lov.resultFieldLabels.map((title) => make('th', { scope: 'col' }, title))
  // Equal shares: a table width of 1000 with four headings gives 250px to a column.
  for (const heading of headings) heading.style.width = `${lov.getLovTableWidth() / headings.length}px`
  const head = make('thead', {}, make('tr', {}, ...headings))
  const body = make('tbody', {}, ...Array.from({ length: rows }, (_, at) => tableRow(at)))
  return make('div', { class: 'table-scroll' }, make('table', { class: 'table' }, head, body))
}

/** Tab leads to the first row, the arrows to the others; Enter or Space picks one. */
function tableRow(at: number): HTMLElement {
  const { lov } = morvane
  // One blank cell per result column; setvalues later finds its column by the cell's position.
  const row = make('tr', { tabindex: at ? '-1' : '0' }, ...lov.resultFieldColumns.map(() => make('td')))
  const pick = (): void => {
    if (lov.isME) lov.returnMEtablerow(at)
    else lov.returnrow(at)
    toggleLov()
  }
  const keys: Readonly<Record<string, () => void>> = {
    Enter: pick,
    ' ': pick,
    // On the last row there is no next sibling, and the focus stays where it is.
    ArrowDown: () => (row.nextElementSibling as HTMLElement | null)?.focus(),
    ArrowUp: () => (row.previousElementSibling as HTMLElement | null)?.focus(),
  }
  row.addEventListener('click', pick)
  row.addEventListener('keydown', (event) => {
    const act = keys[event.key]
    // Keys without an entry, such as Tab, keep what the browser does with them. For the others the
    // default is stopped, or Space and the arrows would scroll as well.
    if (!act) return
    event.preventDefault()
    act()
  })
  return row
}

export function setvalues(body: Body | undefined): void {
  const values = rowsOf(body)
  // sectionRowIndex counts within the tbody, so the heading row does not shift the match. A row or
  // column without a value becomes an empty text.
  for (const row of byId('tablebox')?.querySelector('tbody')?.rows ?? [])
    for (const cell of row.cells)
      cell.textContent = textOf(values[row.sectionRowIndex], morvane.lov.resultFieldColumns[cell.cellIndex])
}
