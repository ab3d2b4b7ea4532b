/*
 * Sets up the shared AccountPage for the instant account and adds what is special to it: the usage
 * setting, a button that reveals the card's details and, on the phone, a line about the holder and
 * a second set of sign-off bars. Three things can be signed off here: the issue of a card, which
 * AccountPage confirms by itself, the reveal and the change of usage. Each has confirm calls of
 * its own, so they must not be swapped.
 */
import { calls, isPhone, page, type Piece } from '#page'
import { commonPlaces, instantPlaces, signedThings, usageField } from '../../scripts/app/virtual-cards/places'
import type { InstantOps } from '../../scripts/app/virtual-cards/UIUX_PlimsyAccount'
import { Button, ButtonBar, Card, describedBy, Field, Summary } from '../fragments'
import { texts as words } from '../shared/cards/texts'
import { SignOffBars } from '../shared/orders/sign-off'
import { accountData, AccountPage } from './account'
import { texts } from './texts'

const on = calls<InstantOps>()

function usage(): Piece {
  // One object feeds Field and describedBy, so the label, the hint and the select refer to the
  // same id, which usageField picks by platform.
  const field = { id: usageField(isPhone()), label: texts.usage, hint: texts.usageNote }
  // The option values are fixed words apart from their captions, so what is read from the select
  // does not depend on the language shown.
  return (
    <Card id={commonPlaces.usage} hidden>
      <Field {...field}>
        <div class="control">
          <select id={field.id} {...describedBy(field)}>
            <option value="Restricted">{words.restricted}</option>
            <option value="Allowed">{words.allowed}</option>
          </select>
        </div>
      </Field>
      <div id="confLimit_navbar_ul">
        <Button label={texts.save} look="secondary" data-on-click={on((app) => app.flagUpdation())} />
      </div>
    </Card>
  )
}

export default page({
  screen: 'UIUX_PlimsyAccount',
  title: texts.instant,
  layouts: ['IB', 'MB'],
  definition: accountData,
  // `reveal` has a call for the OTP alone, so the MPIN panel gets no bar for it, while `usage` has
  // both. The bars at the end belong to the usage and use sendOtp1, sendMpin1 and sendfrs1; the
  // calls without the 1 are the page's main offers.
  view: () => (
    <AccountPage
      title={texts.instant}
      places={instantPlaces}
      back={on((app) => app.backEvent())}
      holder={
        isPhone() && <Summary facts={[{ name: <span id="accname_0" />, value: <span id="rs_0" />, optional: true }]} />
      }
      nameTyped={on((app, self) => app.NameCheckfunc(self))}
      offers={{ otp: on((app) => app.sendOtp()), mpin: on((app) => app.sendMpin()), face: on((app) => app.sendfrs()) }}
      confirms={{
        reveal: [on((app) => app.confirmOTPShowCardDetails())],
        usage: [on((app) => app.confirmOTPFlagUpdate()), on((app) => app.confirmMpin1())],
      }}
      bars={
        isPhone() && (
          <SignOffBars
            ids={signedThings.usage.offers}
            otp={on((app) => app.sendOtp1())}
            mpin={on((app) => app.sendMpin1())}
            face={on((app) => app.sendfrs1())}
          />
        )
      }
    >
      {usage()}
      <ButtonBar id={commonPlaces.reveal}>
        <Button label={texts.reveal} icon="eye" data-on-click={on((app) => app.showCardDetails())} />
      </ButtonBar>
    </AccountPage>
  ),
})
