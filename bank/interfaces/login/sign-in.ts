/*
 * Signs customers in and out, runs the extra OTP step after a login, and changes passwords and
 * MPINs. A login goes by face or by secret, then past the expiry and SIM checks, and only then is
 * `lastLogin` moved on and the full answer given. Which secret applies follows from the form of
 * the id at login, but from the session when a secret is changed. Session state is shared through
 * the context: the OTP order raises its standing, and logout or giving up the OTP ends it.
 */
import type { Context, Interface } from '../../bank'
import { type Captcha, drawCaptcha, isSolved } from '../../model/captcha'
import { failuresOf, hasSecret, ownerOf, secretFor, setSecret } from '../../model/credentials'
import type { Customer } from '../../model/customer'
import { day, timestamp } from '../../model/day'
import { hold, otpSent } from '../../model/held-orders'
import { inWordsOf } from '../../model/language'
import { answerLists } from '../../model/lists'
import { readPass } from '../../pass'
import { found, Refusal } from '../../wire'

interface LoginRequest {
  /**
   * Holds either a user id or the id of a device; `secretFor` tells from it which secret belongs
   * to the login.
   */
  readonly userId?: string
  readonly deviceId?: string
  readonly pin?: string
  /** "MPIN" for a typed secret, "FRS" and "FACEID" for a face. */
  readonly loginMode?: string
  /** The picture of a face. */
  readonly frs?: { readonly base64String?: string }
  readonly isBiometric?: string
  /** On an Android phone it names the SIM cards too: `…-sim-<card>+<card>`. */
  readonly hashKey2?: string
}
interface PasswordChange {
  readonly pin?: string
  readonly newPassword?: string
}

/**
 * The keys `password` and `mpin` must stay equal to the kinds of secret, because `checkSecret`
 * looks its text up by kind.
 */
const refusals = {
  password: {
    en: 'User ID or password is incorrect',
    hi: 'यूज़र आईडी या पासवर्ड सही नहीं है',
    ka: 'ಬಳಕೆದಾರ ಐಡಿ ಅಥವಾ ಪಾಸ್‌ವರ್ಡ್ ಸರಿಯಾಗಿಲ್ಲ',
    ta: 'பயனர் ஐடி அல்லது கடவுச்சொல் சரியாக இல்லை',
  },
  mpin: { en: 'Incorrect MPIN', hi: 'MPIN सही नहीं है', ka: 'MPIN ಸರಿಯಾಗಿಲ್ಲ', ta: 'MPIN சரியாக இல்லை' },
  picture: {
    en: 'The text does not match the picture',
    hi: 'लिखा हुआ शब्द तस्वीर से मेल नहीं खाता',
    ka: 'ನಮೂದಿಸಿದ ಪದ ಚಿತ್ರಕ್ಕೆ ಹೊಂದಿಕೆಯಾಗುತ್ತಿಲ್ಲ',
    ta: 'உள்ளிட்ட சொல் படத்துடன் பொருந்தவில்லை',
  },
  face: {
    en: 'Face login is not registered on this phone',
    hi: 'इस फ़ोन पर फ़ेस लॉगिन चालू नहीं है',
    ka: 'ಈ ಫೋನ್‌ನಲ್ಲಿ ಫೇಸ್ ಲಾಗಿನ್ ಆನ್ ಆಗಿಲ್ಲ',
    ta: 'இந்தக் கைபேசியில் முக உள்நுழைவு இயக்கப்படவில்லை',
  },
  tries: {
    en: 'Too many wrong tries. Please go back and sign in with your password or MPIN.',
    hi: 'कई बार गलत दर्ज किया गया। कृपया वापस जाकर अपने पासवर्ड या MPIN से साइन इन करें।',
    ka: 'ಹಲವು ಬಾರಿ ತಪ್ಪಾಗಿ ನಮೂದಿಸಲಾಗಿದೆ. ದಯವಿಟ್ಟು ಹಿಂದೆ ಹೋಗಿ ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ಮೂಲಕ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
    ta: 'பலமுறை தவறாக உள்ளிடப்பட்டது. திரும்பிச் சென்று உங்கள் கடவுச்சொல் அல்லது MPIN மூலம் உள்நுழையவும்.',
  },
}

/** The web signs in by user id; a phone is known by its device. */
const known = (userId: string | undefined, { bank }: Pick<Context, 'bank'>): Customer | undefined =>
  bank.find(userId) ?? bank.ownerOf(userId)
/**
 * For an MPIN the id is a device and `ownerOf` finds its customer; otherwise it has to be a user
 * id. An unknown user id is refused with the same code as a wrong password, in English because
 * there is no customer whose language could be used.
 */
function whoAsks(userId: string | undefined, context: Context): Customer {
  if (secretFor(userId) === 'mpin') return ownerOf(userId, context)
  const customer = context.bank.find(userId)
  if (!customer) throw new Refusal('BANK-LOGIN', refusals.password.en)
  return customer
}

/**
 * The kind picks both the secret to compare and the text of the refusal. A login keeps the default
 * code, while a change of secret passes its own.
 */
function checkSecret(
  customer: Customer,
  kind: 'mpin' | 'password',
  secret: string | undefined,
  code = 'BANK-LOGIN',
): void {
  if (!hasSecret(customer, kind, secret)) throw new Refusal(code, inWordsOf(customer, refusals[kind]))
}

/** Anybody may write a password into a request: whatever device it names, the word of a picture comes with it. */
function bySecret(request: LoginRequest, { captcha_user_input, random_key }: Captcha, context: Context): Customer {
  // The picture comes before the secret, so a wrong word ends the request without a password being
  // tried. `known` is used for the language because it may come back undefined, where `whoAsks`
  // would throw and hide the picture's refusal.
  if (secretFor(request.userId) === 'password' && !isSolved(random_key, captcha_user_input))
    throw new Refusal('BANK-CAPTCHA', inWordsOf(known(request.userId, context), refusals.picture))
  const customer = whoAsks(request.userId, context)
  checkSecret(customer, secretFor(request.userId), readPass(request.pin ?? ''))
  return customer
}

/** The phone that is bound to the customer stands for a secret here, and never a name or number that others know. */
function byFace({ userId, loginMode, frs }: LoginRequest, context: Context): Customer {
  const owner = ownerOf(userId, context)
  // An iPhone knows its owner's face by itself; the bank keeps none of it.
  const isKnown = loginMode === 'FACEID' || (owner.traits.face && frs?.base64String)
  // With "FRS" the customer needs a registered face and the request needs a picture; if either is
  // missing, the login is refused. "FACEID" passes without both.
  if (!isKnown) throw new Refusal('BANK-FACE', inWordsOf(owner, refusals.face))
  return owner
}

/**
 * "x-sim-12+34" gives the cards 12 and 34, and the customer's own card has to be one of them. A
 * key without "-sim-" gives no cards to compare and passes, as for a login that names none.
 */
const hasOwnSim = ({ sim }: Customer, { hashKey2 = '' }: LoginRequest): boolean => {
  const cards = /-sim-(.*)$/.exec(hashKey2)?.[1]
  return cards === undefined || cards.split('+').includes(sim)
}

const login = (
  { loginRequest, RequestJson = {} }: { loginRequest: LoginRequest; RequestJson?: Captcha },
  context: Context,
): object => {
  const hasFace = loginRequest.loginMode === 'FRS' || loginRequest.loginMode === 'FACEID'
  const customer = hasFace ? byFace(loginRequest, context) : bySecret(loginRequest, RequestJson, context)
  const isOfPhone = secretFor(loginRequest.userId) === 'mpin'
  // Kept as a function so that a session starts only where an answer carries one. Calling it
  // earlier would leave an open session behind when the SIM card does not match.
  const open = (): string => context.bank.signIn(customer, isOfPhone)
  // Expiry is tested before the SIM card. The refusal still opens a session and hands it over in
  // `newSession`.
  if (customer.traits.expired)
    throw new Refusal('MRV-PWD-EXP', `Your ${isOfPhone ? 'MPIN' : 'password'} has expired`, { newSession: open() })
  // A changed card is an ordinary answer and not a refusal. It opens no session and leaves
  // `lastLogin` alone.
  if (!hasOwnSim(customer, loginRequest)) return { loginResponse: { status: 'false', simChanged: 'Y' } }
  // Read before it is overwritten, so the customer is shown the login before this one. A first
  // login answers with an empty string.
  const previous = customer.lastLogin
  customer.lastLogin = new Date()
  return {
    newSession: open(),
    loginResponse: {
      status: 'true',
      userId: customer.userId,
      userName: customer.name,
      extIdentifier: customer.number,
      profilePic: '',
      lastLogin: previous ? timestamp(previous) : '',
      customerNo: customer.number,
      mobile: customer.mobile,
      emailId: customer.email,
      simChanged: 'N',
    },
  }
}

export const signIn: Record<string, Interface> = {
  AppVersion: () => ({ allowed: 'Y' }),
  // A device without an owner, or whose owner has no MPIN, answers "N" and raises no error.
  CheckDeviceReg: ({ validateUser: { userId } }: { validateUser: { userId: string } }, context) => ({
    registered: context.bank.ownerOf(userId)?.mpin ? 'Y' : 'N',
  }),
  LoginCaptcha: () => ({ status: 'success', ...drawCaptcha() }),
  LastLoginTs_Query: ({ tbWexaLastLogin: { userId } }: { tbWexaLastLogin: { userId: string } }, context) => {
    // The id may be a user id or a device. An unknown customer and one who has not signed in yet
    // both lead to an empty list.
    const last = known(userId, context)?.lastLogin
    return { tbWexaLastLogin: found(last ? [{ loginTime: timestamp(last) }] : []) }
  },
  morvaneAuthenticationRequest: login,
  morvaneReLoginRequest: login,
  LastLoginData: () => ({ status: 'success' }),

  AdaptiveOTP: (body: { GenOTP: object }, context) => {
    const { session, customer } = context
    // A session that owes nothing, or no session at all, is told "success" and no OTP is held.
    if (session?.standing !== 'owes its OTP') return { status: 'success' }
    // There is no order that a second OTP could repeat: each counts by itself.
    const reference = hold({ GenOTP: body.GenOTP }, context, () => {
      // The standing changes only when the held order runs. Until then the session still owes its
      // OTP.
      session.standing = 'signed in'
      return {}
    })
    return { OTPRESPONSE: otpSent(reference, customer) }
  },
  /** The step-up check was given up. */
  AdaptiveLoginreupdate: (_body, { bank, header }) => {
    bank.signOut(header.sessionId)
    return { status: 'success' }
  },

  morvaneLogoutRequest: (_body, { bank, header }) => {
    bank.signOut(header.sessionId)
    return { status: 'success' }
  },
  // The session decides whether an MPIN or a password is changed, and without a session it is the
  // password. While the customer is not fully signed in, a failure count of 3 or more refuses the
  // request before the old secret is compared.
  morvaneChangePassword: ({ changePasswordRequest: change }: { changePasswordRequest: PasswordChange }, context) => {
    const { bank, customer, header, session, signedIn } = context
    const kind = session?.isOfPhone ? 'mpin' : 'password'
    // Whoever has signed in by a face could try out the rest here.
    if (!signedIn && failuresOf(customer) >= 3) throw new Refusal('BANK-TRIES', inWordsOf(customer, refusals.tries))
    // Some screens send what was typed, others seal it.
    const typed = (secret = ''): string => readPass(secret) ?? secret
    // The old secret is checked first, because a refusal thrown here must leave the stored one
    // unchanged. `typed` falls back to the raw text when `readPass` gives null or undefined.
    checkSecret(customer, kind, typed(change.pin), 'MRV-DM-033')
    setSecret(customer, kind, typed(change.newPassword), context)
    // A session that was not yet fully signed in ends with the change, so it cannot be carried on
    // under the old login.
    if (!signedIn) bank.signOut(header.sessionId)
    return { changePasswordResponse: { status: 'success' } }
  },
  ChangePasswordMessage: () => ({ status: 'success' }),
}

/**
 * Counted in days from the moment of the request: asked at noon on 1 January of a common year, the
 * expiry falls on 1 April.
 */
const longestPassword = 90
answerLists({
  // An unknown id gives no row at all, which differs from a customer with a count of "0".
  getLOVFailCount: ([userId], context) => {
    const customer = known(userId, context)
    return customer ? [{ FAIL_COUNT: String(failuresOf(customer)) }] : []
  },
  getPasswordExpiry: () => {
    const expiry = new Date(Date.now() + longestPassword * 86_400_000)
    return [{ EXPIRY_DATE: day(expiry), DAYS_LEFT: String(longestPassword) }]
  },
})
