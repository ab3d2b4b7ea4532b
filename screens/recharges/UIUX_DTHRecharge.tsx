/*
 * Sets up the DTH recharge page by handing RechargePage its title, places, calls and the
 * subscriber number field. The data definition is built from the same dthPlaces, which keeps the
 * list names in the data and the markup equal.
 */
import { calls, isPhone, page } from '#page'
import { dthPlaces } from '../../scripts/app/recharges/places'
import type { DTHRechargeOps } from '../../scripts/app/recharges/UIUX_DTHRecharge'
import { TextField } from '../fragments'
import { paymentTitles } from '../shared/payments/titles'
import { rechargeData } from './data'
import { RechargePage } from './form'
import { texts } from './texts'

const on = calls<DTHRechargeOps>()

export default page({
  screen: 'UIUX_DTHRecharge',
  title: paymentTitles.dthRecharge,
  layouts: ['IB', 'MB'],
  definition: rechargeData(dthPlaces),
  // The phone and the web use separate chains for paying by OTP: mbDTHconfirm1,
  // DTHgenerateOTPmRecharge and mbconfirm2OTP against dthPay, mrecharge and confirmOTP. Keep the
  // three choices in step.
  view: () => (
    <RechargePage
      title={paymentTitles.dthRecharge}
      placesOf={dthPlaces}
      browse={on((app) => app.callPlan())}
      proceed={isPhone() ? on((app) => app.mbDTHconfirm1()) : on((app) => app.dthPay())}
      otp={isPhone() ? on((app) => app.DTHgenerateOTPmRecharge()) : on((app) => app.mrecharge())}
      proof={on((app) => app.FRSValidationMRecharge())}
      otpTyped={isPhone() ? on((app) => app.mbconfirm2OTP()) : on((app) => app.confirmOTP())}
      resend={on((app) => app.regenerateOTP())}
      back={on((app) => app.mobBack())}
      amountEntered={on((app) => app.amountCheck())}
    >
      <TextField
        id="subsciberNumber1"
        label={texts.subscriber}
        missing={texts.numberMissing}
        maxlength={30}
        autocomplete="off"
        data-reads="code"
      />
    </RechargePage>
  ),
})
