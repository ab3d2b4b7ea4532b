import { isWeb } from '#core'

/** What the customer signs in with: user id, password and captcha on the web, the phone and its MPIN on a phone. */
/** The phone's landing stands before the accounts are in; the wide one, on the web and on tablets, needs them first. */
export const landsAtOnce = (): boolean => morvane.util.getLayout('UIUX_DashboardLanding') !== 'IB'

/** A phone customer is known by the phone. */
export const deviceUser = (): string => (isIOS ? morvane.plugin.hashKey1() : morvane.plugin.deviceId())

const field = (id: string): HTMLInputElement | null => document.querySelector(`input[id="${id}"]`)
export const typed = (id: string): string => field(id)?.value ?? ''
function write(value: string, ...ids: readonly string[]): void {
  for (const id of ids) Object.assign(field(id) ?? {}, { value })
}
export const empty = (...ids: readonly string[]): void => write('', ...ids)

export function signingIn(): { readonly userId: string; readonly secret: string } {
  if (isWeb()) return { userId: typed('username'), secret: typed('password') }
  const userId = deviceUser()
  if (!typed('username')) write(userId, 'username')
  return { userId, secret: gmpin }
}
