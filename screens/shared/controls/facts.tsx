import type { Piece, Text } from '#page'
import type { SummaryProps } from '../../fragments'

/** A place that `showFacts` fills. */
export const fact = (name: string, id?: string): Piece => <span id={id} data-fact={name} />

/** The lines of a summary that `showFacts` fills, by the names of their facts. */
export const factsOf = (
  names: Readonly<Record<string, Text>>,
  ids: Readonly<Record<string, string>> = {},
): SummaryProps['facts'] =>
  Object.entries(names).map(([fact, name]) => ({
    name,
    value: <span id={ids[fact]} data-fact={fact} class="figures" />,
  }))
