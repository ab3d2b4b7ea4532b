import { holdsMinorProduct, ofAge } from '#core'
import { type Notice, tell } from '../shared/orders/kit'

export const notEligible: Notice = { code: 'BA_COM_INFO', text: 'POPMSG_ID_IPO_1' }
export const isUnderAge = (): boolean => gCustomerContext.age < ofAge

/** Why this customer can use none of the IPO services. */
export function barrier(): Notice | undefined {
  if (!gCustomerContext.panNumber) return { code: 'BA-COM-ERROR', text: 'IPOPOPMSG_ID_21' }
  return isUnderAge() && !holdsMinorProduct() ? notEligible : undefined
}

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

export function openScreen(screen: ScreenId): void {
  if (lmobile) morvane.app.common_launchscreen(screen)
  else morvane.app.customScreenLaunch('IPO', 'Front', screen)
}

export function toMenu(): void {
  if (lmobile) morvane.app.common_launchscreen('UIUX_IPOMenu')
  else morvane.app.customScreenLaunch('IPO', 'Back', 'UIUX_IPOMenu')
}
