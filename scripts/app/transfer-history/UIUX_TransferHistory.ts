import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { composerAnswers } from '../shared/sharing/kit'
import { backToHub } from './exits'
import { HistorySearch } from './history-search'

let history: HistorySearch

const app = screenOps(
  {
    load_UIUX_TransferHistory: (): void => void (history = new HistorySearch()),
    UIUX_TransferHistory_Shown: (): void => history.seek(),
    populateacclist: (): void => history.form.account.open(),
    clickAccList: (row: Element): void => history.takeAccount(row),
    populatebenflist: (): void => history.payee.open(),
    clickbenfList: (row: Element): void => history.takePayee(row),
    fetchPayeesAgain: (): void => void history.fetchPayees(),
    satdateCheck: (): void => history.changed(),
    apsrdateCheck: (): void => history.changed(),
    filterTransferHistory: (): void => void history.search(),
    sendTransSMS: (button: HTMLElement): void => history.share('sms', button),
    sendTransEmail: (button: HTMLElement): void => history.share('mail', button),
    ...composerAnswers,
    backClickEvent: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type TransferHistoryOps = typeof app
