/*
 * Assembles `morvane.wf` from the stage index, the details of the current stage, and the
 * operations that launch and save stages. Reading `workflowArray` loads the index on demand and
 * keeps it until `buildWFArray` drops it. Lookups and setters reach a stage through `entryOf`, by
 * its number, screen or id.
 */
import './contract'
import { callHook, guard, provide } from '#morvane'
import { launchDashboardWF, launchDashboardWFStage, launchWFStage, loadWorkflowData, queryWFDetails } from './opening'
import { persistWFStage, updateWFStage } from './saving'
import { type Entry, indexOf, stageAfter, type WorkflowFile, type WorkflowIndex } from './stages'

const { data, plugin, util, wf } = morvane
let index: WorkflowIndex | undefined

/** A file that did not come is asked for again at the next use. */
function readIndex(): WorkflowIndex | undefined {
  const isWeb = plugin.retrieve('PLUGIN.OS') === 'WEBCONTAINER'
  const folder = isWeb ? `apps/${plugin.appId()}/app/screens/appconfig` : data.projdefpath
  const text = util.getFile(`${folder}/Workflow.json`)
  return text ? guard('Workflow index', () => indexOf(JSON.parse(text) as WorkflowFile)) : undefined
}
// Without an index callers get an empty object, so lookups answer "" instead of throwing. That
// fallback is not kept in `index`.
Object.defineProperty(wf, 'workflowArray', { get: () => (index ??= readIndex()) ?? {} })

/**
 * For an unknown workflow or key this is a throwaway object, so a setter that is given one changes
 * nothing in the index.
 */
const entryOf = (workflowId: string, key: string | number): Entry => wf.workflowArray[workflowId]?.[key] ?? {}

provide(wf, {
  // Start-up waits for no file that most sessions never need: the index is built anew at its next use.
  buildWFArray: () => {
    index = undefined
  },
  getStageID: (workflowId, key) => entryOf(workflowId, key).stageID ?? '',
  getScreenID: (workflowId, key) => entryOf(workflowId, key).screenID ?? '',
  getSeqNo: (workflowId, key) => entryOf(workflowId, key).seqNo ?? '',
  // The setters change the entry under the given key alone. Where a stage's number, screen and id
  // differ, its entries under the other two keep the old value.
  setStageID: (workflowId, key, stageID) => provide(entryOf(workflowId, key), { stageID }),
  setScreenID: (workflowId, key, screenID) => provide(entryOf(workflowId, key), { screenID }),
  setSeqNo: (workflowId, key, seqNo) => provide(entryOf(workflowId, key), { seqNo }),
  // The app's hook goes first, but an answer equal to the current sequence number counts as none.
  // At number 2, `submit` then gives the id of stage 3, while `reject` gives that of stage 2.
  getNextStageID: (action) => {
    const named = String(callHook('getNextStageId', action) ?? '')
    if (named && named !== String(wf.currSeqNo)) return named
    return stageAfter(wf.workflowArray[wf.currWorkflowID] ?? {}, Number(wf.currSeqNo), action)
  },

  currWorkflowID: '',
  currStageID: '',
  currScreenID: '',
  currSeqNo: '',
  setCurrWorkflowDetails: (currWorkflowID, currStageID, currScreenID, currSeqNo) =>
    provide(wf, { currWorkflowID, currStageID, currScreenID, currSeqNo }),
  getCurrWorkflowID: () => wf.currWorkflowID,
  getCurrStageID: () => wf.currStageID,
  getCurrScreenID: () => wf.currScreenID,
  getCurrSeqNo: () => wf.currSeqNo,

  queryWFDetails,
  launchDashboardWF,
  launchDashboardWFStage,
  launchWFStage,
  loadWorkflowData,
  persistWFStage,
  updateWFStage,
})
