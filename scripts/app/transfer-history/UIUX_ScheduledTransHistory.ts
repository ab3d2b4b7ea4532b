import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { leaveForTransfers } from '../shared/transfers/kit'
import { ScheduledSearch } from './scheduled-search'

let scheduled: ScheduledSearch
const back = (): void => leaveForTransfers('')

const app = screenOps(
  {
    load_UIUX_ScheduledTransHistory: (): void => void (scheduled = new ScheduledSearch()),
    populateacclist: (): void => scheduled.form.account.open(),
    clickAccList: (row: Element): void => scheduled.take(scheduled.form.account, row),
    populatebenflist: (): void => scheduled.type.open(),
    clickbenfList: (row: Element): void => scheduled.take(scheduled.type, row),
    satdateCheck: (): void => scheduled.changed(),
    apsrdateCheck: (): void => scheduled.changed(),
    filterTransferHistory: (): void => void scheduled.viewTransferScheduledHistory(),
    closeSchedTransferHistory: back,
    backClickEvent: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type ScheduledTransHistoryOps = typeof app
