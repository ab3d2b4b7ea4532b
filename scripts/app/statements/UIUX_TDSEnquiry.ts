import './contract'
import { accountDashboard, dashboardOf } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { TaxEnquiry } from './tax-enquiry'

let enquiry: TaxEnquiry

/** Back to the deposits: the phone has them on its home, the web on a dashboard. */
function leave(home: ScreenId, dashboard: ScreenId, toSearch: 'Front' | 'Back'): void {
  const { app, util } = morvane
  if (!lmobile && gmenu === 'search') return void app.customScreenLaunch('TDS', toSearch, 'UIUX_GlobalSearch')
  fromDeposit = true
  app.startLoader()
  if (lmobile) util.launchScreen(home)
  else app.customScreenLaunch('TDS', 'Back', dashboard)
}
const close = (): void => leave(dashboardOf(gCustomerContext.customer_type), accountDashboard(), 'Front')

const app = screenOps(
  {
    load_UIUX_TDSEnquiry: (): void => {
      enquiry = new TaxEnquiry()
      void enquiry.fetch()
    },
    populateyearList: (): void => enquiry.years.open(),
    clickyearList: (row: Element): void => {
      enquiry.years.take(row)
      void enquiry.fetch()
    },
    getTDSdetails: (): void => void enquiry.fetch(),
    closeTDSEnquiry: close,
    backEvent: (): void => leave('UIUX_DashboardLanding', 'UIUX_AccountDashboard', 'Back'),
  },
  { window: { backPressed: backKey(close) } },
)
export type TaxEnquiryOps = typeof app
