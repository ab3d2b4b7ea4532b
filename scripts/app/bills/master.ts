import { reasonOf, reportFailure, say } from '#core'
import { ask } from '#morvane'
import type { Questions } from '../shared/controls/kit'
import { sortedBillers } from './billers'
import type { MasterRecord, MasterReply } from './contract'

/**
 * The bank's list of billers, fetched once a session by whoever needs it first. Nothing comes back when the customer
 * has gone on, or has been told that there is none.
 */
export async function billerMaster(
  questions: Questions,
  { reportable = true } = {},
): Promise<MasterRecord[] | undefined> {
  const kept = morvane.app.retrieveContent('BILLERLIST')
  if (kept) return sortedBillers(JSON.parse(kept) as MasterReply)
  const answer = await questions.ask(() => ask('UbpBillPay', {}, { callId: 'BillPayServce', async: true }))
  if (!answer) return undefined
  const ubpBillerResp = answer.status === 'success' ? sortedBillers(answer.body ?? {}) : []
  if (ubpBillerResp.length) {
    morvane.app.storeContent('BILLERLIST', JSON.stringify({ fetchubpBillerResp: { ubpBillerResp } }))
    return ubpBillerResp
  }
  void (reportable ? reportFailure : say)('QPLD-ERROR-001', reasonOf(answer.errors))
  return undefined
}
