/*
 * Draws the chart types that have a category axis and value axes. The type's name is first turned
 * into a set of flags, and the axes, the slider and every series are then built from those same
 * flags. Lying charts swap the two axes. A series points at its value axis by index, so the list
 * of axes and the choice of index in the series must change together.
 */
import type { SeriesOption } from 'echarts'
import { bottomAxis, colourAt, type Drawn, grid, itemsOf, labelAxis, namesOf, type Plot, valueAxis } from './plot'
import { type Column, valuesOf } from './table'

/** Columns, bars, lines and areas. A type's name says what it is; depth is not drawn. */
const traits = {
  bars: /Column|Bar|Combi|Grid|Exporter|WinLoss/,
  lying: /(?:^|MS|Stacked)Bar|Grid/,
  filled: /Area/,
  stacked: /Stacked/,
  smooth: /Spline/,
  stepped: /Step|Kagi/,
  endsInLine: /Combi|Column.*Line/,
  twoAxes: /DY/,
  ownAxes: /MultiAxis/,
  logarithmic: /^Log/,
  inverse: /^Inverse/,
  scrolls: /^(?:Scroll|Zoom)/,
  bare: /^Spark/,
  labelled: /Grid/,
}
/**
 * One name may set several flags: MSStackedColumn2DLineDY is bars, stacked, endsInLine and twoAxes
 * at once. The match heeds case.
 */
type Traits = Record<keyof typeof traits, boolean>
const traitsOf = (type: string): Traits =>
  Object.fromEntries(Object.entries(traits).map(([trait, words]) => [trait, words.test(type)])) as Traits

/** How many categories a scrolling chart shows at first. */
const inView = 12

export function onAxes(plot: Plot): Drawn {
  const { type, labels, series, look, description } = plot
  const is = traitsOf(type)
  // Twelve labels still fit without a slider and thirteen do not; ZoomLine gets one from its
  // second label on.
  const scrolls = is.scrolls && labels.length > (type === 'ZoomLine' ? 1 : inView)
  // A vertical category axis counts from the bottom, so it is inverted to put the first label on
  // top.
  const across = is.lying
    ? { ...labelAxis(look, labels, description.chart.xAxisName), inverse: true }
    : { ...bottomAxis(plot, labels, scrolls ? Math.min(inView, labels.length) : undefined), show: !is.bare }
  const along = valueAxes(plot, is)
  return {
    legend: namesOf(plot),
    options: {
      grid: { ...grid, ...(scrolls && { bottom: 40 }), ...(is.labelled && { right: 64 }) },
      xAxis: is.lying ? along : across,
      yAxis: is.lying ? across : along,
      tooltip: { trigger: 'axis', show: type !== 'SparkWinLoss' },
      dataZoom: scrolls ? slider(plot) : undefined,
      series: series.map((one, at) => seriesOption(plot, is, one, at)),
    },
  }
}

/**
 * The end index is inclusive, so 11 shows twelve categories. Height and offset take 32 pixels of
 * the 40 that the grid keeps free below.
 */
const slider = ({ type, look }: Plot): object => ({
  type: 'slider',
  endValue: type === 'ZoomLine' ? undefined : inView - 1,
  height: 24,
  bottom: 8,
  brushSelect: false,
  showDetail: false,
  showDataShadow: false,
  borderColor: look.lines,
  fillerColor: look.lines,
  handleStyle: { borderColor: look.text },
})

function valueAxes({ look, series, description: { chart } }: Plot, is: Traits): object[] {
  const axis = (name?: string, labels?: object): object => ({
    ...valueAxis(look, name, labels),
    type: is.logarithmic ? 'log' : 'value',
    inverse: is.inverse,
    show: !is.bare,
  })
  // Even places go left, each 56 pixels further out, so the highest even index is outermost and
  // bears the name: 2 for four series, 4 for five.
  const leftmost = 2 * Math.floor((series.length - 1) / 2)
  if (is.ownAxes && series.length)
    return series.map((_one, at) => ({
      ...axis(at === leftmost ? chart.yAxisName : undefined, { color: colourAt(look, at) }),
      position: at % 2 ? 'right' : 'left',
      offset: Math.floor(at / 2) * 56,
      alignTicks: true,
    }))
  const first = axis(chart.primaryYAxisName ?? chart.yAxisName)
  return is.twoAxes ? [first, { ...axis(), alignTicks: true }] : [first]
}

function seriesOption({ type, series, look, description }: Plot, is: Traits, one: Column, at: number): SeriesOption {
  // A lineset, even an empty one, leaves the choice to the column's own mark. Otherwise the last
  // series is the line, but a sole series stays a bar.
  const isLine = description.lineset ? one.isLine : is.endsInLine && at > 0 && at === series.length - 1
  const common = {
    name: one.name,
    data: type === 'SparkWinLoss' ? winsAndLosses(one, look) : itemsOf(one),
    stack: is.stacked && !isLine ? `stack ${one.stack ?? 0}` : undefined,
    yAxisIndex: is.ownAxes ? at : Number(is.twoAxes && Boolean(isLine)),
    label: {
      show: is.labelled || description.chart.showValues,
      position: is.lying ? 'right' : 'top',
      color: look.text,
      formatter: ({ value }: { value: unknown }) => look.format(value),
    },
  } as const
  if (is.bars && !isLine) return { ...common, type: 'bar', barMaxWidth: 40 }
  return {
    ...common,
    type: 'line',
    smooth: is.smooth,
    step: is.stepped && 'end',
    symbolSize: is.bare ? 4 : 8,
    areaStyle: is.filled ? { opacity: 0.25 } : undefined,
  }
}

/**
 * Only the sign is kept, so all bars are equally long: -250 gives -1 and 40 gives 1. A gap becomes
 * 0.
 */
const winsAndLosses = (one: Column, { rising, falling }: Plot['look']): object[] =>
  valuesOf(one).map((value) => ({
    value: Math.sign(value ?? 0),
    itemStyle: { color: (value ?? 0) < 0 ? falling : rising },
  }))
