/*
 * Builds the drawing options of charts whose marks are computed before they are drawn. Labels and
 * points are matched by position, and each chart function answers a Drawn, with a legend where
 * several series must be told apart. Two of the charts work out rectangles themselves, pass them
 * to `boxSeries` and put their labels on a numeric axis through `spansAxis`; the other two keep
 * the label axis of `axesOf`.
 */
import { textOf } from '../models/records'
import {
  type Box,
  bottomAxis,
  boxSeries,
  colourAt,
  type Drawn,
  grid,
  leaning,
  namesOf,
  type Plot,
  valueAxis,
} from './plot'
import { numberOf, valuesOf } from './table'

/** Charts that show something worked out from their figures: shares, running totals, quartiles. */
const sum = (values: readonly (number | null | undefined)[]): number =>
  values.reduce<number>((total, value) => total + (value ?? 0), 0)
const perCent = (value: unknown): string => `${Math.round(Number(value))}%`

const axesOf = (plot: Plot, labels: readonly string[]): object => ({
  grid,
  xAxis: bottomAxis(plot, labels),
  yAxis: valueAxis(plot.look, plot.description.chart.yAxisName),
})

/** The largest first, below the line of their running share. */
export function pareto(plot: Plot): Drawn {
  const { labels, series, look, description } = plot
  // Name, value and click are bound together before sorting, because afterwards a position no
  // longer leads back to its label. Only the first series is read, and a missing figure counts as
  // 0.
  const items = labels
    .map((name, at) => ({
      name,
      value: numberOf(series[0]?.points[at]?.value) ?? 0,
      click: series[0]?.points[at]?.click,
    }))
    .sort((one, other) => other.value - one.value)
  const values = items.map(({ value }) => value)
  // Each share is the running total up to and including its bar: 50, 30, 20 give 50, 80, 100.
  const shares = values.map((_value, at) => (100 * sum(values.slice(0, at + 1))) / sum(values))
  const shareAxis = {
    ...valueAxis(look, undefined, { formatter: perCent }),
    max: 100,
    interval: 25,
    splitLine: { show: false },
  }
  return {
    options: {
      ...axesOf(
        plot,
        items.map(({ name }) => name),
      ),
      yAxis: [valueAxis(look, description.chart.yAxisName), shareAxis],
      series: [
        { type: 'bar', data: items, barMaxWidth: 40 },
        { type: 'line', data: shares, yAxisIndex: 1, tooltip: { valueFormatter: perCent } },
      ],
    },
  }
}

/** Each step begins where the one before it ended, also below zero. */
export function waterfall(plot: Plot): Drawn {
  const { labels, series, look, description } = plot
  const steps = series[0] ? valuesOf(series[0]) : []
  // Steps 10, -4, -9 give boxes from 0 to 10, 6 to 10 and -3 to 6. The ends are sorted by size, so
  // the signed step is kept as the fifth value. A missing step gives a flat box at the running
  // total.
  const boxes = steps.map((step, at): Box => {
    const ends = [sum(steps.slice(0, at)), sum(steps.slice(0, at + 1))]
    return {
      name: labels[at],
      value: [at + 0.2, at + 0.8, Math.min(...ends), Math.max(...ends), step ?? 0],
      colour: (step ?? 0) < 0 ? look.falling : look.rising,
      click: series[0]?.points[at]?.click,
    }
  })
  // A step's box runs from 0.2 to 0.8 within its unit, so its label belongs at the half.
  const middles = labels.map((_label, at) => at + 0.5)
  return {
    options: {
      ...axesOf(plot, labels),
      xAxis: { ...spansAxis(plot, middles, description.chart.xAxisName), max: labels.length },
      series: boxSeries(boxes),
    },
  }
}

/** A category is as wide as its share of the whole; its series share its height. */
export function marimekko(plot: Plot): Drawn {
  const { labels, series, look, description } = plot
  // A part of a whole cannot be negative, so such figures count as 0, as missing ones do.
  const values = series.map((one) => valuesOf(one).map((value) => Math.max(value ?? 0, 0)))
  const totals = labels.map((_label, at) => sum(values.map((row) => row[at])))
  // With totals of 30 and 10 the edges are 0, 30 and 40, and the labels stand at 15 and 35.
  const edge = (at: number): number => sum(totals.slice(0, at))
  // The height in per cent at which a series starts, over those before it. It divides by the
  // category's total, which is above zero because it is asked only for boxes with a value.
  const level = (below: number, at: number): number =>
    (100 * sum(values.slice(0, below).map((row) => row[at]))) / totals[at]!
  const gap = sum(totals) / 400
  const boxesOf = (row: number): Box[] =>
    labels.flatMap((name, at) => {
      const value = values[row]![at]
      if (!value) return []
      // The gap comes off the right side, and the maximum keeps a very thin category from ending
      // left of its start.
      const place = [edge(at), Math.max(edge(at), edge(at + 1) - gap), level(row, at), level(row + 1, at)]
      return [{ name, value: [...place, value], colour: colourAt(look, row), click: series[row]!.points[at]?.click }]
    })
  const middles = labels.map((_label, at) => (edge(at) + edge(at + 1)) / 2)
  return {
    legend: namesOf(plot),
    options: {
      grid,
      xAxis: { ...spansAxis(plot, middles, description.chart.xAxisName), max: sum(totals) },
      yAxis: { ...valueAxis(look, description.chart.yAxisName, { formatter: perCent }), max: 100, interval: 25 },
      series: series.map(({ name }, row) => boxSeries(boxesOf(row), name)),
    },
  }
}

/** The labels stand at the middles of spans of any width. */
const spansAxis = (plot: Plot, middles: readonly number[], name?: string): object => ({
  ...valueAxis(plot.look, name, {
    ...leaning(plot, plot.labels),
    customValues: middles,
    // Labels are found by exact equality, so a tick that is not one of the given middles stays
    // blank.
    formatter: (at: number) => plot.labels[middles.indexOf(at)] ?? '',
  }),
  min: 0,
  splitLine: { show: false },
})

/**
 * Each point's value is itself a list of figures. The click is put on the data item, which is
 * where a hit on the drawing looks for it.
 */
export const boxes = (plot: Plot): Drawn => ({
  legend: namesOf(plot),
  options: {
    ...axesOf(plot, plot.labels),
    series: plot.series.map(({ name, points }) => ({
      type: 'boxplot',
      name,
      data: points.map((point) => ({ value: quartilesOf(point?.value), click: point?.click })),
    })),
  },
})

/** Takes a list with commas; answers its least value, its three quartiles and its greatest. */
export function quartilesOf(list: unknown): number[] {
  // Entries that are not numbers drop out: "9, 1,x,5,3" leaves 1, 3, 5, 9.
  const values = textOf(list)
    .split(',')
    .flatMap((text) => numberOf(text) ?? [])
    .sort((one, other) => one - other)
  // With no values the places below would be negative and the results NaN.
  if (!values.length) return []
  // Quartiles between two values are interpolated. For 1, 3, 5, 9 the first lies at place 0.75, so
  // it is 1 + 2 × 0.75 = 2.5; the median at 1.5 is 4. A single value fills all five.
  return [0, 0.25, 0.5, 0.75, 1].map((share) => {
    const place = share * (values.length - 1)
    const [below, above] = [values[Math.floor(place)]!, values[Math.ceil(place)]!]
    return below + (above - below) * (place % 1)
  })
}
