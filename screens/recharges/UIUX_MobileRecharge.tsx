/*
 * Sets up the mobile recharge page by handing RechargePage its title, places, calls and the mobile
 * number field. Definition and page share mobilePlaces, so the lists they name are the same.
 */
import { calls, isPhone, page, same } from '#page'
import { mobilePlaces } from '../../scripts/app/recharges/places'
import type { MobileRechargeOps } from '../../scripts/app/recharges/UIUX_MobileRecharge'
import { IconButton, MobileField } from '../fragments'
import { paymentTitles } from '../shared/payments/titles'
import { rechargeData } from './data'
import { RechargePage } from './form'
import { texts } from './texts'

/**
 * loadContacts is not among this page's own operations; it is picked from the app for the contacts
 * button.
 */
const on = calls<MobileRechargeOps & Pick<MorvaneApp, 'loadContacts'>>()

export default page({
  screen: 'UIUX_MobileRecharge',
  title: paymentTitles.mobileRecharge,
  layouts: ['IB', 'MB'],
  definition: rechargeData(mobilePlaces),
  // numberTyped() runs on every input event, validateNProcessMobile() on the change event, which
  // browsers fire once an edit is committed. The contacts button exists only on a phone, and the
  // id it passes to loadContacts() must stay equal to the id of the field.
  view: () => (
    <RechargePage
      title={paymentTitles.mobileRecharge}
      placesOf={mobilePlaces}
      browse={on((app) => app.browsePlan())}
      proceed={isPhone() ? on((app) => app.mbconfirm1()) : on((app) => app.Mrechargecontinue())}
      otp={isPhone() ? on((app) => app.MOBgenerateOTPmRecharge()) : on((app) => app.mrecharge())}
      proof={on((app) => app.FRSValidationMRecharge())}
      otpTyped={on((app) => app.confirmOTP())}
      resend={on((app) => app.regenerateOtp())}
      back={on((app) => app.mobBack())}
      amountEntered={isPhone() ? on((app) => app.amountEnteredMB()) : on((app) => app.amountEntered())}
    >
      <MobileField
        id="mobileNumber1"
        label={texts.mobileNumber}
        missing={texts.mobileMissing}
        hint={same(' ')}
        data-on-input={on((app) => app.numberTyped())}
        data-on-change={on((app) => app.validateNProcessMobile())}
        end={
          isPhone() ? (
            <IconButton
              icon="people"
              label={texts.contacts}
              data-on-click={on((app) => app.loadContacts('mobileNumber1'))}
            />
          ) : undefined
        }
      />
    </RechargePage>
  ),
})
