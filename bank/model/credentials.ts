import { createDecipheriv } from 'node:crypto'
import type { Context } from '../bank'
import { sharedKeys } from '../keys'
import { Refusal } from '../wire'
import type { Customer } from './customer'
import { day } from './day'
import { inWordsOf } from './language'
import { pinCheck, readPinBlock } from './pin-block'
import { bankHas, customersHave } from './records'

/** What a customer proves themselves with: password and MPIN, security answers, a card and its PIN, their phone. */
export interface SecurityAnswer {
  /** The id of the question. */
  readonly question: string
  readonly answer: string
}
/** An OTP before the sign-in that was right. Its reference serves one request. */
interface Proof {
  readonly customer: Customer
  readonly answers?: readonly SecurityAnswer[]
}
declare global {
  interface CustomerRecords {
    securityAnswers: readonly SecurityAnswer[]
  }
  interface BankRecords {
    /** By the reference of their OTP. */
    readonly proofs: Map<string, Proof>
    /** By device: who has set an MPIN there and waits for the binding. */
    readonly unbound: Map<string, Customer>
  }
}
customersHave('securityAnswers', ({ password }) =>
  password ? ['Greenwood', 'Mysuru', 'Bruno'].map((answer, at) => ({ question: String(at + 1), answer })) : [],
)
bankHas('proofs', () => new Map())
bankHas('unbound', () => new Map())

/** A question's id is its place here, from 1. */
export const securityQuestions = [
  'What was the name of your first school?',
  'In which town did your parents meet?',
  'What was your first pet called?',
  'Who was your favourite teacher?',
  'What was your first vehicle?',
]

/** The web signs in by user id; a phone is known by its device. */
export const secretFor = (userId: string | undefined): 'mpin' | 'password' =>
  String(userId).startsWith('device-') ? 'mpin' : 'password'

const rules = { password: /^(?=.*[A-Z])(?=.*\d)(?=.*[^A-Za-z\d]).{8,32}$/, mpin: /^\d{4}$/ }

/** Whoever else is signed in may know the old one: their sessions end. */
export function setSecret(
  customer: Customer,
  kind: keyof typeof rules,
  secret: string,
  { bank, session }: Context,
): void {
  if (!rules[kind].test(secret))
    throw new Refusal(
      'MRV-DM-033',
      'Your new password should contain 8 to 32 characters with a capital letter, a digit and a special character',
    )
  customer[kind] = secret
  customer.traits.expired = false
  bank.expireSessions(customer, session)
}

/** Wrong tries since the last right one, whatever was tried. The sandbox locks nobody out. */
const failures = new WeakMap<Customer, number>()
export const failuresOf = (customer: Customer): number => failures.get(customer) ?? 0
export function counted(customer: Customer, isRight: boolean): boolean {
  failures.set(customer, isRight ? 0 : failuresOf(customer) + 1)
  return isRight
}

/**
 * Whoever has not signed up has no secret yet, and nothing fits that. What came unsealed is no try: the app asks so
 * whether a phone is known.
 */
export const hasSecret = (customer: Customer, kind: keyof typeof rules, typed: string | undefined): boolean =>
  typed !== undefined && counted(customer, typed !== '' && typed === customer[kind])

const guesses = new WeakMap<Customer, readonly number[]>()
const mostGuesses = 10
const guessesCountFor = 10 * 60_000
/** What a customer is recognised by, and others could guess. */
export function hasDetails(customer: Customer, { mobile, dob }: { mobile?: string; dob?: string }): boolean {
  const recent = (guesses.get(customer) ?? []).filter((at) => Date.now() - at < guessesCountFor)
  if (recent.length >= mostGuesses) throw new Refusal('BANK-TRIES', 'Too many tries. Please try again later.')
  const isRight = customer.mobile === mobile && day(customer.born) === dob
  guesses.set(customer, isRight ? [] : [...recent, Date.now()])
  return isRight
}

/** Three different questions, each with an answer. */
export function checkedAnswers(answers: readonly SecurityAnswer[]): SecurityAnswer[] {
  const answered = new Set(answers.filter(({ answer }) => answer.trim()).map(({ question }) => question))
  if (answers.length !== 3 || answered.size !== 3)
    throw new Refusal('BANK-ANSWERS', 'Three questions have to be answered')
  return answers.map(({ question, answer }) => ({ question, answer }))
}

export const byNumber = (ucic: string, { bank }: Context): Customer | undefined =>
  bank.customers.find(({ number }) => number === ucic)

/** A card's number as it travels before the sign-in. */
export function unsealCardNumber(sealed: string): string {
  const key = Buffer.from(sharedKeys.HALVERNCARDKEY)
  const decipher = createDecipheriv('aes-128-cbc', key, key)
  return decipher.update(sealed, 'hex', 'utf8') + decipher.final('utf8')
}

/** Whose card it is, and whether it can be used and the block holds its PIN. */
export function cardHolder(
  number: string,
  block: string,
  { bank }: Context,
): { readonly holder: Customer; readonly isProven: boolean } | undefined {
  const holder = bank.customers.find(({ cards }) => cards.some((card) => card.number === number))
  const card = holder?.cards.find((one) => one.number === number)
  if (!holder || !card) return undefined
  return { holder, isProven: card.status === 'active' && hasPin(card, block, holder) }
}

/** Whether the block holds the PIN of this card. */
export const hasPin = (card: Customer['cards'][number], block: string | undefined, holder: Customer): boolean =>
  counted(holder, card.pinCheck === pinCheck(readPinBlock(block, card.number), card.number))

const unknownPhone = {
  en: 'This phone is not registered for the app',
  hi: 'यह फ़ोन ऐप के लिए पंजीकृत नहीं है',
  ka: 'ಈ ಫೋನ್ ಆ್ಯಪ್‌ಗೆ ನೋಂದಣಿಯಾಗಿಲ್ಲ',
  ta: 'இந்தக் கைபேசி செயலிக்காகப் பதிவுசெய்யப்படவில்லை',
}
/** Whose phone it is. One on which nobody has signed up is unknown, whoever holds it. */
export function ownerOf(deviceId: string | undefined, { bank }: Pick<Context, 'bank'>): Customer {
  const owner = bank.ownerOf(deviceId)
  if (!owner?.mpin) throw new Refusal('USR_NOT_REG', inWordsOf(owner, unknownPhone))
  return owner
}

/** A phone has one customer, and a customer one phone. */
export function bindPhone(ucic: string, deviceId: string, { bank }: Context): object {
  const customer = bank.records.unbound.get(deviceId)
  if (customer?.number !== ucic) throw new Refusal('BANK-SIM', 'This phone has to be signed up first')
  const former = bank.ownerOf(deviceId)
  if (former) former.phone = ''
  customer.phone = deviceId
  return { status: 'success' }
}
