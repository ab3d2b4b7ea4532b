/*
 * Turns a gauge's description into ECharts options by way of a Meter, its form in plain numbers.
 * `meterOf` builds the Meter, and the table at the end picks the drawing by gauge type. Dial and
 * bulb have options of their own; the rest only list Pieces, which `straight` lays as boxes along
 * a level or upright scale. Drawn positions are held to the scale by `within`, while the readings
 * in the Meter stay as they came.
 */
import type { EChartsOption } from 'echarts'
import type { GaugeDescription } from '../description'
import { type Box, boxSeries, colourAt, grid, type Look, valueAxis } from './plot'
import { numberOf } from './table'

/** A gauge's description in numbers. */
export interface Meter {
  readonly low: number
  /**
   * `meterOf` keeps this above `low`, so dividing by their difference is possible.
   */
  readonly high: number
  readonly bands: readonly { readonly from: number; readonly to: number; readonly colour: string }[]
  readonly values: readonly number[]
  readonly target: number | null
  readonly look: Look
}

export function meterOf({ chart, colorrange, dials, pointers, value, target }: GaugeDescription, look: Look): Meter {
  const hands = dials?.dial ?? pointers?.pointer ?? [{ value }]
  // Readings that are not numbers drop out, so this may be shorter than the hands, or empty.
  const values = hands.flatMap((hand) => numberOf(hand.value) ?? [])
  const low = numberOf(chart.lowerlimit) ?? 0
  // A band without a start begins where the one before it ended: ends of 50 and 100 on a scale
  // from 0 give 0 to 50 and 50 to 100. A code of six bare hex digits gets its "#"; other codes
  // pass unchanged, and an empty or absent one becomes the line colour.
  const bands = (colorrange?.color ?? []).map(({ minvalue, maxvalue, code }, at, all) => ({
    from: numberOf(minvalue ?? all[at - 1]?.maxvalue) ?? low,
    to: numberOf(maxvalue) ?? low,
    colour: code?.replace(/^(?=[\da-f]{6}$)/i, '#') || look.lines,
  }))
  const highest = Math.max(...values, numberOf(target) ?? low, ...bands.map(({ to }) => to))
  // Without an upper limit the scale reaches the highest reading, target or band end. If that is
  // not above `low`, the scale is made one unit long.
  const high = numberOf(chart.upperlimit) ?? highest
  return { low, high: high > low ? high : low + 1, bands, values, target: numberOf(target), look }
}

const within = ({ low, high }: Meter, value: number): number => Math.min(Math.max(value, low), high)
/**
 * The first band that fits wins, so a value on a shared border takes the colour of the earlier
 * one.
 */
const colourFor = (meter: Meter, value: number): string | undefined =>
  meter.bands.find(({ from, to }) => within(meter, value) >= from && within(meter, value) <= to)?.colour

/** Five amounts of money do not fit along a scale, as five percentages do. */
const hasLongFigures = ({ low, high, look }: Meter): boolean =>
  [low, low + (high - low) / 4, high].some((value) => look.format(value).length > 5)

function dial(meter: Meter): EChartsOption {
  const { low, high, bands, values, look } = meter
  const share = (value: number): number => (within(meter, value) - low) / (high - low)
  // ECharts reads each pair as the end of a stretch and its colour. A band from 20 to 60 on a
  // scale of 0 to 100 gives the line colour up to 0.2 and the band's up to 0.6; the closing pair
  // at 1 fills the rest.
  const stops = bands.flatMap(({ from, to, colour }): [number, string][] => [
    [share(from), look.lines],
    [share(to), colour],
  ])
  return {
    series: {
      type: 'gauge',
      min: low,
      max: high,
      radius: '100%',
      center: ['50%', '52%'],
      splitNumber: 4,
      axisLine: { lineStyle: { width: 12, color: [...stops, [1, look.lines]] } },
      axisTick: { show: false },
      splitLine: { length: 6, distance: 0, lineStyle: { width: 1, color: look.text } },
      axisLabel: { show: !hasLongFigures(meter), color: look.text, distance: 18, formatter: look.format },
      pointer: { width: 4 },
      detail: {
        show: hasLongFigures(meter),
        offsetCenter: [0, '84%'],
        color: look.text,
        fontSize: 12,
        fontWeight: 'normal',
        // Stands in for the scale's labels when they are too long, so the ends can still be read.
        formatter: () => `${look.format(low)} – ${look.format(high)}`,
      },
      data: values.map((value, at) => ({ value, itemStyle: { color: colourAt(look, at) } })),
    },
  }
}

function bulb(meter: Meter): EChartsOption {
  // Only the first reading counts; without one, or outside every band, the bulb takes the line
  // colour.
  const [value] = meter.values
  const color = (value === undefined ? undefined : colourFor(meter, value)) ?? meter.look.lines
  return { series: { type: 'pie', radius: '80%', label: { show: false }, data: [{ value: 1, itemStyle: { color } }] } }
}

/** A stretch of the scale, and how much of the gauge's breadth it takes. */
type Piece = readonly [from: number, to: number, breadth: number, colour: string, isRound?: boolean]

const straight =
  (isUpright: boolean, piecesOf: (meter: Meter) => readonly Piece[]) =>
  (meter: Meter): EChartsOption => {
    const boxes = piecesOf(meter).map(([from, to, breadth, colour, isRound]): Box => {
      // A breadth of 0.5 reaches from -0.5 to 0.5 on the hidden cross axis, which runs from -1 to
      // 1.
      const [along, across] = [
        [within(meter, from), within(meter, to)],
        [-breadth, breadth],
      ]
      // A box lists its x pair before its y pair, so an upright gauge swaps the two.
      return { value: isUpright ? [...across, ...along] : [...along, ...across], colour, isRound }
    })
    const { low, high, look } = meter
    // Long figures get fewer ticks on a level scale: 0 to 100 is marked every 50 instead of every
    // 25.
    const interval = (high - low) / (!isUpright && hasLongFigures(meter) ? 2 : 4)
    const scale = { ...valueAxis(look), min: low, max: high, interval, splitLine: { show: false } }
    // With `onZero` left on, the scale would sit at the cross axis's zero, through the middle of
    // the gauge.
    const along = { ...scale, axisLine: { show: false, onZero: false } }
    const across = { type: 'value', min: -1, max: 1, show: false } as const
    return {
      grid: isUpright ? { left: 'center', width: 56, top: 12, bottom: 12 } : { ...grid, top: 'middle', height: 64 },
      xAxis: isUpright ? across : along,
      yAxis: isUpright ? along : across,
      series: boxSeries(boxes),
    }
  }

/**
 * The whole scale comes first, so that the bands lie over it.
 */
const banded = ({ low, high, bands, look }: Meter, breadth: number): Piece[] => [
  [low, high, breadth, look.lines],
  ...bands.map(({ from, to, colour }): Piece => [from, to, breadth, colour]),
]
/**
 * A reading at or below `low` has no length and gets no piece.
 */
const filled = ({ low, values, look }: Meter, breadth: number, isRound = false): Piece[] =>
  values.filter((value) => value > low).map((value) => [low, value, breadth, colourAt(look, 0), isRound])

/**
 * A piece that starts and ends at the same value marks a point, here across the full breadth.
 */
const ruler = (meter: Meter): Piece[] => [
  ...banded(meter, 0.5),
  ...meter.values.map((value, at): Piece => [value, value, 1, colourAt(meter.look, at)]),
]
/**
 * The order is the layering: bands, then the reading, then the target on top.
 */
const bullet = (meter: Meter): Piece[] => [
  ...banded(meter, 0.7),
  ...filled(meter, 0.25),
  ...(meter.target === null ? [] : [[meter.target, meter.target, 1, meter.look.text] as const]),
]
const vessel =
  (breadth: number, isRound: boolean) =>
  (meter: Meter): Piece[] => [
    [meter.low, meter.high, breadth, meter.look.lines, isRound],
    ...filled(meter, breadth, isRound),
  ]

const lampCount = 20
function lamps(meter: Meter): Piece[] {
  const { low, high, values, look } = meter
  const step = (high - low) / lampCount
  // On 0 to 100 a step is 5, and the first lamp spans 0.6 to 4.4 around its middle at 2.5. A lamp
  // is lit once the first reading reaches its middle, so 50 lights ten, each in the colour of the
  // band it lies in.
  return Array.from({ length: lampCount }, (_, at) => {
    const middle = low + (at + 0.5) * step
    const colour = middle <= (values[0] ?? low) ? (colourFor(meter, middle) ?? colourAt(look, 0)) : look.lines
    return [middle - 0.38 * step, middle + 0.38 * step, 0.7, colour]
  })
}

/**
 * Being a key here is also what makes a type a gauge for `draw`.
 */
export const meters: Readonly<Record<string, (meter: Meter) => EChartsOption>> = {
  ANGULARGAUGE: dial,
  BULB: bulb,
  CYLINDER: straight(true, vessel(1, false)),
  THERMOMETER: straight(true, vessel(0.3, true)),
  HLED: straight(false, lamps),
  VLED: straight(true, lamps),
  HLINEARGAUGE: straight(false, ruler),
  HBULLET: straight(false, bullet),
  VBULLET: straight(true, bullet),
}
