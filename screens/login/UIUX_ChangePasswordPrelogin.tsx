/*
 * Draws the screen where an expired password or MPIN is replaced before sign-in. A phone gets
 * three rows of MPIN boxes, any other device the password fields, and isPhone() makes that choice
 * again for the heading, the card and both buttons. These choices have to agree: the MPIN rows go
 * with validatempin and cancelmpin, the password fields with validatepassword and cancelpass.
 * Nothing is compared here, as the entries are left to the calls behind the buttons.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { ChangePasswordPreloginOps } from '../../scripts/app/login/UIUX_ChangePasswordPrelogin'
import { Button, ButtonBar, Card, MpinBoxes, PageBody, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { PasswordChangeFields } from '../shared/credentials/change'
import { texts } from '../shared/credentials/texts'
import { text } from './texts'

const on = calls<ChangePasswordPreloginOps>()

const Passwords = (): Piece => (
  <>
    <p class="lede">{text.passwordExpired}</p>
    <PasswordChangeFields />
  </>
)

/**
 * Spread into the oldmpin and newmpin rows, so that input there calls nextPin with self. The
 * confmpin row goes without it, being the last: no further row follows it.
 */
const leadsOn = { 'data-on-input': on((app, self) => app.nextPin(self)) }
const Mpins = (): Piece => (
  <div id="changempinrow" class="fields">
    <p class="lede">{text.mpinExpired}</p>
    <div id="mpin_row_fields_sec_row_div" class="fields">
      <MpinBoxes stem="oldmpin" label={texts.currentMpin} {...leadsOn} />
      <MpinBoxes stem="newmpin" label={texts.mpin} {...leadsOn} />
      <MpinBoxes stem="confmpin" label={texts.mpinAgain} />
    </div>
  </div>
)

export default page({
  screen: 'UIUX_ChangePasswordPrelogin',
  title: text.newPassword,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  // isPhone() is asked inside the view, so the choice is made when the page is drawn and not when
  // the module loads. The page title above is fixed to the password wording; only the TitleBar
  // switches to the MPIN one.
  view: () => (
    <>
      <TitleBar title={isPhone() ? text.newMpin : text.newPassword} back={on((app) => app.backclickfunc())} />
      <PageBody narrow>
        <Card>{isPhone() ? <Mpins /> : <Passwords />}</Card>
        <ButtonBar id="confButtonRow">
          <Button
            label={texts.change}
            enter="code"
            data-on-click={isPhone() ? on((app) => app.validatempin()) : on((app) => app.validatepassword())}
          />
          <Button
            label={words.cancel}
            look="secondary"
            data-on-click={isPhone() ? on((app) => app.cancelmpin()) : on((app) => app.cancelpass())}
          />
        </ButtonBar>
      </PageBody>
    </>
  ),
})
