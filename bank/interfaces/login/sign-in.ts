import type { Context, Interface } from '../../bank'
import { type Captcha, drawCaptcha, isSolved } from '../../model/captcha'
import { secretFor, setSecret } from '../../model/credentials'
import type { Customer } from '../../model/customer'
import { day, timestamp } from '../../model/day'
import { hold, otpSent } from '../../model/held-orders'
import { answerLists } from '../../model/lists'
import { readPass } from '../../pass'
import { found, Refusal } from '../../wire'

interface LoginRequest {
  readonly userId?: string
  readonly deviceId?: string
  readonly deviceType?: string
  readonly pin?: string
  /** "MPIN" for a typed secret, "FRS" and "FACEID" for a face. */
  readonly loginMode?: string
  readonly isBiometric?: string
  /** On an Android phone it names the SIM cards too: `…-sim-<card>+<card>`. */
  readonly hashKey2?: string
}
interface PasswordChange {
  /** Left out by whoever is signed in. */
  readonly userId?: string
  readonly deviceId?: string
  readonly pin?: string
  readonly newPassword?: string
}

/** The web signs in by user id; a phone is known by its device. */
const known = (userId: string | undefined, { bank }: Pick<Context, 'bank'>): Customer | undefined =>
  bank.find(userId) ?? bank.ownerOf(userId)
function whoAsks({ userId }: { userId?: string }, context: Context): Customer {
  const customer = known(userId, context)
  if (!customer) throw new Refusal('BANK-LOGIN', 'User ID or password is incorrect')
  return customer
}

/** Wrong tries since the last right one. */
const failures = new WeakMap<Customer, number>()
function checkSecret(
  customer: Customer,
  userId: string | undefined,
  secret: string | undefined,
  code = 'BANK-LOGIN',
): void {
  const kind = secretFor(userId)
  if (secret && secret === customer[kind]) return void failures.delete(customer)
  failures.set(customer, (failures.get(customer) ?? 0) + 1)
  throw new Refusal(code, kind === 'mpin' ? 'Incorrect MPIN' : 'User ID or password is incorrect')
}

function checkCaptcha({ deviceType }: LoginRequest, { captcha_user_input, random_key }: Captcha): void {
  if (deviceType === 'WEBCONTAINER' && !isSolved(random_key, captcha_user_input))
    throw new Refusal('BANK-CAPTCHA', 'The text does not match the picture')
}

const hasOwnSim = ({ sim }: Customer, { hashKey2 = '' }: LoginRequest): boolean => {
  const cards = /-sim-(.*)$/.exec(hashKey2)?.[1]
  return cards === undefined || cards.split('+').includes(sim)
}

const login = (
  { loginRequest, RequestJson = {} }: { loginRequest: LoginRequest; RequestJson?: Captcha },
  context: Context,
): object => {
  checkCaptcha(loginRequest, RequestJson)
  const customer = whoAsks(loginRequest, context)
  const byFace = loginRequest.loginMode === 'FRS' || loginRequest.loginMode === 'FACEID'
  if (!byFace) checkSecret(customer, loginRequest.userId, readPass(loginRequest.pin ?? ''))
  // An iPhone knows its owner's face by itself; the bank keeps none of it.
  else if (loginRequest.loginMode === 'FRS' && !customer.traits.face)
    throw new Refusal('BANK-FACE', 'Face login is not registered on this phone')
  if (customer.traits.expired)
    throw new Refusal(
      'MRV-PWD-EXP',
      `Your ${secretFor(loginRequest.userId) === 'mpin' ? 'MPIN' : 'password'} has expired`,
    )
  if (!hasOwnSim(customer, loginRequest)) return { loginResponse: { status: 'false', simChanged: 'Y' } }
  const previous = customer.lastLogin
  customer.lastLogin = new Date()
  return {
    newSession: context.bank.signIn(customer),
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
  CheckDeviceReg: ({ validateUser: { userId } }: { validateUser: { userId: string } }, context) => ({
    registered: known(userId, context) ? 'Y' : 'N',
  }),
  LoginCaptcha: () => ({ status: 'success', ...drawCaptcha() }),
  LastLoginTs_Query: ({ tbWexaLastLogin: { userId } }: { tbWexaLastLogin: { userId: string } }, context) => {
    const last = known(userId, context)?.lastLogin
    return { tbWexaLastLogin: found(last ? [{ loginTime: timestamp(last) }] : []) }
  },
  morvaneAuthenticationRequest: login,
  morvaneReLoginRequest: login,
  LastLoginData: () => ({ status: 'success' }),

  AdaptiveOTP: (body: { GenOTP: object }, context) => {
    const { session, customer } = context
    if (session?.standing !== 'owes its OTP') return { status: 'success' }
    // There is no order that a second OTP could repeat: each counts by itself.
    const reference = hold({ GenOTP: body.GenOTP }, context, () => {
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
  morvaneChangePassword: ({ changePasswordRequest: change }: { changePasswordRequest: PasswordChange }, context) => {
    const customer = context.signedIn ? context.customer : whoAsks(change, context)
    const user = change.userId ?? change.deviceId
    // Some screens send what was typed, others seal it.
    const typed = (secret = ''): string => readPass(secret) ?? secret
    const wanted = typed(change.newPassword)
    checkSecret(customer, user, typed(change.pin), 'MRV-DM-033')
    setSecret(customer, secretFor(user), wanted)
    return { changePasswordResponse: { status: 'success' } }
  },
  ChangePasswordMessage: () => ({ status: 'success' }),
}

const longestPassword = 90
answerLists({
  getLOVFailCount: ([userId], context) => {
    const customer = known(userId, context)
    return customer ? [{ FAIL_COUNT: String(failures.get(customer) ?? 0) }] : []
  },
  getPasswordExpiry: () => {
    const expiry = new Date(Date.now() + longestPassword * 86_400_000)
    return [{ EXPIRY_DATE: day(expiry), DAYS_LEFT: String(longestPassword) }]
  },
})
