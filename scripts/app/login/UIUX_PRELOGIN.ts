import { screenOps } from '#morvane'
import { tellSignOut } from './arrival/opening'
import { open, visitorOps } from './arrival/visitor-ops'

const app = screenOps({
  load_UIUX_PRELOGIN: (): void => {
    morvane.app.simbinding()
    tellSignOut()
    // Most go on to the sign-in: it arrives while they read.
    setTimeout(() => void loader.fetchAhead('UIUX_LOGIN'))
  },
  existCustomerClick: (): void => morvane.util.launchScreen('UIUX_LOGIN', 1),
  newCustomerClick: open('UIUX_PLIMSYPRELOGIN'),
  ...visitorOps,
})
export type PreloginOps = typeof app
