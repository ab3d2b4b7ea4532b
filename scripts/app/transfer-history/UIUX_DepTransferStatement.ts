import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { composerAnswers } from '../shared/sharing/kit'
import { backToHub } from './exits'
import { HistoryResult } from './history-result'

let result: HistoryResult
function back(): void {
  if (morvane.app.retrieveContent('HISTORY_ASKED_AT') === 'transfer') backToHub()
  else morvane.util.launchScreen('UIUX_TransferHistory')
}

const app = screenOps(
  {
    load_UIUX_DepTransferStatement: (): void => void (result = new HistoryResult()),
    shareTransferHistory: (button: HTMLElement): void => result.offer(button),
    sendTransSMS: (): void => result.share('sms'),
    sendTransEmail: (): void => result.share('mail'),
    cancelShare: (): void => result.closeOffer(),
    ...composerAnswers,
    filterTransferHistoryMb: (): void => morvane.app.common_launchscreen('UIUX_TransferHistory'),
    backClickEvent: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type DepTransferStatementOps = typeof app
