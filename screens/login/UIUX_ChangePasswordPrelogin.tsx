import { calls, isPhone, page, type Piece } from '#page'
import type { ChangePasswordPreloginOps } from '../../scripts/app/login/UIUX_ChangePasswordPrelogin'
import { Button, ButtonBar, Card, MpinBoxes, PageBody, ScreenKeyboard, TextField, TitleBar } from '../fragments'
import { text } from './texts'

const on = calls<ChangePasswordPreloginOps>()
const secret = { type: 'password', autocomplete: 'off', class: 'keyboard-field', maxlength: 32 } as const

const Passwords = (): Piece => (
  <div id="ChangePassRow" class="fields">
    <p class="lede">{text.passwordExpired}</p>
    <TextField id="currpass" label={text.currentPassword} {...secret} data-on-focus={keyboardTarget} />
    <TextField
      id="newpass"
      label={text.wantedPassword}
      hint={text.passwordRule}
      {...secret}
      data-on-focus={keyboardTarget}
    />
    <TextField id="confpass" label={text.againPassword} {...secret} data-on-focus={keyboardTarget} />
    <ScreenKeyboard area="ChangePassRow" fields="keyboard-field" />
  </div>
)
const keyboardTarget = calls<MorvaneApp>()((app, self) => app.getIdValue(self))

const Mpins = (): Piece => (
  <div id="changempinrow" class="fields">
    <p class="lede">{text.mpinExpired}</p>
    <div id="mpin_row_fields_sec_row_div" class="fields">
      <MpinBoxes stem="oldmpin" label={text.currentMpin} />
      <MpinBoxes stem="newmpin" label={text.wantedMpin} />
      <MpinBoxes stem="confmpin" label={text.againMpin} />
    </div>
  </div>
)

export default page({
  screen: 'UIUX_ChangePasswordPrelogin',
  title: text.newPassword,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  view: () => (
    <>
      <TitleBar title={isPhone() ? text.newMpin : text.newPassword} back={on((app) => app.backclickfunc())} />
      <PageBody narrow>
        <Card>{isPhone() ? <Mpins /> : <Passwords />}</Card>
        <ButtonBar id="confButtonRow">
          <Button
            label={text.change}
            data-on-click={isPhone() ? on((app) => app.validatempin()) : on((app) => app.validatepassword())}
          />
          <Button
            label={text.cancel}
            look="secondary"
            data-on-click={isPhone() ? on((app) => app.cancelmpin()) : on((app) => app.cancelpass())}
          />
        </ButtonBar>
      </PageBody>
    </>
  ),
})
