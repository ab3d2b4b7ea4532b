/** A stage as `Workflow.json` has it. The next stage has the next number. */
export interface Stage {
  readonly stageid: string
  readonly screenid: string
  readonly seqno: number
}
export interface WorkflowFile {
  readonly workflows?: readonly { readonly workflowid: string; readonly workflowdetails?: readonly Stage[] }[]
}

export interface Entry {
  stageID?: string
  screenID?: string
  seqNo?: number | string
}
/** Each stage stands under its number, its screen and its id. */
export type StageTable = Record<string, Entry | undefined>
export type WorkflowIndex = Record<string, StageTable | undefined>

export const indexOf = ({ workflows = [] }: WorkflowFile): WorkflowIndex =>
  Object.fromEntries(
    workflows.flatMap(({ workflowid, workflowdetails }) =>
      workflowdetails ? [[workflowid, tableOf(workflowdetails)]] : [],
    ),
  )

function tableOf(stages: readonly Stage[]): StageTable {
  const table: StageTable = {}
  for (const { stageid: stageID, screenid: screenID, seqno: seqNo } of stages) {
    // Keys that are the same share one entry.
    for (const key of [seqNo, screenID, stageID]) table[key] = {}
    Object.assign(table[seqNo]!, { stageID, screenID })
    Object.assign(table[screenID]!, { stageID, seqNo })
    Object.assign(table[stageID]!, { screenID, seqNo })
  }
  return table
}

const staying = ['update', 'reject']
/** No stage follows the last one: its successor is "". */
export const stageAfter = (table: StageTable, seqNo: number, action: string): string =>
  table[staying.includes(action) ? seqNo : seqNo + 1]?.stageID ?? ''

export const isLastStage = (table: StageTable, seqNo: number): boolean =>
  seqNo === Math.max(...Object.values(table).map((entry) => Number(entry?.seqNo ?? 0)))
