/*
 * Serves a page of its own for the pension scheme: each load makes a new Pension and starts its
 * fetch, and the handlers look the instance up when they run, so they reach the newest one.
 */
import { screenOps } from '#morvane'
import { landingSlot, ownLanding } from '#core'
import { backKey } from '../shared/controls/kit'
import { Pension, pensionOps } from './pension'

let pension: Pension

function fnBack(): void {
  if (lmobile) morvane.util.launchScreen(ownLanding())
  else morvane.app.common_launchsubscreen('UIUX_WealthManagement', landingSlot)
}

const app = screenOps(
  {
    load_UIUX_NPS: (): void => {
      pension = new Pension()
      void pension.load()
    },
    ...pensionOps(() => pension),
    fnBack,
  },
  { window: { backPressed: backKey(fnBack) } },
)
export type PensionPageOps = typeof app
