/*
 * Replaces the top lists in `morvane.data.scrdata` with a narrowed or reordered selection and has
 * `loadData` paint the result. Searching and filtering go back to a stored copy of the full data
 * first, so they do not add up. Sorting leaves that copy alone and orders what is there at the
 * moment, so a filtered list stays filtered. All three act only on containers of type TABLE or
 * LIST; for others the data is at most restored and painted.
 */
import { readDate } from '../formats/dates'
import type { ScreenContainer, ScreenRecord } from './contract'

/** Searching, filtering and sorting change the lists of the screen data and paint them again. */
const containerOf = (id: string): ScreenContainer | undefined => morvane.data.scrmetadata.containersmap[id]
const holdsRows = (container: ScreenContainer | undefined): container is ScreenContainer =>
  container?.type === 'TABLE' || container?.type === 'LIST'
/** Lists at the top of the screen data; what lies below them moves with its record. */
const topNodes = ({ nodes }: ScreenContainer): string[] =>
  nodes.filter((name) => !morvane.data.scrmetadata.nodesmap[name]?.parent)
const interfaceOf = (node: string | undefined): string | undefined =>
  morvane.data.scrmetadata.nodesmap[node ?? '']?.ifaceid

/** Each search starts from the data as it was at the first one, with what was typed until then. */
function startFromAll(): void {
  const { data, util } = morvane
  if (util.isObjectEmpty(data.scrdatabackup)) data.scrdatabackup = util.copyJSONObject(data.buildScreen())
  else data.scrdata = util.copyJSONObject(data.scrdatabackup)
}

export const getAllRecords: MorvaneUtil['getAllRecords'] = ({ nodes }) => {
  const { data } = morvane
  const first = nodes[0] ?? ''
  // The first node sets the count for all of them. Where a node has no record at a position it is
  // left out, so lists of different nodes need not line up.
  const count = data.getNoOfRecs(data.scrmetadata.nodesmap[first]?.mrparent || first)
  const records = (node: string): ScreenRecord[] =>
    Array.from({ length: count }, (_, at) => data.getDataPointer(node, at)).filter((record) => record !== null)
  return Object.fromEntries(nodes.map((node) => [node, records(node)]))
}

export const searchRecords: MorvaneUtil['searchRecords'] = (id, text) => {
  const { data, util } = morvane
  const container = containerOf(id)
  // Runs for an empty text too, which is how clearing the search brings all records back.
  startFromAll()
  let painted = interfaceOf(container?.nodes[0])
  if (holdsRows(container) && text) {
    // Taken once before the loop, so that narrowing one list does not change what is read for the
    // next.
    const all = util.getAllRecords(container)
    for (const node of topNodes(container)) {
      // The record is passed twice: as the answer to give back, and as the part where the walk
      // begins.
      data.scrdata[node] = all[node]!.filter((record) =>
        data.searchNodeRecords(record, record, text.toUpperCase(), container.nodes, []),
      )
      painted = interfaceOf(node)
    }
  }
  data.loadData(painted)
}

export const searchNodeRecords: MorvaneData['searchNodeRecords'] = (record, part, text, nodes, searched) => {
  for (const [name, value] of Object.entries(part)) {
    // Lists inside a record are not searched, nor are empty values.
    if (morvane.util.isNull(value) || Array.isArray(value)) continue
    if (typeof value !== 'object') {
      // `text` must be in capitals already. Any plain field can match, whether the container shows
      // it or not: ANN finds "Joanna".
      if (String(value).toUpperCase().includes(text)) return record
    } else if (nodes.includes(name)) {
      searched.push(name)
      if (morvane.data.searchNodeRecords(record, value as ScreenRecord, text, nodes, searched)) return record
    }
  }
  return undefined
}

export const filterRecords: MorvaneUtil['filterRecords'] = (id, field, value) => {
  const { data, util } = morvane
  const container = containerOf(id)
  startFromAll()
  if (holdsRows(container) && !util.isNull(value)) {
    const all = util.getAllRecords(container)
    for (const node of topNodes(container)) {
      // Compared as text, so 5 matches "5". Records without a value in the field drop out.
      data.scrdata[node] = all[node]!.filter(
        (record) => !util.isNull(record[field]) && String(record[field]) === String(value),
      )
    }
  }
  data.loadData()
}

export const sortRecords: MorvaneUtil['sortRecords'] = (id, element, reverse) => {
  const container = containerOf(id)
  if (holdsRows(container)) for (const node of topNodes(container)) morvane.util.sortRows(id, node, element, reverse)
}

export const sortRows: MorvaneUtil['sortRows'] = (id, node, element, reverse) => {
  const { data, util } = morvane
  const container = containerOf(id)
  if (!holdsRows(container)) return data.loadData()
  // Comes before the sort, while the current record still stands at its old number.
  data.setData(id, 'N', {}, {})
  const type = container.elmsmap[`${node}${data.idSeperator}${element}`]?.dtyp
  // `getAllRecords` builds a new array, so sorting in place does not disturb the list it was read
  // from.
  data.scrdata[node] = util.getAllRecords(container)[node]!.sort(util.sortNode(element, reverse, type))
  data.loadData(interfaceOf(node))
}

/** Records hold dates in the server's form, or in the customer's where a screen put them there. */
const dateIn =
  (...patterns: (() => string)[]) =>
  (value: unknown): number => {
    // The patterns are functions, so the formats are looked up at each comparison and not when the
    // module loads. The first one that can read the value wins.
    for (const pattern of patterns) {
      const date = readDate(String(value), pattern())
      if (date) return date.getTime()
    }
    // Dates that cannot be read stand first, or last in reverse.
    return Number.NEGATIVE_INFINITY
  }
/**
 * Numbers may arrive as text: "10" must come after "9", which a comparison of text would turn
 * round. Text that is no number stays as it is.
 */
const amount = (value: unknown): unknown =>
  morvane.util.isNull(value) ? Number.NEGATIVE_INFINITY : Number.isNaN(Number(value)) ? value : Number(value)
const comparable: Readonly<Record<string, (value: unknown) => unknown>> = {
  DATE: dateIn(
    () => morvane.user.dateformat,
    () => morvane.data.dfltserverDateFormat,
  ),
  DATETIME: dateIn(
    () => morvane.user.datetimeformat,
    () => morvane.data.dfltserverDateTimeFormat,
  ),
  NUMBER: amount,
  INTEGER: amount,
}

export const sortNode: MorvaneUtil['sortNode'] = (
  element,
  reverse = false,
  type = 'STRING',
  key = (value) => value,
) => {
  const direction = reverse ? -1 : 1
  const valueOf = (record: ScreenRecord): string | number =>
    (comparable[type] ?? ((value) => value ?? ''))(key(record[element])) as string | number
  return (one, other) => {
    const [left, right] = [valueOf(one), valueOf(other)]
    // In reverse, 3 against 5 gives 1, so 5 comes first. Equal values give 0 and keep their
    // earlier order.
    return left > right ? direction : left < right ? -direction : 0
  }
}
