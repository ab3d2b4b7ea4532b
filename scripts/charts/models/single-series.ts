/*
 * Describes charts with a single run of points, in the order in which pointsOf gives them. The
 * single series has a label, a value and the click fields for each point, while the spark form
 * keeps the bare values in one series without a name.
 */
import type { ChartSettings } from '../../morvane/screen-data/definition'
import type { ChartDescription } from '../description'
import { clickOn, pointsOf, titlesOf } from './arrangement'
import { type Records, textOf } from './records'

export const singleSeries = (settings: ChartSettings, records: Records): ChartDescription => ({
  chart: titlesOf(settings),
  data: pointsOf(settings, records).map(({ type, val }) => ({
    label: textOf(type),
    value: val,
    ...clickOn(settings, [type], val),
  })),
})

export const spark = (settings: ChartSettings, records: Records): ChartDescription => ({
  chart: titlesOf(settings),
  series: [{ name: '', points: pointsOf(settings, records).map(({ val }) => ({ value: val })) }],
})
