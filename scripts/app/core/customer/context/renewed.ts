import type { SummaryBody } from './contract'

/**
 * Takes in a summary that comes after the sign-in. Funds on hold stand in none: the sign-in's own road asks for them,
 * and here they are asked for anew.
 */
export function renewContext(summary: SummaryBody): void {
  morvane.app.buildContext(summary)
  if (!noUserData) morvane.app.updateAccDetailsCASA()
}
