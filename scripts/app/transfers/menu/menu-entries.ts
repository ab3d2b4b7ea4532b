import { landingSlot, type PhoneEntry, runPhoneEntry } from '#core'
import { backToMenu } from '../../shared/menus/way-back'

/** How the transfer menus open their screens. */
export const busily = (open: () => void) => (): void => {
  morvane.app.startLoader()
  open()
}
export const onPhone = (screen: ScreenId) => (): void => morvane.app.common_launchscreen(screen)
export const inShell = (screen: ScreenId) => (): void =>
  void morvane.app.customScreenLaunch('Transfers', 'Front', screen)
export const besideShell = (screen: ScreenId) => (): void => morvane.app.common_launchsubscreen(screen, landingSlot)

/** An entry that needs the accounts: it waits for them, and `name` is what comes back to it. */
export const withAccounts =
  (name: string, open: () => void, gates: Omit<PhoneEntry, 'open' | 'withoutAccounts'> = {}) =>
  (): void =>
    runPhoneEntry(`morvane.app.${name}()`, { withoutAccounts: 'waits', open, ...gates })

/** Transfers that ask for confirmed contact details. */
export const gates = { contactDetails: 'Transfer' } as const

/** The way from a smaller menu of the phone. */
export const backToHub = (): void => backToMenu('UIUX_TransferMenu')
