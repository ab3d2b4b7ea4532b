import { plainDigits } from '../formats/money'

/** "91" is what a mobile field holds before anything is typed. */
export const countryPrefix = '91'
export const isMobileNumber = (value: unknown): boolean => /^91[6-9]\d{9}$/.test(String(value))
/** Nothing was typed behind the country's code. */
export const isNoMobile = (value: string): boolean => ['', countryPrefix].includes(value)

/** What people, and the contacts of their phones, write between the digits: +44 (0)7700 900123 has no 0 from abroad. */
const between = /\(0\)|[\s\p{Cf}\p{Pd}()./+]/gu

/**
 * A mobile number as it is sent: "91" and ten digits, however a whole one was written. The code may stand there twice,
 * once from the field and once from the customer, and a 0 as well. Ten digits that begin with 91 are two short, since
 * these two may be the field's. What is no whole number stays as it is: it is never cut to fit.
 */
export function readMobile(typed: string): string {
  const digits = plainDigits(typed).replace(between, '')
  if (/\D/.test(digits)) return typed.trim()
  const own = /^(?:0|91)*([6-9]\d{9})$/.exec(digits)?.[1]
  return own && !/^91\d{8}$/.test(digits) ? countryPrefix + own : digits
}

/** Ten digits that are a whole number with its code: of New Zealand, Singapore, the Maldives or Lebanon. */
const wholeAbroad = /^(?:6[45]\d|96[01])\d{7}$/

/** Where numbers of any country are taken, ten digits are ours unless they may be whole already. */
export function readMobileOfAnyCountry(typed: string): string {
  const digits = plainDigits(typed).replace(between, '')
  return wholeAbroad.test(digits) ? digits : readMobile(typed).replace(/^00/, '')
}

/** Where no code of ours stands in front, as in an address book: ten digits are a whole number. */
export function readMobileWithoutCode(typed: string): string {
  const read = readMobile(countryPrefix + typed)
  return isMobileNumber(read) ? read : readMobile(typed).replace(/^00/, '')
}

/** Behind the field's own "91" somebody may type it once more: 91 98450123 can go on to 91 98450123 44. */
export const canGoOn = (mobile: string): boolean => /^9191[6-9]/.test(mobile)

/** Where the code stands beside the field, which holds the ten digits behind it. */
export function readTenDigits(typed: string): string {
  const read = readMobile(countryPrefix + typed)
  return isMobileNumber(read) ? read.slice(countryPrefix.length) : typed.trim()
}
