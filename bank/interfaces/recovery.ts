/*
 * Lets a customer back in who has lost a password, MPIN or user id. A first call recognises the
 * customer by details (`UD`), by card and PIN (`DC`) or by security answers (`SQ`) and stores a
 * recovery of that type. The recovery then needs a `provenBy` before a secret can be reset; a
 * reminder of the user id needs it too, except after security answers on a phone. Reset and
 * reminder both delete the recovery, so one recognition serves once.
 */
import type { Context, Interface } from '../bank'
import {
  byNumber,
  cardHolder,
  counted,
  hasDetails,
  secretFor,
  securityQuestions,
  setSecret,
  unsealCardNumber,
} from '../model/credentials'
import type { Customer } from '../model/customer'
import { checkDays, checkHeaders } from '../model/form'
import { type Recovery, recoveryOf, unproven } from '../model/recoveries'
import { readPass } from '../pass'
import { Refusal } from '../wire'

/** Back in without password, MPIN or user id. A reset brings the proof of its road once more, and that of an OTP. */
interface Asking {
  readonly ucic: string
  readonly userid: string
  readonly dob: string
  readonly mobile: string
}
interface CardProof {
  readonly manageCMSPinRequest: { readonly msgBdy: { readonly cardNb: string; readonly crntPnBlck: string } }
}
type Answers = readonly { readonly Question: string; readonly Answer: string }[]
interface Reset {
  readonly UserResetPass: Record<'customerId' | 'userId' | 'password' | 'refNo' | 'type', string> & {
    readonly mobileNumber?: string
    readonly dateOfBirth?: string
    readonly userQuestion?: Answers
  }
  readonly debitCardRequest?: CardProof
}

/**
 * Without a proof or a card number no card is looked up, and the comparison with the customer
 * fails. A card of another holder fails there as well, even with its right PIN.
 */
function hasCard(customer: Customer, proof: CardProof | undefined, context: Context): boolean {
  const { cardNb, crntPnBlck = '' } = proof?.manageCMSPinRequest.msgBdy ?? {}
  const card = cardNb ? cardHolder(unsealCardNumber(cardNb), crntPnBlck, context) : undefined
  return card?.holder === customer && card.isProven
}

/**
 * The `Set` must hold exactly two different questions: one question sent twice gives a size of 1
 * and fails. This also stops an empty list, for which `every` would be true. Such requests end
 * before `counted`, which sees only the result of comparing the answers.
 */
const hasAnswers = (customer: Customer, given: Answers = []): boolean =>
  new Set(given.map(({ Question }) => Question)).size === 2 &&
  counted(
    customer,
    given.every(({ Question, Answer }) =>
      customer.securityAnswers.some(({ question, answer }) => question === Question && answer === Answer),
    ),
  )

/**
 * The id must lead to this customer and the matching secret must exist: a customer with only an
 * MPIN is no user under an id that calls for a password.
 */
const isUser = (customer: Customer, userId: string, { bank }: Context): boolean =>
  (bank.find(userId) ?? bank.ownerOf(userId)) === customer && Boolean(customer[secretFor(userId)])

/** Who asks for the user id names none. */
function named({ ucic, userid }: Asking, context: Context): Customer | undefined {
  const customer = byNumber(ucic, context)
  // An empty id or `~` stands for none, and the customer number alone decides. Any other id has to
  // belong to the customer with that number.
  return customer && (['', '~'].includes(userid) || isUser(customer, userid, context)) ? customer : undefined
}

/**
 * The map is keyed by customer, so a new recognition replaces the earlier one together with the
 * proof it had gained.
 */
const recognise = (customer: Customer, type: Recovery['type'], { bank }: Context): void =>
  void bank.records.recoveries.set(customer, { customer, type })

function reset({ UserResetPass: request, debitCardRequest }: Reset, context: Context): object {
  const recovery = recoveryOf(request.customerId, context)
  // The recovery has to be proven, by the very reference the request names and for the same road:
  // a customer recognised by `UD` cannot finish as `DC`. The first test keeps a missing `provenBy`
  // from matching a missing `refNo`.
  if (!recovery?.provenBy || recovery.provenBy !== request.refNo || recovery.type !== request.type) throw unproven()
  const { customer } = recovery
  // These are functions so that only the proof of the chosen road is run; evaluating all three
  // would also put the security answers through `counted`.
  const proofs = {
    UD: () => hasDetails(customer, { mobile: request.mobileNumber, dob: request.dateOfBirth }),
    DC: () => hasCard(customer, debitCardRequest, context),
    SQ: () => hasAnswers(customer, request.userQuestion),
  }
  if (!proofs[recovery.type]()) throw unproven()
  if (!isUser(customer, request.userId, context))
    throw new Refusal('USER-NOT-PRESENT', 'You are not registered here. Please register first.')
  const [kind, wanted] = [secretFor(request.userId), readPass(request.password) ?? '']
  // Only a password asks for the captcha; an MPIN is reset without it.
  if (kind === 'password' && !recovery.hasCaptcha) throw unproven()
  if (wanted === customer[kind]) throw new Refusal('MRV-DM-034', 'It was used before')
  setSecret(customer, kind, wanted, context)
  // This comes after the new secret is set, so a refusal further up leaves the recovery in place
  // for another try.
  context.bank.records.recoveries.delete(customer)
  return { morvaneForgotPasswordResponse: { subject: 'Password Changed Successfully', status: 'success' } }
}

function remind({ forgetUserId: { ucic } }: { forgetUserId: { ucic: string } }, context: Context): object {
  const { bank, header } = context
  const recovery = recoveryOf(ucic, context)
  // The device id in the header tells a phone: `secretFor` gives `mpin` for it.
  const isByAnswersOnPhone = recovery?.type === 'SQ' && secretFor(header.deviceId ?? '') === 'mpin'
  if (!recovery || !(recovery.provenBy || isByAnswersOnPhone)) throw unproven()
  const { userId, chosenId = userId, mobile, password } = recovery.customer
  bank.records.recoveries.delete(recovery.customer)
  // The id goes to the mobile number on record and not into the answer. A customer without a
  // password gets no message and `False`, and the recovery is used up all the same.
  if (password) bank.send({ kind: 'sms', user: userId, to: mobile, text: `Your user ID is ${chosenId}` })
  return { status: password ? 'True' : 'False' }
}

const fraudDesk: Interface = (request: object) => {
  checkHeaders(request)
  return { status: 'SUCCESS' }
}

export const recovery: Record<string, Interface> = {
  ForgotPasswordValidation: ({ ForgotPassword: asking }: { ForgotPassword: Asking }, context) => {
    checkDays(asking.dob)
    const customer = named(asking, context)
    if (!customer || !hasDetails(customer, asking)) return { status: false }
    recognise(customer, 'UD', context)
    return { status: true }
  },
  forgotPasswordDC: ({ ucic, debitCardRequest }: { ucic: string; debitCardRequest: CardProof }, context) => {
    checkHeaders(debitCardRequest)
    const customer = byNumber(ucic, context)
    // A failed check is told by `isUserValid`; `status` is `success` either way.
    if (!customer || !hasCard(customer, debitCardRequest, context)) return { status: 'success', isUserValid: false }
    recognise(customer, 'DC', context)
    return { status: 'success', isUserValid: true, mobile: customer.mobile, emailid: customer.email }
  },
  getSecQueForPass: ({ ForgotPassword: asking }: { ForgotPassword: Asking }, context) => {
    const customer = named(asking, context)
    if (!customer) throw new Refusal('BANK-CUSTOMER', 'There is no such user')
    // Question ids count from 1 and the list from 0, so id `3` takes the text at index 2.
    const asked = customer.securityAnswers.map(({ question: id }) => ({
      id,
      Question: securityQuestions[Number(id) - 1],
    }))
    return { tbKorbUserQuestion: asked }
  },
  ValidateSecretAnswer: ({ tbKorbUserQuestions, ucic }: { tbKorbUserQuestions: Answers; ucic: string }, context) => {
    const customer = byNumber(ucic, context)
    if (!customer || !hasAnswers(customer, tbKorbUserQuestions)) return { SecretAnswer: { ValidateAnswer: false } }
    recognise(customer, 'SQ', context)
    return { SecretAnswer: { ValidateAnswer: true }, Phone: customer.mobile, Email: customer.email }
  },
  SelfForgotUserID: remind,
  ForgotPasswordUserDet: reset,
  customPreventiveFRM: fraudDesk,
  customMonitoringFRM: fraudDesk,
}
