/*
 * Gathers a chart's records into datasets of points and counts the Y values into them. The walk
 * visits the X records, skips those that the filter refuses, finds the dataset and the point for
 * the rest, and hands the point to one of three ways of counting, chosen by how the X and Y nodes
 * are related. A visit also makes its record the chosen one in the shared records, so what an
 * inner loop sees depends on the visits around it.
 */
import type { ScreenRecord } from '../../morvane/screen-data/contract'
import type { ChartSettings } from '../../morvane/screen-data/definition'
import {
  addToDistArray,
  convertAmt,
  getArrayIndex,
  getVal,
  newValueMap,
  positionIn,
  type Records,
  textOf,
  type ValueMap,
  visit,
} from './records'

/** The walk over a chart's records, from which every model takes its points. */
export interface WalkSettings extends ChartSettings {
  readonly xfilter?: readonly Criterion[]
  readonly xgroupby?: readonly Criterion[]
}
export interface Criterion {
  readonly id: string
  readonly dtyp?: string
  readonly val?: unknown
}
export interface Dataset {
  readonly id: string
  readonly data: WalkPoint[]
  /**
   * Positions in data by the text of X. Without DISTINCT a repeated X moves its entry to the
   * newest point.
   */
  readonly xdistarray: ValueMap
}
export interface WalkPoint {
  /** The X value. */
  readonly type: unknown
  val: unknown
  noofrecs: number
  sum?: number
}

const newDataset = (id: string): Dataset => ({ id, data: [], xdistarray: newValueMap() })

export function prepareDataset(settings: WalkSettings, records: Records): Dataset[] {
  const { xaxisnode = '', yaxisnode = '', xfilter = [], xgroupby = [] } = settings
  const isGrouped = xgroupby.length > 0
  // Without grouping the dataset is there from the start, so a walk that finds nothing still
  // returns one empty dataset; with grouping it returns an empty list.
  const datasets = isGrouped ? [] : [newDataset('DATASET')]
  const groups = newValueMap()

  function walkX(countY: (point: WalkPoint, record: ScreenRecord | null) => void): void {
    for (const record of visit(records, xaxisnode)) {
      if (!recordRequired(record, xfilter)) continue
      const group = getXGroupIndex(isGrouped, settings, record, groups, datasets)
      const at = getDataArrayIndex(settings, datasets, group, getVal(record, settings.xaxiselement, settings.xdatatype))
      countY(datasets[group]!.data[at]!, record)
    }
  }

  // Where both axes read one node, a record supplies its own Y. In the last case the Y records are
  // counted afresh for each X record, after the visit has chosen it.
  if (xaxisnode === yaxisnode) walkX((point, record) => countOwn(settings, point, record))
  else if (records.isChild(xaxisnode, yaxisnode))
    // An X record takes the value of the Y record that holds it.
    for (const holder of visit(records, yaxisnode)) walkX((point) => countRecord(settings, point, holder))
  else walkX((point) => prepareYData(settings, point, records))
  return datasets
}

/**
 * An empty filter lets every record pass, and a missing field equals an empty text.
 */
export const recordRequired = (record: ScreenRecord | null, filter: readonly Criterion[]): boolean =>
  filter.every(({ id, val }) => textOf(record?.[id]) === textOf(val))

/**
 * A missing field keeps its place: "EUR" and nothing give "EUR|".
 */
export const getGroupId = (record: ScreenRecord | null, groupby: readonly Criterion[]): string =>
  groupby.map(({ id }) => textOf(record?.[id])).join('|')

export function getXGroupIndex(
  groupingOn: boolean,
  { xgroupby = [] }: WalkSettings,
  record: ScreenRecord | null,
  groupMap: ValueMap,
  datasets: Dataset[],
): number {
  if (!groupingOn) return 0
  const id = getGroupId(record, xgroupby)
  return positionIn(datasets, groupMap, id, () => newDataset(id))
}

export function getDataArrayIndex(
  { xaxisfunction }: WalkSettings,
  datasets: readonly Dataset[],
  groupPosition: number,
  xValue: unknown,
): number {
  const { data, xdistarray } = datasets[groupPosition]!
  // X values A, B, A land at 0, 1, 2, since the map is overwritten before it is read; with
  // DISTINCT they land at 0, 1, 0.
  if (xaxisfunction !== 'DISTINCT' || getArrayIndex(xdistarray, xValue) < 0)
    addToDistArray(xdistarray, xValue, data.push({ type: xValue, val: 0, noofrecs: 0 }) - 1)
  return getArrayIndex(xdistarray, xValue)
}

export function prepareYData(settings: WalkSettings, point: WalkPoint, records: Records): void {
  const { yaxisnode = '' } = settings
  for (let record = 0; record < records.count(yaxisnode); record += 1)
    countRecord(settings, point, records.at(yaxisnode, record))
}

/** Spark charts and boxes take the latest value; a box's field is a whole list, and stays a text. */
function countOwn(settings: WalkSettings, point: WalkPoint, record: ScreenRecord | null): void {
  const { charttype = '', yaxiselement, ydatatype } = settings
  // Leaving out yaxisfunction turns the aggregate off, and leaving out ydatatype keeps the field
  // from being parsed as a number.
  if (charttype === 'BoxAndWhisker2D') countRecord({ yaxiselement }, point, record)
  else countRecord(charttype.includes('Spark') ? { yaxiselement, ydatatype } : settings, point, record)
}

/** Without the binary noise: 0.1 and 0.2 make 0.3. */
const decimal = (number: number): number => Number(number.toPrecision(15))
type Aggregate = (point: { readonly sum: number; readonly count: number }, pair: readonly number[]) => number
const aggregates = new Map<string | undefined, Aggregate>([
  ['SUM', ({ sum }) => sum],
  ['AVERAGE', ({ sum, count }) => decimal(sum / count)],
  ['MIN', (_point, pair) => Math.min(...pair)],
  ['MAX', (_point, pair) => Math.max(...pair)],
])

/** An aggregate reads a text as a number, and passes over a value that is missing. */
function countRecord(settings: WalkSettings, point: WalkPoint, record: ScreenRecord | null): void {
  // A missing record counts as 0 here, unlike a missing field, which gives undefined.
  const value = getVal(record, settings.yaxiselement, settings.ydatatype)
  const aggregate = aggregates.get(settings.yaxisfunction)
  // Without a known function the last value wins, even a missing one.
  if (!aggregate) return void Object.assign(point, { val: value, noofrecs: point.noofrecs + 1 })
  const number = convertAmt(value)
  if (number === undefined) return
  // The first number stands alone: val starts at 0, and a minimum of 0 and 5 would wrongly stay 0.
  const pair = point.noofrecs ? [Number(point.val), number] : [number]
  point.noofrecs += 1
  // The sum is kept apart because val may hold an average: 10, 20 and 30 leave a sum of 60, a
  // count of 3 and a val of 20.
  point.sum = decimal((point.sum ?? 0) + number)
  point.val = aggregate({ sum: point.sum, count: point.noofrecs }, pair)
}
