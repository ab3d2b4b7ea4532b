import { screenOps } from '#morvane'
import { Application } from './application'
import { deposit } from './lead'
import { applicationOps, backKeyOf } from './ops'

let application: Application

const app = screenOps(
  {
    load_UIUX_ApplyDeposits: (): void => void (application = new Application(deposit)),
    ...applicationOps(() => application),
    cancelApplyDeposits: (): void => application.back(),
  },
  backKeyOf(() => application),
)
export type ApplyDepositsOps = typeof app
