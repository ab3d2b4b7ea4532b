import type { ElementDefinition } from '../definition'

/** What is wrong with a value, by its field's rules; the first rule that fails decides. */
export const missing = 'MRV-VAL-001'
const tooLong = 'MRV-VAL-002'
const tooShort = 'MRV-VAL-003'
export const noDate = 'MRV-VAL-008'
export const malformed = 'MRV-VAL-010'

type Rules = Partial<ElementDefinition>
const specialCharacters = /[!#$%&()*+,:;=>?@^]/

export function faultOfText(value: string, rules: Rules): string {
  if (!value) return rules.mand === 'Y' ? missing : ''
  if (value.length > (rules.maxlen ?? Number.POSITIVE_INFINITY)) return tooLong
  if (value.length < (rules.minlen ?? 0)) return tooShort
  return faultOfSize(Number(value), rules) || faultOfForm(value, rules)
}

/** A value that is no number exceeds no limit. */
export function faultOfSize(number: number, { minval, maxval }: Rules): string {
  if (typeof minval === 'number' && number < minval) return tooShort
  return typeof maxval === 'number' && number > maxval ? tooLong : ''
}

export function faultOfPattern(value: string, { pattern }: Rules): string {
  if (!pattern || pattern === 'null') return ''
  try {
    return new RegExp(pattern.replaceAll('/', '')).test(value) ? '' : malformed
  } catch {
    return malformed
  }
}

function faultOfForm(value: string, rules: Rules): string {
  const refused = [
    rules.splchr === 'N' && specialCharacters,
    rules.casesensitive === 'UPPERCASE' && /[a-z]/,
    rules.casesensitive === 'LOWERCASE' && /[A-Z]/,
  ]
  return faultOfPattern(value, rules) || (refused.some((signs) => signs && signs.test(value)) ? malformed : '')
}
