/*
 * Launches the screen for a new instruction or the one for the list, each through `runPhoneEntry`,
 * which gets the launch as a callback together with the text of the call. DONE and the back key
 * leave for the hub.
 */
import { runPhoneEntry } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { leaveForHub } from '../shared/payees/kit'

const entry = (name: string, screen: ScreenId) => (): void =>
  runPhoneEntry(`morvane.app.${name}()`, {
    withoutAccounts: 'waits',
    open: () => morvane.app.common_launchscreen(screen),
  })
const DONE = (): void => leaveForHub('ViewSI')

const app = screenOps(
  { createSIMB: entry('createSIMB', 'UIUX_CreateSI'), viewSIMB: entry('viewSIMB', 'UIUX_ViewSI'), DONE },
  { window: { backPressed: backKey(DONE) } },
)
export type SIMenuOps = typeof app
