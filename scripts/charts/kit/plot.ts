import type { CustomSeriesOption, EChartsOption } from 'echarts'
import { color } from 'echarts/core'
import type { ChartDescription, ChartStyles, Click, Series } from '../description'
import { numberOf, type Table } from './table'

/** What the options of every kind of chart are made from. */
export interface Plot extends Table {
  readonly type: string
  readonly description: ChartDescription
  readonly look: Look
  /** Of the whole drawing, in pixels. */
  readonly width: number
}
export interface Look extends Required<ChartStyles> {
  readonly palette: readonly string[]
  readonly format: (value: unknown) => string
}
export interface Drawn {
  readonly options: EChartsOption
  /** What the colours of the palette stand for, in their order. */
  readonly legend?: readonly string[]
}

/** Each further round through the palette is paler, so that no two entries of a legend look alike. */
export function colourAt({ palette }: Look, at: number): string {
  const [colour, round] = [palette[at % palette.length]!, Math.floor(at / palette.length)]
  return round ? color.lerp(round / (round + 0.7), [colour, '#fff']) : colour
}
export const namesOf = ({ series }: Table): string[] => (series.length > 1 ? series.map(({ name }) => name) : [])

export const itemsOf = ({ points }: Series): { value: number | undefined; click?: Click }[] =>
  points.map((point) => ({ value: numberOf(point?.value) ?? undefined, click: point?.click }))

/** The kit keeps the labels and names of the axes inside these margins. */
export const grid = {
  left: 4,
  right: 12,
  top: 12,
  bottom: 4,
  outerBoundsMode: 'same',
  outerBoundsContain: 'all',
} as const

const named = (look: Look, name: string | undefined): object => ({
  name,
  nameLocation: 'middle',
  nameGap: 28,
  nameTextStyle: { color: look.text },
  axisTick: { show: false },
  axisLine: { lineStyle: { color: look.lines } },
})

export const labelAxis = (look: Look, data: readonly string[], name?: string, labels: object = {}): object => ({
  ...named(look, name),
  type: 'category',
  data,
  axisLabel: { color: look.text, hideOverlap: true, width: 120, overflow: 'truncate', ...labels },
})

/** About what a letter of a label takes, and the value axis beside the marks. */
const [letterWidth, axisWidth] = [7, 90]

/** Whether `count` texts as long as the longest of these can stand side by side. */
export const haveRoom = ({ width }: Plot, texts: readonly string[], count = texts.length): boolean =>
  texts.every(({ length }) => length * letterWidth * count <= width - axisWidth)

/** Labels without room lean and are cut: the kit would leave them out, and one long name would hide all others. */
export const leaning = (plot: Plot, labels: readonly string[], inView = labels.length): object => ({
  rotate: haveRoom(plot, labels, inView) ? 0 : 55,
  width: haveRoom(plot, labels, inView) ? plot.width : 72,
  overflow: 'truncate',
})

export const bottomAxis = (plot: Plot, labels: readonly string[], inView?: number): object =>
  labelAxis(plot.look, labels, plot.description.chart.xAxisName, leaning(plot, labels, inView))

export const valueAxis = (look: Look, name?: string, labels: object = {}): object => ({
  ...named(look, name),
  type: 'value',
  splitNumber: 4,
  axisLabel: { color: look.text, hideOverlap: true, formatter: look.format, ...labels },
  splitLine: { lineStyle: { color: look.lines } },
})

export interface Box {
  /** Left, right, bottom and top in the units of the axes; then the figure that it stands for. */
  readonly value: number[]
  readonly colour: string
  readonly name?: string
  readonly click?: Click
  readonly isRound?: boolean
}

/** Rectangles of any place and size. One without extent is a thin mark. */
export const boxSeries = (boxes: readonly Box[], name?: string): CustomSeriesOption => ({
  type: 'custom',
  name,
  data: boxes.map((box) => ({ ...box, itemStyle: { color: box.colour } })),
  encode: { x: [0, 1], y: [2, 3], tooltip: 4 },
  renderItem: ({ dataIndex }, api) => {
    const { value, colour, isRound } = boxes[dataIndex]!
    const [left = 0, top = 0] = api.coord([value[0]!, value[3]!])
    const [right = 0, bottom = 0] = api.coord([value[1]!, value[2]!])
    const [width, height] = [right - left || 3, bottom - top || 3]
    const [x, y] = [(left + right - width) / 2, (top + bottom - height) / 2]
    return { type: 'rect', shape: { x, y, width, height, r: isRound ? 99 : 0 }, style: { fill: colour } }
  },
})
