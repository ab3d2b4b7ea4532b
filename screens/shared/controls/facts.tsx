import type { Piece, Text } from '#page'
import type { SummaryProps } from '../../fragments'

/** A place that `showFacts` fills. Above the number of an `account` stands whose it is: `accountFacts` names both. */
export const fact = (name: string, id?: string): Piece => (
  <>
    {name === 'account' && <div data-fact="accountTitle" />}
    <span id={id} data-fact={name} class="figures" />
  </>
)

/** The lines of a summary that `showFacts` fills, by the names of their facts. */
export const factsOf = (
  names: Readonly<Record<string, Text>>,
  ids: Readonly<Record<string, string>> = {},
): SummaryProps['facts'] => Object.entries(names).map(([of, name]) => ({ name, value: fact(of, ids[of]) }))
