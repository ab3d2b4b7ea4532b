import { callHook, closePanel } from '#morvane'
import { button, byId, closeButton, icon, install, make, textField, words } from '../dialogs/elements'
import { filterText } from './rules'

/** The popup's window, its title and its filter fields. */
const areas = '<div id="lovtitle"></div><div id="lovheader"></div><div id="tablebox"></div>'

/** A fresh, empty popup for each element: nothing of another list stays in it. */
export function buildPopup(): void {
  const { lov } = morvane
  const frame = make(
    'div',
    { id: 'lovwindow', class: 'modalwindow lovwindow', 'aria-labelledby': 'lovtitle' },
    closeButton(() => toggleLov(), 'lovtoggle'),
  )
  const column = make('div', { id: 'lovcolumn', class: `lcolcenter ${lov.colclass}` }, frame)
  // No minimum makes it wider than a phone.
  if (lov.minwidth) column.style.minWidth = `min(${lov.minwidth}, 100%)`
  column.style.setProperty('--list-width', `${lov.getLovTableWidth()}px`)
  install(make('div', { id: 'lovModal', class: 'modalscreen lrow lovscreen' }, column))
  lov.appendHTML('#lovwindow', areas)
}

export function onEscKeyPress(): void {
  const popup = byId('lovModal')
  if (!popup) return
  // oxlint-disable-next-line unicorn/prefer-add-event-listener -- each call takes the place of the one before
  popup.onkeydown = (event) => {
    if (event.key !== 'Escape') return
    event.stopPropagation()
    closePanel(popup.id)
  }
}

/** The heading of the element's column, else its label. */
export function getLOVTitle(element: string): void {
  const cell = byId(element)?.closest('td')
  const source = cell ? cell.closest('table')?.rows[0]?.cells[cell.cellIndex] : byId(`${element}_lbl`)
  const title = source?.textContent?.replace(/[\r\n]/g, '') ?? ''
  byId('lovtitle')?.replaceChildren(make('h2', {}, icon('list'), title))
}

export const filterInput = (column: string | undefined): HTMLInputElement | null => byId(`${column}Filter`)

export const populatefilterfields: MorvaneLov['populatefilterfields'] = (definition, lovId, element) => {
  const { data, lov, plugin } = morvane
  const { columns, titles = [], filters = [] } = definition
  lov.filterFieldIDs = columns.filter((_, at) => filters[at] === 'Y')
  const search = button(
    { id: 'searchlovval', class: 'button secondary', title: words('LIT_LOV_GO') },
    () => lov.reQuery(lovId, element),
    icon('search'),
    words('LIT_LOV_SEARCH'),
  )
  const fields = lov.filterFieldIDs.map((column) => {
    const title = titles[columns.indexOf(column)] ?? ''
    const field = textField(`${column}Filter`, title, () => search.click())
    field.querySelector('input')!.placeholder = title
    return field
  })
  byId('lovheader')?.replaceChildren(...fields, ...(fields.length ? [search] : []))
  if (plugin.retrieve('SERVER.VALIDATEDATA') !== 'true') return
  for (const column of lov.filterFieldIDs) data.setElemValue(`${column}Filter`, `${data.getElemValue(element)}%`)
  lov.getreQueryFilterValues(lovId, element)
}

export function getreQueryFilterValues(lovId: string, element: string): void {
  const { lov } = morvane
  const text = filterText(lov.filterFieldIDs.map((column) => filterInput(column)?.value ?? ''))
  lov.filterFieldValStr = String(callHook('postGetreQueryFilterValues', lovId, element, text) ?? text)
}
