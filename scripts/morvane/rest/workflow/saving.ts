/*
 * Sends the current stage with its screen data to the bank and answers the status that comes back.
 * `persistWFStage` and `updateWFStage` gather the same stage fields and the stored reference, but
 * address different services and name some fields differently. Both end in `statusOf`, which drops
 * the reference after a success.
 */
import { askService, userId } from './service'
import { isLastStage } from './stages'

const interfaceId = 'morvaneWorkflowPersist'
interface Saved {
  readonly status?: string
}

function stageFields(action: string): object {
  const { plugin, wf } = morvane
  return {
    workflowId: wf.getCurrWorkflowID(),
    stageId: wf.getCurrStageID(),
    screenId: wf.getCurrScreenID(),
    seqNo: String(wf.getCurrSeqNo()),
    action,
    nextStageId: wf.getNextStageID(action),
    userId: userId(),
    interfaceId,
    appId: plugin.appId(),
  }
}

const screenData = (): string => JSON.stringify(morvane.data.buildData())
/**
 * A stored text that is exactly "undefined" counts as no reference.
 */
const reference = (): string => morvane.plugin.retrieve('wfTxnRef')?.replace(/^undefined$/, '') ?? ''

/** After a failure the reference stays: without it, another try would begin a new transaction. */
function statusOf({ status = 'failure' }: Saved = {}): string {
  if (status === 'success') morvane.plugin.store('wfTxnRef', '')
  return status
}

export async function persistWFStage(action: string): Promise<string> {
  // The screen is read back first, so the app's hook behind `getNextStageID` already finds the
  // typed values in the screen data.
  const data = screenData()
  const fields = { ...stageFields(action), wfTxnRef: reference(), screenData: data }
  return statusOf(await askService<Saved>({ interfaceId, screenId: morvane.wf.currScreenID }, fields))
}

export async function updateWFStage(action: string): Promise<string> {
  const { workflowArray, currWorkflowID, currScreenID, currSeqNo } = morvane.wf
  const data = screenData()
  const fields = {
    lastStage: isLastStage(workflowArray[currWorkflowID] ?? {}, Number(currSeqNo)) ? 'Y' : 'N',
    ...stageFields(action),
    txnRefNum: reference(),
    version: String(currSeqNo),
    screenData: data,
  }
  // The request still travels under `interfaceId`; only the header names `updateTaskRepair`, and
  // the body's nodes become `morvaneUpdateTaskRequest` and `morvaneUpdateTaskResponse`.
  const service = { interfaceId, screenId: currScreenID, servedBy: 'updateTaskRepair', node: 'morvaneUpdateTask' }
  return statusOf(await askService<Saved>(service, fields))
}
