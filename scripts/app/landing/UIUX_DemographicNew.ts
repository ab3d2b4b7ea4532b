import { ownLanding, releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { contactDetailsOps, showDetails } from './owner/contact-details'

/** Who turns back is asked again at the next sign-in, not by the home that they return to. */
function leaveDemographic(): void {
  gProfileFirst = false
  gDemoRedirectFun = ''
  morvane.app.common_launchscreen(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_DemographicNew: (): void => {
      showDetails()
      releaseBusy()
    },
    ...contactDetailsOps,
    leaveDemographic,
  },
  { window: { backPressed: backKey(leaveDemographic) } },
)
export type DemographicOps = typeof app
