/*
 * Builds the menu for one partner's health insurance from its screen id.
 */
import { partnerPage } from './partner-pages'

export default partnerPage('UIUX_HealthKELMAROALTO')
