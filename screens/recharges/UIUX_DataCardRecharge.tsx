/*
 * Sets up the data card recharge page by handing RechargePage its title, places, calls and the
 * card number field. Definition and page share dataCardPlaces, so the lists they name are the
 * same.
 */
import { calls, isPhone, page } from '#page'
import { dataCardPlaces } from '../../scripts/app/recharges/places'
import type { DataCardRechargeOps } from '../../scripts/app/recharges/UIUX_DataCardRecharge'
import { TextField } from '../fragments'
import { paymentTitles } from '../shared/payments/titles'
import { rechargeData } from './data'
import { RechargePage } from './form'
import { texts } from './texts'

const on = calls<DataCardRechargeOps>()

export default page({
  screen: 'UIUX_DataCardRecharge',
  title: paymentTitles.dataCard,
  layouts: ['IB', 'MB'],
  definition: rechargeData(dataCardPlaces),
  // Only the OTP steps differ by device: a phone runs validatereq() and then mConfirmOTPDC(), the
  // web fnClickConfirm() and then confirmOTP(). Proceeding is fnClickPay() on both. inputmode only
  // suggests a keypad, so typing also goes through takeDigits().
  view: () => (
    <RechargePage
      title={paymentTitles.dataCard}
      placesOf={dataCardPlaces}
      browse={on((app) => app.callPlan())}
      proceed={on((app) => app.fnClickPay())}
      otp={isPhone() ? on((app) => app.validatereq()) : on((app) => app.fnClickConfirm())}
      proof={on((app) => app.sendfrs())}
      otpTyped={isPhone() ? on((app) => app.mConfirmOTPDC()) : on((app) => app.confirmOTP())}
      resend={on((app) => app.regenerateOtp())}
      back={on((app) => app.DCCancelMain())}
      amountEntered={on((app) => app.amountEntered())}
    >
      <TextField
        id="DataCardNumber"
        inputmode="numeric"
        label={texts.cardNumber}
        missing={texts.numberMissing}
        maxlength={30}
        autocomplete="off"
        data-on-input={on((app, self) => app.takeDigits(self))}
      />
    </RechargePage>
  ),
})
