import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import { Button } from './button'
import { Field, describedBy } from './field'
import { icon } from './icon'
import { classes, type Events } from './parts'
import { words } from './words'

const on = calls<MorvaneApp>()

/**
 * The code that the bank has sent: where it went, one field on the phone or six boxes on the web, countdown and
 * reference.
 */
interface OtpEntryProps extends Events {
  /** Absent where another page asks for the code. */
  resend?: Call
  /** For a page's second entry: what its ids end in, and what those of its boxes begin with. */
  suffix?: '' | '1'
  stem?: string
  /** Where scripts know the countdown or the reference by another id. */
  countdownId?: string
  referenceId?: string
  /** Where the code does not come to the phone. */
  hint?: Text
  hidden?: boolean
}
export const OtpEntry = ({
  resend,
  hidden,
  suffix = '',
  stem = 'otp',
  countdownId = `otp_timeout${suffix}`,
  referenceId = `refNum${suffix}`,
  hint = words.otpHint,
  ...events
}: OtpEntryProps): Piece => (
  <div class={classes('code-entry fields', hidden && 'dispnone')}>
    <p class="code-sent" role="status" />
    {isPhone() ? (
      <Field id={`otpbox${suffix}`} label={words.otp} hint={hint} class="code-field">
        <div class="control">
          <input
            type="tel"
            id={`otpbox${suffix}`}
            class="numeric"
            inputmode="numeric"
            autocomplete="one-time-code"
            maxlength={6}
            {...describedBy({ id: `otpbox${suffix}`, hint })}
            {...events}
          />
        </div>
      </Field>
    ) : (
      <div
        id={`otp_row_fields${suffix}_sec_row_div`}
        class="field"
        role="group"
        aria-labelledby={`${stem}_fields_lbl`}
        aria-describedby={`${stem}_fields_hint`}
      >
        <span id={`${stem}_fields_lbl`} class="label">
          {words.otp}
        </span>
        <div class="otp_field_col digits">
          {[1, 2, 3, 4, 5, 6].map((digit) => (
            <DigitBox id={`${stem}${digit}`} digit={digit} {...events} />
          ))}
        </div>
        <p id={`${stem}_fields_hint`} class="hint">
          {hint}
        </p>
      </div>
    )}
    <p class="code-fault field-error" role="alert" />
    <div class="code-foot">
      <span class="resend">
        <span>
          {words.secondsLeft} <b id={countdownId} />
        </span>
        {resend && [
          <Button id={`regenerate${suffix}`} look="quiet" small label={words.resend} data-on-click={resend} />,
          <span class="resend-wait dispnone">
            {words.secondsToWait} <b />
          </span>,
        ]}
      </span>
      <span>
        {words.reference} <b id={referenceId} />
      </span>
    </div>
  </div>
)

const DigitBox = ({
  id,
  digit,
  secret,
  ...events
}: Events & { id: string; digit: number; secret?: boolean }): Piece => (
  <input
    type={secret ? 'password' : 'tel'}
    id={id}
    class="numeric"
    inputmode="numeric"
    autocomplete="off"
    aria-label={{
      en: `${words.digit.en} ${digit}`,
      hi: `${words.digit.hi} ${digit}`,
      ka: `${words.digit.ka} ${digit}`,
      ta: `${words.digit.ta} ${digit}`,
    }}
    {...events}
  />
)

/** The four boxes of the phone's secret number, `mpin1` to `mpin4`; another `stem` for a second entry of it. */
export const MpinBoxes = ({
  stem = 'mpin',
  label = words.mpin,
  ...events
}: Events & { stem?: string; label?: typeof words.mpin }): Piece => (
  <div class="field" role="group" aria-labelledby={`${stem}_boxes_lbl`}>
    <span id={`${stem}_boxes_lbl`} class="label">
      {label}
    </span>
    <div class="digits">
      {[1, 2, 3, 4].map((digit) => (
        <DigitBox id={`${stem}${digit}`} digit={digit} secret {...events} />
      ))}
    </div>
    <p id={`${stem}1_error`} class="field-error" role="alert" />
  </div>
)

/**
 * Keys for the secret number, hidden until `openMpinAuthkeyPad`;
 * `marks` is the id of the element that counts the digits.
 */
export const Keypad = ({ marks, open }: { marks: string; open?: boolean }): Piece => (
  <div class="keypad">
    <div id={marks} class="mpin-marks progress_0" role="img" aria-label={words.mpin}>
      <span />
      <span />
      <span />
      <span />
    </div>
    {[
      ['1', '2', '3'],
      ['4', '5', '6'],
      ['7', '8', '9'],
      ['close', '0', 'delete'],
    ].map((keys) => (
      <div class={classes('MPinRow keypad-row', !open && 'viewhidden')}>{keys.map(key)}</div>
    ))}
  </div>
)
const pressed = on((app, self, event) => app.mPinKeyEventAuth(self, event))
function key(name: string): Piece {
  if (name === 'close')
    return (
      <button type="button" class="closeClass" data-on-click={pressed}>
        {words.close}
      </button>
    )
  if (name === 'delete')
    return (
      <button type="button" aria-label={words.deleteDigit} data-on-click={pressed}>
        {icon('backspace')}
      </button>
    )
  return (
    <button type="button" data-on-click={pressed}>
      {same(name)}
    </button>
  )
}
