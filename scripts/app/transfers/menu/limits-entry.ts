import { holdsLimits } from '../../shared/limits/kit'

/** Opens the transfer limits, for customers who have an account with such limits. The site has them in the profile. */
export async function openLimits(): Promise<void> {
  if (lmobile) return morvane.app.common_launchscreen('UIUX_ManageLimit')
  if (!morvane.app.access_restriction_minoraccnt('UIUX_ManageLimit') || !(await holdsLimits())) return
  launchflag = false
  morvane.app.storeContent('profileNO', '5')
  morvane.app.customScreenLaunch('ProfileSettings', 'Front', 'UIUX_ProfileSettingsMain')
}
