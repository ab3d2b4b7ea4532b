import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { openService, serviceGroups } from '../shared/service-menu/kit'
import { backToHub } from './rows'

/** The phone's menu of what microfinance customers can ask for. */
const app = screenOps(
  {
    clickMFIServicesMenu: (number: string): void => openService(serviceGroups.microfinance, number),
    backPresssed: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type MicrofinanceMenuOps = typeof app
