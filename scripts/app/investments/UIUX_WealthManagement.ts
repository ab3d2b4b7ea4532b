import { callHook, screenOps } from '#morvane'
import { dropWaitingCall, ownLanding, setShown } from '#core'
import { pensionRefusal } from '../shared/admission/refusals'
import { backKey } from '../shared/controls/kit'
import { tell } from '../shared/orders/kit'
import { Pension, pensionOps } from './pension'

/** The investments menu. Mutual funds and public offers take the landing's ways, whose panel every menu carries. */
let pension: Pension

/** The site shows the pension scheme below the menu; the phone has a page for it. */
function NPSfn(): void {
  if (lmobile) return morvane.app.common_launchscreen('UIUX_NPS')
  const refusal = pensionRefusal()
  if (refusal) return void tell(refusal)
  setShown('NPSrow_main_div', true)
  void pension.load()
}

function backPresssed(): void {
  dropWaitingCall()
  morvane.util.launchScreen(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_WealthManagement: (): void => {
      if (lmobile) return
      pension = new Pension()
      if (gBack !== 'DashboardList' && gBack !== 'SearchNPS') return
      gBack = ''
      NPSfn()
    },
    openMutualFunds: (): void => void callHook('fnLaunchInvestment'),
    openPublicOffers: (): void => void callHook('IPOMenu_fn'),
    NPSfn,
    ...pensionOps(() => pension),
    backPresssed,
  },
  { window: { backPressed: backKey(backPresssed) } },
)
export type InvestmentOps = typeof app
