/*
 * Writes the receipt of a challan payment from its results. One heading and colour are chosen for
 * the whole order, the amounts that went through are added up, and then each challan gets its own
 * line. Doubt about a single challan is enough to hold back the balance and to show the hints for
 * looking it up.
 */
import { formatPaise, literal, messageText, onceBalanceIsIn, setShown } from '#core'
import { paintList, writeLines } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { rupees } from '../../shared/money/rupees'
import { wordsOf } from '../../shared/orders/notice'
import type { PayingAccount } from '../../shared/payments/kit'
import { shownReason } from '../../shared/transfers/reply'
import { canBeShared, type ChallanResult, type ChallanState, wentThrough } from './challan-results'
import type { GstOrder } from '../contract'
import { outsideWindow } from '../gst-order'

/** A state without a word of ours is told in the bank's. */
const states: Readonly<Record<ChallanState, { readonly word?: string; readonly look: string }>> = {
  paid: { word: 'LIT_CHALLAN_PAID', look: 'good' },
  initiated: { look: 'warning' },
  scheduled: { word: 'LIT_CHALLAN_SCHEDULED', look: 'good' },
  failed: { word: 'LIT_CHALLAN_FAILED', look: 'refusal' },
  'not scheduled': { word: 'LIT_CHALLAN_NOT_SCHEDULED', look: 'refusal' },
  unknown: { word: 'LIT_CHALLAN_UNKNOWN', look: 'warning' },
}
const reasonOf = (reason: string): string =>
  reason === outsideWindow ? messageText('GST_OUTSIDE_HOURS') : wordsOf(shownReason(reason))

/**
 * Success is looked for first, then doubt, and only then refusal. One paid and one failed challan
 * give "warning" with the initiated text; one unknown and one failed give "warning" with the
 * unknown text. Any answer from the scheduler, even a no, switches to the scheduling texts.
 */
function headOf(results: readonly ChallanResult[]): { readonly look: string; readonly status: string } {
  const has = (state: ChallanState): boolean => results.some((result) => result.state === state)
  const isKept = has('scheduled') || has('not scheduled')
  const some = isKept ? 'LIT_GST_SCHEDULED' : 'LIT_GST_INITIATED'
  if (results.some(wentThrough)) return { look: results.every(wentThrough) ? 'good' : 'warning', status: some }
  if (has('unknown')) return { look: 'warning', status: 'LIT_TRANSFER_UNKNOWN' }
  return { look: 'refusal', status: isKept ? 'LIT_GST_NOT_SCHEDULED' : 'LIT_GST_NOT_INITIATED' }
}

/** Fills the result of an order, and answers the title that goes with it. Only what went through counts as paid. */
export function writeReceipt(order: GstOrder, results: readonly ChallanResult[], account: PayingAccount): string {
  const done = results.filter(wentThrough)
  // Of challans over 100, 200 and 300 rupees with the last one failed, this is 300, while
  // Transfer_no below still shows the 600 that were ordered.
  const paid = done.reduce((sum, { amount }) => sum + amount, 0)
  // With a challan in doubt nobody can say what has left the account, so the balance stays empty
  // and is not filled in later either.
  const isInDoubt = results.some(({ state }) => state === 'unknown')
  const { look, status } = headOf(results)
  byId('challansReceipt').className = `card receipt ${look}`
  writeLines({
    transfer_status: literal(status),
    receipt_amount: formatPaise(paid),
    receipt_from: order.from.foracid,
    receipt_count: `${done.length} / ${results.length}`,
    Transfer_no: formatPaise(order.amount),
    Bal_Trxn: isInDoubt ? '' : account.balanceAfter(order.from, paid),
  })
  // What the bank pays later is still in the account.
  if (!isInDoubt && done.every(({ state }) => state === 'paid'))
    onceBalanceIsIn(order.from.foracid, byId('challansReceipt'), (balance) => writeLines({ Bal_Trxn: rupees(balance) }))
  // Shown when some challans went through and others were refused. An unknown one does not count
  // as refused, since it may have been paid.
  setShown('challansLeftOver', done.length > 0 && results.some(({ state }) => states[state].look === 'refusal'))
  for (const id of ['challansInDoubt', 'challansLookUp']) setShown(id, isInDoubt)
  setShown('shareChallans', results.some(canBeShared))
  writeResults(results)
  // The look is "good" only if every challan went through, so a mixed result keeps the page's
  // ordinary title.
  return look === 'good' ? 'LIT_DISP_MSG_SUCCESS' : 'LIT_UIUX_GSTChallan'
}

function writeResults(results: readonly ChallanResult[]): void {
  paintList(
    'challanResults',
    results.map(({ amount, cpin, time, txnRefNo, state, status, reasons }) => ({
      Amount: formatPaise(amount),
      CPIN: cpin,
      DateTime: time,
      TxnRefNo: txnRefNo,
      TxnStatus: states[state].word ? literal(states[state].word) : status,
      Reason: reasons.map(reasonOf).join(', '),
    })),
  )
  // The list must be painted before this, because the ids looked up here belong to its rows and
  // end in their position, starting at 0.
  results.forEach(({ state }, at) => {
    byId(`GSTUploadChallanSuccess__TxnStatus_${at}`).className = `status ${states[state].look}`
  })
}
