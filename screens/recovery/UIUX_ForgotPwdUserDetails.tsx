import { calls, isPhone, page } from '#page'
import { detailsPlaces } from '../../scripts/app/recovery/places'
import type { ByDetailsOps } from '../../scripts/app/recovery/UIUX_ForgotPwdUserDetails'
import { BirthDayField, RegisteredMobile } from '../shared/credentials/fields'
import { texts } from '../shared/credentials/texts'
import { ba, CustomerId, RecoveryPage, UserId } from './parts'
import { text } from './texts'

const on = calls<ByDetailsOps>()

export default page({
  screen: 'UIUX_ForgotPwdUserDetails',
  title: text.help,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  view: () => (
    <RecoveryPage
      places={detailsPlaces(isPhone())}
      first={texts.yourDetails}
      submit={ba((group) => group.validateUser())}
      terms={{ agree: on((app) => app.tcokay()), decline: on((app) => app.tcclose()) }}
      otp={{ resend: ba((group) => group.reGenerateOTP()), cancel: on((app) => app.otpcancel()) }}
    >
      <UserId />
      <CustomerId changed={on((app) => app.getOrvixFp())} />
      <BirthDayField id="dob" labelId="doblbl" />
      <RegisteredMobile id="mobileno" labelId="moblbl" />
    </RecoveryPage>
  ),
})
