/*
 * Finds the place for a new record or the records to delete, changes the data, and then has
 * `goToRecord` move to the record that is current afterwards. Record numbers shift with each
 * insertion or deletion, so selections and counts are read before the data changes. Rows are
 * numbered within the page and records across the whole list; `getDataRec` leads from one to the
 * other.
 */
import { askHook, callHook } from '../names/guard'
import type { PaintAction, ScreenContainer } from './contract'
import { containerOf, setSelected } from './rows'

/** Adding and deleting records, together with the rows that show them. */

/** The nodes whose records come and go with the container; what lies below one of them goes with its parent. */
function ownNodes({ group, nodes }: ScreenContainer): readonly string[] {
  const { groupsmap, nodesmap } = morvane.data.scrmetadata
  // A container in a group answers for the nodes of the whole group, others for their own.
  const together = groupsmap[group ?? '']?.nodes ?? nodes
  return together.filter((name) => !nodesmap[name]?.parents.some((parent) => together.includes(parent)))
}

export const createRow: MorvaneData['createRow'] = (id) => {
  const { data } = morvane
  if (askHook('preCreateRow', id)) {
    // Read before the new record exists, while the marks still stand at the rows they were set on.
    const chosen = chosenRows(containerOf(id))
    const [record, action] = placeOfNew(containerOf(id), chosen[0])
    data.createContainerRecord(id, record, action)
    data.goToRecord(id, record, action)
    if (action === 'B') moveSelection(id, chosen)
  }
  callHook('postCreateRow', id)
}

const chosenRows = ({ id, multirec, pagerows }: ScreenContainer): number[] =>
  multirec === 'Y'
    ? Array.from({ length: pagerows }, (_, row) => row).filter((row) => morvane.data.isRowSelected(id, row))
    : []

function placeOfNew(
  { id, multirec, currrec, totalrecs }: ScreenContainer,
  chosen: number | undefined,
): [record: number, action: PaintAction] {
  // Only the first chosen row decides: the new record takes its number and goes before it.
  if (chosen !== undefined) return [morvane.data.getDataRec(id, chosen), 'B']
  // A single-record container at record 1 of 5 gets a new record 2; at record 4, the last, it gets
  // 5 with `L`. An empty one, with `currrec` -1, gets 0.
  return multirec === 'Y' || currrec === totalrecs - 1 ? [totalrecs, 'L'] : [currrec + 1, 'A']
}

/** The chosen records stand one row further down now: their marks go with them, or the new record would be deleted. */
function moveSelection(id: string, rows: readonly number[]): void {
  // All marks are cleared before any is set. Done row by row, rows 2 and 3 would end with row 4
  // alone marked, instead of 3 and 4.
  for (const row of rows) setSelected(id, row, false)
  for (const row of rows) if (row + 1 < containerOf(id).pagerows) setSelected(id, row + 1, true)
}

export const createContainerRecord: MorvaneData['createContainerRecord'] = (id, record, action) => {
  const { data } = morvane
  if (action === 'B') data.setData(id, action, {}, {})
  for (const name of ownNodes(containerOf(id))) {
    const node = data.scrmetadata.nodesmap[name]
    data.createDataPointer(name, record, action !== 'L')
    if (node && action === 'B' && node.reltype === '1:N') node.currrec += 1
  }
}

export const removeRows: MorvaneData['removeRows'] = (id) => {
  const container = containerOf(id)
  // Without a current record nothing happens, and neither hook is called.
  if (container.currrec < 0) return
  if (askHook('removeRows', id)) {
    const next = container.multirec === 'Y' ? removeSelected(container) : removeCurrent(container)
    morvane.data.goToRecord(id, next, 'D')
  }
  callHook('postRemoveRows', id)
}

function removeCurrent({ id, currrec, totalrecs }: ScreenContainer): number {
  morvane.data.removeRow(id, currrec)
  // The number now names the record that followed. After the last one the record before it is
  // next: 4 of 5 gives 3, and the only record gives -1.
  return currrec === totalrecs - 1 ? currrec - 1 : currrec
}

/** Deletes from the end, so that the numbers before stay valid. Answers which record is current afterwards. */
function removeSelected(container: ScreenContainer): number {
  const { data } = morvane
  const { id, pagerows, currrec, currpage, totalpages, pagesize = 0, totalrecs } = container
  const rows = Array.from({ length: pagerows }, (_, row) => ({
    row,
    record: data.getDataRec(id, row),
    gone: data.isRowSelected(id, row),
  }))
  const gone = rows.filter((row) => row.gone).reverse()
  // If the current record stays, `setData` runs for it before the deletions shift its number.
  if (!gone.some(({ record }) => record === currrec)) data.setData(id, 'D', {}, {})
  for (const { row, record } of gone) {
    data.removeRow(id, record)
    data.unselectRow(id, row)
  }
  // With records 2 and 5 deleted, record 7 becomes 5.
  const before = (number: number): number => number - gone.filter(({ record }) => record < number).length
  const left = totalrecs - gone.length
  if (gone.length && gone.length === rows.length) {
    const all = document.getElementById(`${id}_0`) as HTMLInputElement | null
    if (all && container.type === 'TABLE') all.checked = false
    // Counted from 0: the same page again, or the one before if the last page was emptied.
    // Emptying page 3 of 3 with 10 a page leads to record 10; emptying the only page leads to -1.
    const page = currpage === totalpages ? currpage - 2 : currpage - 1
    return Math.min(Math.max(page * pagesize, -1), left - 1)
  }
  if (!gone.some(({ record }) => record === currrec)) return before(currrec)
  // The current record is gone but the page still has others, so its last remaining row becomes
  // current.
  return before(rows.findLast((row) => !row.gone)!.record)
}

export const deleteContainerRecord: MorvaneData['deleteContainerRecord'] = (id, record) => {
  const { data } = morvane
  if (record < 0) return
  for (const name of ownNodes(containerOf(id))) {
    const node = data.scrmetadata.nodesmap[name]
    if (!node) continue
    const parent = data.getDataPointer(node.parent, data.scrmetadata.nodesmap[node.parent]?.currrec ?? 0)
    const held = parent?.[name]
    if (!parent || !held) continue
    // A list loses the entry, in the parent's current record only; a single record is set to null.
    if (node.reltype === '1:N' && Array.isArray(held)) held.splice(record, 1)
    else parent[name] = null
  }
}
