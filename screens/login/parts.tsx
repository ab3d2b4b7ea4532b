/*
 * Holds the pieces that the sign-in screen is put together from, one of which the welcome page
 * shares. They keep no state of their own: they draw texts and pass clicks and changes to the
 * app-wide object. Where phone and web differ, isPhone() decides as the piece is drawn.
 */
import { calls, isPhone, type Piece, same } from '#page'
import { Button, ButtonBar, icon, Notice, OtpEntry, Panel } from '../fragments'
import { words } from '../fragments/words'
import { text as factors } from './phone-factors-texts'
import { notes, text } from './texts'

const on = calls<Required<MorvaneApp>>()
/**
 * The keys become the option values and are the same ones the texts are stored under, so they have
 * to stay in step. As a lang attribute 'ka' would mean Georgian; the select therefore writes
 * lang="kn" for Kannada but keeps the value 'ka'.
 */
const languages = { en: 'English', hi: 'हिन्दी', ka: 'ಕನ್ನಡ', ta: 'தமிழ்' }

/** Everybody finds their language in its own letters. */
export const LanguageChoice = (): Piece => (
  <label class="language-choice">
    {icon('language', 'small')}
    <span class="for-readers">{text.language}</span>
    <select id="select_language" data-on-change={on((app) => app.refreshAfterSelect())}>
      {Object.entries(languages).map(([code, name]) => (
        <option value={code} lang={code === 'ka' ? 'kn' : code}>
          {same(name)}
        </option>
      ))}
    </select>
  </label>
)

export const SignedOut = (): Piece => <Notice id="signedOut" role="status" kind="good" title={text.signedOut} hidden />

/** Passes by itself; rests while somebody looks closer. */
export const Notes = (): Piece => (
  <div id="fgp_login_slider_ul" class="login-notes" role="group" tabindex={0} aria-label={text.more}>
    {notes.map((note) => (
      <div>
        <span class="badge">{icon(note.icon)}</span>
        <div>
          <strong>{note.title}</strong>
          <p>{note.words}</p>
        </div>
      </div>
    ))}
  </div>
)

/**
 * The panel has a different name on the phone, oTPpg instead of otpscreen, and its cancel call
 * differs too; resending and confirming are the same on both. A change to one of the names has to
 * be matched wherever the panel is opened or closed by name.
 */
export const StepUpPanel = (): Piece => (
  <Panel name={isPhone() ? 'oTPpg' : 'otpscreen'} title={text.stepUp} class="otp-modal" staysOpen>
    <p class="lede why-otp">{text.stepUpWhy}</p>
    {isPhone() && <p class="lede why-sim">{factors.newSim}</p>}
    <OtpEntry resend={on((app) => app.reSendOtp())} />
    <ButtonBar>
      <Button label={words.confirm} enter="code" data-on-click={on((app) => app.adaptiveAuthConfirmOTP())} />
      <Button
        label={words.cancel}
        look="secondary"
        data-on-click={
          isPhone() ? on((app) => app.adaptiveAuthCancelOTP()) : on((app) => app.adaptiveAuthCancelOTP_IB())
        }
      />
    </ButtonBar>
  </Panel>
)
