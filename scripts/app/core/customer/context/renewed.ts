import { quietly } from '../../page/busy/kit'
import type { SummaryBody } from './contract'
import { balanceIsIn } from './new-balance'

/** What the bank said longer ago is old: money comes and goes elsewhere, too, and so do blocks. */
const freshFor = 60_000
let toldAt = 0
export const accountsAreTold = (): void => void (toldAt = Date.now())
/** The customer has been where they pay without this app. */
export const forgetAge = (): void => void (toldAt = 0)
/** A clock that was set back tells no age. */
export const areAccountsOld = (): boolean => Math.abs(Date.now() - toldAt) > freshFor

let latest = 0
/**
 * Whoever asks for balances anew calls this as the request leaves, and the result as its answer comes: an answer to an
 * earlier request does not know what the customer has paid since.
 */
export function askedAnew(): () => boolean {
  const turn = ++latest
  return () => turn === latest
}

/**
 * Takes in a summary that comes after the sign-in. Funds on hold stand in none: the sign-in's own road asks for them,
 * and here they are asked for anew.
 */
export function renewContext(summary: SummaryBody): void {
  quietly(() => {
    morvane.app.buildContext(summary)
    balanceIsIn()
    if (!noUserData) morvane.app.updateAccDetailsCASA()
  })
}
