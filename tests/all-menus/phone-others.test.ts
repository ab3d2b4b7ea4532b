/*
 * Walks the phone's menus for customers whose menus differ.
 */
import { othersWalk } from './others'

othersWalk('phone', {
  microsaver: ['MFISADashboardHome', 'MFIServiceRequestMenu'],
  instant: ['PlimsyAccount'],
  minor: [],
  micro: ['MFIDashboardHome'],
})
