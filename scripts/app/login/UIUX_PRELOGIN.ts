import { screenOps } from '#morvane'

const app = screenOps({
  existingCustomer: () => morvane.util.launchScreen('UIUX_LOGIN', 1),
})
export type PreloginOps = typeof app
