import { byId } from '../dialogs/elements'
import { bind, boundTo, hasRows } from './binding'
import { whileOnScreen } from './queries'
import { rowsOf, textOf } from './rules'

export function callSelectLov(entries: readonly string[]): void {
  const { lov } = morvane
  for (const [element = '', container = ''] of entries.map((entry) => entry.split('~'))) {
    const bound = boundTo(element, container, false)
    if (!bound) continue
    bind(bound)
    const fill = whileOnScreen((_callId, _interface, status, _errors, body) => {
      if (status !== 'success' || !body) return
      // A popup may have opened meanwhile: its rows are lent out, not lost.
      const { queryresult } = lov
      Object.assign(lov, { queryresult: body, isSelectME: hasRows(container) })
      lov.populateResultSetFieldDetails(bound.definition)
      lov.DisplaySelectLov(element)
      lov.queryresult = queryresult
    })
    lov.prepareLOVrequest(bound.lovId, element, fill)
  }
}

/** The first column is an option's text, the second its value; either stands in for the other. */
export function DisplaySelectLov(element: string): void {
  const { isSelectME, queryresult, resultFieldColumns } = morvane.lov
  const options = rowsOf(queryresult).map((row) => resultFieldColumns.map((column) => textOf(row, column)))
  for (const list of isSelectME ? inEveryRow(element) : [byId(element)])
    list?.append(...options.map(([text = '', value = '']) => new Option(text || value, value || text)))
}

function inEveryRow(element: string): (HTMLElement | null)[] {
  const container = morvane.data.scrmetadata.elmsmap[element]?.container
  const rows = byId<HTMLTableSectionElement>(`${container}_tbody`)?.rows.length ?? 0
  return Array.from({ length: rows + 1 }, (_, row) => byId(`${element}_${row}`))
}
