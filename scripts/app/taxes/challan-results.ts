/*
 * Turns the bank's reply to a challan order into one result for each challan sent. Lines answered
 * at once and lines from the scheduler are joined into one list, each line is reduced to a state,
 * and the challans are matched to lines by CPIN. The verdict on the whole order uses the same
 * states.
 */
import { readList, readRecord, readText, type ReplyBody, type ReplyList, type ReplyRecord, type ReplyText } from '#core'
import type { Verdict } from '../shared/orders/contract'
import type { Challan } from './contract'

type Line = Readonly<
  Partial<Record<'CPIN' | 'DateTime' | 'TxnRefNo' | 'TxnStatus' | 'RefNo' | 'scheduledStatus', ReplyText>>
> & { readonly Reason?: ReplyList<{ readonly rsn?: ReplyText }> }

export type ChallanState = 'paid' | 'failed' | 'scheduled' | 'not scheduled' | 'unknown'
export interface ChallanResult extends Challan {
  readonly state: ChallanState
  readonly time: string
  readonly txnRefNo: string
  readonly refNo: string
  readonly reasons: readonly string[]
}

/**
 * Lines answered at once come before those of the scheduler, and this order decides which one
 * counts when a CPIN is in both.
 */
function linesOf(reply: ReplyBody): Line[] {
  const kept = readRecord(reply.respSchedulerObj as ReplyRecord<{ readonly scheduledStatusArr?: ReplyList<Line> }>)
  return [...readList(reply.Response as ReplyList<Line>), ...readList(kept?.scheduledStatusArr)]
}

/** Paid is only what has a status and a reference. */
function stateOf({ scheduledStatus, TxnStatus, TxnRefNo }: Line): ChallanState {
  // The scheduler's word goes before the transaction status: a line with scheduledStatus "false"
  // is "not scheduled" even if its TxnStatus is "ERROR".
  const [isKept, status] = [readText(scheduledStatus), readText(TxnStatus)]
  if (isKept === 'true') return 'scheduled'
  if (isKept === 'false') return 'not scheduled'
  if (status === 'ERROR') return 'failed'
  return status && readText(TxnRefNo) ? 'paid' : 'unknown'
}

/** "Accepted" says only that the bank has answered challan by challan. */
export const judgeChallans = (reply: ReplyBody): Verdict =>
  linesOf(reply).some((line) => stateOf(line) !== 'unknown')
    ? { outcome: 'accepted', reference: '' }
    : { outcome: 'unknown' }

/** One result for each challan that was sent, also where the reply is silent about it. */
export function resultsOf(challans: readonly Challan[], reply: ReplyBody): ChallanResult[] {
  const lines = linesOf(reply)
  return challans.map((challan) => {
    // The first line with the CPIN wins. Without one the empty line gives the state "unknown" and
    // empty texts, so the result still has all its fields.
    const line = lines.find(({ CPIN }) => readText(CPIN) === challan.cpin) ?? {}
    const state = stateOf(line)
    // An empty reason becomes an empty list, which flatMap drops.
    const reasons = state === 'failed' ? readList(line.Reason).flatMap(({ rsn }) => readText(rsn) || []) : []
    const [time, txnRefNo, refNo] = [readText(line.DateTime), readText(line.TxnRefNo), readText(line.RefNo)]
    return { ...challan, state, time, txnRefNo, refNo, reasons }
  })
}

export const wentThrough = ({ state }: ChallanResult): boolean => state === 'paid' || state === 'scheduled'
