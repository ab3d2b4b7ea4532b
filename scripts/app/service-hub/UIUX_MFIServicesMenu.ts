import { screenOps } from '#morvane'
import { openService, serviceGroups } from '../shared/service-menu/kit'
import { backKeyOf, backToHub } from './rows'

/** The phone's menu of what microfinance customers can ask for. */
const app = screenOps(
  {
    clickMFIServicesMenu: (number: string): void => openService(serviceGroups.microfinance, number),
    backPresssed: backToHub,
  },
  backKeyOf(backToHub),
)
export type MicrofinanceMenuOps = typeof app
