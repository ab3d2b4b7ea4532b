import type { Piece, Text } from '#page'
import type { SummaryProps } from '../../fragments'

/** A place that `showFacts` fills. */
export const fact = (name: string, id?: string): Piece => <span id={id} data-fact={name} />

/** Whose account it is, above its number. Its script: `accountFacts`. */
export const accountFact = (id?: string): Piece => (
  <>
    <div data-fact="accountTitle" />
    <span id={id} data-fact="account" class="figures" />
  </>
)

/** The lines of a summary that `showFacts` fills, by the names of their facts. */
export const factsOf = (
  names: Readonly<Record<string, Text>>,
  ids: Readonly<Record<string, string>> = {},
): SummaryProps['facts'] =>
  Object.entries(names).map(([fact, name]) => ({
    name,
    value: fact === 'account' ? accountFact(ids[fact]) : <span id={ids[fact]} data-fact={fact} class="figures" />,
  }))
