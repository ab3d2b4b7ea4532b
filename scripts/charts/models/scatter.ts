/*
 * Describes charts whose points stand at an X of their own instead of in a category. Both kinds
 * come from one factory, and the sized kind differs only in repeating the value as z. The X labels
 * are worked out from the first series alone.
 */
import type { ChartSettings } from '../../morvane/screen-data/definition'
import type { ChartDescription } from '../description'
import { arrange, clickOn, type NamedValues, seriesOf, titlesOf } from './arrangement'
import { convertAmt, type Records } from './records'

const placedByX =
  (isSized: boolean) =>
  (settings: ChartSettings, records: Records): ChartDescription => {
    const series = seriesOf(arrange(settings, records))
    return {
      chart: titlesOf(settings),
      series: series.map(({ name, values }) => ({
        name,
        points: values.map(({ x, value }) => ({
          x,
          y: value,
          ...(isSized && { z: value }),
          value,
          ...clickOn(settings, [name, x], value),
        })),
      })),
      xLabels: labelsFor(series[0]),
    }
  }
export const scatter = placedByX(false)
export const bubble = placedByX(true)

/** Seven labels at the odd multiples of a ninth of the series' span; none where it has no number. */
function labelsFor(series: NamedValues | undefined): ChartDescription['xLabels'] {
  // "1,200" becomes 1200; a missing X becomes NaN and is filtered out, since it would spoil the
  // minimum and maximum.
  const xs = (series?.values ?? []).map(({ x }) => Math.trunc(Number(convertAmt(x)))).filter(Number.isFinite)
  if (!xs.length) return []
  // X values from 0 to 95 give a step of 10, and so labels at 10, 30, 50 and on to 130.
  const step = Math.trunc((Math.max(...xs) - Math.min(...xs)) / 9)
  return [1, 3, 5, 7, 9, 11, 13].map((times) => ({ x: times * step, label: String(times * step) }))
}
