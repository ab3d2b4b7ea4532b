/*
 * Moves values between the screen data and the page, one container at a time. `getContainerData`
 * looks up the records of a container's nodes and paints a form or the rows of a list;
 * `setContainerData` reads the elements back into the current records. `getData` and `setData`
 * carry either movement through a group and the groups below it, and `goToRecord` joins the two.
 * The `currrec` of each node links both directions: painting sets it, and reading back relies on
 * it.
 */
import type { PaintAction, RecordPointers, ScreenContainer, ScreenElement, ScreenRecord, Tracker } from './contract'
import { draw } from './drawings'
import { firstRecord, freshCounters, isDrawing } from './metadata'
import { pageElement } from './values'

/** Between the screen data and the containers of the page. */
const containerOf = (id: string): ScreenContainer | undefined => morvane.data.scrmetadata.containersmap[id]
const isBoundTo = (container: ScreenContainer, interfaceName: string): boolean =>
  container.nodes.some((node) => morvane.data.scrmetadata.nodesmap[node]?.ifaceid === interfaceName)

export const loadData: MorvaneData['loadData'] = (interfaceName) => {
  for (const container of morvane.data.scrmetadata.containers) {
    if (!interfaceName || isBoundTo(container, interfaceName)) morvane.data.getContainerData(container.id, 0, 'C')
  }
}

type Records = Record<string, ScreenRecord | null>
const recordsAt = ({ nodes }: ScreenContainer, record: number): Records =>
  Object.fromEntries(nodes.map((node) => [node, morvane.data.getDataPointer(node, record)]))

export const getContainerData: MorvaneData['getContainerData'] = (id, record, action) => {
  const { data } = morvane
  const container = containerOf(id)
  // A truthy answer from `draw` ends the pass before any position or counter is touched.
  if (!container || draw(container) || !container.nodes.length) return
  const current = recordsAt(container, record)
  for (const [name, found] of Object.entries(current)) {
    const node = data.scrmetadata.nodesmap[name]
    // Set before anything is painted, for every node of the container; one that lacks this record
    // falls back to its own first position.
    if (node) node.currrec = found ? record : firstRecord(node)
  }
  const first = container.nodes[0]!
  // The first node decides the count for the whole container, through its `mrparent` where it has
  // one.
  const total = data.getNoOfRecs(data.scrmetadata.nodesmap[first]?.mrparent || first)
  if (container.multirec === 'Y') paintRows(container, record, action, total, current)
  else {
    // A form without records stands at -1. The row -1 passed below means that the element is not
    // part of a list.
    Object.assign(container, { currrec: total ? record : -1, totalrecs: total })
    for (const element of container.elms ?? []) paintElement(element as ScreenElement, -1, current)
  }
  data.setContainerCounters(id)
}

function paintRows(
  container: ScreenContainer,
  record: number,
  action: PaintAction,
  total: number,
  current: Records,
): void {
  const { data } = morvane
  const { id } = container
  if (!total) {
    data.clearMRMV(id)
    Object.assign(container, freshCounters())
    return
  }
  const appends = container.paginationstyle === 'APPEND'
  // An appending list keeps its page when it merely moves to a record. Falling back to the
  // record's own page would lower the last record below, and the final loop would delete rows
  // already on display.
  const page = appends && action === 'N' ? container.currpage : data.getPage(id, record)
  const turned = page !== container.currpage
  if (action === 'C' || action === 'D' || (turned && !appends)) data.clearMRMV(id)
  // The new page has to be in place before the range is worked out, since `lastOfPage` reads
  // `currpage`.
  Object.assign(container, {
    currpage: page,
    totalpages: data.getPage(id, total - 1),
    currrec: record,
    totalrecs: total,
  })

  // In an appending list with 10 records a page, page 2 of 15 records ends at min(19, 14) = 14.
  // Without a pagination style the total alone sets the end.
  const last = Math.min(lastOfPage(container), total - 1)
  for (let at = firstToPaint(container, record, action, turned); at <= last; at += 1) {
    const row = rowOf(container, at)
    data.addRow(id, row)
    const records = at === record ? current : recordsAt(container, at)
    // An element whose node has no record in this row is passed over; one without a node goes on,
    // because a gauge needs none.
    for (const element of container.elms ?? [])
      if (!element.node || records[element.node]) paintElement(element as ScreenElement, row, records)
  }
  // Surplus rows go from the bottom up, so the numbers of those still to go do not shift. With 10
  // rows and the last record in row 7, rows 9 and 8 are removed.
  for (let row = container.pagerows - 1; row > rowOf(container, last); row -= 1) {
    data.clearRow(id, row)
    data.deleteRow(id, row)
  }
}

const rowOf = ({ id }: ScreenContainer, record: number): number => morvane.data.getRow(id, record)

/**
 * After a page turn an appending list goes on below its rows: with 10 on display and record 15
 * wanted, painting starts at 10, so none is left out between. Without a turn, C starts at 0, D at
 * the record in the top row, and the others at the record itself, as a record put in shifts only
 * what follows it.
 */
function firstToPaint(
  { id, paginationstyle, pagerows }: ScreenContainer,
  record: number,
  action: PaintAction,
  turned: boolean,
): number {
  if (turned) return paginationstyle === 'APPEND' ? Math.min(record, pagerows) : morvane.data.getDataRec(id, 0)
  return action === 'C' ? 0 : action === 'D' ? morvane.data.getDataRec(id, 0) : record
}

function lastOfPage({ id, paginationstyle, pagesize = 0, currpage }: ScreenContainer): number {
  if (paginationstyle === 'APPEND') return currpage * pagesize - 1
  if (paginationstyle === 'PAGE1' || paginationstyle === 'PAGE2') return morvane.data.getDataRec(id, pagesize - 1)
  return Number.POSITIVE_INFINITY
}

function paintElement(element: ScreenElement, row: number, records: Records): void {
  if (element.type === 'GAUGE') return morvane.guage.prepareGuage(element)
  if (!element.node || !element.name) return
  // A missing record or field is painted as null; skipping it would leave the previous record's
  // value in a form.
  const value = records[element.node]?.[element.name] ?? null
  morvane.data.setValue(element, row, value)
  if (element.maskformat) morvane.data.setMask(element, row, value)
}

export const setContainerData: MorvaneData['setContainerData'] = (id, _action, pointers) => {
  const { data } = morvane
  const container = containerOf(id)
  if (!container || isDrawing(container) || (container.readonly ?? 'N') !== 'N') return
  for (const name of container.nodes) {
    const record = data.scrmetadata.nodesmap[name]?.currrec ?? -1
    // A record already found in this pass is used again, so containers that share a node write
    // into the same object. At -1 nothing is current, and no record is asked for.
    const pointer = pointers[name] ?? (record > -1 ? data.createDataPointer(name, record, false) : null)
    if (pointer) pointers[name] = pointer
  }
  const current = container.nodes.find((name) => pointers[name])
  if (!current) return
  // Only the current record's row of a list is read back, which is why `goToRecord` reads before
  // it moves.
  const row = container.multirec === 'Y' ? rowOf(container, data.scrmetadata.nodesmap[current]!.currrec) : -1
  for (const element of container.elms as readonly ScreenElement[]) readElement(element, row, pointers)
}

/** What the page does not show, or shows through a mask, keeps its value. */
function readElement(element: ScreenElement, row: number, pointers: RecordPointers): void {
  const { node, name, type, maskformat } = element
  if (!node || !name || type === 'GAUGE' || maskformat || !pointers[node] || !pageElement(element, row)) return
  pointers[node][name] = morvane.data.getValue(element, row)
}

/** A container moves with its group; what stands below the group's nodes follows. */
type Step = (container: string) => void
/**
 * The whole group is marked and dealt with before any group below it, so parents have their
 * position first. The tracker keeps a group that several nodes lead to from being walked twice. A
 * container without a group stands for itself. Only direct children are looked up here; deeper
 * ones are reached when `follow` starts the walk again from their leader.
 */
function throughGroup(id: string, tracker: Tracker, step: Step, follow: Step): void {
  const { groupsmap, nodesmap } = morvane.data.scrmetadata
  const container = containerOf(id)
  if (!container) return
  const group = groupsmap[container.group ?? '']
  for (const member of group?.containers ?? [id]) {
    tracker[member] = true
    step(member)
  }
  for (const name of group?.nodes ?? container.nodes) {
    for (const node of [name, ...(nodesmap[name]?.childs ?? [])]) {
      const leader = groupsmap[nodesmap[node]?.group ?? '']?.containers[0]
      if (leader && !tracker[leader]) follow(leader)
    }
  }
}

/**
 * The groups below start from scratch at record 0, since the position they had belonged to the
 * parent's previous record.
 */
export const getData: MorvaneData['getData'] = (id, record, action, tracker) =>
  throughGroup(
    id,
    tracker,
    (member) => morvane.data.getContainerData(member, record, action),
    (leader) => morvane.data.getData(leader, 0, 'C', tracker),
  )

export const setData: MorvaneData['setData'] = (id, action, pointers, tracker) =>
  throughGroup(
    id,
    tracker,
    (member) => morvane.data.setContainerData(member, action, pointers),
    (leader) => morvane.data.setData(leader, action, pointers, tracker),
  )

export const goToRecord: MorvaneData['goToRecord'] = (id, record, action) => {
  // After D or B the current position may already hold a different record from the one on the
  // page, and reading back would write the old values into it.
  if (action !== 'D' && action !== 'B') morvane.data.setData(id, action, {}, {})
  morvane.data.getData(id, record, action, {})
}

export const buildData: MorvaneData['buildData'] = (interfaceName) => {
  const { data } = morvane
  const pointers: RecordPointers = {}
  // The whole screen is read back even for a single interface, with one set of pointers for all
  // containers.
  for (const { id } of data.scrmetadata.containers) data.setContainerData(id, 'C', pointers)
  if (!interfaceName) return data.scrdata
  // Nodes without data are left out of the request's body. The others go under their `ifacename`
  // where they have one, and are the very objects of `scrdata`, not copies.
  const bound = data.scrmetadata.nodes.filter(({ ifaceid, name }) => ifaceid === interfaceName && name in data.scrdata)
  data.scrinterfaceData = Object.fromEntries(
    bound.map(({ name, ifacename }) => [ifacename || name, data.scrdata[name]]),
  )
  return data.scrinterfaceData
}

export const clearData: MorvaneData['clearData'] = (interfaceName) => {
  const { data } = morvane
  for (const container of data.scrmetadata.containers) {
    if (interfaceName && !isBoundTo(container, interfaceName)) continue
    if (container.multirec === 'Y') data.clearMRMV(container.id)
    else for (const element of container.elms ?? []) emptyElement(element.id)
    Object.assign(container, freshCounters())
  }
  for (const node of data.scrmetadata.nodes) {
    // At -1 a list has no current record, so a later read-back leaves its records alone; other
    // nodes return to record 0.
    if (!interfaceName || node.ifaceid === interfaceName) node.currrec = node.multirec === 'Y' ? -1 : 0
  }
}
function emptyElement(id: string): void {
  const element = document.getElementById(id)
  if (element) morvane.data.setObjValue(element, null)
}
