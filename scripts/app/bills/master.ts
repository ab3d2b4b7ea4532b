import { reasonOf, reportFailure, say } from '#core'
import { ask, type ServerError } from '#morvane'
import type { Questions } from '../shared/controls/kit'
import { sortedBillers } from './billers'
import type { MasterRecord, MasterReply } from './contract'

function kept(): MasterRecord[] | undefined {
  const text = morvane.app.retrieveContent('BILLERLIST')
  return text ? sortedBillers(JSON.parse(text) as MasterReply) : undefined
}

async function fetched(): Promise<{ readonly master: MasterRecord[]; readonly errors: readonly ServerError[] }> {
  const { status, body, errors } = await ask('UbpBillPay', {}, { callId: 'BillPayServce', async: true })
  const ubpBillerResp = status === 'success' ? sortedBillers(body ?? {}) : []
  if (ubpBillerResp.length)
    morvane.app.storeContent('BILLERLIST', JSON.stringify({ fetchubpBillerResp: { ubpBillerResp } }))
  return { master: ubpBillerResp, errors }
}

/** The same list for who can do without: empty where it cannot be had. */
export const billersIfAny = async (): Promise<MasterRecord[]> => kept() ?? (await fetched()).master

/**
 * The bank's list of billers, fetched once a session by whoever needs it first. Nothing comes back when the customer
 * has gone on, or has been told that there is none. `saysItWaits`: so does the place that wants it.
 */
export async function billerMaster(
  questions: Questions,
  { reportable = true, saysItWaits = false } = {},
): Promise<MasterRecord[] | undefined> {
  const known = kept()
  if (known) return known
  const answer = await (saysItWaits ? questions.askBeside(fetched) : questions.ask(fetched))
  if (!answer) return undefined
  if (answer.master.length) return answer.master
  if (reportable) void reportFailure('QPLD-ERROR-001', reasonOf(answer.errors, ''))
  else void say('QPLD-ERROR-001', reasonOf(answer.errors))
  return undefined
}
