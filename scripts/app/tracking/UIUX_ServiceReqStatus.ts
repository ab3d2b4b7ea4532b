import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToServices } from '../shared/service-menu/kit'
import { askCases } from './look-ups'
import { getout, StatusList } from './status-list'

/** The customer's cases. The other two status pages list this script too, for its ways out. */
let list: StatusList

function opened(): void {
  list = new StatusList(askCases)
  void list.fetch()
}
const close = (): void => backToServices('ServiceReqStatus', { toSearch: false })

const app = screenOps(
  {
    load_UIUX_ServiceReqStatus: opened,
    UIUX_ServiceReqStatus: (): void => void list.fetch(),
    closerequesttstatus: close,
    cancelUIUX_ServiceReqStatus: close,
    getout,
  },
  { window: { backPressed: backKey(close) } },
)
export type RequestStatusOps = typeof app
