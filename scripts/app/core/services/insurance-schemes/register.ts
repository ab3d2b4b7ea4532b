import './contract'
import { closePanel, provide } from '#morvane'
import { dropWaitingCall, onceAccountsAreIn } from '../../session/login-chain/kit'
import type { Scheme } from './contract'
import { openScreen } from '../../page/open-screen'

globalThis.ApplicationId = ''

/** The screen's gate needs the customer's number and age: without them this waits, and the call comes back to it. */
const enter = (scheme: Scheme, call: string) => (): void => {
  if (!gCustomerContextFlag) return onceAccountsAreIn(call)
  dropWaitingCall()
  openScreen(`UIUX_${scheme}Insurance`)
}

provide(morvane.app, {
  pmjjbyInsurance: enter('PMJJBY', 'morvane.app.pmjjbyInsurance()'),
  pmsbyInsurance: enter('PMSBY', 'morvane.app.pmsbyInsurance()'),
  pmsbyDownload: () => {
    PMSBYDOWNFLAG = true
    PMSBYObj.ApplicationId = ApplicationId
    ApplicationId = ''
    if (lmobile) morvane.util.launchScreen('UIUX_PMSBYInsurance')
    else morvane.util.launchSubScreen('UIUX_PMSBYInsurance', 'subLaunchDiv_col_col_div')
  },
  pmsbyAlertOkay: () => closePanel('pmsbyAlert_main_div'),
})
