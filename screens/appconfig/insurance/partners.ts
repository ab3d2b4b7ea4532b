/*
 * Builds the titles of the insurance partners' screens from the shared name tables, so that a name
 * is changed there and not here.
 */
import { feature } from '#page'
import type { PartnerScreen } from '../../../scripts/app/insurance/partners/phone-rows'
import { fullName, menuNames, rowNames } from '../../insurance/names'
import { healthCover } from '../../insurance/texts'

/**
 * Object.keys returns plain strings, hence the cast. The compiler does not check it: a key of
 * menuNames that is no PartnerScreen would pass unnoticed and still get a title.
 */
const screens = Object.keys(menuNames) as PartnerScreen[]

/**
 * Order matters here, since a later entry replaces an earlier one with the same key: a screen's
 * full name wins over a row name, and the health cover title wins over both. A screen called X
 * gets its title under LIT_X.
 */
export default feature({
  literals: {
    ...rowNames,
    ...Object.fromEntries(screens.map((screen) => [`LIT_${screen}`, fullName(screen)])),
    LIT_UIUX_COVID19HealthInsurance: healthCover.title,
  },
})
