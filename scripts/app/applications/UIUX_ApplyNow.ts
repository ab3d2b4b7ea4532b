import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToStart } from '../shared/menus/way-back'

const open = (screen: ScreenId) => (): void => morvane.util.launchScreen(screen)

const app = screenOps(
  { ApplySavings: open('UIUX_ApplySavings'), ApplyDeposits: open('UIUX_ApplyDeposits'), cancelApply: backToStart },
  { window: { backPressed: backKey(backToStart) } },
)
export type ApplyNowOps = typeof app
