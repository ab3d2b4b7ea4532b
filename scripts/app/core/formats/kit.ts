/** Indian digit grouping: the last three digits, then pairs. The text is a plain decimal number. */
export function groupDigits(plain: string): string {
  const [, sign = '', whole = '', decimals = ''] = /^(-?)(\d*)(\.\d*)?$/.exec(plain) ?? []
  return `${sign}${whole.replace(/\B(?=(?:\d{2})*\d{3}$)/g, ',')}${decimals}`
}
