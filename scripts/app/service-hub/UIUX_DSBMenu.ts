import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { serviceGroups } from '../shared/service-menu/kit'
import { backToHub, MenuRows } from './rows'

/** The menu of what the bank brings to the customer's door, or fetches there. */
const rows = new MenuRows(serviceGroups.doorstep)

const app = screenOps(
  { clickDSBList: (row: HTMLElement): void => void rows.choose(row), ...rows.launchers(), backPresssed: backToHub },
  { window: { backPressed: backKey(backToHub) } },
)
export type DoorstepMenuOps = typeof app
