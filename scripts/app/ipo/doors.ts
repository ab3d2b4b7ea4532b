import { barrier } from '../shared/demat/kit'
import { type Notice, tell } from '../shared/orders/kit'

/** The search leads past the menu, so each screen looks for itself. */
export function isAdmitted(): boolean {
  const notice = barrier()
  if (notice) void turnAway(notice)
  return !notice
}

export async function turnAway(notice: Notice): Promise<void> {
  await tell(notice)
  toMenu()
}

export function toMenu(): void {
  if (lmobile) morvane.app.common_launchscreen('UIUX_IPOMenu')
  else morvane.app.customScreenLaunch('IPO', 'Back', 'UIUX_IPOMenu')
}
