/*
 * Connects the chart models to the global chart object. Each builder runs a model over the records
 * of the screen on display and merges the result into `chart.description`, which has to be reset
 * beforehand for every chart. Stacked columns with a line take a further step that regroups their
 * series on two axes, by a hook of the app or by default.
 */
import { guard } from '#morvane'
import type { ChartSettings } from '../morvane/screen-data/definition'
import type { ChartDescription } from './description'
import { groupedByName, groupedBySize } from './models/dual-y'
import { draggable, heatMap, multiAxis, multiSeries, stackedGroups } from './models/multi-series'
import { branchesOf, nodeTree } from './models/node-tree'
import { addToDistArray, convertAmt, getArrayIndex, getVal, type Records } from './models/records'
import { bubble, scatter } from './models/scatter'
import { singleSeries, spark } from './models/single-series'
import {
  getDataArrayIndex,
  getGroupId,
  getXGroupIndex,
  prepareDataset,
  prepareYData,
  recordRequired,
} from './models/walk'
import { keepingCurrentRecords, screenRecords } from './screen-records'

/** The models by their names: each reads the screen on display and fills the current description. */
const { chart } = morvane

const builder =
  (model: (settings: ChartSettings, records: Records) => ChartDescription) =>
  (settings: ChartSettings): void => {
    const built = keepingCurrentRecords(() => model(settings, screenRecords))
    // The inner `chart` part is merged apart, because a plain assign would replace it and lose the
    // settings taken from the style sheet. Where both name a setting, the model's value wins.
    Object.assign(chart.description, built, { chart: { ...chart.description.chart, ...built.chart } })
  }

export const builderOps = {
  prepareChartSS: builder(singleSeries),
  prepareChartSP: builder(spark),
  prepareChartMS: (settings) => {
    builder(multiSeries)(settings)
    // Regrouping works on the finished series, so it has to follow the builder. It is skipped when
    // the hook has done it already.
    if (settings.charttype === 'MSStackedColumn2DLineDY' && !isRegroupedByHook()) chart.convertToDualY(null)
  },
  prepareChartMA: builder(multiAxis),
  prepareChartDG: builder(draggable),
  prepareChartHM: builder(heatMap),
  prepareChartSC: builder(stackedGroups),
  prepareChartSB: builder(scatter),
  prepareChartBS: builder(bubble),
  prepareChartMP: builder(nodeTree),
  buildMPchartdata: (category, node) => void Object.assign(category, branchesOf(node, screenRecords)),

  convertToDualY: (grouping) => {
    // Without a grouping the series are regrouped by size, with a group size of 2 and a line count
    // of 1.
    if (grouping) Object.assign(chart.description, groupedByName(chart.description.series ?? [], grouping))
    else chart.convertToDefaultDualY(2, 1)
  },
  convertToDefaultDualY: (groupSize, lineCount) =>
    void Object.assign(chart.description, groupedBySize(chart.description.series ?? [], groupSize, lineCount)),

  prepareDataset: (settings) => keepingCurrentRecords(() => prepareDataset(settings, screenRecords)),
  prepareYData: (settings, point) => prepareYData(settings, point, screenRecords),
  getXGroupIndex,
  getDataArrayIndex,
  recordRequired,
  getGroupId,
  getVal,
  convertAmt,
  getArrayIndex,
  addToDistArray,
} satisfies Partial<MorvaneChart>

/**
 * True only if the hook exists and ran through. Where `guard` gives back nothing after a failure,
 * the default regrouping still takes place.
 */
const isRegroupedByHook = (): boolean | undefined =>
  guard('Hook convertChartToDualY', () => {
    chart.convertChartToDualY?.(null)
    return Boolean(chart.convertChartToDualY)
  })
