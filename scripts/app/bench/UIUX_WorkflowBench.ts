import { screenOps } from '#morvane'

/** The developers' dashboard of a workflow. */
interface Item {
  readonly wfTxnRef: string
  readonly workflowId: string
  readonly stageId: string
  readonly nextStageId: string
}
const { data, plugin, wf } = morvane
let items: readonly Item[] = []

async function listItems(): Promise<void> {
  const visit = loader.launchid
  if (!(await wf.queryWFDetails()) || visit !== loader.launchid) return
  items = (JSON.parse(plugin.retrieve('queryResponse')!) as { items: Item[] }).items
  data.scrdata = { Item: items }
  data.loadData()
}

function fetchAndResume(): void {
  const item = items.findLast((_, row) => data.isRowSelected('container_table_1', row))
  if (!item) return
  const { wfTxnRef, workflowId, stageId, nextStageId } = item
  const [screen, seqNo] = [wf.getScreenID(workflowId, stageId), wf.getSeqNo(workflowId, stageId)]
  void wf.launchDashboardWFStage(
    wfTxnRef,
    workflowId,
    stageId,
    screen,
    seqNo,
    nextStageId,
    plugin.retrieve('USERID') ?? '',
  )
}

const app = screenOps({
  load_UIUX_WorkflowBench: (): void => {
    data.loadData()
    void listItems()
  },
  fetchAndResume,
})
export type WorkflowBenchOps = typeof app
