/*
 * Builds pies, funnels, radars and rings from a plot. Pie and funnel draw only the first series
 * and take their parts from the labels, while the radar draws every series over the labels as
 * spokes. Rings ignore the table and walk the description's tree instead.
 */
import { format } from 'echarts/core'
import type { Branch } from '../description'
import { colourAt, type Drawn, itemsOf, namesOf, type Plot } from './plot'
import { valuesOf } from './table'

/** Charts without a pair of axes. */
const partsOf = ({ labels, series: [first] }: Plot): object[] =>
  first ? itemsOf(first).map((item, at) => ({ ...item, name: labels[at] })) : []

/** The kit gives parts of one name one colour. */
const legendOf = ({ labels }: Plot): string[] => [...new Set(labels)]

/**
 * Shares are shown as whole percentages. Without any series the data is an empty list.
 */
export const pie = (plot: Plot): Drawn => ({
  legend: legendOf(plot),
  options: {
    series: {
      type: 'pie',
      name: plot.series[0]?.name,
      radius: [plot.type.startsWith('Doughnut') ? '45%' : 0, '72%'],
      itemStyle: { borderColor: '#fff', borderWidth: 2 },
      percentPrecision: 0,
      label: { color: plot.look.text, formatter: '{d}%' },
      labelLine: { length: 8, length2: 8 },
      data: partsOf(plot),
    },
  },
})

/**
 * Only the exact type Pyramid puts the smallest part on top; the wide right margin leaves room for
 * the labels.
 */
export const funnel = (plot: Plot): Drawn => ({
  legend: legendOf(plot),
  options: {
    series: {
      type: 'funnel',
      name: plot.series[0]?.name,
      sort: plot.type === 'Pyramid' ? 'ascending' : 'descending',
      left: 8,
      right: 88,
      top: 8,
      bottom: 8,
      gap: 2,
      label: { color: plot.look.text, formatter: ({ value }) => plot.look.format(value) },
      data: partsOf(plot),
    },
  },
})

export function radar(plot: Plot): Drawn {
  const { labels, series, look } = plot
  // Without labels there are no spokes to build a radar from, so the options stay empty.
  if (!labels.length) return { options: {} }
  // One scale for all spokes, or their lengths could not be compared.
  const values = series.flatMap(valuesOf).map((value) => value ?? 0)
  // Zero is always inside the scale and its top is at least 1, so figures that are all 0 still get
  // a scale with extent. Figures of -2 and 5 give -2 to 5.
  const scale = { min: Math.min(0, ...values), max: Math.max(1, ...values) }
  const lines = { lineStyle: { color: look.lines } }
  return {
    legend: namesOf(plot),
    options: {
      radar: {
        indicator: labels.map((name) => ({ name, ...scale })),
        radius: '70%',
        axisName: {
          color: look.text,
          formatter: (name = '') => format.truncateText(name, plot.width / 5, '12px sans-serif'),
        },
        axisLine: lines,
        splitLine: lines,
        splitArea: { show: false },
      },
      series: {
        type: 'radar',
        areaStyle: { opacity: 0.15 },
        data: series.map((one) => ({
          name: one.name,
          value: valuesOf(one).map((value) => value ?? Number.NaN),
          clicks: one.points.map((point) => point?.click),
        })),
      },
    },
  }
}

/** Every end of the tree weighs the same. */
export function rings({ description, look }: Plot): Drawn {
  // Shared by the whole recursion. A branch takes its colour before its children do, so A with B
  // and C, followed by D, gets 0, 1, 2 and 3.
  let painted = 0
  const ring = ({ label, branches }: Branch): object => ({
    name: label,
    itemStyle: { color: colourAt(look, painted++) },
    ...(branches ? { children: branches.map(ring) } : { value: 1 }),
  })
  // No legend is returned, so the palette set by optionsFor has one colour; the rings rely on the
  // colour set on each item.
  return {
    options: {
      tooltip: { show: false },
      series: {
        type: 'sunburst',
        radius: [0, '96%'],
        nodeClick: false,
        label: { rotate: 0, color: '#fff' },
        data: description.tree?.map(ring),
      },
    },
  }
}
