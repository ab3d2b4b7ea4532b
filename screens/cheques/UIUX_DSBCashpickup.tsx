/*
 * Draws the request for cash collected at the customer's door, which needs no field beyond those
 * of `DoorstepPage`: only the title, the field ids and the submit operation are passed in.
 */
import { calls, page } from '#page'
import { doorstepFields } from '../../scripts/app/cheques/places'
import type { CashPickupOps } from '../../scripts/app/cheques/UIUX_DSBCashpickup'
import { serviceNames } from '../shared/menus/service-names'
import { doorstepData, DoorstepPage } from './doorstep'

const on = calls<CashPickupOps>()

export default page({
  screen: 'UIUX_DSBCashpickup',
  title: serviceNames.cashPickup,
  layouts: ['IB', 'MB'],
  definition: doorstepData,
  view: () => (
    <DoorstepPage
      title={serviceNames.cashPickup}
      fields={doorstepFields.cashPickup}
      submit={on((app) => app.submitPickUp())}
    />
  ),
})
