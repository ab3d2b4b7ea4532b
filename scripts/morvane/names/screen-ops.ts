import { allowGlobals } from './call-reader'
import { define } from './registry'

/** Names outside `morvane.app` that a screen takes over while it is on display. */
interface OtherNames {
  readonly window?: Partial<PageGlobals>
  readonly server?: Partial<MorvaneServer>
  readonly util?: Partial<MorvaneUtil>
  readonly plugin?: Partial<MorvanePlugin>
}

/**
 * Registers the complete set of a screen's names, at every visit. Names that the core knows are checked against
 * its contract. The answer is the live view of these names: a call through it reaches the definition in force.
 */
export function screenOps<Table extends object>(table: Table & Partial<MorvaneApp>, others: OtherNames = {}): Table {
  define(morvane.app, table)
  if (others.window) {
    define(globalThis, others.window)
    allowGlobals(Object.keys(others.window))
  }
  if (others.server) define(morvane.server, others.server)
  if (others.util) define(morvane.util, others.util)
  if (others.plugin) define(morvane.plugin, others.plugin)
  return morvane.app as unknown as Table
}
