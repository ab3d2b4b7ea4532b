import type { ChartDescription, Series } from '../description'

/** Series become stacks on one axis and lines on the other. */
export interface DualYGrouping {
  readonly datagroups: readonly { readonly datasets: readonly string[] }[]
  readonly lineset: readonly string[]
}
type Regrouped = Pick<ChartDescription, 'series' | 'groups' | 'lineset'>

export function groupedBySize(series: readonly Series[], groupSize: number, lineCount: number): Regrouped {
  const stacked = series.length - lineCount
  if (stacked < 0) return {}
  const groups: Series[][] = []
  series.slice(0, stacked).forEach((one, at) => (groups[Math.floor(at / groupSize)] ??= []).push(one))
  return { series: undefined, groups, lineset: series.slice(stacked).reverse() }
}

/** A series that the grouping does not name is left out. */
export function groupedByName(series: readonly Series[], { datagroups, lineset }: DualYGrouping): Regrouped {
  const byName = new Map(series.map((one) => [one.name, one]))
  const slot = (name: string): Series => byName.get(name) ?? { name, points: [] }
  return { series: undefined, groups: datagroups.map(({ datasets }) => datasets.map(slot)), lineset: lineset.map(slot) }
}
