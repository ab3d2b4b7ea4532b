import type { Text } from '#page'
import type { SummaryProps } from '../../fragments'

/** The lines of a summary that `showFacts` fills, by the names of their facts. */
export const factsOf = (
  names: Readonly<Record<string, Text>>,
  ids: Readonly<Record<string, string>> = {},
): SummaryProps['facts'] =>
  Object.entries(names).map(([fact, name]) => ({
    name,
    value: <span id={ids[fact]} data-fact={fact} class="figures" />,
  }))
