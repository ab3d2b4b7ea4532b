import { type Call, type Piece } from '#page'
import { ScreenKeyboard, TextField } from '../../fragments'
import { keyboardField, NewSecretFields, secretDigits } from './fields'
import { texts } from './texts'

/** The current secret and the new one. Their script: `SecretChange`. */
export const MpinChangeFields = ({ currentTyped, newTyped }: { currentTyped: Call; newTyped: Call }): Piece => (
  <>
    <TextField
      id="oldpin"
      labelId="cur"
      label={texts.currentMpin}
      missing={texts.currentMpinMissing}
      {...secretDigits}
      data-on-input={currentTyped}
    />
    <NewSecretFields
      wanted={{ id: 'newpin', labelId: 'new' }}
      again={{ id: 'confpin', labelId: 'retype' }}
      digitsTyped={newTyped}
    />
  </>
)

/** For the on-screen keyboard, the unit calls `checkingDeviceMode` at its load. */
export const PasswordChangeFields = (): Piece => (
  <div id="ChangePassRow" class="fields">
    <TextField
      id="currpass"
      type="password"
      label={texts.currentPassword}
      autocomplete="off"
      maxlength={32}
      {...keyboardField}
    />
    <NewSecretFields wanted={{ id: 'newpass', ...keyboardField }} again={{ id: 'confpass', ...keyboardField }} />
    <ScreenKeyboard area="ChangePassRow" fields={keyboardField.class} />
  </div>
)
