import { boxes, marimekko, pareto, waterfall } from './derived'
import { heat, scatter } from './fields'
import { onAxes } from './on-axes'
import { colourAt, type Drawn, type Plot } from './plot'
import { funnel, pie, radar, rings } from './round'

/** The first that fits a type's name draws it. */
const kinds: readonly (readonly [name: RegExp, draw: (plot: Plot) => Drawn])[] = [
  [/^(?:Pie|Doughnut)/, pie],
  [/^(?:Funnel|Pyramid)/, funnel],
  [/^MultiLevelPie/, rings],
  [/^Radar/, radar],
  [/^Pareto/, pareto],
  [/^Waterfall/, waterfall],
  [/^Marimekko/, marimekko],
  [/^BoxAndWhisker/, boxes],
  [/Scatter|Bubble/, scatter],
  [/^HeatMap/, heat],
]

export function optionsFor(plot: Plot): Drawn {
  const [, draw = onAxes] = kinds.find(([name]) => name.test(plot.type)) ?? []
  const { options, legend } = draw(plot)
  // By their place, as in the legend: the kit would give series of one name one colour.
  if (Array.isArray(options.series)) options.series.forEach((one, at) => (one.color = colourAt(plot.look, at)))
  const tooltip = Object.assign({ confine: true, valueFormatter: plot.look.format }, options.tooltip)
  const color = Array.from({ length: legend?.length || 1 }, (_, at) => colourAt(plot.look, at))
  return { legend, options: { ...options, color, tooltip } }
}
