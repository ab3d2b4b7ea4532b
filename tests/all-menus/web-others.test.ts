/*
 * Sets up othersWalk for the web layout, with screen names listed by customer.
 */
import { othersWalk } from './others'

othersWalk('web', {
  microsaver: ['MFISADashboardHome', 'MFISAAccountDashboard', 'MFIServiceRequestMenu'],
  cobranded: ['PlimsyAccount', 'QZSAccount'],
  minor: [],
  micro: ['MFIDashboardHome', 'MFIAccountDashboard'],
})
