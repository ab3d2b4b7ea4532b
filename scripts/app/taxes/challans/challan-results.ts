import {
  readList,
  readRecord,
  readText,
  type ReplyBody,
  type ReplyList,
  type ReplyRecord,
  type ReplyText,
  shownTime,
} from '#core'
import type { Verdict } from '../../shared/orders/contract'
import type { Challan } from '../contract'

type Line = Readonly<
  Partial<Record<'CPIN' | 'DateTime' | 'TxnRefNo' | 'TxnStatus' | 'RefNo' | 'scheduledStatus', ReplyText>>
> & { readonly Reason?: ReplyList<{ readonly rsn?: ReplyText }> }

export type ChallanState = 'paid' | 'initiated' | 'failed' | 'scheduled' | 'not scheduled' | 'unknown'
export interface ChallanResult extends Challan {
  readonly state: ChallanState
  /** The bank's own word for it. */
  readonly status: string
  readonly time: string
  readonly txnRefNo: string
  readonly refNo: string
  readonly reasons: readonly string[]
}

function linesOf(reply: ReplyBody): Line[] {
  const kept = readRecord(reply.respSchedulerObj as ReplyRecord<{ readonly scheduledStatusArr?: ReplyList<Line> }>)
  return [...readList(reply.Response as ReplyList<Line>), ...readList(kept?.scheduledStatusArr)]
}

/** Only "ERROR" says for sure that nothing was paid, and only "SUCCESS" with a reference that it was. */
function stateOf({ scheduledStatus, TxnStatus, TxnRefNo }: Line): ChallanState {
  const [isKept, status] = [readText(scheduledStatus), readText(TxnStatus)]
  if (isKept === 'true') return 'scheduled'
  if (isKept === 'false') return 'not scheduled'
  if (status === 'ERROR') return 'failed'
  if (!status || !readText(TxnRefNo) || /ERR|FAIL|REJ|RJCT|DECLIN/i.test(status)) return 'unknown'
  return status.toUpperCase() === 'SUCCESS' ? 'paid' : 'initiated'
}

const gone: readonly ChallanState[] = ['paid', 'initiated', 'scheduled']
export const wentThrough = ({ state }: Pick<ChallanResult, 'state'>): boolean => gone.includes(state)
/** The bank can confirm only what has a reference. */
export const canBeShared = (result: ChallanResult): boolean => wentThrough(result) && result.state !== 'scheduled'
export const anyWentThrough = (reply: ReplyBody): boolean => linesOf(reply).some((line) => gone.includes(stateOf(line)))

/** A challan that was refused for now may be scheduled in the same reply: a no counts only where it stands alone. */
const weightiestFirst: readonly ChallanState[] = [...gone, 'unknown', 'failed', 'not scheduled']
const rank = (line: Line): number => weightiestFirst.indexOf(stateOf(line))

/** "Accepted" says only that the bank has answered challan by challan. */
export const judgeChallans = (reply: ReplyBody): Verdict =>
  linesOf(reply).some((line) => stateOf(line) !== 'unknown')
    ? { outcome: 'accepted', reference: '' }
    : { outcome: 'unknown' }

/** One result for each challan that was sent, also where the reply is silent about it. */
export function resultsOf(challans: readonly Challan[], reply: ReplyBody): ChallanResult[] {
  const lines = [...linesOf(reply)].sort((one, other) => rank(one) - rank(other))
  return challans.map((challan) => {
    const line = lines.find(({ CPIN }) => readText(CPIN) === challan.cpin) ?? {}
    const state = stateOf(line)
    const reasons = wentThrough({ state }) ? [] : readList(line.Reason).flatMap(({ rsn }) => readText(rsn) || [])
    const [time, txnRefNo, refNo] = [shownTime(line.DateTime), readText(line.TxnRefNo), readText(line.RefNo)]
    return { ...challan, state, status: readText(line.TxnStatus), time, txnRefNo, refNo, reasons }
  })
}
