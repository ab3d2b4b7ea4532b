import { literal, setText } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import type { ScheduledQuestion } from './contract'
import { byDay, scheduledLines } from './lines'
import { ScheduledList } from './scheduled-list'

const goBacktoSchedHistory = (): void => morvane.util.launchScreen('UIUX_ScheduledTransHistory')

function paintSearchSchedulerData(question: Partial<ScheduledQuestion>): void {
  for (const [name, value] of Object.entries(question)) setText(`SearchHistoryDtls__${name}`, value)
}

/** The phone's list of what the last search for scheduled transfers found. */
function showResult(): void {
  const { SearchHistoryDtls = {}, presp = {} } = morvane.app.retrieveContent('schedulerHisData') || {}
  paintSearchSchedulerData(SearchHistoryDtls)
  const none = literal('LIT_NO_REASON_YET')
  const lines = scheduledLines(presp).map((line) => (line.state === 'pending' ? { ...line, txnRsn: none } : line))
  new ScheduledList().show(byDay(lines, ({ txnInidate }) => txnInidate))
}

const app = screenOps(
  {
    load_UIUX_ScheduledTransHisMob: showResult,
    filterTransferStatement: (): void => morvane.app.common_launchscreen('UIUX_ScheduledTransHistory'),
    backClickEvent: goBacktoSchedHistory,
  },
  { window: { backPressed: backKey(goBacktoSchedHistory) } },
)
export type ScheduledTransHisMobOps = typeof app
