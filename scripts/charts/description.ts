/** What the models make of the screen data, and the kit draws. */
export interface ChartDescription {
  chart: ChartSettingsPart
  styles?: ChartStyles
  /** A single series, each entry with its label. */
  data?: Entry[]
  categories?: string[]
  series?: Series[]
  /** In place of `series`: each group is one stack. */
  groups?: Series[][]
  /** Series drawn as lines, on an axis of their own. */
  lineset?: Series[]
  axes?: { title: string; series: Series[] }[]
  rows?: Heading[]
  columns?: Heading[]
  cells?: Cell[]
  colorRange?: { gradient: '1' }
  xLabels?: { x: number; label: string }[]
  tree?: Branch[]
}

export interface ChartSettingsPart {
  caption?: string
  subcaption?: string
  xAxisName?: string
  yAxisName?: string
  primaryYAxisName?: string
  numberPrefix?: string
  numberSuffix?: string
  /** The colours of the series, in their order. */
  palette?: readonly string[]
  showValues?: boolean
}

export interface ChartStyles {
  text?: string
  lines?: string
  rising?: string
  falling?: string
  /** From the lowest value of a heat map to the highest. */
  heat?: readonly string[]
}

/** A click calls the app's function of that name with one text. */
export interface Click {
  readonly call: string
  readonly argument: string
}
export interface Point {
  /** As the screen data holds it, unless it was read as a number. */
  value: unknown
  id?: string
  click?: Click
  /** Scatter and bubble charts place a point by these. */
  x?: unknown
  y?: unknown
  z?: unknown
}
interface Entry extends Point {
  label: string
}
export interface Series {
  name: string
  id?: string
  /** Each at the position of its category; null where the series lacks that one. */
  points: (Point | null)[]
}
export interface Heading {
  id: string
  label: string
}
interface Cell extends Point {
  row: string
  column: string
}
export interface Branch {
  label: string
  branches?: Branch[]
}

export interface GaugeDescription {
  chart: {
    caption?: string
    lowerlimit?: string
    upperlimit?: string
    numberprefix?: string
    numbersuffix?: string
    editmode?: string
    pointerontop?: '1'
  }
  colorrange?: { color: { minvalue?: string; maxvalue: string; code?: string }[] }
  dials?: { dial: Hand[] }
  pointers?: { pointer: Hand[] }
  value?: unknown
  target?: unknown
}
interface Hand {
  id: string
  value: unknown
}

export type Description = ChartDescription | GaugeDescription
