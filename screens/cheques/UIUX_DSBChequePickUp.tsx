/*
 * Draws the request for cheques collected at the customer's door. It fills `DoorstepPage` with its
 * own ids and submit operation, and adds a field for the number of cheques.
 */
import { calls, page } from '#page'
import { doorstepFields } from '../../scripts/app/cheques/places'
import type { ChequePickupOps } from '../../scripts/app/cheques/UIUX_DSBChequePickUp'
import { serviceNames } from '../shared/menus/service-names'
import { doorstepData, DoorstepPage } from './doorstep'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<ChequePickupOps>()

export default page({
  screen: 'UIUX_DSBChequePickUp',
  title: serviceNames.chequePickup,
  layouts: ['IB', 'MB'],
  definition: doorstepData,
  // `amount` replaces the default wording, because one sum covers several cheques; the field and
  // the facts both take this label.
  view: () => (
    <DoorstepPage
      title={serviceNames.chequePickup}
      fields={doorstepFields.chequePickup}
      amount={texts.total}
      submit={on((app) => app.submitPickUp())}
    >
      <NumberField
        id={doorstepFields.chequePickup.count}
        label={texts.count}
        labelId="no_cheq_lbl"
        data-on-input={on((app, self) => app.NoofChequeValidation(self))}
      />
    </DoorstepPage>
  ),
})
