export interface Entry {
  readonly user: string
  readonly secret: string
  readonly captcha: string
}
interface Fault {
  readonly message: string
  /** What the customer has to type again. */
  readonly empties: readonly ('username' | 'password' | 'captcha_input_text')[]
}
type Check = Fault & { readonly fails: (entry: Entry) => boolean }

const [user, password, captcha] = ['username', 'password', 'captcha_input_text'] as const
const onWeb: readonly Check[] = [
  { fails: (entry) => !entry.user && !entry.secret, message: 'BA_LPL_USER_PASS', empties: [captcha] },
  { fails: (entry) => !entry.user, message: 'BA_LPL_USERID_INPUT_FAILED', empties: [password, captcha] },
  { fails: (entry) => !entry.secret, message: 'BA_LPL_PASSWORD_INPUT_FAIL', empties: [user, captcha] },
  {
    fails: ({ secret }) => secret.length < 8 || secret.length > 32,
    message: 'POPMSG_ID_22',
    empties: [password, captcha],
  },
  { fails: (entry) => !entry.captcha, message: 'POPMSG_ID_23', empties: [captcha] },
]
const onDevice: readonly Check[] = [{ fails: ({ secret }) => !secret, message: 'BA_LOGIN_ENTER_MPIN', empties: [] }]

/** The first thing that is wrong with an entry. */
export const faultOf = (entry: Entry, web: boolean): Fault | undefined =>
  (web ? onWeb : onDevice).find((check) => check.fails(entry))
