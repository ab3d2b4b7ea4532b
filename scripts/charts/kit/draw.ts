/*
 * Draws one chart or gauge into a page element with ECharts, and sets caption, legend and figures
 * around it as ordinary page text. The type decides which Figure is built; the Figure then answers
 * options for a given width, and is asked again when the size changes. Clicks on marks and on the
 * figures' buttons both end in `press`. The function that `draw` returns has to be called to
 * release the observer and the chart.
 */
import type { EChartsOption } from 'echarts'
import {
  BarChart,
  BoxplotChart,
  CustomChart,
  FunnelChart,
  GaugeChart,
  HeatmapChart,
  LineChart,
  PieChart,
  RadarChart,
  ScatterChart,
  SunburstChart,
} from 'echarts/charts'
import {
  DataZoomSliderComponent,
  GridComponent,
  TooltipComponent,
  VisualMapContinuousComponent,
} from 'echarts/components'
import { type ECElementEvent, init, use } from 'echarts/core'
import { LabelLayout } from 'echarts/features'
import { SVGRenderer } from 'echarts/renderers'
import { guard } from '#morvane'
import type { ChartDescription, Click, Description, GaugeDescription } from '../description'
import { captionOf, figuresOf, legendOf, make } from './figure'
import { lookOf } from './look'
import { meterOf, meters } from './meters'
import { optionsFor } from './options'
import { tableOf } from './table'

// The core build of ECharts knows only what is registered here, so a new kind of series or
// component in the options must be added to these lists too.
use([BarChart, BoxplotChart, CustomChart, FunnelChart, GaugeChart, HeatmapChart, LineChart, PieChart, RadarChart])
use([ScatterChart, SunburstChart, DataZoomSliderComponent, GridComponent, TooltipComponent])
use([VisualMapContinuousComponent, LabelLayout, SVGRenderer])

/**
 * In pixels: the width assumed while the canvas has none.
 */
const narrow = 320

interface Figure {
  readonly optionsAt: (width: number) => EChartsOption
  readonly above?: HTMLElement
  readonly below?: readonly (HTMLElement | undefined)[]
}

/** Fills the element, and answers what frees the drawing again. `gone` is told when the element has left the page. */
export function draw(element: HTMLElement, type: string, description: Description, gone: () => void): () => void {
  // Comes before the element is touched: an unknown type throws here and leaves the old content in
  // place.
  const { optionsAt, above, below = [] } = figureOf(type, description)
  const canvas = make('div', { className: 'chart-drawing' })
  // The figures stand beside the drawing as text, so a screen reader need not go through the SVG.
  canvas.setAttribute('aria-hidden', 'true')
  element.replaceChildren(make('figure', { className: 'chart' }, above, canvas, ...below))

  // A page that is still hidden has no size: the drawing gets its own when it is seen.
  const size = (): { width: number; height: number } => ({
    width: canvas.clientWidth || narrow,
    height: canvas.clientHeight || 200,
  })
  const chart = init(canvas, undefined, { renderer: 'svg', ...size() })
  const animation = Boolean(morvane.user.enableanimations) && !matchMedia('(prefers-reduced-motion: reduce)').matches
  // ECharts does not take over the page's font by itself, so it is read from the element.
  const { fontFamily } = getComputedStyle(element)
  chart.setOption({ ...optionsAt(chart.getWidth()), animation, animationDuration: 400, textStyle: { fontFamily } })
  chart.on('click', (event) => press(clickOf(event)))

  // The observer also fires when the canvas leaves the page, since its size then falls to nothing;
  // that is how `gone` gets called.
  const watch = new ResizeObserver(() => {
    if (!canvas.isConnected) return gone()
    const { width, height } = size()
    // A canvas that is hidden again keeps its last drawing, and an unchanged size, as in the
    // observer's first call, costs no redraw.
    if (!canvas.clientWidth || (width === chart.getWidth() && height === chart.getHeight())) return
    // `lazyUpdate` holds the new options back, so that the resize after it draws both changes at
    // once.
    chart.setOption(optionsAt(width), { lazyUpdate: true })
    chart.resize({ width, height })
  })
  watch.observe(canvas)
  return () => {
    watch.disconnect()
    chart.dispose()
  }
}

function figureOf(type: string, description: Description): Figure {
  // Gauges are looked up first, so a name known to both would be drawn as a gauge.
  if (meters[type]) return gaugeFigure(type, description)
  if (morvane.chart.chartdetails[type]) return chartFigure(type, description)
  throw new Error(`There is no chart or gauge of the type "${type}"`)
}

function chartFigure(type: string, description: ChartDescription): Figure {
  const look = lookOf({ ...description.styles, ...description.chart })
  const plot = { ...tableOf(description), type, description, look, width: narrow }
  // This first run serves only the legend, which stands outside the drawing and stays the same at
  // every width.
  const { legend = [] } = optionsFor(plot)
  return {
    optionsAt: (width) => optionsFor({ ...plot, width }).options,
    above: captionOf(description.chart.caption, description.chart.subcaption),
    below: [legendOf(legend, look), figuresOf(plot, press)],
  }
}

function gaugeFigure(type: string, description: GaugeDescription): Figure {
  const { caption, numberprefix, numbersuffix } = description.chart
  const look = lookOf({ numberPrefix: numberprefix, numberSuffix: numbersuffix })
  const meter = meterOf(description, look)
  // An empty list rather than an empty text, so that `concat` adds nothing and no stray dot ends
  // the reading.
  const target =
    meter.target === null ? [] : `${morvane.util.getLabel('LIT_CHART_TARGET')} ${look.format(meter.target)}`
  const reading = meter.values.map(look.format).concat(target).join(' · ')
  return {
    optionsAt: () => meters[type]!(meter),
    above: captionOf(caption),
    below: [make('p', { className: 'chart-reading' }, reading)],
  }
}

/** A radar's series is one item; the mark that was hit knows its spoke. */
function clickOf({ data, event }: ECElementEvent): Click | undefined {
  const { click, clicks } = (data ?? {}) as { click?: Click; clicks?: readonly (Click | undefined)[] }
  // An item's own click wins. Otherwise the spoke's index picks from `clicks`, and -1 finds
  // nothing when there is no index.
  return click ?? clicks?.[(event?.target as { __dimIdx?: number } | undefined)?.__dimIdx ?? -1]
}

function press(click: Click | undefined): void {
  if (click) guard(`Click for ${click.call}`, () => morvane.chart.executeFunction(click.call, [click.argument]))
}
