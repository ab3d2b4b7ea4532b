import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'

const open = (screen: ScreenId) => (): void => morvane.util.launchScreen(screen)
const cancelApply = open('UIUX_LOGIN')

const app = screenOps(
  { ApplySavings: open('UIUX_ApplySavings'), ApplyDeposits: open('UIUX_ApplyDeposits'), cancelApply },
  { window: { backPressed: backKey(cancelApply) } },
)
export type ApplyNowOps = typeof app
