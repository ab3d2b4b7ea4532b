import { screenOps } from '#morvane'
import { Application } from './application'
import { savings } from './lead'
import { applicationOps, backKeyOf } from './ops'

let application: Application

const app = screenOps(
  {
    load_UIUX_ApplySavings: (): void => void (application = new Application(savings)),
    ...applicationOps(() => application),
    cancelApplySavings: (): void => application.back(),
  },
  backKeyOf(() => application),
)
export type ApplySavingsOps = typeof app
