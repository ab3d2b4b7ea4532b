/*
 * Registers a customer for digital banking. The first calls only look things up: the customer
 * number, the details on record, the card, and whether phone or user id is taken. `validate` then
 * checks details or card itself and holds an order for an OTP, whose completion stores customer
 * and answers as a proof under the order's reference. `createUser` needs that proof, sets the
 * secret and deletes it, so the calls have to come in this order.
 */
import type { Context, Interface } from '../bank'
import {
  byNumber,
  cardHolder,
  checkedAnswers,
  hasDetails,
  secretFor,
  type SecurityAnswer,
  setSecret,
  unsealCardNumber,
} from '../model/credentials'
import type { Customer } from '../model/customer'
import { day } from '../model/day'
import { checkDays, checkHeaders } from '../model/form'
import { hold, otpSent } from '../model/held-orders'
import { readPass } from '../pass'
import { ok, Refusal, refused } from '../wire'

/** A customer gets digital banking: recognised by details or card, proven by an OTP, then made a user. */
interface CardCheck {
  readonly manageCMSPinRequest: { readonly msgBdy: { readonly cardNb: string; readonly crntPnBlck: string } }
}
interface Details {
  readonly ucic: string
  readonly mobile: string
  readonly dob: string
}
interface DetailsQuery {
  readonly getDigiCustomerDetailsRequest: { readonly msgBdy: { readonly customerDetailsReq: readonly [Details] } }
}
/**
 * `regType` picks the road: `D` is checked by card and PIN, anything else by mobile number and
 * date of birth. `SecretQuestion` is a sealed text with a JSON list of answers in it.
 */
interface Validation extends Details {
  readonly regType: 'P' | 'D'
  readonly debitCardRequest: CardCheck
  readonly userId: string
  readonly SecretQuestion: string
}
interface Creation {
  readonly morvaneCreateUserRequest: { readonly userId: string; readonly password: string }
  readonly refNo: string
}

const unknownCustomer = { getDigiCustomerDetailsResponse: { msgHdr: refused('CU01', 'No customer has these details') } }
const wrongPin = { manageCMSPinResponse: { msgHdr: refused('LC55', 'The PIN is wrong, or the card cannot be used') } }
/** Nobody has signed in yet: who names the mobile number and the date of birth gets them, and nobody else. */
function recordOf(customer: Customer, asked: Details): object {
  const { number, born, mobile, email, traits } = customer
  // When the details do not match, `false` is spread, which adds nothing: birth date and contact
  // details are then absent, not empty.
  return {
    ucicId: number,
    ...(hasDetails(customer, asked) && {
      dtOfBrth: day(born),
      customerContactDetails: { mbNb: mobile, emlId: email },
    }),
    mbBnkngFlg: traits.microfinance ? '' : 'true',
    inBnkngFlg: traits.microfinance ? 'false' : 'true',
    isMfiCstmr: traits.microfinance ? '1' : '0',
  }
}

/** The app's own checks count for nothing here: details and card are looked at again. */
function validate(request: Validation, context: Context): object {
  checkHeaders(request)
  const customer = byNumber(request.ucic, context)
  if (!customer || (request.regType !== 'D' && !hasDetails(customer, request))) return unknownCustomer
  if (request.regType === 'D') {
    const { cardNb, crntPnBlck } = request.debitCardRequest.manageCMSPinRequest.msgBdy
    const card = cardHolder(cardNb, crntPnBlck, context)
    // The first comparison also covers a card that was not found, because `customer` is known to
    // exist by now. That is what allows `card.isProven` without a question mark.
    if (card?.holder !== customer || !card.isProven) return wrongPin
  }
  // Only a second password is turned away here; a customer who has one can still sign up a phone
  // with an MPIN.
  if (secretFor(request.userId) === 'password' && customer.password) return { ValUser: false }
  // The answers go through their check before the OTP order is made. A text that cannot be read is
  // treated as an empty list.
  const answers = checkedAnswers(JSON.parse(readPass(request.SecretQuestion) ?? '[]') as SecurityAnswer[])
  // The message comes to the phone that asks, as if the customer's SIM card were in it.
  const prove = (): object => {
    // `reference` gets its value only when `hold` returns, so `prove` must not be called inside
    // `hold`: reading the constant that early would throw. It is meant to run later, when the
    // order is carried out.
    context.bank.records.proofs.set(reference, { customer, answers })
    return {}
  }
  const reference = hold({ GenOTP: {} }, context, prove, customer)
  return otpSent(reference, customer)
}

function createUser({ morvaneCreateUserRequest: { userId, password }, refNo }: Creation, context: Context): object {
  const { bank } = context
  // An unknown reference leaves both values undefined, which the next line refuses.
  const { customer, answers } = bank.records.proofs.get(refNo) ?? {}
  if (!customer || !answers) throw new Refusal('BANK-UNSIGNED', 'The sign-up has to be confirmed by an OTP first')
  const kind = secretFor(userId)
  // Two different conflicts end in the same message: the user id is taken, or this customer has a
  // password already. The codes tell them apart. Neither applies to a phone, which brings a device
  // id and sets an MPIN.
  if (kind === 'password' && bank.find(userId)) throw new Refusal('MRV-DM-035', 'User already exists')
  if (kind === 'password' && customer.password) throw new Refusal('MRV-DM-033', 'User already exists')
  setSecret(customer, kind, readPass(password) ?? '', context)
  customer.securityAnswers = answers
  // For the web the id becomes the customer's chosen name. For a phone it is a device id, and
  // `unbound` remembers whose it is.
  if (kind === 'password') customer.chosenId = userId
  else bank.records.unbound.set(userId, customer)
  // Deleted last, so that a refusal for a taken user id leaves the proof in place and another id
  // can be tried without a new OTP.
  bank.records.proofs.delete(refNo)
  return {}
}

export const signUp: Record<string, Interface> = {
  Cust360BeforeLogin: ({ getCustomer360SummaryReq: query }: Record<string, { msgBdy: { cstId: string } }>, context) => {
    const customer = byNumber(query!.msgBdy.cstId, context)
    if (!customer) throw new Refusal('BANK-CUSTOMER', 'There is no such customer')
    // `every` is true for an empty list, so the length is tested first and a customer without
    // accounts passes. Otherwise one account with a status other than `1` is enough: `1` and `8`
    // give `success`, `1` and `1` give `failed`.
    const mayNot = customer.accounts.length > 0 && customer.accounts.every(({ status }) => status === '1')
    return { ValidateICtypeResp: { CICtypeVal: mayNot ? 'failed' : 'success' } }
  },
  ValidateUserESB: (query: DetailsQuery, context) => {
    checkHeaders(query)
    const [asked] = query.getDigiCustomerDetailsRequest.msgBdy.customerDetailsReq
    checkDays(asked.dob)
    const customer = byNumber(asked.ucic, context)
    if (!customer) return unknownCustomer
    const customerDetailsRes = [recordOf(customer, asked)]
    return { getDigiCustomerDetailsResponse: { msgHdr: ok, msgBdy: { customerDetailsRes } } }
  },
  validateCMSPin: ({ manageCMSPinRequest: { msgBdy } }: CardCheck, context) => {
    const card = cardHolder(unsealCardNumber(msgBdy.cardNb), msgBdy.crntPnBlck, context)
    // A card that is not found is thrown as a refusal, while a card that is not proven is answered
    // in the response header.
    if (!card) throw new Refusal('MRV_FM_EX_038', 'No record found')
    return card.isProven ? { manageCMSPinResponse: { msgHdr: ok, msgBdy: { ucic: [card.holder.number] } } } : wrongPin
  },
  SearchDigiCustomerReq: ({ phoneNumber: mobile, dob }: { phoneNumber: string; dob: string }, { bank }) => {
    // Two places are enough to tell none, one and several apart. Without a match `found` is empty
    // and the code is `ERR_NOCUSTID`; with a second match it is `ERR_MORECUSTID`. Only a single
    // match is sent its number, by text message and not in the answer.
    const [found, another] = bank.customers.filter(
      (customer) => customer.mobile === mobile && hasDetails(customer, { mobile, dob }),
    )
    if (!found || another) throw new Refusal(found ? 'ERR_MORECUSTID' : 'ERR_NOCUSTID', 'No single customer found')
    bank.send({ kind: 'sms', user: found.userId, to: mobile, text: `Your customer ID is ${found.number}` })
    return { successCode: 'INF_SUCCESS' }
  },
  SignUpValidation: validate,
  SimRegisterCheck: ({ custId, deviceId }: { custId: string; deviceId: string }, context) => {
    // The phone is looked at before the customer. If its owner has an MPIN, the code says whether
    // that is the same customer or another. Only for a phone without such an owner does it matter
    // that the customer has an MPIN elsewhere.
    const [customer, owner] = [byNumber(custId, context), context.bank.ownerOf(deviceId)]
    if (owner?.mpin) throw new Refusal(owner === customer ? 'REG_EXIST' : 'REG_OTHER_EXIST', 'The phone is registered')
    if (customer?.mpin) throw new Refusal('REG_MULTIPLE_DEVICE', 'Another phone is registered')
    return { status: 'success' }
  },
  ValidateUser: ({ validateUser: { userId } }: { validateUser: { userId: string } }, { bank }) => {
    // An unknown user id is thrown, so an answer from here has `validateResult` true.
    if (!bank.find(userId)) throw new Refusal('MRV_FM_EX_038', 'No record found')
    return { validateResult: true }
  },
  UserCreation: createUser,
  MFILoginChkReq: () => ({ status: 'success' }),
}
