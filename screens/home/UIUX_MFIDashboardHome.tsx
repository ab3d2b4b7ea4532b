/*
 * Builds the home page for the screen name `UIUX_MFIDashboardHome` through the shared `homePage`.
 */
import { homePage } from './home'

export default homePage('UIUX_MFIDashboardHome')
