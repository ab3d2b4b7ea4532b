import { isInApp, landingSlot, releaseBusy } from '#core'

/** Shows the busy overlay, also while the accounts are fetched in the background. The screen that arrives hides it. */
export function takeBusy(): void {
  pAsyncLoader = true
  loader.startLoader()
}

/** Whether a screen stands in the slot or is on its way there. */
export const isSlotTaken = (): boolean => document.getElementById(landingSlot)?.hasAttribute('data-asked') ?? false

export function openInSlot(screen: ScreenId): void {
  if (!isInApp(screen)) return releaseBusy()
  takeBusy()
  const place = document.getElementById(landingSlot)
  // The phone's other menus are pages of their own, without a slot.
  if (!place) return morvane.app.common_launchscreen(screen)
  place.setAttribute('data-asked', screen)
  if (lmobile) morvane.app.common_launchsubscreen(screen, landingSlot)
  // A service that was open may have the header's place: the landing's own parts come back.
  else morvane.app.customScreenLaunch('', 'Back', screen)
}
