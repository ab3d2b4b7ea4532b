/** What a typed value must look like. No field is touched here. */

export const isEmptyText = (value: unknown): boolean =>
  value === undefined || value === null || ['', 'null', 'NULL'].includes(String(value))

export const startsWithPan = (value: string): boolean => /^[a-z]{3}[cphfatbljg][a-z]\d{4}[a-z]/i.test(value)
export const holdsEmail = (value: string): boolean => /[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,3}/i.test(value)

/** Words joined by single signs; the last part has two characters or more. */
export const isPlainEmail = (value: string): boolean => /^\w+([.+-]\w+)*@\w+([.-]\w+)*\.\w{2,}$/.test(value)

const word = String.raw`[^<>()[\]\\.,;:\s@"]+`
const email = new RegExp(
  String.raw`^(?:${word}(?:\.${word})*|"[^"]+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$`,
  'i',
)
export const isEmail = (value: string): boolean => email.test(value)

export const isPlainNumber = (value: string): boolean => /^[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?$/i.test(value)

const permutation = [1, 5, 7, 6, 2, 8, 3, 0, 9, 4]
const permuted = (digit: number, times: number): number => (times ? permuted(permutation[digit]!, times - 1) : digit)
/** Multiplication in the symmetry group of the pentagon: 0 to 4 are its turns, 5 to 9 its reflections. */
function product(left: number, right: number): number {
  const turn = (left < 5 ? left + right : left - right + 10) % 5
  return left < 5 === right < 5 ? turn : turn + 5
}
/** The Verhoeff check of Aadhaar numbers: it finds every wrong digit and every swap of two neighbours. */
export function passesVerhoeff(value: string): boolean {
  const digits = value.replace(/\D/g, '').split('').reverse().map(Number)
  return digits.reduce((check, digit, at) => product(check, permuted(digit, at % 8)), 0) === 0
}
export const isAadhaar = (value: string): boolean => /^\d{12}/.test(value) && passesVerhoeff(value)

export const hasFourEqualDigits = (pin: string): boolean => /(\d)\1{3}/.test(pin)
export const isRunOfDigits = (pin: string): boolean => '0123456789'.includes(pin) || '9876543210'.includes(pin)
