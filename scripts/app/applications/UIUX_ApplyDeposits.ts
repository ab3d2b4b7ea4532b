import { screenOps } from '#morvane'
import { Application, toMenu } from './application'
import { deposit } from './lead'
import { applicationOps, backToMenu } from './ops'

let application: Application

const app = screenOps(
  {
    load_UIUX_ApplyDeposits: (): void => void (application = new Application(deposit)),
    ...applicationOps(() => application),
    cancelApplyDeposits: toMenu,
  },
  backToMenu,
)
export type ApplyDepositsOps = typeof app
