/*
 * Puts together the page that sets a new card PIN. PinForm collects the card details and PINs, its
 * buttons start the sign-off by OTP, MPIN or face, and the confirm calls given to ServicePage
 * finish it.
 */
import { calls, page, screenData } from '#page'
import { setPlaces as places } from '../../scripts/app/pins/places'
import type { InstantPinOps } from '../../scripts/app/pins/UIUX_InstantPin'
import { serviceData } from '../shared/cards/data'
import { ServicePage, SignOffButtons } from '../shared/cards/parts'
import { outcomes, PinForm } from './form'
import { texts } from './texts'

const on = calls<InstantPinOps>()

export default page({
  screen: 'UIUX_InstantPin',
  title: texts.set,
  layouts: ['IB', 'MB'],
  definition: screenData(serviceData),
  // ServicePage and PinForm must get the same places, since both take their element ids from it. A
  // resend runs changePin(), not the sendOtp() of the first request.
  view: () => (
    <ServicePage
      title={texts.set}
      places={places}
      last={{ label: texts.setThis }}
      confirmOtp={on((app) => app.validateOtp())}
      confirmMpin={on((app) => app.confirmMpin1())}
      resend={on((app) => app.changePin())}
      {...outcomes}
    >
      <PinForm places={places}>
        <SignOffButtons
          otp={on((app) => app.sendOtp())}
          mpin={on((app) => app.sendmpin())}
          face={on((app) => app.sendfrs())}
        />
      </PinForm>
    </ServicePage>
  ),
})
