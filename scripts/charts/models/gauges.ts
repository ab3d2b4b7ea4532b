/*
 * Turns gauge settings and records into gauge descriptions. The readings are taken first and then
 * handed to one of the builders, which differ in whether they show hands, one value, a target or
 * coloured bands. The builders never touch the records themselves.
 */
import type { GaugeSettings } from '../../morvane/screen-data/definition'
import type { GaugeDescription } from '../description'
import { getVal, type Records } from './records'

export interface Readings {
  readonly values: readonly unknown[]
  readonly targets: readonly unknown[]
}

/** A value is its node's first record; every record of the target node is a target. */
export function readingsOf(gauge: GaugeSettings, records: Records, hasTargets: boolean): Readings {
  // Node, element and type lists run in parallel: the same index in each describes one value.
  const { gaugevaluenode = [], gaugevalueelement = [], gaugevaluetype = [], gaugetargetnode = '' } = gauge
  // When targets are not wanted the target node is not even counted, and the list is empty.
  return {
    values: gaugevaluenode.map((node, at) => getVal(records.at(node, 0), gaugevalueelement[at], gaugevaluetype[at])),
    targets: Array.from({ length: hasTargets ? records.count(gaugetargetnode) : 0 }, (_, record) =>
      getVal(records.at(gaugetargetnode, record), gauge.gaugetargetelement, gauge.gaugetargettype),
    ),
  }
}

export const scaleOf = (gauge: GaugeSettings): GaugeDescription => {
  const { caption, lowerlimit, upperlimit, numberprefix, numbersuffix } = gauge
  return { chart: { caption, lowerlimit, upperlimit, numberprefix, numbersuffix } }
}

/**
 * Angular and linear gauges show every value as a hand with a numbered id, such as Dial0; other
 * types keep only the last value.
 */
export function singleValue(gauge: GaugeSettings, { values }: Readings): GaugeDescription {
  const banded = { chart: { editmode: gauge.editmode }, ...bandsOf(gauge) }
  const hands = (name: string): { id: string; value: unknown }[] =>
    values.map((value, at) => ({ id: `${name}${at}`, value }))
  if (gauge.guagetype === 'ANGULARGAUGE') return { ...banded, dials: { dial: hands('Dial') } }
  if (gauge.guagetype !== 'HLINEARGAUGE') return { ...banded, ...last('value', values) }
  // The spread replaces chart as a whole, so the edit mode has to be copied in again.
  return { ...banded, chart: { ...banded.chart, pointerontop: '1' }, pointers: { pointer: hands('Pointer') } }
}

export const valueAndTarget = (gauge: GaugeSettings, { values, targets }: Readings): GaugeDescription => ({
  chart: {},
  ...bandsOf(gauge),
  ...last('value', values),
  ...last('target', targets),
})

export const plainValue = (_gauge: GaugeSettings, { values }: Readings): GaugeDescription => ({
  chart: {},
  ...last('value', values),
})

/**
 * An empty list leaves the key out altogether instead of setting it to undefined.
 */
const last = (name: 'value' | 'target', list: readonly unknown[]): object =>
  list.length ? { [name]: list.at(-1) } : {}

/**
 * The upper limits decide how many bands there are. With limits 5 and 9 and the single colour red,
 * the second band has no code.
 */
function bandsOf(gauge: GaugeSettings): Pick<GaugeDescription, 'colorrange'> {
  const { guageminrange = [], guagemaxrange = [], guagerangecolor = [] } = gauge
  const color = guagemaxrange.map((maxvalue, at) => ({
    ...(at < guageminrange.length && { minvalue: guageminrange[at] }),
    maxvalue,
    ...(at < guagerangecolor.length && { code: guagerangecolor[at] }),
  }))
  return { colorrange: { color } }
}
