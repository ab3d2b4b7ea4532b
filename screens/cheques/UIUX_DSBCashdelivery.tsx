/*
 * Draws the request for cash brought to the customer's door. `DoorstepPage` supplies the account,
 * amount, terms and closing parts; this screen adds its title, its field ids, its submit operation
 * and a cheque number field.
 */
import { calls, page } from '#page'
import { doorstepFields } from '../../scripts/app/cheques/places'
import type { CashDeliveryOps } from '../../scripts/app/cheques/UIUX_DSBCashdelivery'
import { serviceNames } from '../shared/menus/service-names'
import { doorstepData, DoorstepPage } from './doorstep'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<CashDeliveryOps>()

export default page({
  screen: 'UIUX_DSBCashdelivery',
  title: serviceNames.cashDelivery,
  layouts: ['IB', 'MB'],
  definition: doorstepData,
  // The cheque field is checked twice, by different operations: `DSB_chequenolidation` on input
  // and `validatefield` once the value is changed.
  view: () => (
    <DoorstepPage
      title={serviceNames.cashDelivery}
      fields={doorstepFields.cashDelivery}
      submit={on((app) => app.submitCashDelivery())}
    >
      <NumberField
        id={doorstepFields.cashDelivery.cheque}
        labelId="cheque_no_lbl"
        hint={texts.ownCheque}
        data-on-input={on((app, self) => app.DSB_chequenolidation(self))}
        data-on-change={on((app, self) => app.validatefield(self))}
      />
    </DoorstepPage>
  ),
})
