/*
 * Takes the user into a workflow stage and hands the stage's screen its saved data. The launch
 * functions get that data from a dashboard row or from the service and meet in `open`, which
 * records the current stage, puts the data in the plugin's store and launches the screen. That
 * screen then calls `loadWorkflowData` to fetch and show it.
 */
import { guard } from '#morvane'
import { tickedRows } from '../dialogs/elements'
import { askService, userId } from './service'

/** The ways into a stage. Nothing changes until its data is there and its screen is known. */
interface Opening {
  readonly workflowId: string
  readonly stageId: string
  /** Of the transaction that is resumed; a new one has none. */
  readonly reference: string
  readonly saved: unknown
  /** Where the bank names another stage's screen. */
  readonly shownStage?: string | undefined
}

/**
 * Text is taken to be JSON already and passes unchanged; null or undefined becomes "{}", which can
 * still be parsed later.
 */
const jsonText = (data: unknown): string => (typeof data === 'string' ? data : JSON.stringify(data ?? {}))

function open({ workflowId, stageId, reference, saved, shownStage = stageId }: Opening): void {
  const { plugin, util, wf } = morvane
  const screen = wf.getScreenID(workflowId, shownStage)
  if (!screen) return util.displayMessage('E-001')
  // The requested stage is recorded with its own screen, even when `shownStage` puts another one
  // on display. The flag, reference and data below must be stored before the launch, because the
  // opened screen reads them.
  wf.setCurrWorkflowDetails(workflowId, stageId, wf.getScreenID(workflowId, stageId), wf.getSeqNo(workflowId, stageId))
  plugin.store('workflow', 'Y')
  plugin.store('wfTxnRef', reference)
  plugin.store('screenResponse', jsonText(saved))
  util.launch(screen as ScreenId)
}

export async function queryWFDetails(): Promise<boolean> {
  const { data, plugin } = morvane
  const interfaceId = 'morvaneWorkflowQueryDb'
  const items = await askService(
    { interfaceId, screenId: data.scrid, hasEndings: true },
    { userId: userId(), interfaceId, appId: plugin.appId() },
  )
  if (items) plugin.store('queryResponse', jsonText(items))
  return Boolean(items)
}

export function launchDashboardWF(): void {
  // Of several ticked rows the last one counts.
  const row = tickedRows('fgp_container_table_1_table').at(-1)
  if (!row) return
  const text = (cell: number): string => row.cells[cell]?.querySelector('p')?.textContent ?? ''
  // The cell numbers count from 0 and follow the dashboard's column order; cell 6 holds the stage
  // to open, not the current one.
  open({ reference: text(1), workflowId: text(2), stageId: text(6), saved: text(11) })
}

/**
 * The sixth argument, the next stage, is both asked for and opened; the current stage's id goes
 * unused.
 */
export const launchDashboardWFStage: MorvaneWorkflow['launchDashboardWFStage'] = async (
  wfTxnRef,
  workflowId,
  _stageId,
  screenId,
  seqNo,
  stageId,
  user,
) => {
  const visit = loader.launchid
  const appId = morvane.plugin.appId()
  const saved = await askService(
    { interfaceId: 'morvaneWorkflowDashboardQuery', screenId },
    { wfTxnRef, workflowId, stageId, screenId, seqNo, userId: user, interfaceId: 'morvaneWorkflowPersist', appId },
  )
  // An answer that comes after the launch id has changed is dropped, so it cannot pull the user
  // away from a newer screen.
  if (saved && visit === loader.launchid) open({ workflowId, stageId, reference: wfTxnRef, saved })
}

export async function launchWFStage(workflowId: string, stageId: string): Promise<void> {
  const { plugin, wf } = morvane
  const visit = loader.launchid
  const interfaceId = 'morvaneWorkflowQuery'
  const screenId = wf.getScreenID(workflowId, stageId)
  const seqNo = String(wf.getSeqNo(workflowId, stageId))
  const stage = await askService<{ screenData?: unknown; nextStageId?: string }>(
    { interfaceId, screenId, hasEndings: true },
    { workflowId, stageId, screenId, seqNo, userId: userId(), interfaceId, appId: plugin.appId() },
  )
  // The empty reference makes the first save of this stage begin a new transaction.
  if (stage && visit === loader.launchid)
    open({ workflowId, stageId, reference: '', saved: stage.screenData, shownStage: stage.nextStageId })
}

export function loadWorkflowData(): void {
  const { plugin, server } = morvane
  if (plugin.retrieve('workflow') !== 'Y') return
  // The flag is lowered before the data is shown, so the data is used once and a later screen that
  // calls this does not receive it again.
  plugin.store('workflow', 'N')
  guard('Data of the stage', () => {
    server.storeResponse(JSON.parse(plugin.retrieve('screenResponse') ?? '{}') as Record<string, unknown>)
    server.loadResponse()
  })
}
