import { calls, page, screenData } from '#page'
import { detailsPlaces } from '../../scripts/app/sign-up/places'
import type { ByDetailsOps } from '../../scripts/app/sign-up/UIUX_RegByUserDtls'
import { BirthDayField, CustomerIdField, RegisteredMobile } from '../shared/credentials/fields'
import { questionData } from '../shared/credentials/questions'
import { texts } from '../shared/credentials/texts'
import { SignUpPage } from './parts'
import { text } from './texts'

const on = calls<ByDetailsOps>()

export default page({
  screen: 'UIUX_RegByUserDtls',
  title: text.signUp,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  definition: screenData(questionData),
  view: () => (
    <SignUpPage
      places={detailsPlaces}
      first={texts.yourDetails}
      submit={on((app) => app.Submituser())}
      confirmOtp={on((app) => app.valotp())}
    >
      <CustomerIdField id="userDtls_custId" labelId="custId_lbl" data-on-change={on((app) => app.getUsrDetails())} />
      <RegisteredMobile id="user_mobile" labelId="mobile_lbl" />
      <BirthDayField id="user_dob" labelId="dob_lbl" />
    </SignUpPage>
  ),
})
