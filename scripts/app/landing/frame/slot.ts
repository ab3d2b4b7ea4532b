import { isInApp, landingSlot, releaseBusy } from '#core'

/** Shows the busy overlay, also while the accounts are fetched in the background. The screen that arrives hides it. */
export function takeBusy(): void {
  pAsyncLoader = true
  loader.startLoader()
}

/** Whether a screen stands in the slot or is on its way there. */
export const isSlotTaken = (): boolean => document.getElementById(landingSlot)?.hasAttribute('data-asked') ?? false

export const openInSlot = (screen: ScreenId): void => void isOpenedInSlot(screen)

/** The same, and says whether the customer may open it. */
export function isOpenedInSlot(screen: ScreenId): boolean {
  if (!isInApp(screen)) {
    releaseBusy()
    return false
  }
  takeBusy()
  const place = document.getElementById(landingSlot)
  place?.setAttribute('data-asked', screen)
  // The phone's other menus are pages of their own, without a slot.
  if (!place) morvane.app.common_launchscreen(screen)
  else if (lmobile) morvane.app.common_launchsubscreen(screen, landingSlot)
  // A service that was open may have the header's place: the landing's own parts come back.
  else return morvane.app.customScreenLaunch('', 'Back', screen) !== false
  return true
}
