import { guard } from '../../morvane/names/guard'
import type { ScreenElement } from '../../morvane/screen-data/contract'
import { bindContextMenu } from '../furniture/context-menu'
import { isDateField } from '../pickers/fields'

/** Makes widgets of the elements that the screen's definition says are more than plain fields. */
const withoutPaging = 99999
const dates = ['DATE', 'DATETIME', 'TIME']
const withMenu = ['BUTTON', 'HYPERLINK', 'ICON', 'IMAGE', 'INPUTBOX', 'TAGS', 'TEXT', 'TEXTAREA']

export function setUpElements(): void {
  for (const element of Object.values(morvane.data.scrmetadata.elmsmap))
    guard(`Widget ${element.id}`, () => guiutils.initMorvaneElement(element))
}

/** The first kind that applies decides; each element of the page is set up on its own. */
export function setUpElement(element: ScreenElement, inRows = false, pageSize = withoutPaging): void {
  const { id, type = '', dtyp = '', contextmenuid } = element
  // Most elements are plain: only a widget's places are looked for.
  const each = (setUp: (place: string) => void): void => {
    const places = inRows ? rowsOf(id, pageSize) : [id].filter((place) => document.getElementById(place))
    for (const place of places) guard(`Widget ${place}`, () => setUp(place))
  }

  if (['INPUTBOX', ''].includes(type) && dates.includes(dtyp)) {
    each((place) => {
      // A date may be shown as text; and a screen may have given the field limits of its own before.
      const field = document.getElementById(place)!
      if (field instanceof HTMLInputElement && !isDateField(field)) guiutils.initCalendar(id, place, {})
    })
  } else if (contextmenuid) {
    if (!withMenu.includes(type)) return
    if (inRows) bindColumnHead(element)
    each((place) => guiutils.initContextMenu(id, place, {}))
  } else if (type === 'DROPDOWN') {
    if (element.lookandfeel === 'GENERIC') each((place) => guiutils.initDropdown(id, place, {}))
  } else if (type === 'IMAGEANDTEXT') {
    each((place) => guiutils.initImageAndText(id, place, {}))
  } else if (type === 'TAGS') {
    each((place) => guiutils.initTags(id, place, {}))
  } else if (type === 'CHECKBOX') {
    each(showIndeterminate)
  }
}

function rowsOf(id: string, pageSize: number): string[] {
  const rows: string[] = []
  for (let row = 0; row < pageSize; row += 1) {
    if (document.getElementById(`${id}_${row}`)) rows.push(`${id}_${row}`)
    else if (pageSize === withoutPaging) break
  }
  return rows
}

/** In a table the head of the element's column opens the same menu, by right click. */
function bindColumnHead({ id, container, contextmenuid }: ScreenElement): void {
  if (morvane.data.scrmetadata.containersmap[container]?.type !== 'TABLE') return
  const table = document.getElementById(`fgp_${container}_table`) as HTMLTableElement | null
  const column = document.getElementById(`${id}_0`)?.closest<HTMLTableCellElement>('td, th')
  const head = column && table?.rows[0]?.cells[column.cellIndex]
  if (head) bindContextMenu(head, `${contextmenuid}_main_div`, { rightOnly: true })
}

function showIndeterminate(id: string): void {
  const box = document.getElementById(id) as HTMLInputElement
  const sign = box.getAttribute('indeterminateval')
  if (sign && sign === box.getAttribute('value')) box.indeterminate = true
}

export function initContextMenu(definitionId: string, elementId: string): void {
  const element = document.getElementById(elementId)
  const menu = morvane.data.scrmetadata.elmsmap[definitionId]?.contextmenuid
  if (element && menu) guard(`Context menu of ${elementId}`, () => bindContextMenu(element, `${menu}_main_div`))
}
