/*
 * Builds the sign-in screen in two forms. A phone gets four MPIN boxes filled from keys drawn on
 * the page, with fingerprint and face below them; other devices get user id, password and captcha.
 * Around either form stand the brand bar with the language choice, the passing notes, the links
 * that need no login and the panel for an extra code. Clicks go out by three routes: the screen's
 * own operations, the app-wide object and, for the password sign-in, a separate one.
 */
import { calls, isPhone, page, type Piece, same } from '#page'
import type { LoginOps } from '../../scripts/app/login/UIUX_LOGIN'
import { BrandBar, Button, Card, icon, PageBody, ScreenKeyboard, TextField } from '../fragments'
import { words } from '../fragments/words'
import { FingerAndFace } from './finger-and-face'
import { LanguageChoice, Notes, SignedOut, StepUpPanel } from './parts'
import { Captcha } from '../shared/credentials/captcha'
import { text } from './texts'

/**
 * Calls to the operations of this screen, such as forgotCredential, which both forms use: 'UID'
 * for a forgotten user id, 'PWD' for a forgotten password and for a forgotten MPIN too.
 */
const on = calls<LoginOps>()
/**
 * Calls to the app-wide object. Required only changes the type: it drops the optional marks, so
 * that ops.loadSiteMap() compiles without a check, and adds nothing at run time.
 */
const app = calls<Required<MorvaneApp>>()
/**
 * Unlike the other two, this one is given a path to its object. Only the sign-in button of the
 * password form uses it.
 */
const signIn = calls<Required<MorvaneBa>>('morvane.app.ba')

/** Typed on the web: user id, password and the word in a picture. */
const PasswordEntry = (): Piece => (
  <Card id="loginrow_main_div">
    <SignedOut />
    <h1>{text.signIn}</h1>
    <TextField
      id="username"
      label={text.user}
      autocomplete="off"
      autocapitalize="none"
      spellcheck="false"
      maxlength={50}
    />
    <TextField
      id="password"
      type="password"
      label={text.password}
      autocomplete="off"
      class="keyboard-field"
      maxlength={32}
    />
    <ScreenKeyboard area="loginrow_main_div" fields="keyboard-field" />
    <Captcha another={on((unit) => unit.anotherCaptcha())} />
    <Button id="login" label={text.signIn} data-on-click={signIn((ba) => ba.signin())} />
    <div class="login-help">
      <Button
        look="quiet"
        small
        label={text.forgotUser}
        data-opens="UIUX_ForgotPassword"
        data-on-click={on((unit) => unit.forgotCredential('UID'))}
      />
      <Button
        look="quiet"
        small
        label={text.forgotPassword}
        data-opens="UIUX_ForgotPassword"
        data-on-click={on((unit) => unit.forgotCredential('PWD'))}
      />
    </div>
  </Card>
)

/**
 * One handler for the whole keypad: the digits, the eye and the delete key. It passes no digit, so
 * FirstLaunchMpin has to tell the keys apart by self and event.
 */
const press = app((ops, self, event) => ops.FirstLaunchMpin(self, event))
/**
 * The place in the list gives the digit: 'key1' at 0 shows 1, 'key8' at 7 shows 8, and plain 'key'
 * at 8 shows 9. The class key9 belongs to the eye button further down, so the ninth entry must not
 * be renamed to match its digit. Zero isn't in the list either, because it stands between the eye
 * and the delete key in the last row.
 */
const digitKeys = ['key1', 'key2', 'key3', 'key4', 'key5', 'key6', 'key7', 'key8', 'key'].map((name, at) => (
  <button type="button" class={`${name} keyfloat`} data-on-click={press}>
    {same(String(at + 1))}
  </button>
))

/** Typed on a phone: four digits on the app's own keys. */
const MpinEntry = (): Piece => (
  <section id="loginrow_main_div" class="mpin-entry">
    <div id="login_icon_main_div" class="row_prelogin">
      <h1>{words.enterMpin}</h1>
      <div class="mpin-boxes">
        {[1, 2, 3, 4].map((digit) => (
          <input
            type="text"
            id={`mpin${digit}`}
            class="custom-password-field"
            readonly
            tabindex={-1}
            aria-hidden="true"
            autocomplete="off"
          />
        ))}
      </div>
      <input type="hidden" id="username" />
    </div>
    <div class="MPinRow keyboard-animate">
      {digitKeys}
      <button type="button" class="key9 showpwd" aria-label={text.showDigits} data-on-click={press}>
        <span class="icon-eye-close">
          {icon('eye')}
          {icon('eye-off')}
        </span>
      </button>
      <button type="button" class="key0 keyfloat" data-on-click={press}>
        {same('0')}
      </button>
      <button type="button" class="keya clearpwd" aria-label={words.deleteDigit} data-on-click={press}>
        {icon('backspace')}
      </button>
    </div>
    <FingerAndFace />
    <div class="login-help">
      <button
        type="button"
        id="keypad_normal_button"
        class="button quiet small"
        data-on-click={on((unit) => unit.switchKeypad())}
      >
        {text.floatingKeys}
      </button>
      <Button
        look="quiet"
        small
        label={text.forgotMpin}
        data-opens="UIUX_ForgotPassword"
        data-on-click={on((unit) => unit.forgotCredential('PWD'))}
      />
    </div>
  </section>
)

/** What needs no login. The page below it has no room on the phone: it scrolls there. */
const Ways = (): Piece => (
  <nav id="more_main_row_main_div" class="nav_links" aria-label={text.more}>
    <Button
      look="quiet"
      small
      label={text.register}
      data-opens="UIUX_UsrReg_LandingPage"
      data-on-click={on((unit) => unit.launchRegistration())}
    />
    <Button look="quiet" small label={text.branches} data-on-click={app((ops) => ops.loadSiteMap())} />
    <Button look="quiet" small label={text.offers} data-on-click={app((ops) => ops.slideHotList())} />
    <Button
      look="quiet"
      small
      label={text.questions}
      data-opens="UIUX_FAQ"
      data-on-click={on((unit) => unit.FAQScreen())}
    />
    {!isPhone() && [
      <Button
        look="quiet"
        small
        label={text.newCustomer}
        data-opens="UIUX_ApplyNow"
        data-on-click={on((unit) => unit.ApplyNow())}
      />,
      <Button
        look="quiet"
        small
        label={text.trackApplication}
        data-opens="UIUX_AppStatus"
        data-on-click={on((unit) => unit.trackappstatus())}
      />,
      <Button
        look="quiet"
        small
        label={text.trackRequest}
        data-opens="UIUX_TrackPendingStatus"
        data-on-click={on((unit) => unit.trackpendstatus())}
      />,
    ]}
  </nav>
)

export default page({
  screen: 'UIUX_LOGIN',
  title: text.signIn,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  // Exactly one of the two entries may be drawn, since both use the ids loginrow_main_div and
  // username; on the phone, username is a hidden input. The back button is left out by passing
  // undefined when this is no phone. StepUpPanel stands outside PageBody and serves both forms,
  // while the paragraph txtAppVersion exists on the phone only and starts empty.
  view: () => (
    <>
      <BrandBar back={isPhone() ? on((unit) => unit.backToStart()) : undefined}>
        <LanguageChoice />
      </BrandBar>
      <PageBody>
        <div class="login">
          {isPhone() ? <MpinEntry /> : <PasswordEntry />}
          <Notes />
          <Ways />
          {isPhone() && <p id="txtAppVersion" class="hint" />}
        </div>
      </PageBody>
      <StepUpPanel />
    </>
  ),
})
