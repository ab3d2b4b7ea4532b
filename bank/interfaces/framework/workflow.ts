import type { Context, Interface } from '../../bank'
import { bankHas } from '../../model/records'
import { Refusal } from '../../wire'

/** A transaction on its way through a workflow. It is open while a stage follows. */
interface Step {
  readonly userId: string
  readonly workflowId: string
  readonly stageId: string
  readonly nextStageId: string
  readonly screenData: string
}
interface Transaction extends Step {
  readonly wfTxnRef: string
}
declare global {
  interface BankRecords {
    readonly workflowItems: Transaction[]
  }
}
bankHas('workflowItems', () => [])

const openOf = (userId: string, { bank }: Context): Transaction[] =>
  bank.records.workflowItems.filter((item) => item.userId === userId && item.nextStageId)

function find(reference: string, userId: string, context: Context): Transaction {
  const item = openOf(userId, context).find(({ wfTxnRef }) => wfTxnRef === reference)
  if (!item) throw new Refusal('BANK-WORKFLOW', `No transaction "${reference}" is open`)
  return item
}

/** Without a reference a transaction begins. One that has begun takes only the stage that is due. */
function save(
  reference: string,
  { userId, workflowId, stageId, nextStageId, screenData }: Step,
  context: Context,
): object {
  const { workflowItems } = context.bank.records
  const step = { userId, workflowId, stageId, nextStageId, screenData }
  const item = reference ? find(reference, userId, context) : undefined
  if (item && item.nextStageId !== stageId) throw new Refusal('BANK-WORKFLOW', `The stage "${stageId}" is not due`)
  if (item) Object.assign(item, step)
  else workflowItems.push({ wfTxnRef: `WF${1001 + workflowItems.length}`, ...step })
  return { status: 'success' }
}

type Asked<Node extends string, Fields> = Readonly<Record<`${Node}Request`, Fields>>

export const workflow: Record<string, Interface> = {
  morvaneWorkflowQueryDb: (
    { morvaneWorkflowQueryDbRequest: { userId } }: Asked<'morvaneWorkflowQueryDb', Step>,
    context,
  ) => ({
    morvaneWorkflowQueryDbResponse: { items: openOf(userId, context) },
  }),
  morvaneWorkflowQuery: ({ morvaneWorkflowQueryRequest: { stageId } }: Asked<'morvaneWorkflowQuery', Step>) => ({
    morvaneWorkflowQueryResponse: { screenData: {}, nextStageId: stageId },
  }),
  morvaneWorkflowDashboardQuery: (body: Asked<'morvaneWorkflowDashboardQuery', Transaction>, context) => {
    const { wfTxnRef, userId } = body.morvaneWorkflowDashboardQueryRequest
    return { morvaneWorkflowDashboardQueryResponse: JSON.parse(find(wfTxnRef, userId, context).screenData) as object }
  },
  morvaneWorkflowPersist: (
    { morvaneWorkflowPersistRequest: step }: Asked<'morvaneWorkflowPersist', Transaction>,
    context,
  ) => ({
    morvaneWorkflowPersistResponse: save(step.wfTxnRef, step, context),
  }),
  updateTaskRepair: (
    { morvaneUpdateTaskRequest: step }: Asked<'morvaneUpdateTask', Step & { txnRefNum: string }>,
    context,
  ) => ({
    morvaneUpdateTaskResponse: save(step.txnRefNum, step, context),
  }),
}
