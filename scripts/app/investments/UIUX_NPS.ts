import { screenOps } from '#morvane'
import { landingSlot, ownLanding, refuse } from '#core'
import { backKey } from '../shared/controls/kit'
import { isEligible, Pension, pensionOps } from './pension'

let pension: Pension

/** Who was refused returns to the other investments. */
function fnBack(): void {
  const screen = gBack === 'Wealth' ? 'UIUX_WealthManagement' : ownLanding()
  gBack = ''
  if (lmobile) morvane.util.launchScreen(screen)
  else morvane.app.common_launchsubscreen('UIUX_WealthManagement', landingSlot)
}

const app = screenOps(
  {
    load_UIUX_NPS: (): void => {
      pension = new Pension()
      gBack = isEligible() ? '' : 'Wealth'
      if (isEligible()) void pension.load()
      else void refuse('NPS_ELIGIBLEERR').then(fnBack)
    },
    ...pensionOps(() => pension),
    fnBack,
  },
  { window: { backPressed: backKey(fnBack) } },
)
export type PensionPageOps = typeof app
