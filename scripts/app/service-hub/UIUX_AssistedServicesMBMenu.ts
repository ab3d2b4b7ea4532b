import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { serviceGroups } from '../shared/service-menu/kit'
import { backToHub, MenuRows } from './rows'

/** The phone's menu of the requests that the bank's staff complete with the customer, in a video call. */
const rows = new MenuRows(serviceGroups.assisted)

const app = screenOps(
  {
    clickAssistedServices: (row: HTMLElement): void => void rows.choose(row),
    ...rows.launchers(),
    backPresssedAssisted: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type AssistedMenuOps = typeof app
