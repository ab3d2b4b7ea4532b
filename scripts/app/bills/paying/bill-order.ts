import { format } from 'date-fns'
import {
  bankTime,
  isWeb,
  type Paise,
  quietly,
  readPaise,
  readRecord,
  readText,
  type ReplyBody,
  type ReplyRecord,
  type SignOffRules,
} from '#core'
import { ask } from '#morvane'
import type { Verdict } from '../../shared/orders/kit'
import type { Fields } from '../contract'

/** What both ways of paying a bill have in common. */
export const billService = 'BHARAT_PAYMENTS-Bill_Nest_Payments'
export const brnchId = '9999'

/** Nothing is due for "NA", zero or a credit. What cannot be read is no answer at all. */
export function dueOf({ billAmount }: Fields): Paise | undefined {
  const due = billAmount === 'NA' ? 0 : readPaise(readText(billAmount))
  return due === undefined ? undefined : Math.max(due, 0)
}

/** The order is its own request for an OTP, and what an MPIN or a face carries. */
export const signedBill = (Bill: object, own: Pick<SignOffRules, 'say' | 'ids'>): SignOffRules => ({
  request: () => ({ name: 'BillPay', reply: 'BillPay', callId: 'OTPServce', async: true, body: { Bill } }),
  carried: true,
  proof: { replyId: 'BillPay', service: 'BillPay' },
  resend: 'same',
  ...own,
})

export function judgeBill({ BillResp }: ReplyBody): Verdict {
  const { valid, transactionId, errorMessage } = readRecord(BillResp as ReplyRecord<Fields>) ?? {}
  if (valid === 'Y') return { outcome: 'accepted', reference: readText(transactionId) }
  if (valid !== 'N') return { outcome: 'unknown' }
  const detail = readText(errorMessage)
  const words = detail ? { detail } : { text: 'POPMSG_ID_142' }
  return { outcome: 'refused', notice: { code: 'BA-COM-ERROR', ...words } }
}

/** The two runs of fields that every row of the log has. */
export const logged = {
  outcome: (reference: string): object => ({
    billpayStatus: 'Y',
    billpayExternalRef: reference,
    billpaytimestamp: format(bankTime(), 'dd-MMM-yyyy HH:mm:ss'),
  }),
  channel: (): object => ({ ref1: isWeb() ? 'IB' : 'MB', ref2: '', ref3: '', ref4: '', ref5: '' }),
}

/** The payment stands, whatever becomes of its row. */
export function logBill(fields: object): void {
  const tbUbpLog = {
    txnReference: '',
    userId: gCustomerContext.customerno,
    billpayServiceType: 'billpaylog',
    ...fields,
  }
  const options = { reply: 'paybilllog', callId: 'paybilllog', async: true, paint: true }
  void quietly(() => ask('paybilllog_New', { tbUbpLog }, options))
}
