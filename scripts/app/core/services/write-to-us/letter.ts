import { withHeader } from '../../bank/headers/kit'
import { inPlainSigns } from '../../page/validators/entries'
import { isNoMobile } from '../../page/validators/mobile'
import { isPlainEmail } from '../../page/validators/values'
import type { Letter, ServiceCase } from './contract'

const holdsMarkup = (text: string): boolean => /<[a-z][^]*>/i.test(text)
const mobileDigits = /^\d{1,12}$/
const refused = /[^\w\s`@+\-~!#$&*(){}[\]:;<>,./?|=]/g

/** The case system has a sign for an apostrophe, and it is not the usual one. */
export const inSignsOfCases = (comment: string): string =>
  inPlainSigns(comment).replace(/['"]/g, '`').replace(/₹\s*/g, 'Rs ')

/** The characters that the bank's case system does not take, each once. */
export const refusedCharacters = (comment: string): string => [...new Set(comment.match(refused))].join('')

export type Field = 'name' | 'mobile' | 'email' | 'comment'

/** The fields that have to be filled in before anything else is looked at. */
export function unfilled({ name, mobile, email, comment }: Letter, takesMarkup: boolean): Field[] {
  const isMissing: Record<Field, boolean> = {
    name: !name.trim() || holdsMarkup(name),
    mobile: isNoMobile(mobile),
    email: !email.trim() || holdsMarkup(email),
    comment: !comment.trim() || (!takesMarkup && holdsMarkup(comment)),
  }
  return (Object.keys(isMissing) as Field[]).filter((field) => isMissing[field])
}

/** The first field whose content cannot be right. */
export function malformed({ mobile, email, comment }: Letter): Exclude<Field, 'name'> | undefined {
  if (!mobileDigits.test(mobile)) return 'mobile'
  if (!isPlainEmail(email)) return 'email'
  return refusedCharacters(comment) ? 'comment' : undefined
}

export function contactCase(
  { name, mobile, email, comment, account }: Letter,
  customer: string | null | undefined,
): ServiceCase {
  const written = `Comments is ${comment},Name is  ${name},Mobile is  ${mobile},Email is  ${email}`
  const fields = [
    { nm: 'Additional Information', vlu: written },
    customer ? { nm: 'UCIC', vlu: customer } : null,
    account ? { nm: 'Account Number', vlu: account } : null,
  ]
  const last = fields.findLastIndex((field) => field !== null)
  return {
    sbCtgry: '1695',
    sbSbCtgry: '1696',
    sbjct: 'Contact Us Form',
    prrty: 'Normal',
    ctgry: '1694',
    cstmFlds: { cstmFld: fields.slice(0, last + 1) },
  }
}

export const letterRequest = (letter: Letter): BankInterfaces['createDigiCase_Req']['request'] => ({
  createDigiCaseRequest: withHeader({ msgBdy: { createcaseReq: [contactCase(letter, gCustomerContext.customerno)] } }),
})
