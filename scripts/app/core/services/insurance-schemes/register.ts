import './contract'
import { closePanel, provide } from '#morvane'
import type { Scheme } from './contract'
import { enterScheme } from './gate'

globalThis.ApplicationId = ''

/** The gate needs the customer's number and age: without them it waits, and the given call comes back to it. */
const gateOf = (scheme: Scheme, call: string) => (): void => {
  triggeredfunction = gCustomerContextFlag ? '' : call
  if (gCustomerContextFlag) void enterScheme(scheme)
  else morvane.app.fetchaccount()
}

provide(morvane.app, {
  pmjjbyInsurance: gateOf('PMJJBY', 'morvane.app.pmjjbyInsurance()'),
  pmsbyInsurance: gateOf('PMSBY', 'morvane.app.pmsbyInsurance()'),
  pmsbyDownload: () => {
    PMSBYDOWNFLAG = true
    PMSBYObj.ApplicationId = ApplicationId
    ApplicationId = ''
    if (lmobile) morvane.util.launchScreen('UIUX_PMSBYInsurance')
    else morvane.util.launchSubScreen('UIUX_PMSBYInsurance', 'subLaunchDiv_col_col_div')
  },
  pmsbyAlertOkay: () => closePanel('pmsbyAlert_main_div'),
})
