/*
 * Shows past recharges, either of one kind or of all. Loading takes the wanted kind from `RCTYPE`,
 * marks a transaction as completed, sets the lead to the bank statement and then asks for the
 * list. Rows are filtered by their raw service type and turned into display lines; a failure is
 * reported, after which the page returns to the hub if it is still on show.
 */
import { bankTime, foundNothing, leadTo, literal, readText, reasonOf, reportFailure, rowsOf, takeContent } from '#core'
import { ask, screenOps, writeDay } from '#morvane'
import { backKey, Entries, Questions } from '../shared/controls/kit'
import { amountIn } from '../shared/money/rupees'
import { backToHub, shownStatus } from '../shared/payments/kit'
import type { Fields } from './contract'

const kindNames: Readonly<Record<string, string>> = { M: 'LIT_Mobile', D: 'LIT_Dth', R: 'LIT_DataCard' }
const leave = (): void => backToHub('Recharge')

function lineOf(row: Fields): object {
  // A timestamp of zero or one that is no number is falsy here, so its line gets an empty time
  // instead of an invalid date.
  const made = Number(readText(row.RCHRGTIMESTAMP))
  const kind = kindNames[readText(row.RECHARGE_SERVICE_TYPE)]
  return {
    rechargeEntityReference: readText(row.RECHARGE_ENTITY_REFERENCE),
    providerName: readText(row.PROVIDER_NAME),
    rechargeAmount: amountIn(row.RECHARGE_AMOUNT),
    rechargeExternalRef: readText(row.RECHARGE_EXTERNAL_REF),
    rechargeStatus: shownStatus(readText(row.RECHARGE_STATUS) || 'SUCCESS'),
    rchrgtimestamp: made ? writeDay(bankTime(new Date(made))) : '',
    rechargeServiceType: kind ? literal(kind) : '',
  }
}

async function list(only: string): Promise<void> {
  const entries = new Entries('RechargeTransactionLogs')
  const questions = new Questions('scr_UIUX_RechargeHistory_main')
  const answer = await questions.ask(() => ask('rechargeList', { rechargelistreq: { offset: 0 } }, { async: true }))
  if (!answer) return
  // The bank tells of an empty history through its errors, so this must come before the failure
  // path: the customer sees an empty list and no message.
  if (foundNothing(answer.errors)) return entries.show([])
  const rows = answer.status === 'success' ? rowsOf(answer.body as object | undefined) : undefined
  // A kind outside `kindNames` filters nothing: 'D' keeps the DTH rows, while an absent `RCTYPE`
  // keeps them all.
  if (rows)
    return entries.show(rows.filter((row) => !kindNames[only] || row.RECHARGE_SERVICE_TYPE === only).map(lineOf))
  entries.fail()
  await reportFailure('BA_COM_ERROR', reasonOf(answer.errors, ''))
  if (questions.isOnShow) leave()
}

const app = screenOps(
  {
    load_UIUX_RechargeHistory: (): void => {
      const only = takeContent('RCTYPE') ?? ''
      morvane.app.storeContent('isTransactionCompleted', true)
      // This app writes the list, and only once a recharge was answered: the statement alone knows of every payment.
      leadTo({ screen: 'UIUX_BankStatement' }, bankTime())
      void list(only)
    },
    paymentHistoryBack: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type RechargeHistoryOps = typeof app
