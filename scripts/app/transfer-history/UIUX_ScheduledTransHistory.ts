import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToHub } from './exits'
import { ScheduledSearch } from './scheduled-search'

let scheduled: ScheduledSearch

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
    closeSchedTransferHistory: backToHub,
    backClickEvent: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type ScheduledTransHistoryOps = typeof app
