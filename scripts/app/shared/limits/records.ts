import { readList, readPaise, readRecord, readText, reasonOf, type ReplyText } from '#core'
import { ask } from '#morvane'
import type { Notice } from '../orders/kit'
import type { LimitRow, Limits, Mode, ModeLimits } from './contract'

const modes: readonly Mode[] = ['RTGS', 'NEFT', 'IMPS', 'WITHIN_BANK']

/** In the app's order; a mode whose bounds the bank does not name is not offered. */
function readModes(rows: readonly LimitRow[]): ModeLimits[] {
  const amount = (text: ReplyText): number | undefined => readPaise(readText(text))
  return modes.flatMap((mode) => {
    const row = rows.findLast(({ txnType }) => txnType === mode) ?? {}
    const [least, most, daily] = [row.txnMinLimit, row.txnMaxLimit, row.txnMaxLimitPerDay].map(amount)
    if (least === undefined || most === undefined || daily === undefined) return []
    const own = {
      least: amount(row.userTxnMinLimit) ?? least,
      most: amount(row.userTxnMaxLimit) ?? most,
      daily: amount(row.userTxnMaxLimitPerDay) ?? daily,
    }
    return { mode, bank: { least, most, daily }, own }
  })
}

/** The accounts whose limits the customer may set, or why they did not come. */
export async function askLimitAccounts(): Promise<string[] | { readonly reason: string }> {
  const customerId = gCustomerContext.customerno
  const { status, errors, body } = await ask('ctlimitAccountList', { customerId }, { async: true })
  if (status !== 'success') return { reason: reasonOf(errors) }
  return readList(readRecord(body?.accountList)?.accounts).map(readText).filter(Boolean)
}

/** The limits of an account, or why they did not come. */
export async function askLimits(accNumber: string): Promise<ModeLimits[] | { readonly reason: string }> {
  const { status, errors, body } = await ask('CtlimitAccount', { accNumber }, { paint: true })
  const { accountNo, transactionTypeLimits } = readRecord(body?.CtlLimitAccountDto) ?? {}
  if (status !== 'success' || readText(accountNo) !== accNumber) return { reason: reasonOf(errors) }
  return readModes(readList(transactionTypeLimits))
}

/** Why the wanted limits cannot take the place of the present ones. */
export function objectionTo({ least, most, daily }: Limits, present: Limits): Notice | undefined {
  if (least === present.least && most === present.most && daily === present.daily)
    return { code: 'HASH_ERR', text: 'POPMSG_ID_184' }
  if (least > most) return { code: 'BA_TXNLMT_MINLMTVAL' }
  return most > daily ? { code: 'BA_TXNLMT_MAXLMTVAL' } : undefined
}
