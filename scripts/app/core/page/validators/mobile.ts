import { plainDigits } from '../formats/money'

/** "91" is what a mobile field holds before anything is typed. */
export const countryPrefix = '91'
export const isMobileNumber = (value: unknown): boolean => /^91[6-9]\d{9}$/.test(String(value))
/** Nothing was typed behind the country's code. */
export const isNoMobile = (value: string): boolean => ['', countryPrefix].includes(value)

/** What people, and the contacts of their phones, write between the digits: +44 (0)7700 900123 has no 0 from abroad. */
const between = /\(0\)|[\s\p{Cf}\p{Pd}()./]/gu
const signsOf = (typed: string): string => plainDigits(typed).replace(between, '')

/** Behind + or 00 stands the code of another country, even where the field's own "91" was left before it. */
const fromAbroad = /^(?:\+?91)?(?:\+|00(?=\d{8}))(?!91)([1-9]\d*)$/

/**
 * A mobile number as it is sent: "91" and ten digits, however a whole one was written. The code may stand there twice,
 * once from the field and once from the customer, and a 0 as well. Ten digits that begin with 91 are two short, since
 * these two may be the field's. One from abroad is its digits. What is no whole number stays as it is: it is never cut
 * to fit.
 */
export function readMobile(typed: string): string {
  const signs = signsOf(typed)
  const abroad = fromAbroad.exec(signs)?.[1]
  if (abroad) return abroad
  const digits = signs.replaceAll('+', '')
  if (/\D/.test(digits)) return typed.trim()
  const own = /^(?:0|91)*([6-9]\d{9})$/.exec(digits)?.[1]
  return own && !/^91\d{8}$/.test(digits) ? countryPrefix + own : digits
}

/** How a field shows the number that was read in it: without its +, one of ten digits would next be taken for ours. */
export const showMobile = (typed: string, read: string): string => (fromAbroad.test(signsOf(typed)) ? `+${read}` : read)

/** Ten digits that are a whole number with its code: of New Zealand, Singapore, the Maldives or Lebanon. */
const wholeAbroad = /^(?:6[45]\d|96[01])\d{7}$/

/** Where numbers of any country are taken, ten digits are ours unless they may be whole already. */
export const readMobileOfAnyCountry = (typed: string): string =>
  wholeAbroad.test(signsOf(typed)) ? signsOf(typed) : readMobile(typed)

/** Where no code of ours stands in front, as in an address book: ten digits are a whole number. */
export function readMobileWithoutCode(typed: string): string {
  const read = readMobile(countryPrefix + typed)
  return isMobileNumber(read) ? read : readMobile(typed)
}

/** Where the customer has said that the number is of another country, its code is there, however it was written. */
export function readForeignMobile(typed: string): string {
  const digits = signsOf(typed).replace(/^(?:\+|00)/, '')
  return /\D/.test(digits) ? typed.trim() : digits
}

/** Behind the field's own "91" somebody may type it once more: 91 98450123 can go on to 91 98450123 44. */
export const canGoOn = (mobile: string): boolean => /^9191[6-9]/.test(mobile)

/** Where the code stands beside the field, which holds the ten digits behind it. */
export function readTenDigits(typed: string): string {
  const read = readMobile(countryPrefix + typed)
  return isMobileNumber(read) ? read.slice(countryPrefix.length) : typed.trim()
}
