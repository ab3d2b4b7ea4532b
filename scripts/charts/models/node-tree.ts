import type { ChartSettings } from '../../morvane/screen-data/definition'
import type { Branch, ChartDescription } from '../description'
import type { Records } from './records'

/** The pie of several levels shows how the screen's nodes stand to each other, not their records. */
export function nodeTree({ parentnode = '' }: ChartSettings, records: Records): ChartDescription {
  return { chart: {}, tree: [{ label: parentnode, ...branchesOf(parentnode, records) }] }
}

export function branchesOf(node: string, records: Records): Pick<Branch, 'branches'> {
  const children = records.childrenOf(node).filter(Boolean)
  return children.length ? { branches: children.map((label) => ({ label, ...branchesOf(label, records) })) } : {}
}
