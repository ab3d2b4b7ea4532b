/*
 * Hands the current application to the accident insurance through `PMSBYObj`, copying
 * `ApplicationId` before emptying it, and then opens the screen.
 */
import './contract'
import { closePanel, provide } from '#morvane'

globalThis.ApplicationId = ''

provide(morvane.app, {
  pmsbyDownload: () => {
    PMSBYDOWNFLAG = true
    PMSBYObj.ApplicationId = ApplicationId
    ApplicationId = ''
    if (lmobile) morvane.util.launchScreen('UIUX_PMSBYInsurance')
    else morvane.util.launchSubScreen('UIUX_PMSBYInsurance', 'subLaunchDiv_col_col_div')
  },
  pmsbyAlertOkay: () => closePanel('pmsbyAlert_main_div'),
})
