/*
 * Leads back to the IPO menu, by phone or web launcher, after awaiting any notice.
 */
import { type Notice, tell } from '../shared/orders/kit'

export async function turnAway(notice: Notice): Promise<void> {
  await tell(notice)
  toMenu()
}

export function toMenu(): void {
  if (lmobile) morvane.app.common_launchscreen('UIUX_IPOMenu')
  else morvane.app.customScreenLaunch('IPO', 'Back', 'UIUX_IPOMenu')
}
