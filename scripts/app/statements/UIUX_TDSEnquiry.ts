/*
 * Binds the enquiry screen's operations to one shared TaxEnquiry. Loading the screen makes a new
 * one and fetches at once, and it has to come first, because the year list and each later fetch
 * use that same object.
 */
import './contract'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToOpener } from '../shared/deposits/exits'
import { TaxEnquiry } from './tax-enquiry'

let enquiry: TaxEnquiry

const leave = (): void => backToOpener('TDS')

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
    closeTDSEnquiry: leave,
    backEvent: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type TaxEnquiryOps = typeof app
