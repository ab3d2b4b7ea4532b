import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToStart } from '../shared/menus/way-back'
import { ApplicationStatus } from './status'

let status: ApplicationStatus

const app = screenOps(
  {
    load_UIUX_AppStatus: (): void => {
      status = new ApplicationStatus()
      // The phone comes here before its sign-in page has asked how the bank writes days.
      morvane.app.getPreloginAppContext()
    },
    launchListOfAS: (): void => void status.search(),
    launchSRDet: (row: HTMLElement): void => status.choose(row),
    backclickfunc: backToStart,
  },
  { window: { backPressed: backKey(backToStart) } },
)
export type AppStatusOps = typeof app
