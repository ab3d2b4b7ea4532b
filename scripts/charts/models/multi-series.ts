/*
 * Turns arranged records into descriptions of charts with several series. The plain form lines up
 * its series on one shared list of categories; the multi-axis and draggable forms start from that
 * result, take the series out and put them back in another shape. The heat map has no shared
 * categories and makes a cell of each point in each strand. The stacked groups arrange the records
 * once per stack, then place all stacks on one common category list.
 */
import type { ChartSettings } from '../../morvane/screen-data/definition'
import type { ChartDescription, Heading, Series } from '../description'
import { arrange, type Arrangement, byCategory, clickOn, seriesOf, titlesOf, xValuesOf } from './arrangement'
import { type Records, textOf } from './records'

/** Several series over one list of categories. */
const categoriesOf = (...arrangements: readonly Arrangement[]): string[] => [
  ...new Set(arrangements.flatMap(xValuesOf).map(textOf)),
]

/**
 * The result has one place for each category, matched by the text of X. With categories A, B, C
 * and values for A and C alone, the points are A's, null, C's. An X that is not among the
 * categories is dropped without notice, so the list must come from the same arrangement.
 */
const placed = (settings: ChartSettings, arrangement: Arrangement, categories: readonly string[]): Series[] =>
  seriesOf(arrangement).map(({ name, values }) => {
    // Where two values share the text of their X, the later one replaces the earlier.
    const points = new Map(values.map(({ x, value }) => [textOf(x), { value, ...clickOn(settings, [name, x], value) }]))
    return { name, points: categories.map((category) => points.get(category) ?? null) }
  })

const withPrimaryAxis = ['MSColumn3DLineDY', 'MSCombiDY2D']

/**
 * The return type promises the series, so that multiAxis and draggable can take them out without a
 * check.
 */
export function multiSeries(settings: ChartSettings, records: Records): ChartDescription & { series: Series[] } {
  const arrangement = arrange(settings, records)
  const categories = categoriesOf(arrangement)
  return {
    chart: titlesOf(settings, withPrimaryAxis.includes(settings.charttype ?? '') ? 'primaryYAxisName' : 'yAxisName'),
    categories,
    series: placed(settings, arrangement, categories),
  }
}

/**
 * The series leave the top level and stand only under their axes, one axis for each, titled with
 * the series' name.
 */
export function multiAxis(settings: ChartSettings, records: Records): ChartDescription {
  const { series, ...rest } = multiSeries(settings, records)
  return { ...rest, axes: series.map((one) => ({ title: one.name, series: [one] })) }
}

/**
 * An id counts the gaps too: a series "Plan" with a point, a null and a point gets Plan_0, null
 * and Plan_2, so the number is the position of the category.
 */
export function draggable(settings: ChartSettings, records: Records): ChartDescription {
  const { series, ...rest } = multiSeries(settings, records)
  return {
    ...rest,
    series: series.map(({ name, points }) => ({
      name,
      id: name,
      points: points.map((point, at) => point && { ...point, id: `${name}_${at}` }),
    })),
  }
}

const heading = (value: unknown): Heading => ({ id: textOf(value), label: textOf(value) })

export function heatMap(settings: ChartSettings, records: Records): ChartDescription {
  const { strands } = arrange(settings, records)
  const rows: Heading[] = []
  for (const { points } of strands) points.forEach(({ type }, at) => (rows[at] = heading(type)))
  return {
    chart: titlesOf(settings),
    rows,
    columns: strands.map(({ key }) => heading(key)),
    cells: strands.flatMap(({ key, points }) =>
      points.map(({ type, val }) => ({
        row: textOf(type),
        column: textOf(key),
        value: val,
        ...clickOn(settings, [type, key], val),
      })),
    ),
    colorRange: { gradient: '1' },
  }
}

const listed = ['zaxisnode', 'zaxiselement', 'zdatatype', 'yaxisnode', 'yaxiselement', 'ydatatype'] as const
const listOf = (field: unknown): string[] => textOf(field).split(/\s*,\s*/)

/** The Y and Z settings are lists, with one place for each stack. */
export function stackedGroups(settings: ChartSettings, records: Records): ChartDescription {
  // The node list alone decides how many stacks there are. An empty setting still splits into one
  // empty text, and so gives one stack.
  const stacks = listOf(settings.zaxisnode).map((_node, stack) => {
    // Picks the same place from each list: with nodes "A, B" and elements "P,Q", stack 1 has B and
    // Q. A list that is too short gives undefined, which hides the whole list from byCategory.
    const own = Object.fromEntries(listed.map((field) => [field, listOf(settings[field])[stack]]))
    return byCategory({ ...settings, ...own }, records)
  })
  const categories = categoriesOf(...stacks)
  return { chart: titlesOf(settings), categories, groups: stacks.map((stack) => placed({}, stack, categories)) }
}
