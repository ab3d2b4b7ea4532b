import { type Paise, appDay, readList, readPaise, readRecord, readText, readVerdict } from '#core'
import { amountIn } from '../shared/money/rupees'
import { shownStatus } from '../shared/payments/status'
import type { HistoryReply, ScheduledReply } from './contract'

/** Transfers as the customer reads them. The names are those of the lists' fields. */
export interface TransferLine {
  readonly txnDate: string
  readonly txAmt: string
  readonly txnRefNo: string
  readonly txnType: string
  readonly credit_account: string
}
export interface ScheduledLine {
  readonly txnInidate: string
  readonly txnId: string
  readonly toAcc: string
  readonly txnAmt: string
  readonly txnStatus: string
  readonly txnRsn: string
  readonly state: 'succeeded' | 'failed' | 'pending'
}

export const transferLines = ({ transactionSearchRes }: HistoryReply): TransferLine[] =>
  readList(readVerdict(transactionSearchRes).body?.txnDtls).map((row) => ({
    txnDate: appDay(row.txnDate),
    txAmt: amountIn(row.txAmt),
    txnRefNo: readText(row.txnRefNo),
    txnType: readText(row.txnType),
    credit_account: readText(row.credit_account),
  }))

const states = new Map<string, ScheduledLine['state']>([
  ['SUCCESS', 'succeeded'],
  ['FAILURE', 'failed'],
])
export const scheduledLines = ({ txnEnquiryResp }: ScheduledReply): ScheduledLine[] =>
  readList(readRecord(txnEnquiryResp)?.enquiryDtls).map((row) => ({
    txnInidate: appDay(row.txnInidate),
    txnId: readText(row.txnId),
    toAcc: readText(row.toAcc).replace(/^0+(?=\d+$)/, ''),
    txnAmt: amountIn(row.txnAmt),
    txnStatus: shownStatus(readText(row.txnStatus) || 'PENDING'),
    txnRsn: readText(row.txnRsn),
    state: states.get(readText(row.txnStatus).toUpperCase()) ?? 'pending',
  }))

/** One crore, the upper end of the amount slider. */
export const sliderEnd: Paise = 1_00_00_000_00

/** Both bounds count. The slider's end sets no upper one, and an upper bound of nothing sets none at all. */
export function withinAmounts(lines: readonly TransferLine[], least: Paise, most: Paise): TransferLine[] {
  if (most === 0) return [...lines]
  return lines.filter(({ txAmt }) => {
    const amount = readPaise(txAmt)
    return amount === undefined || (amount >= least && (amount <= most || most === sliderEnd))
  })
}

/** Where two lines of a day follow each other, the later ones of that day join them. */
export function byDay<Line>(lines: readonly Line[], dayOf: (line: Line) => string): Line[] {
  const placed = new Set<Line>()
  lines.forEach((line, at) => {
    if (placed.has(line)) return
    const later = lines.slice(at + 1)
    placed.add(line)
    if (later[0] === undefined || dayOf(later[0]) !== dayOf(line)) return
    for (const other of later) if (dayOf(other) === dayOf(line)) placed.add(other)
  })
  return [...placed]
}
