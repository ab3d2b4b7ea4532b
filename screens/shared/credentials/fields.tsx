import { type Call, calls, isPhone, type Piece } from '#page'
import { DateField, type FieldProps, icon, MobileField, TextField } from '../../fragments'
import type { Events } from '../../fragments/parts'
import { words } from '../../fragments/words'
import { texts } from './texts'

/** What a customer is recognised by before the sign-in, and the new secret. */
type Place = Events & Pick<FieldProps, 'id' | 'labelId' | 'hint' | 'optional'>
const digits = { type: 'tel', inputmode: 'numeric', autocomplete: 'off' } as const
export const secretDigits = { ...digits, type: 'password', maxlength: 4 } as const
/** A password field that the `ScreenKeyboard` of this class types into. */
export const keyboardField = {
  class: 'keyboard-field',
  'data-on-focus': calls<MorvaneApp>()((app, self) => app.getIdValue(self)),
}

export const CustomerIdField = (place: Place): Piece => (
  <TextField label={words.customerId} hint={texts.customerIdHint} {...digits} data-reads="code" {...place} />
)
/** Of the number on the customer's record, which may be of any country. Its script: `MobileRule`. */
export const RegisteredMobile = (place: Place): Piece => (
  <MobileField hint={texts.mobileHint} value="" anyCountry {...place} />
)
export const BirthDayField = (place: Place): Piece => <DateField birthday label={texts.born} {...place} />
export const CardNumberField = (place: Place): Piece => (
  <TextField label={texts.cardNumber} {...digits} maxlength={19} data-reads="code" {...place} />
)
export const CardPinField = (place: Place): Piece => <TextField label={texts.cardPin} {...secretDigits} {...place} />

interface NewSecretProps {
  /** The field, and the one for its repetition. */
  wanted: Place
  again: Place
  /** Keeps all but digits out of an MPIN. */
  digitsTyped?: Call
}
/** An MPIN on the phone; on the web a password, with marks for its rules. Its script: `NewSecret`. */
export function NewSecretFields({ wanted, again, digitsTyped }: NewSecretProps): Piece {
  const mpin = { ...secretDigits, 'data-on-input': digitsTyped }
  const password = { type: 'password', autocomplete: 'new-password', maxlength: 32 } as const
  return isPhone() ? (
    <>
      <TextField label={texts.mpin} hint={texts.mpinRule} {...mpin} {...wanted} />
      <TextField label={texts.mpinAgain} {...mpin} {...again} />
    </>
  ) : (
    <>
      <TextField label={texts.password} {...password} aria-describedby="password_marks" {...wanted} />
      <ul id="password_marks" class="password-marks">
        {[texts.long, texts.digit, texts.special, texts.capital].map((rule, at) => (
          <li id={`txtPass${at + 1}`} class="txtred">
            {icon('check', 'small')}
            {rule}
          </li>
        ))}
      </ul>
      <TextField label={texts.passwordAgain} {...password} {...again} />
    </>
  )
}
