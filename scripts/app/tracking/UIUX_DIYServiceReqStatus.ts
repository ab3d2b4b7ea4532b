import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToServices } from '../shared/service-menu/kit'
import { ownCodes } from './cases'
import { askProfile } from './look-ups'
import { StatusList } from './status-list'

/** The requests that customers complete by themselves. */
let list: StatusList
const leave = (): void => backToServices('DIY_ServiceReqStatus', { toSearch: false })

const app = screenOps(
  {
    load_UIUX_DIYServiceReqStatus: (): void => {
      list = new StatusList(() => askProfile(ownCodes))
      void list.fetch()
    },
    orvixCall: (): void => void list.fetch(),
    closerequesttstatus_DIY: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type OwnStatusOps = typeof app
