import { Refusal } from '../wire'
import type { Customer } from './customer'
import { ward } from './holders'

/** A request that no sound app sends. The bank refuses it, and a journey that meets one fails. */
export const malformedCode = 'BANK-MALFORMED'
export const malformed = (fault: string): Refusal => new Refusal(malformedCode, `Malformed request: ${fault}`)

type Member = readonly [name: string, value: unknown]
const membersOf = (node: unknown): Member[] =>
  typeof node === 'object' && node !== null
    ? Object.entries(node).flatMap((member): Member[] => [member, ...membersOf(member[1])])
    : []

/** What a script writes where it had no value. */
const accident = /\b(undefined|NaN)\b|\[object Object\]/
/** Pictures and files may hold any letters. */
const encoded = /^[\w+/=\r\n]{200,}$/
/** The binding of a SIM card leaves its `custId` empty. */
const namesCustomer = (field: string, value: unknown): boolean =>
  ['ucic', 'UCIC', 'custucic', 'extrnlCIF'].includes(field) || (field === 'custId' && value !== '')
/** A guardian also speaks for the child. */
const numbersOf = ({ number, accounts }: Customer): string[] =>
  accounts.some(({ relation }) => relation === 'GUR') ? [number, ward.customerId] : [number]
/** Reports of failures quote what went wrong. */
const quoting = ['morvaneErrorLogging']

/** What holds for every request. Before the sign-in there is no customer whose number it must bear. */
export function checkRequest(name: string, body: unknown, signedIn: Customer | undefined): void {
  if (quoting.includes(name)) return
  for (const [field, value] of membersOf(body)) {
    if (typeof value === 'string' && accident.test(value) && !encoded.test(value))
      throw malformed(`${field} holds "${accident.exec(value)![0]}"`)
    if (signedIn && namesCustomer(field, value) && !numbersOf(signedIn).includes(String(value)))
      throw malformed(`${field} "${String(value)}" is not the number of the customer who is signed in`)
  }
}

/** The record has every one of these fields. */
export function checkFields(what: string, record: object | undefined, fields: readonly string[]): void {
  const missing = fields.filter((field) => !Object.hasOwn(record ?? {}, field))
  if (missing.length) throw malformed(`${what} lacks ${missing.join(', ')}`)
}

/** Days that are given at all are written as the bank writes them. */
export function checkDays(...days: readonly (string | undefined)[]): void {
  const odd = days.find((day) => day !== undefined && !/^\d{4}-\d\d-\d\d$/.test(day))
  if (odd !== undefined) throw malformed(`"${odd}" is no day`)
}

const headerFields = ['msgId', 'cnvId', 'extRefId', 'bizObjId', 'appId', 'timestamp', 'authInfo']

/** Every message of an order bears the bank's header beside its body. */
export function checkHeaders(order: unknown): void {
  for (const [name, message] of membersOf(order)) {
    const { msgBdy, msgHdr } = (message ?? {}) as { msgBdy?: object; msgHdr?: object }
    if (msgBdy) checkFields(`the header of ${name}`, msgHdr, headerFields)
  }
}
