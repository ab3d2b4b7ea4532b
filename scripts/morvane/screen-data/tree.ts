import type { ScreenNode, ScreenRecord } from './contract'

/** The screen data: records below records, in the shape that the screen's nodes describe. */
type Nodes = Readonly<Record<string, ScreenNode>>
type ChooseRecord = (ancestor: ScreenNode, node: ScreenNode, record: number) => number

/** What a reply or a screen put there: mostly a list, at times a single record where a list belongs. */
function listIn(parent: ScreenRecord, name: string): ScreenRecord[] {
  const value = parent[name] as ScreenRecord | ScreenRecord[] | null | undefined
  return Array.isArray(value) ? value : value ? [value] : []
}

const levelsTo = (nodes: Nodes, node: ScreenNode): ScreenNode[] => [
  ...node.parents.flatMap((name) => nodes[name] ?? []),
  node,
]

const recordToRead: ChooseRecord = (ancestor, node, record) =>
  ancestor.name === node.mrparent ? record : Math.max(ancestor.currrec, 0)
const recordToWrite: ChooseRecord = (ancestor, node, record) =>
  ancestor.name === node.mrparent && ancestor.currrec === -1 ? record : ancestor.currrec

export function findRecord(nodes: Nodes, tree: ScreenRecord, name: string, record: number): ScreenRecord | null {
  if (!name) return tree
  const node = nodes[name]
  if (!node) return null
  let pointer: ScreenRecord | null | undefined = tree
  for (const level of levelsTo(nodes, node)) {
    const number = level === node ? record : recordToRead(level, node, record)
    pointer =
      level.reltype === '1:N'
        ? listIn(pointer, level.name)[number]
        : (pointer[level.name] as ScreenRecord | null | undefined)
    if (!pointer) return null
  }
  return pointer
}

/** Makes what is missing on the way; `insert` puts a new record in the place of the one that stands there. */
export function createRecord(
  nodes: Nodes,
  tree: ScreenRecord,
  name: string,
  record: number,
  insert: boolean,
): ScreenRecord | null {
  if (!name) return tree
  const node = nodes[name]
  if (!node) return null
  let pointer = tree
  for (const level of levelsTo(nodes, node)) {
    const number = level === node ? record : recordToWrite(level, node, record)
    if (number < 0) return null
    pointer =
      level.reltype === '1:N'
        ? entryOf(pointer, level.name, number, insert && level === node)
        : recordOf(pointer, level.name)
  }
  return pointer
}

const recordOf = (parent: ScreenRecord, name: string): ScreenRecord => (parent[name] ??= {}) as ScreenRecord

function entryOf(parent: ScreenRecord, name: string, number: number, insert: boolean): ScreenRecord {
  const list = listIn(parent, name)
  parent[name] = list
  const at = list.length ? number : 0
  if (!list[at]) list[at] = {}
  else if (insert) list.splice(at, 0, {})
  return list[at]
}

export function countRecords(nodes: Nodes, tree: ScreenRecord, name: string): number {
  const node = nodes[name]
  if (!node) return 0
  const parent = findRecord(nodes, tree, node.parent, nodes[node.parent]?.currrec ?? 0)
  if (!parent?.[name]) return 0
  return node.reltype === '1:N' ? listIn(parent, name).length : 1
}
