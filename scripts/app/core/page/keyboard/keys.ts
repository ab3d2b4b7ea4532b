/** The signs of the keys. They stand in markup, so those that mean something there are written as its escapes. */
export const letters = 'qwertyuiopasdfghjklzxcvbnm'.split('')
export const digits = '7894561230'.split('')
export const symbols = '~!@#$^&*()-\'_={}|:<>?[]./,%+;`"\\'
  .split('')
  .map((sign) => ({ '<': '&lt;', '>': '&gt;' })[sign] ?? sign)

export const escaped = (sign: string): string => (sign === '&' ? '&amp;' : sign)

/** Draws entries one after another; the first and the last of those left come up half as often as the others. */
export function shuffled<Entry>(count: number, list: readonly Entry[]): Entry[] | false {
  if (count > list.length) return false
  const left = [...list]
  return Array.from({ length: count }, () => left.splice(Math.round((left.length - 1) * Math.random()), 1)[0]!)
}

/** The password after a key; a longer one than the bank takes stays as it was. */
const longestPassword = 32
export const typed = (password: string, sign: string): string =>
  password.length < longestPassword ? password + sign : password
