/*
 * Runs the page for transfer limits: each load replaces the form and fetches its accounts, and the
 * handlers read `limits` through closures, so they meet the current one.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { limitOps, LimitsForm } from '../shared/limits/kit'

let limits: LimitsForm
const leave = (): void => morvane.app.common_launchscreen('UIUX_ProfileSettingsMain')

const app = screenOps(
  {
    load_UIUX_ManageLimit: (): void => void (limits = new LimitsForm(leave)).fetchAccounts(),
    ...limitOps(() => limits),
  },
  { window: { backPressed: backKey(() => limits.back()) } },
)
export type ManageLimitOps = typeof app
