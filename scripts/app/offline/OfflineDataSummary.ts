import { Alone, setShown, whileBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'

/** The store fills the list and does the work; the unit offers what fits the ticks, and tells how it went. */
const { data, offline, util } = morvane
const name = 'OfflineDataSummary'

const statuses = (): string[] => ((data.scrdata[name] ?? []) as { status: string }[]).map(({ status }) => status)
const offer = (button: string, isOffered: boolean): void =>
  void document.getElementById(button)?.toggleAttribute('disabled', !isOffered)

function showRows(): void {
  // A turned device opens the page again, without its rows.
  if (!data.scrdata[name]) return void offline.loadOfflineData()
  const all = statuses()
  setShown('offlineNone', all.length === 0)
  setShown('offlineRows', all.length > 0)
  offer('submitOffline', all.includes('FAILURE'))
  for (const [row, status] of all.entries())
    document.getElementById(`fgp_${name}_row_${row}`)?.classList.toggle('was-sent', status === 'SUCCESS')
}

function offerForTicked(): void {
  const ticked = statuses().filter((_, row) => data.isRowSelected(name, row))
  const only = ticked.length === 1 ? ticked[0] : undefined
  offer('resubmitOffline', only === 'FAILURE')
  offer('showOfflineRequest', only === 'FAILURE')
  offer('showOfflineResponse', only === 'SUCCESS')
  offer('deleteOffline', ticked.length > 0)
}

const tellWhatIsLeft = (): void => util.displayMessage('MRV-OFF-LEFT', () => void offline.loadOfflineData())

const alone = new Alone()
async function once(send: () => Promise<boolean>, afterwards?: () => unknown): Promise<void> {
  const hasGone = await alone.run(() => whileBusy(send))
  if (hasGone === undefined || data.scrid !== name) return
  if (hasGone) afterwards?.()
  else tellWhatIsLeft()
}

async function deleteTicked(): Promise<void> {
  const code = await offline.deleteOfflineData()
  if (code === 'MRV-OFF-004') util.displayMessage(code)
}

const app = screenOps(
  {
    OfflineDataSummary_Shown: showRows,
    offerForTicked,
    sendTicked: (): void => void once(offline.resubmitOfflineData),
    sendAllKept: (): void => void once(() => offline.submitTransactions({ pinterface: '*' }), offline.loadOfflineData),
    deleteTicked: (): void => void deleteTicked(),
  },
  { window: { backPressed: backKey(() => offline.leaveSummary()) } },
)
export type OfflineSummaryOps = typeof app
