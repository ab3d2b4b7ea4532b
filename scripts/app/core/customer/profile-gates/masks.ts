/** 919812345678 reads 9198XXXXXX78. */
export const maskedMobile = (mobile: string): string =>
  mobile.length <= 6 ? mobile : `${mobile.slice(0, 4)}${'X'.repeat(mobile.length - 6)}${mobile.slice(-2)}`

/** Half of the name before the at sign stays; nothing for a customer without an address. */
export function maskedMail(mail: string): string {
  if (!mail || mail === 'null') return ''
  const [name = '', domain = ''] = mail.split('@')
  const shown = Math.floor(name.length / 2)
  return `${name.slice(0, shown)}${'X'.repeat(name.length - shown)}@${domain}`
}
