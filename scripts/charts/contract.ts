import type { ScreenRecord } from '../morvane/screen-data/contract'
import type { ChartSettings, GaugeSettings } from '../morvane/screen-data/definition'
import type { Branch, ChartDescription, GaugeDescription } from './description'
import type { KitChart } from './kit-chart'
import type { DualYGrouping } from './models/dual-y'
import type { Readings } from './models/gauges'
import type { ValueMap } from './models/records'
import type { Criterion, Dataset, WalkPoint, WalkSettings } from './models/walk'
import type { TypeTable } from './types'

export type Chart = ChartSettings & { readonly id: string }
type Gauge = GaugeSettings & { readonly id: string }

/** One chart or gauge at a time is prepared, built and drawn; builders and hooks work on that one. */
interface Current<Description> {
  type: string
  id: string
  height: string
  description: Description
}

interface ValueOps {
  getVal: (record: ScreenRecord | null, element: string, type?: string) => unknown
  convertAmt: (value: unknown) => number | undefined
}

interface ChartOps {
  ver: string
  chartdetails: TypeTable
  /** The path of the current chart's style sheet, or an empty text. */
  chartstylesheet: string
  prepareChart: (settings: Chart) => void
  /** For the pie of several levels, which the loader does not wait for. */
  prepareMPChart: (settings: Chart) => void
  getChartData: (settings: ChartSettings) => void
  addVisualPrefs: () => void
  renderChart: () => void
  /** Draws a ready description into any element. The kit has no use for the two further settings. */
  render: (
    description: ChartDescription,
    type: string,
    id: string,
    width: string,
    height: string,
    setting5: unknown,
    setting6: unknown,
    elementId: string,
  ) => void
  flipTblChart: (container: string) => void
  /** Takes "root.namespace.function", or the name of a global function. */
  executeFunction: (name: string, args: readonly unknown[]) => void
}

type Builder = (settings: ChartSettings) => void
interface ModelOps {
  prepareChartSS: Builder
  prepareChartSP: Builder
  prepareChartMS: Builder
  prepareChartMA: Builder
  prepareChartDG: Builder
  prepareChartHM: Builder
  prepareChartSC: Builder
  prepareChartSB: Builder
  prepareChartBS: Builder
  prepareChartMP: Builder
  buildMPchartdata: (category: Branch, node: string) => void
  convertToDualY: (grouping: DualYGrouping | null) => void
  convertToDefaultDualY: (groupSize: number, lineCount: number) => void
}

interface WalkOps {
  prepareDataset: (settings: WalkSettings) => Dataset[]
  prepareYData: (settings: WalkSettings, point: WalkPoint) => void
  getXGroupIndex: (
    groupingOn: boolean,
    settings: WalkSettings,
    record: ScreenRecord | null,
    groupMap: ValueMap,
    datasets: Dataset[],
  ) => number
  getDataArrayIndex: (settings: WalkSettings, datasets: Dataset[], groupPosition: number, xValue: unknown) => number
  recordRequired: (record: ScreenRecord | null, filter: readonly Criterion[]) => boolean
  getGroupId: (record: ScreenRecord | null, groupby: readonly Criterion[]) => string
  getArrayIndex: (map: ValueMap, key: unknown) => number
  addToDistArray: (map: ValueMap, key: unknown, position: number) => void
}

/** The app may define these. One that fails is passed over. */
interface ChartHooks {
  manipulatechart?: () => unknown
  updateChartBeforeRender?: (type: string, description: ChartDescription, id: string, kitChart: KitChart) => unknown
  /** Regroups the series of stacked columns with a line, in place of the default. */
  convertChartToDualY?: (grouping: null) => unknown
}

interface GaugeOps {
  guagedetails: TypeTable
  prepareGuage: (declaration: Gauge) => void
  getGuageData: (declaration: GaugeSettings) => void
  prepareGuageSG: (declaration: GaugeSettings) => void
  prepareGuageMG: (declaration: GaugeSettings) => void
  prepareGuageCG: (declaration: GaugeSettings) => void
  prepareDataset: (declaration: GaugeSettings) => Readings
  renderGuage: () => void
  manipulateguage?: () => unknown
  updateGuageBeforeRender?: (type: string, description: GaugeDescription, id: string, kitChart: KitChart) => unknown
}

declare global {
  interface MorvaneChart extends Current<ChartDescription>, ChartOps, ModelOps, WalkOps, ValueOps, ChartHooks {}
  interface MorvaneGuage extends Current<GaugeDescription>, GaugeOps, ValueOps {}
  interface MorvaneUtil {
    /** The words of a literal code in the customer's language; any other title is its own text. */
    getLabel: (title?: string) => string
    serCurrRec: (node: string, record: number) => void
  }
}
