/**
 * Checks an entry against an ordered list and returns the first fault, or undefined when it is
 * complete. The order matters: both fields empty must come before either alone, and an empty
 * password before its length. On the web 8 and 32 characters pass, 7 and 33 fail; on a device only
 * the secret counts.
 */
export interface Entry {
  readonly user: string
  readonly secret: string
  readonly captcha: string
}
interface Fault {
  /** Where it shows. */
  readonly field?: 'username' | 'password' | 'captcha_input_text'
  readonly message: string
}
type Check = Fault & { readonly fails: (entry: Entry) => boolean }

const onWeb: readonly Check[] = [
  { fails: (entry) => !entry.user && !entry.secret, message: 'BA_LPL_USER_PASS', field: 'username' },
  { fails: (entry) => !entry.user, message: 'BA_LPL_USERID_INPUT_FAILED', field: 'username' },
  { fails: (entry) => !entry.secret, message: 'BA_LPL_PASSWORD_INPUT_FAIL', field: 'password' },
  { fails: ({ secret }) => secret.length < 8 || secret.length > 32, message: 'POPMSG_ID_22', field: 'password' },
  { fails: (entry) => !entry.captcha, message: 'POPMSG_ID_23', field: 'captcha_input_text' },
]
const onDevice: readonly Check[] = [{ fails: ({ secret }) => !secret, message: 'BA_LOGIN_ENTER_MPIN' }]

/** The first thing that is wrong with an entry. */
export const faultOf = (entry: Entry, web: boolean): Fault | undefined =>
  (web ? onWeb : onDevice).find((check) => check.fails(entry))
