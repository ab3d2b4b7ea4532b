import { isWeb } from '#core'
import { signingIn } from '../attempt/entry'

/** The bank wants a new password or MPIN first: its change leads back here. */
export function changeExpired(): void {
  const { app, util } = morvane
  app.storeContent('DEVICETYPE', isWeb() ? 'WEB' : 'MOBILE')
  app.storeContent('CP_USERID', signingIn().userId)
  app.storeContent('EXPIREDPASSWORD', 'true')
  ploader = true
  util.launchScreen('UIUX_ChangePasswordPrelogin')
}

/** Whoever changes a password next on this page may be another customer. */
export function forgetExpired(): void {
  for (const key of ['CP_USERID', 'EXPIREDPASSWORD'] as const) morvane.app.storeContent(key, '')
}
