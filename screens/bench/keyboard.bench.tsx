/*
 * Pairs a password field with the on-screen keyboard through the shared name `keyed`; on a phone
 * the view is just `false`.
 */
import { isPhone, same } from '#page'
import { ScreenKeyboard, TextField } from '../fragments'
import { section } from './section'

export default section({
  title: 'On-screen keyboard of the web',
  view: () =>
    !isPhone() && (
      <>
        <TextField id="keyedPassword" type="password" label={same('Password')} class="keyed" />
        <ScreenKeyboard area="page-body" fields="keyed" />
      </>
    ),
})
