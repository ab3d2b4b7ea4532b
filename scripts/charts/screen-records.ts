import type { ScreenNode } from '../morvane/screen-data/contract'
import type { Records } from './models/records'

const nodeOf = (name: string): ScreenNode | undefined => morvane.data.scrmetadata.nodesmap[name]

/** The data of the screen on display. A single record inside a list goes by the number of that list's record. */
export const screenRecords: Records = {
  count: (node) => morvane.data.getNoOfRecs(node),
  at: (name, record) => {
    const node = nodeOf(name)
    return morvane.data.getDataPointer(name, node?.reltype === '1:1' ? Math.max(node.currrec, 0) : record)
  },
  choose: (node, record) => {
    if (nodeOf(node)?.reltype === '1:N') morvane.util.serCurrRec(node, record)
  },
  isChild: (child, parent) => morvane.util.isChild(child, parent),
  childrenOf: (node) => nodeOf(node)?.childs ?? [],
}

/** The single records inside a list's record move with it. */
export function serCurrRec(name: string, record: number): void {
  for (const node of morvane.data.scrmetadata.nodes)
    if (node.name === name || node.mrparent === name) node.currrec = record
}

/** A form beside the chart is read back into the current record: a walk must leave that where it was. */
export function keepingCurrentRecords<Result>(walk: () => Result): Result {
  const before = morvane.data.scrmetadata.nodes.map((node) => [node, node.currrec] as const)
  try {
    return walk()
  } finally {
    for (const [node, currrec] of before) node.currrec = currrec
  }
}
