import './contract'
import { accountDashboard, dashboardOf } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToSearch } from '../shared/service-menu/kit'
import { TaxEnquiry } from './tax-enquiry'

let enquiry: TaxEnquiry

/** Back to the deposits: the phone has them on its home, the web on a dashboard. */
function close(): void {
  const { app, util } = morvane
  if (!lmobile && gmenu === 'search') return backToSearch()
  fromDeposit = true
  app.startLoader()
  if (lmobile) util.launchScreen(dashboardOf(gCustomerContext.customer_type))
  else app.customScreenLaunch('TDS', 'Back', accountDashboard())
}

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
    backEvent: close,
  },
  { window: { backPressed: backKey(close) } },
)
export type TaxEnquiryOps = typeof app
