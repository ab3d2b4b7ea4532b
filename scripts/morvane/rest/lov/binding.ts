import { joined } from '#morvane'
import type { ScreenElement } from '../../screen-data/contract'
import type { ListDefinition } from '../../startup/contract'
import { byId } from '../dialogs/elements'
import { rowsOf, textOf } from './rules'

/** What ties a list to the elements of a screen: the values that bind its query, and the fields that a row fills. */
export interface Bound {
  readonly element: ScreenElement
  readonly lovId: string
  readonly definition: ListDefinition
  /** What the ids of the element's row end in; "" outside a container of many rows. */
  readonly suffix: string
}

export const hasRows = (container: string): boolean =>
  morvane.data.scrmetadata.containersmap[container]?.multirec === 'Y'

/** Nothing for an element whose list is not known. */
export function boundTo(id: string, container: string, isInRow = hasRows(container)): Bound | undefined {
  const { lovs, scrmetadata } = morvane.data
  const suffix = isInRow ? id.slice(id.lastIndexOf('_')) : ''
  const element = scrmetadata.containersmap[container]?.elmsmap[id.slice(0, id.length - suffix.length)]
  const lovId = element?.lovid ?? ''
  const definition = lovs[lovId]
  return element && definition && { element, lovId, definition, suffix }
}

/** Begins a query of that list, at its first page and without a filter. */
export function bind({ element, definition, suffix }: Bound): void {
  const { lov } = morvane
  lov.isME = suffix !== ''
  lov.gclickedRow = suffix || -1
  lov.currpage = '1'
  lov.filterFieldValStr = ''
  lov.isSession = definition.sessionRequired ?? ''
  lov.populateReturnFieldDetails(element, definition)
  lov.populateResultSetFieldDetails(definition)
  lov.bindVariableDetails(element)
  lov.getBindValues()
}

export const populateReturnFieldDetails: MorvaneLov['populateReturnFieldDetails'] = (element, { columns }) => {
  const { lov } = morvane
  lov.returnFieldIDs = element.returnfields ?? []
  lov.returnFieldColIDMap = Object.fromEntries(columns.map((column, at) => [column, lov.returnFieldIDs[at]]))
}

export function getBindValues(): void {
  const { data, lov, plugin } = morvane
  const valueOf = (id: string): string => {
    if (id.toLowerCase() === 'user.lang') return plugin.language()
    const inRow = `${id}${lov.gclickedRow}`
    return data.getElemValue(lov.isME && byId(inRow) ? inRow : id)
  }
  lov.bindVariableValueStr = joined(lov.bindVariableIDs.map((id) => id && valueOf(id)))
}

/** Copies a row of the last reply into the return fields. */
export function fillFields(at: number): void {
  const { data, lov } = morvane
  const row = rowsOf(lov.queryresult)[at]
  if (!row) return
  for (const [column, id] of Object.entries(lov.returnFieldColIDMap))
    if (id) data.setElemValue(lov.isME ? `${id}${lov.gclickedRow}` : id, textOf(row, column))
}
