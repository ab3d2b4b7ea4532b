import { readPass } from './pass'

/** What may be seen of a request: everything but its secrets, known by their names or as a sealed password or MPIN. */
const secretName = /(pin|otp|password|pwd|tkn|cvv|answer)\d?$|pi?n_?bl(o?c)?k|^expDt$|base64/i

export function masked(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => masked(item, name))
  if (typeof value === 'object' && value !== null)
    return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, masked(part, key)]))
  const isSecret =
    value !== '' &&
    value !== null &&
    (secretName.test(name) || (typeof value === 'string' && readPass(value) !== undefined))
  return isSecret ? '***' : value
}
