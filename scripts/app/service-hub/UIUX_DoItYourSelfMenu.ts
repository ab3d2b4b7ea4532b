/*
 * Connects the menu of self-service requests, putting a check of its own between the tapped row
 * and the screen.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { mayRequest, type ServiceEntry, serviceGroups } from '../shared/service-menu/kit'
import { backToHub, MenuRows } from './rows'

/** The phone's menu of the requests that customers complete by themselves. */
function open(entry: ServiceEntry): void {
  // Applies to rows that waited for the accounts too, because `MenuRows` opens those through this
  // same function.
  if (mayRequest(entry)) morvane.app.common_launchscreen(entry.screen)
}
const rows = new MenuRows(serviceGroups.own, open)

const app = screenOps(
  {
    clickDoityourselfServices: (row: HTMLElement): void => void rows.choose(row),
    ...rows.launchers(),
    backPresssedDIYServices: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type SelfServiceMenuOps = typeof app
