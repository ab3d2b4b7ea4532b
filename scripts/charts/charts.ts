/*
 * Carries a chart from its settings to a drawing in the page. `prepare` stores type, id, height
 * and style sheet on the shared chart object, `getChartData` fills the description there, and
 * `renderChart` draws from it, so the three have to run in this order and for one chart at a time.
 * The steps call each other through the chart object, where hooks of the app can also step in.
 */
import { guard } from '#morvane'
import { boxId, flipTblChart, showDrawing } from './boxes'
import type { Chart } from './contract'
import type { ChartDescription } from './description'
import { heightOf, KitChart } from './kit-chart'
import { chartdetails } from './types'

/** A chart's road: settings, style sheet, model, kit. The loader hears of its end, whatever came of it. */
const { chart, data, plugin, util } = morvane

export const chartOps = {
  ver: '2.1',
  chartdetails,
  chartstylesheet: '',
  height: '300',
  description: { chart: {} },
  flipTblChart,

  prepareChart: (settings) => {
    chart.renderingcnount += 1
    prepare(settings, '')
  },
  // Falls back on the style sheet of the chart before it when its settings name none, and leaves
  // the rendering count alone.
  prepareMPChart: (settings) => prepare(settings, chart.chartstylesheet),

  getChartData: (settings) => {
    const model = chart.chartdetails[settings.charttype ?? '']?.datamodel
    // Models merge into the description, so without this reset the series of the previous chart
    // could remain. The style sheet goes in next, for the model to override, and the hook sees the
    // result of both.
    chart.description = { chart: {} }
    chart.addVisualPrefs()
    // A copy: the definition keeps its codes, for the next language.
    const titled = {
      ...settings,
      caption: util.getLabel(settings.caption),
      subcaption: util.getLabel(settings.subcaption),
      chartxtitle: util.getLabel(settings.chartxtitle),
      chartytitle: util.getLabel(settings.chartytitle),
    }
    if (model) chart.executeFunction(`morvane.chart.prepareChart${model}`, [titled])
    guard('Hook manipulatechart', () => chart.manipulatechart?.())
  },

  addVisualPrefs: () => {
    const { chart: settings, styles } = styleSheet()
    if (settings)
      chart.description.chart = Object.fromEntries(Object.entries(settings).filter(([name]) => !ownSettings.has(name)))
    if (styles) chart.description.styles = styles
  },

  renderChart: () => {
    const { type, id, height, description } = chart
    const kitChart = new KitChart(type, id, { width: '100%', height })
    // The hook gets the very description that is drawn, so changes inside it take effect, but
    // assigning a new `chart.description` here comes too late.
    guard('Hook updateChartBeforeRender', () => chart.updateChartBeforeRender?.(type, description, id, kitChart))
    drawAndReport(kitChart, description, boxId(id, 'chart'))
    showDrawing(id, 'chart')
  },

  render: (description, type, id, width, height, _setting5, _setting6, elementId) => {
    chart.renderingcnount += 1
    drawAndReport(new KitChart(type, id, { width, height }), description, elementId)
  },

  executeFunction: (name, args) => {
    const parts = name.split('.')
    // Only a name of exactly three parts is walked: 'morvane.chart.prepareChartSS' is found step
    // by step, while 'a.b' is looked up as one global name.
    const path = parts.length === 3 ? parts : [name]
    const member = (owner: unknown, part: string): unknown => (owner as Record<string, unknown> | undefined)?.[part]
    const owner = path.slice(0, -1).reduce(member, globalThis)
    const operation = member(owner, path.at(-1)!)
    // A name that leads to no function is passed over silently. The owner is passed as `this`, as
    // in an ordinary method call.
    if (typeof operation === 'function') operation.apply(owner, args)
  },
} satisfies Partial<MorvaneChart>

function prepare(settings: Chart, otherSheet: string): void {
  const { id, charttype = '', height, chartstylesheet: name } = settings
  const styles = plugin.retrieve('PLUGIN.OS') === 'WEBCONTAINER' ? data.styleResourcePath : 'styles/'
  const chartstylesheet = name ? `${styles}${plugin.getCurrentTheme()}/Chartstyles/${name}.json` : otherSheet
  Object.assign(chart, { type: charttype, id, height: heightOf(height), chartstylesheet })
  chart.getChartData(settings)
  chart.renderChart()
}

/** What a chart says for itself, never its style sheet. */
const ownSettings = new Set(['caption', 'subcaption', 'xAxisName', 'yAxisName', 'primaryYAxisName', 'numberPrefix'])

function styleSheet(): Partial<ChartDescription> {
  try {
    // An empty path or an empty file gives '{}', and so no preferences; a text that cannot be
    // parsed ends the same way in the catch.
    return { ...(JSON.parse((chart.chartstylesheet && util.getFile(chart.chartstylesheet)) || '{}') as object) }
  } catch {
    return {}
  }
}

function drawAndReport(kitChart: KitChart, description: ChartDescription, elementId: string): void {
  // Kept from before the drawing starts, to be compared once it ends: if another screen was
  // launched meanwhile, the two differ and nothing is reported.
  const { launchid } = loader
  kitChart.description = description
  // The next screen counts its own charts.
  void kitChart.render(elementId).then(() => launchid === loader.launchid && FC_Rendered(kitChart.id))
}
