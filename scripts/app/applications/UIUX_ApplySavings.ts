import { screenOps } from '#morvane'
import { Application, toMenu } from './application'
import { savings } from './lead'
import { applicationOps, backToMenu } from './ops'

let application: Application

const app = screenOps(
  {
    load_UIUX_ApplySavings: (): void => void (application = new Application(savings)),
    ...applicationOps(() => application),
    cancelApplySavings: toMenu,
  },
  backToMenu,
)
export type ApplySavingsOps = typeof app
