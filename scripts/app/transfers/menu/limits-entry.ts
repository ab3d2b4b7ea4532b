import { say, whileBusy } from '#core'
import { askLimitAccounts } from '../../shared/limits/kit'

/** Opens the transfer limits, for customers who have an account with limits of its own. */
export async function openLimits(): Promise<void> {
  if (!morvane.app.access_restriction_minoraccnt('UIUX_ManageLimit')) return
  const accounts = await whileBusy(askLimitAccounts)
  if ('reason' in accounts) return void say('BA_COM_ERROR', accounts.reason)
  if (!accounts.length) return void say('ALTLPOPMSG_ID_01')
  if (lmobile) return morvane.app.common_launchscreen('UIUX_ManageLimit')
  launchflag = false
  morvane.app.storeContent('profileNO', '5')
  morvane.app.customScreenLaunch('ProfileSettings', 'Front', 'UIUX_ProfileSettingsMain')
}
