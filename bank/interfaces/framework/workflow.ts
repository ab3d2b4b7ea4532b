/*
 * Keeps staged transactions in one bank-wide list and moves each from stage to stage. Both
 * persisting requests end in save, which appends a new item or overwrites the open one that the
 * reference names; the queries for the dashboard and the database read the same list. They reach
 * it through openItems, so a customer sees just their own items, and those only while a next stage
 * is named.
 */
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

/**
 * An empty nextStageId counts as false here, so saving a step without a next stage closes the
 * item: it stays in the list but can no longer be found or changed.
 */
const openItems = ({ bank, customer }: Context): Transaction[] =>
  bank.records.workflowItems.filter((item) => item.userId === customer.userId && item.nextStageId)

function find(reference: string, context: Context): Transaction {
  const item = openItems(context).find(({ wfTxnRef }) => wfTxnRef === reference)
  if (!item) throw new Refusal('BANK-WORKFLOW', `No transaction "${reference}" is open`)
  return item
}

/** Without a reference a transaction begins. One that has begun takes only the stage that is due. */
function save(reference: string, { workflowId, stageId, nextStageId, screenData }: Step, context: Context): object {
  const { workflowItems } = context.bank.records
  // The fields are picked one by one, so a reference in the request is not stored with them, and
  // the user comes from the context instead of the request.
  const step = { userId: context.customer.userId, workflowId, stageId, nextStageId, screenData }
  const item = reference ? find(reference, context) : undefined
  // An item saved with nextStageId "B" accepts a step whose stageId is "B" and refuses one for "A"
  // or "C".
  if (item && item.nextStageId !== stageId) throw new Refusal('BANK-WORKFLOW', `The stage "${stageId}" is not due`)
  // Assigning in place keeps wfTxnRef, which step does not contain. A new item is numbered by the
  // length of the list: the first gets WF1001, the second WF1002. Removing items would make
  // numbers repeat.
  if (item) Object.assign(item, step)
  else workflowItems.push({ wfTxnRef: `WF${1001 + workflowItems.length}`, ...step })
  return { status: 'success' }
}

type Asked<Node extends string, Fields> = Readonly<Record<`${Node}Request`, Fields>>

export const workflow: Record<string, Interface> = {
  morvaneWorkflowQueryDb: (_body, context) => ({
    morvaneWorkflowQueryDbResponse: { items: openItems(context) },
  }),
  // Nothing is looked up here: the stage asked for comes straight back as the next one, with empty
  // screen data.
  morvaneWorkflowQuery: ({ morvaneWorkflowQueryRequest: { stageId } }: Asked<'morvaneWorkflowQuery', Step>) => ({
    morvaneWorkflowQueryResponse: { screenData: {}, nextStageId: stageId },
  }),
  morvaneWorkflowDashboardQuery: (body: Asked<'morvaneWorkflowDashboardQuery', Transaction>, context) => {
    const { wfTxnRef } = body.morvaneWorkflowDashboardQueryRequest
    // The screen data is kept as text and parsed only here, so it has to hold JSON by the time the
    // dashboard asks for it.
    return { morvaneWorkflowDashboardQueryResponse: JSON.parse(find(wfTxnRef, context).screenData) as object }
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
