/*
 * Runs the status page for requests that customers complete by themselves. Loading creates the
 * list and fetches it, and orvixCall fetches again into the same list, so the page must have
 * loaded first. After a fetch the listed requests are also handed to settleDoubts, with amount,
 * time and text to be compared.
 */
import { readBankTime, settleDoubts } from '#core'
import { screenOps } from '#morvane'
import { draftAmount } from '../shared/cases/earlier-requests'
import { backKey } from '../shared/controls/kit'
import { backToServices } from '../shared/service-menu/kit'
import { ownCodes } from './cases'
import { askProfile } from './look-ups'
import { StatusList } from './status-list'

/** The requests that customers complete by themselves. */
let list: StatusList

/** A draft that the customer sees listed is in doubt no more. */
async function fetchRequests(): Promise<void> {
  // A fetch may yield no rows at all; settleDoubts then gets an empty list instead of failing on
  // the map.
  const requests = (await list.fetch()) ?? []
  settleDoubts({
    screen: 'UIUX_DIYServiceReqStatus',
    lines: requests.map((request) => ({
      amount: draftAmount(request),
      booked: readBankTime(request.opnDt),
      text: request.description,
    })),
  })
}
const leave = (): void => backToServices('DIY_ServiceReqStatus', { toSearch: false })

const app = screenOps(
  {
    load_UIUX_DIYServiceReqStatus: (): void => {
      list = new StatusList(() => askProfile(ownCodes))
      void fetchRequests()
    },
    orvixCall: (): void => void fetchRequests(),
    closerequesttstatus_DIY: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type OwnStatusOps = typeof app
