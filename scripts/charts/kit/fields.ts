/*
 * Builds the options for scatter and bubble charts and for heat maps. In the first, a label is the
 * x position of its points; in the second, labels are the rows and series the columns. Missing
 * points are left out instead of being drawn at zero.
 */
import { bottomAxis, type Drawn, grid, haveRoom, labelAxis, namesOf, type Plot, valueAxis } from './plot'
import { numberOf, valuesOf } from './table'

/** Charts whose marks lie anywhere between their axes. */
const widestBubble = 44

export function scatter(plot: Plot): Drawn {
  const { type, labels, series, look, description } = plot
  const xs = labels.map(numberOf)
  // A single label that is not a number turns the whole axis into one of names. Commas are taken
  // out first, so "1,200" still counts as a number.
  const isNumeric = labels.every((label) => Number.isFinite(Number(label.replaceAll(',', ''))))
  const sizeOf = (z: unknown): number => Math.abs(numberOf(z) ?? 0)
  // The closing 0 keeps the maximum from being -Infinity when there are no points. Sizes are
  // relative to this largest one: 25 beside 100 gives 44 × √0.25 = 22 pixels, never under 6, and
  // without any sizes every mark gets 10.
  const largest = Math.max(...series.flatMap(({ points }) => points.map((point) => sizeOf(point?.z))), 0)
  const { xAxisName, yAxisName } = description.chart
  return {
    legend: namesOf(plot),
    options: {
      grid: { ...grid, right: widestBubble / 2 },
      xAxis: isNumeric
        ? { ...valueAxis(look, xAxisName, labelsWithin(plot, xs)), splitLine: { show: false } }
        : bottomAxis(plot, [...new Set(labels)]),
      yAxis: { ...valueAxis(look, yAxisName), boundaryGap: [0, '10%'] },
      series: series.map(({ name, points }) => ({
        type: 'scatter',
        name,
        selectedMode: type === 'SelectScatter' && 'multiple',
        encode: { x: 0, y: 1, tooltip: 1 },
        data: points.flatMap((point, at) =>
          point
            ? {
                name: labels[at],
                value: [(isNumeric ? xs[at] : labels[at]) ?? '-', numberOf(point.value) ?? '-'],
                // The eye compares areas.
                symbolSize: largest ? Math.max(6, widestBubble * Math.sqrt(sizeOf(point.z) / largest)) : 10,
                click: point.click,
              }
            : [],
        ),
      })),
    },
  }
}

/** The description's labels count from zero: where too few of them meet the points, the kit finds its own. */
function labelsWithin({ description: { xLabels = [] } }: Plot, xs: readonly (number | null)[]): object {
  const [low, high] = [Math.min(...xs.map(Number)), Math.max(...xs.map(Number))]
  // Labels outside the span of the points are dropped. The map is keyed by x, so of two labels at
  // one x the later stays, and the formatter finds each tick's text by the same key.
  const within = new Map(xLabels.filter(({ x }) => x >= low && x <= high).map(({ x, label }) => [x, label]))
  if (within.size < 2) return { formatter: String }
  return { customValues: [...within.keys()], formatter: (x: number) => within.get(x) }
}

export function heat(plot: Plot): Drawn {
  const { labels, series, look, description } = plot
  // A mark's value is column, row, figure. Only null is skipped: a cell holding 0 is drawn.
  const data = series.flatMap((one, column) =>
    valuesOf(one).flatMap((value, row) =>
      value === null
        ? []
        : { name: `${labels[row]}, ${one.name}`, value: [column, row, value], click: one.points[row]?.click },
    ),
  )
  // The colour scale below always includes 0 and 1, so it has a width even without data: 3 and 8
  // give 0 to 8, and -2 alone gives -2 to 1.
  const values = data.map(({ value }) => value[2]!)
  // Kept in the order of `data`, because the label finds its text by `dataIndex`.
  const figures = values.map(look.format)
  return {
    options: {
      grid,
      xAxis: bottomAxis(
        plot,
        series.map(({ name }) => name),
      ),
      yAxis: { ...labelAxis(look, labels, description.chart.yAxisName), inverse: true },
      visualMap: {
        show: false,
        min: Math.min(0, ...values),
        max: Math.max(1, ...values),
        inRange: { color: [...look.heat] },
      },
      series: {
        type: 'heatmap',
        data,
        itemStyle: { borderColor: '#fff', borderWidth: 2 },
        // A figure that reaches into the next cell would be read as that one's.
        label: { show: haveRoom(plot, figures, series.length), formatter: ({ dataIndex }) => figures[dataIndex]! },
      },
    },
  }
}
