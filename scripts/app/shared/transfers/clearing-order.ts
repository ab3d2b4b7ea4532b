import {
  mailAddress,
  plainPaise,
  publish,
  readRecord,
  readText,
  type ReplyBody,
  type ReplyRecord,
  type ReplyText,
} from '#core'
import { ifscOfBranch } from '../accounts/branch'
import type { Verdict } from '../orders/contract'
import { tell } from '../orders/notice'
import type { PayeeSide, Transfer } from './contract'
import { judgeOrder, type Refusals } from './reply'

/** NEFT and RTGS: one order, which the bank carries out at once or keeps until the clearing opens. */
export const clearingModes = ['NEFT', 'RTGS'] as const
export type ClearingMode = (typeof clearingModes)[number]

export function clearingOrder(mode: ClearingMode, transfer: Transfer<PayeeSide>, more: object): object {
  const { from, to, amount, remarks, senderIfsc = '' } = transfer
  const { mobile } = gCustomerContext
  const amt = plainPaise(amount)
  const tellsResidence = mode === 'RTGS' && to.accountType !== '' && isNREAccountAvailable
  return {
    initiateOrderReq: {
      txnId: 'UNIQUE_TXN_REF_NO',
      dbtrAcctId: from.foracid,
      cdtrAcctId: to.account,
      acctNm: to.name,
      amt,
      sndrIfsc: senderIfsc,
      ccy: 'INR',
      txnTp: mode,
      pmtMd: 'NON_RECURRING',
      pmtDesc: remarks,
      pmtTyp: 'BANK',
      cstId: '1',
      onDt: 'TXN_DATE',
      finInstnId: to.ifsc,
      nckNm: to.nick,
      lmt: amt,
      acctTp: '10',
      cdbtrNmAcctId: to.nick,
      sndrNty: mobile ? '1' : '2',
      emailAdr: mailAddress(),
      ...(tellsResidence && { sendRecvInfo1: 'NRE', benefNREFlg: to.accountType === 'NRE' ? 'NR' : 'EX' }),
      mobNb: mobile,
      ...more,
    },
  }
}

/** The other bank wants to know the branch that pays. `lookedUp`: where its IFSC has been asked for already. */
export async function withSenderIfsc(
  transfer: Transfer<PayeeSide>,
  lookedUp?: Promise<string>,
): Promise<Transfer<PayeeSide> | undefined> {
  if (gOffline) return transfer
  const senderIfsc = await knownSenderIfsc(lookedUp ?? ifscOfBranch(transfer.from.solId))
  return senderIfsc ? { ...transfer, senderIfsc } : undefined
}

/** Without one, the customer has been told that nothing was sent. */
export async function knownSenderIfsc(lookedUp: Promise<string>): Promise<string | undefined> {
  const senderIfsc = await lookedUp
  publish({ SENDERIFSC: senderIfsc })
  if (senderIfsc) return senderIfsc
  await tell({ code: 'BA_COM_ERROR', text: 'POPMSG_ID_289' })
  return undefined
}

/** `refusals`: the reasons that a screen tells in words of its own. */
export function judgeClearing(reply: ReplyBody, refusals: Refusals = {}): Verdict {
  const judgeAtOnce = judgeOrder(({ chnlTxnId, txnId }) => chnlTxnId || txnId, {
    ...refusals,
    other: { code: 'BA_COM_ERROR', leave: true },
  })
  const kept = readRecord(reply.respSchedulerObj as ReplyRecord<{ readonly scheduledStatus?: ReplyText }>)
  const atOnce = judgeAtOnce(reply)
  const isScheduled = readText(kept?.scheduledStatus)
  if (isScheduled === 'true')
    return atOnce.outcome === 'refused' ? { outcome: 'unknown' } : { outcome: 'scheduled', reference: '' }
  // "Not scheduled" beside the result of an order says nothing of that order, which may have been carried out.
  if (isScheduled !== 'false' || readRecord(reply.initiateDigiOrderResponse as ReplyRecord<object>)) return atOnce
  return { outcome: 'refused', notice: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_179' }, isSure: true }
}
