import { isWeb } from '#core'

/** What the customer signs in with: user id and password on the web, the phone itself and its MPIN on a phone. */
export function signingIn(): { readonly userId: string; readonly secret: string } {
  if (isWeb()) return { userId: typed('username'), secret: typed('password') }
  const userId = deviceUser()
  if (!typed('username')) write(userId, 'username')
  return { userId, secret: gmpin }
}

/** A phone customer is known by the phone. */
export const deviceUser = (): string => (isIOS ? morvane.plugin.hashKey1() : morvane.plugin.deviceId())

const field = (id: string): HTMLInputElement | null => document.querySelector(`input[id="${id}"]`)
export const typed = (id: string): string => field(id)?.value ?? ''
function write(value: string, ...ids: readonly string[]): void {
  for (const id of ids) Object.assign(field(id) ?? {}, { value })
}
/** Leads to the first field on the web that is to be filled in again. */
export const leadToEmpty = (): void =>
  ['username', 'password', 'captcha_input_text']
    .map(field)
    .find((one) => one?.value === '')
    ?.focus()
export const empty = (...ids: readonly string[]): void => write('', ...ids)
