/** Money is whole paise inside, read and written once at the edge. */
export type Paise = number

interface Decimal {
  readonly sign: '' | '-'
  readonly whole: string
  readonly decimals: string
}

/** Plain digits, or groups of which the last has three: in 1,50 the comma groups nothing. */
const amountText = /^\s*(-?)(\d*|\d{1,3}(?:,\d{2,3})*,\d{3})(?:\.(\d*))?\s*$/

/** The digits of an amount, grouped or not. Anything else is no amount. */
function readDecimal(text: string): Decimal | undefined {
  const [, sign, grouped = '', decimals = ''] = amountText.exec(text) ?? []
  const whole = grouped.replaceAll(',', '')
  if (!whole && !decimals) return undefined
  return { sign: sign === '-' ? '-' : '', whole: whole.replace(/^0+(?=\d)/, '') || '0', decimals }
}

/** Where the digits of Devanagari, Tamil and Kannada begin. */
const zeros = [0x966, 0xbe6, 0xce6]
/** Digits of the Indian scripts count as their values. */
export const plainDigits = (text: string): string =>
  text.replace(/[०-९௦-௯೦-೯]/g, (digit) => {
    const code = digit.charCodeAt(0)
    return String(code - zeros.findLast((zero) => zero <= code)!)
  })

/**
 * What the customer typed or pasted. Spaces, grouping, a currency sign and the "/-" or "only" of a cheque may go with
 * it; a sign, a third decimal or anything else makes it no amount, never another one.
 */
function readTyped(typed: string): Decimal | undefined {
  const bare = plainDigits(typed)
    .trim()
    .replace(/\s*only\.?$/i, '')
    .replace(/\s*\/[-=]$/, '')
    .replace(/^(₹|Rs\.?|INR)\s*|\s*(₹|Rs\.?|INR)$/i, '')
  const amount = readDecimal(bare.replace(/\s*,\s*|\s+/g, ','))
  return amount && !amount.sign && amount.decimals.length <= 2 ? amount : undefined
}

const twoDecimals = (decimals: string): string => decimals.slice(0, 2).padEnd(2, '0')

/** The paise of an amount that the bank sent; further decimals are cut. */
export const readPaise = (value: string | number | null | undefined): Paise | undefined =>
  paiseOf(readDecimal(String(value ?? '')))

/** The paise of what the customer typed, if that is a plain amount. */
export const typedPaise = (typed: string): Paise | undefined => paiseOf(readTyped(typed))

function paiseOf(amount: Decimal | undefined): Paise | undefined {
  if (!amount) return undefined
  const paise = Number(amount.whole + twoDecimals(amount.decimals))
  if (!Number.isSafeInteger(paise)) return undefined
  return amount.sign && paise ? -paise : paise
}

/** As the customer reads it: 2,50,000.00 */
export const formatPaise = (paise: Paise): string => groupDigits(plainPaise(paise))

/** As the bank takes it: 250000.00 */
export function plainPaise(paise: Paise): string {
  const digits = String(Math.abs(paise)).padStart(3, '0')
  return `${paise < 0 ? '-' : ''}${digits.slice(0, -2)}.${digits.slice(-2)}`
}

/** Indian digit grouping: the last three digits, then pairs. The text is a plain decimal number. */
function groupDigits(plain: string): string {
  const [, sign = '', whole = '', decimals = ''] = /^(-?)(\d*)(\.\d*)?$/.exec(plain) ?? []
  return `${sign}${whole.replace(/\B(?=(?:\d{2})*\d{3}$)/g, ',')}${decimals}`
}

/**
 * A number of the bank, grouped, with the decimals that it has, two at least. Whatever is no plain number gives 0.00.
 */
export function groupedAsGiven(value: string | number | null | undefined): string {
  const text = String(value ?? '')
  const amount = text.includes(',') ? undefined : readDecimal(text)
  if (!amount || !Number(text)) return '0.00'
  return groupDigits(`${amount.sign}${amount.whole}.${amount.decimals.padEnd(2, '0')}`)
}

/** What an amount field shows once the customer has left it: nothing in place of what is no amount. */
export function shownAmount(typed: string): string {
  const amount = readTyped(typed)
  return amount ? groupDigits(`${amount.whole}.${twoDecimals(amount.decimals)}`) : ''
}

/** What the customer edits on returning to it: 2,00,000.50 becomes 200000.5 */
export function editedAmount(shown: string): string {
  const amount = readTyped(shown)
  if (!amount) return ''
  const decimals = amount.decimals.replace(/0+$/, '')
  return `${amount.whole}${decimals && `.${decimals}`}`
}
