import { quietly, setShown } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { partOf } from '../shared/controls/parts'
import { backToServices } from '../shared/service-menu/kit'
import { askCallHours, callableCases, callOps, VideoCall } from '../shared/video-call/kit'
import { callSteps } from '../shared/video-call/places'
import { assistedCodes, type CaseRow } from './cases'
import { askProfile } from './look-ups'
import { StatusList } from './status-list'

/** The requests that an officer completes. On the web a request whose ticket is open offers the call. */
let list: StatusList
let call: VideoCall | undefined
const listStep = 'BCC_HistoryRow_main_div'

const toServices = (): void => backToServices('AssistedServiceReqStatus', { toSearch: false })
function leave(): void {
  if (call) void call.leave(toServices)
  else toServices()
}

function show(step: string): void {
  for (const id of [listStep, ...Object.values(callSteps)]) setShown(id, id === step)
}

function opened(): void {
  list = new StatusList(() => askProfile(assistedCodes))
  call = lmobile ? undefined : new VideoCall(show, listStep)
  void fetchList()
}

async function fetchList(): Promise<void> {
  const shown = list
  const rows = await shown.fetch()
  if (rows && !lmobile) await callsrstatus(shown, rows)
}

/** Asked once the rows are painted, so that the answer finds them. */
async function callsrstatus(shown: StatusList, rows: readonly CaseRow[]): Promise<void> {
  // A link that is pressed at once must find the hours known.
  const [callable] = await Promise.all([quietly(() => callableCases(rows.map(({ id }) => id))), askCallHours()])
  for (const line of shown.lines)
    partOf(line, '.iframecallbtn').classList.toggle('dispnone', !callable.includes(partOf(line, '.srID').textContent))
}

const app = screenOps(
  {
    load_UIUX_AssistedServiceReqStatus: opened,
    orvixCall: (): void => void fetchList(),
    ...callOps(() => call!),
    closerequesttstatus_DIY: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type AssistedStatusOps = typeof app
