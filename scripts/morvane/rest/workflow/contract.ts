import type { WorkflowIndex } from './stages'

/** A stage's number, screen or id. */
type Key = string | number

interface IndexOps {
  /** Read from `Workflow.json` when it is first asked for. */
  readonly workflowArray: WorkflowIndex
  /** Each answers "" for what the index lacks. */
  getStageID: (workflowId: string, key: Key) => string
  getScreenID: (workflowId: string, key: Key) => string
  getSeqNo: (workflowId: string, key: Key) => Key
  setStageID: (workflowId: string, key: Key, value: string) => void
  setScreenID: (workflowId: string, key: Key, value: string) => void
  setSeqNo: (workflowId: string, key: Key, value: Key) => void
  getNextStageID: (action: string) => string
}

interface CurrentStage {
  currWorkflowID: string
  currStageID: string
  currScreenID: string
  currSeqNo: Key
  setCurrWorkflowDetails: (workflowId: string, stageId: string, screenId: string, seqNo: Key) => void
  getCurrWorkflowID: () => string
  getCurrStageID: () => string
  getCurrScreenID: () => string
  getCurrSeqNo: () => Key
}

interface TransactionOps {
  /** Keeps the user's items under "queryResponse"; answers whether they have come. */
  queryWFDetails: () => Promise<boolean>
  /** Opens the next stage of the row that is ticked on the dashboard. */
  launchDashboardWF: () => void
  launchDashboardWFStage: (
    reference: string,
    workflowId: string,
    stageId: string,
    screenId: string,
    seqNo: Key,
    nextStageId: string,
    userId: string,
  ) => Promise<void>
  launchWFStage: (workflowId: string, stageId: string) => Promise<void>
  /** A stage's screen calls it once it has opened. */
  loadWorkflowData: () => void
  /** Both answer the status that the bank gives, "failure" where it gives none. */
  persistWFStage: (action: string) => Promise<string>
  updateWFStage: (action: string) => Promise<string>
}

declare global {
  interface MorvaneWorkflow extends IndexOps, CurrentStage, TransactionOps {}
  interface MorvaneApp {
    /** Names another stage than the one that follows in the sequence. */
    getNextStageId?: (action: string) => unknown
  }
}
