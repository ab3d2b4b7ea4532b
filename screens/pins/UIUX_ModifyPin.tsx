/*
 * Puts together the page that changes a card PIN. It uses the same form as setting one, but with
 * changePlaces and a single validatePin() button, and it passes no sign-off calls to ServicePage.
 */
import { calls, isPhone, page, screenData } from '#page'
import { changePlaces as places } from '../../scripts/app/pins/places'
import type { ModifyPinOps } from '../../scripts/app/pins/UIUX_ModifyPin'
import { Button, ButtonBar } from '../fragments'
import { serviceData } from '../shared/cards/data'
import { ServicePage, toCardsButton } from '../shared/cards/parts'
import { outcomes, PinForm } from './form'
import { texts } from './texts'

const on = calls<ModifyPinOps>()

export default page({
  screen: 'UIUX_ModifyPin',
  title: texts.change,
  layouts: ['IB', 'MB'],
  definition: screenData(serviceData),
  // On a phone the second entry is false, so the bar holds only the change button.
  view: () => (
    <ServicePage title={texts.change} places={places} {...outcomes}>
      <PinForm places={places}>
        <ButtonBar>
          <Button label={texts.change} data-on-click={on((app) => app.validatePin())} />
          {!isPhone() && toCardsButton()}
        </ButtonBar>
      </PinForm>
    </ServicePage>
  ),
})
