import type { ChartSettings } from '../../morvane/screen-data/definition'
import type { ChartSettingsPart, Click } from '../description'
import { getVal, newValueMap, positionIn, type Records, textOf, visit } from './records'
import { prepareDataset, type WalkPoint } from './walk'

/** What the models share: X gives the categories, Y the values and Z the series, however their nodes stand. */
export interface Strand {
  readonly key: unknown
  points: readonly WalkPoint[]
}
export interface Arrangement {
  /** What a strand stands for; its points are then the categories, or the series. */
  readonly by: 'series' | 'category'
  readonly strands: readonly Strand[]
}

export const pointsOf = (settings: ChartSettings, records: Records): WalkPoint[] =>
  prepareDataset({ ...settings, xfilter: [], xgroupby: [] }, records)[0]!.data

export function arrange(settings: ChartSettings, records: Records): Arrangement {
  const { xaxisnode = '', zaxisnode = '', zaxiselement = '' } = settings
  if (records.isChild(xaxisnode, zaxisnode)) return { by: 'series', strands: strandsOf(settings, records) }
  if (records.isChild(zaxisnode, xaxisnode)) return byCategory(settings, records)
  const xgroupby = [{ id: zaxiselement, dtyp: 'STRING' }]
  const datasets = prepareDataset({ ...settings, xfilter: [], xgroupby }, records)
  return { by: 'series', strands: datasets.map(({ id, data }) => ({ key: id, points: data })) }
}

/** X and Z change places. */
export const byCategory = (settings: ChartSettings, records: Records): Arrangement => ({
  by: 'category',
  strands: strandsOf(
    {
      ...settings,
      xaxisnode: settings.zaxisnode,
      xaxiselement: settings.zaxiselement,
      xdatatype: settings.zdatatype,
      xaxisfunction: settings.zaxisfunction,
      zaxisnode: settings.xaxisnode,
      zaxiselement: settings.xaxiselement,
      zdatatype: settings.xdatatype,
      zaxisfunction: settings.xaxisfunction,
    },
    records,
  ),
})

/** One walk for each record of the Z node. Where equal values are merged, the later record's points hold. */
function strandsOf(settings: ChartSettings, records: Records): Strand[] {
  const strands: Strand[] = []
  const known = newValueMap()
  for (const record of visit(records, settings.zaxisnode)) {
    const strand = {
      key: getVal(record, settings.zaxiselement, settings.zdatatype),
      points: pointsOf(settings, records),
    }
    if (settings.zaxisfunction === 'DISTINCT') strands[positionIn(strands, known, strand.key, () => strand)] = strand
    else strands.push(strand)
  }
  return strands
}

export interface NamedValues {
  readonly name: string
  readonly values: { readonly x: unknown; readonly value: unknown }[]
}

export function seriesOf({ by, strands }: Arrangement): NamedValues[] {
  if (by === 'series')
    return strands.map(({ key, points }) => ({
      name: textOf(key),
      values: points.map(({ type, val }) => ({ x: type, value: val })),
    }))
  const series: NamedValues[] = []
  const known = newValueMap()
  for (const { key, points } of strands)
    for (const { type, val } of points) {
      const at = positionIn(series, known, type, () => ({ name: textOf(type), values: [] }))
      series[at]!.values.push({ x: key, value: val })
    }
  return series
}

/** The X values, in the order in which they were met. */
export const xValuesOf = ({ by, strands }: Arrangement): unknown[] =>
  strands.flatMap(({ key, points }) => (by === 'category' ? [key] : points.map(({ type }) => type)))

export const titlesOf = (
  { caption, subcaption, chartxtitle, chartytitle }: ChartSettings,
  yAxis: 'yAxisName' | 'primaryYAxisName' = 'yAxisName',
): ChartSettingsPart => ({ caption, subcaption, xAxisName: chartxtitle, [yAxis]: chartytitle })

/** The argument is "<place>,<value>"; a place of several names has bars between them. */
export const clickOn = ({ jshook }: ChartSettings, place: readonly unknown[], value: unknown): { click?: Click } =>
  jshook ? { click: { call: jshook, argument: `${place.map(textOf).join('|')},${textOf(value)}` } } : {}
