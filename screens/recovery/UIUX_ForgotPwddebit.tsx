import { calls, isPhone, page } from '#page'
import { cardPlaces } from '../../scripts/app/recovery/places'
import type { ByCardOps } from '../../scripts/app/recovery/UIUX_ForgotPwddebit'
import { CardNumberField, CardPinField } from '../shared/credentials/fields'
import { texts } from '../shared/credentials/texts'
import { CustomerId, digitsTyped, RecoveryPage } from './parts'
import { text } from './texts'

const on = calls<ByCardOps>()

export default page({
  screen: 'UIUX_ForgotPwddebit',
  title: text.help,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  view: () => (
    <RecoveryPage
      places={cardPlaces(isPhone())}
      first={texts.yourCard}
      submit={on((app) => app.userValidationID())}
      terms={{ agree: on((app) => app.tcokay()), decline: on((app) => app.tcclose()) }}
      otp={{ resend: on((app) => app.regenerateOtp()), cancel: on((app) => app.otpcancel()) }}
    >
      <CustomerId />
      <CardNumberField id="debitno" labelId="debitnolbl" data-on-input={digitsTyped} />
      <CardPinField id="debitpin" labelId="debitpinlbl" data-on-input={digitsTyped} />
    </RecoveryPage>
  ),
})
