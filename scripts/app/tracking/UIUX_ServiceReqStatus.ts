import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToServices } from '../shared/service-menu/kit'
import { askCases } from './look-ups'
import { getout, StatusList } from './status-list'

/** The customer's cases. The other two status pages list this script too; they have a back key of their own. */
let list: StatusList
const isOwnPage = morvane.data.scrid === 'UIUX_ServiceReqStatus'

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
  { window: isOwnPage ? { backPressed: backKey(close) } : {} },
)
export type RequestStatusOps = typeof app
