import type { Branch, ChartDescription, Point, Series } from '../description'
import { convertAmt, textOf } from '../models/records'

/** Any description as labels by series: what the kit plots, and what a screen reader is given. */
export interface Table {
  readonly labels: readonly string[]
  readonly series: readonly Column[]
}
export interface Column extends Series {
  /** The stack that the description puts it on. */
  readonly stack?: number
  readonly isLine?: boolean
}

export function tableOf(description: ChartDescription): Table {
  const {
    chart,
    data,
    categories,
    series = [],
    groups = [],
    lineset = [],
    axes = [],
    cells,
    xLabels,
    tree,
  } = description
  if (tree) return { labels: tree.flatMap((branch) => pathsOf(branch)), series: [] }
  if (cells) return ofCells(description)
  if (xLabels) return ofPlacedPoints(series)
  if (data) return { labels: data.map(({ label }) => label), series: [{ name: chart.yAxisName ?? '', points: data }] }
  return {
    labels: categories ?? series[0]?.points.map((_point, at) => String(at + 1)) ?? [],
    series: [
      ...series,
      ...axes.flatMap((axis) => axis.series),
      ...groups.flatMap((group, stack) => group.map((one) => ({ ...one, stack }))),
      ...lineset.map((one) => ({ ...one, isLine: true })),
    ],
  }
}

/** What is no number leaves a gap. */
export function numberOf(value: unknown): number | null {
  const number = convertAmt(value)
  return number !== undefined && Number.isFinite(number) ? number : null
}
export const valuesOf = ({ points }: Series): (number | null)[] => points.map((point) => numberOf(point?.value))

const pathsOf = ({ label, branches = [] }: Branch, above = ''): string[] => [
  above + label,
  ...branches.flatMap((branch) => pathsOf(branch, `${above}${label} / `)),
]

/** A cell whose row the description does not list gets one: no figure is lost. */
function ofCells({ rows = [], columns = [], cells = [] }: ChartDescription): Table {
  const labels = [...new Set([...rows.map(({ id }) => id), ...cells.map(({ row }) => row)])]
  const series = [...new Set(columns.map(({ id }) => id))].map((name) => {
    const byRow = new Map(cells.filter(({ column }) => column === name).map((cell) => [cell.row, cell]))
    return { name, points: labels.map((label) => byRow.get(label) ?? null) }
  })
  return { labels, series }
}

/** Points may share an X value, so each has a row of its own. */
function ofPlacedPoints(series: readonly Series[]): Table {
  const all = series.flatMap((owner) => owner.points.flatMap((point) => (point ? [{ owner, point }] : [])))
  const own = (one: Series): (Point | null)[] =>
    all.map(({ owner, point }) => (owner === one ? { ...point, value: point.y } : null))
  return {
    labels: all.map(({ point }) => textOf(point.x)),
    series: series.map((one) => ({ name: one.name, points: own(one) })),
  }
}
