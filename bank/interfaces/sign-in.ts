/*
 * Signs customers in and out and changes their password or MPIN. The id in the request decides
 * which secret is meant: one that starts with `device-` stands for a phone and its MPIN, any other
 * for the password. Login finds the customer, checks secret or face, then the expiry, and only
 * then opens a session. A change of secret follows the same first steps but does not test the
 * expiry, which it lifts.
 */
import type { Context, Interface } from '../bank'
import type { Customer } from '../model/customer'
import { readPass } from '../pass'
import { Refusal } from '../wire'

interface LoginRequest {
  readonly userId?: string
  readonly deviceId?: string
  readonly pin?: string
  /** "MPIN" for a typed secret, "FRS" and "FACEID" for a face. */
  readonly loginMode?: string
  readonly isBiometric?: string
}
interface PasswordChange {
  readonly userId?: string
  readonly pin?: string
  readonly newPassword?: string
}

const two = (number: number): string => String(number).padStart(2, '0')
/**
 * Local time with every part padded to two digits. `getMonth` counts from 0, so April is 3 and is
 * written `04`.
 */
const timestamp = (date: Date): string =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`

/** The web signs in by user id; a phone is known by its device. */
function whoAsks({ userId }: { userId?: string }, { bank }: Context): Customer {
  // A user id is tried first, then the owner of a device with that id.
  const customer = bank.find(userId) ?? bank.ownerOf(userId)
  if (!customer) throw new Refusal('BANK-LOGIN', 'User ID or password is incorrect')
  return customer
}

/**
 * `String` turns a missing id into `undefined` as text, so it counts as no phone instead of
 * throwing.
 */
const isPhone = (userId: string | undefined): boolean => String(userId).startsWith('device-')
const secretFor = (userId: string | undefined): 'mpin' | 'password' => (isPhone(userId) ? 'mpin' : 'password')

function checkSecret(customer: Customer, userId: string | undefined, secret: string | undefined): void {
  const kind = secretFor(userId)
  // For a password the code and wording are those `whoAsks` uses for an unknown user, so the two
  // cases read alike.
  if (secret !== customer[kind]) throw new Refusal('BANK-LOGIN', kind === 'mpin' ? 'Incorrect MPIN' : 'User ID or password is incorrect')
}

const login = ({ loginRequest }: { loginRequest: LoginRequest }, context: Context): object => {
  const customer = whoAsks(loginRequest, context)
  const byFace = loginRequest.loginMode === 'FRS' || loginRequest.loginMode === 'FACEID'
  if (!byFace) checkSecret(customer, loginRequest.userId, readPass(loginRequest.pin ?? ''))
  else if (!customer.traits.face) throw new Refusal('BANK-FACE', 'Face login is not registered on this phone')
  // Expiry is told only after the check above, and before `lastLogin` or a session is touched.
  if (customer.traits.expired) throw new Refusal('MRV-PWD-EXP', `Your ${isPhone(loginRequest.userId) ? 'MPIN' : 'password'} has expired`)
  // Taken before it is overwritten, because the answer shows the login before this one. At the
  // first login there is none, and the field stays empty.
  const previous = customer.lastLogin
  customer.lastLogin = new Date()
  return {
    newSession: context.bank.signIn(customer),
    loginResponse: {
      status: 'true', userId: customer.userId, userName: customer.name, extIdentifier: customer.number, profilePic: '',
      lastLogin: previous ? timestamp(previous) : '', customerNo: customer.number, mobile: customer.mobile, emailId: customer.email, simChanged: 'N',
    },
  }
}

export const signIn: Record<string, Interface> = {
  morvaneAuthenticationRequest: login,
  morvaneReLoginRequest: login,
  morvaneLogoutRequest: (_body, { bank, header }) => {
    bank.signOut(header.sessionId)
    return { status: 'success' }
  },
  morvaneChangePassword: ({ changePasswordRequest: change }: { changePasswordRequest: PasswordChange }, context) => {
    const customer = whoAsks(change, context)
    // Some screens send what was typed, others seal it.
    const typed = (secret = ''): string => readPass(secret) ?? secret
    checkSecret(customer, change.userId, typed(change.pin))
    if (!change.newPassword) throw new Refusal('BANK-PASSWORD', 'The new password is missing')
    // The same id picks the secret to check and the one to replace, so a phone changes its MPIN
    // and leaves the password alone.
    customer[secretFor(change.userId)] = typed(change.newPassword)
    // Without this, `login` would go on refusing the customer after the change.
    customer.traits.expired = false
    return { changePasswordResponse: { status: 'success' } }
  },
}
