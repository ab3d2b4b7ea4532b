/** A number as the digits it was written with: money passes through no floating point. */
export interface Decimal {
  readonly negative: boolean
  readonly whole: string
  /** Without closing zeros. */
  readonly fraction: string
}
const leadingNumber = /^\s*([+-]?)(\d*)\.?(\d*)(?:e([+-]?\d+))?/i

/** Reads the number that a value begins with; undefined when there is none. */
export function decimalOf(value: unknown): Decimal | undefined {
  const [, sign, before = '', after = '', exponent = '0'] = leadingNumber.exec(String(value)) ?? []
  if (!before && !after) return undefined
  const point = before.length + Number(exponent)
  const digits = `${'0'.repeat(Math.max(0, -point))}${before}${after}`.padEnd(point, '0')
  const whole = digits.slice(0, Math.max(0, point)).replace(/^0+/, '') || '0'
  const fraction = digits.slice(Math.max(0, point)).replace(/0+$/, '')
  return { negative: sign === '-' && /[1-9]/.test(digits), whole, fraction }
}

export const plainText = ({ whole, fraction }: Decimal): string => (fraction ? `${whole}.${fraction}` : whole)
