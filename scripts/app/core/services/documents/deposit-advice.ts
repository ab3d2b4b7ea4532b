import type { ServerCallback } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { literal, reasonOf, reportFailure, say } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { signOutUnknown } from '../../bank/unknown-user'
import { readRecord, readText, type ReplyRecord, type ReplyText } from '../../bank/replies'
import type { AdviceKind, AdviceRequest, BankDocument, FileNameKey } from './contract'
import { handOver } from './hand-over'

/** The bank makes the advice of a deposit on request; term and recurring deposits have an interface each. */
interface Advice {
  readonly interfaceId: string
  readonly reply: 'fdAdviceResponse' | 'rdAdviceResponse'
  readonly key: FileNameKey
  readonly answered: 'FDAdviceResDetails' | 'RDAdviceResDetails'
}
const advices: Readonly<Record<AdviceKind, Advice>> = {
  term: {
    interfaceId: 'DownloadFDAdvice',
    reply: 'fdAdviceResponse',
    key: 'FDAdviceFileName',
    answered: 'FDAdviceResDetails',
  },
  recurring: {
    interfaceId: 'DownloadRDAdvice',
    reply: 'rdAdviceResponse',
    key: 'RDAdviceFileName',
    answered: 'RDAdviceResDetails',
  },
}

/** Which kind of deposit goes by this code or name. */
export function adviceKind(type = ''): AdviceKind | undefined {
  if (['TD', 'Tenure Deposit', 'Fixed Deposit', literal('LIT_TD')].includes(type)) return 'term'
  return ['RD', 'Recurring Deposit', literal('LIT_RD')].includes(type) ? 'recurring' : undefined
}

/** Whether the customer holds the deposit as a minor's guardian; undefined when it is not among theirs. */
export function heldForMinor(kind: AdviceKind, account: string): boolean | undefined {
  const held = gCustomerContext[kind === 'term' ? 'TD' : 'RD'].find(({ acctId }) => acctId === account)
  return held && held.custRltnsp.toLowerCase() === 'gur'
}

function customerNumber(): string {
  gCustomerContext.customerno ||= gCustomerContext.cust360resp.custDtlsRp?.[0]?.custId ?? ''
  return gCustomerContext.customerno
}

/** Asks for the advice of a deposit; the customer gets the document, or is told why not. */
export function askAdvice(
  kind: AdviceKind,
  { depNo, depCode, valueDate, isMinor }: Omit<AdviceRequest, 'ucic' | 'pan'>,
): void {
  const { interfaceId, answered } = advices[kind]
  const deposit = kind === 'term' ? { depNo, depCode, valueDate } : { depNo: depNo.replaceAll(' ', ''), depCode: '1' }
  const request: AdviceRequest = { ucic: customerNumber(), pan: gCustomerContext.panNumber || '', ...deposit, isMinor }
  morvane.app.startLoader()
  callBank(interfaceId, request, morvane.app[answered])
}

export const adviceAnswered =
  (kind: AdviceKind): ServerCallback =>
  (_callId, _interface, _status, errors, body) => {
    releaseBusy()
    const { reply, key } = advices[kind]
    const advice = readRecord(body?.[reply] as ReplyRecord<BankDocument & { readonly status?: string }>)
    if (advice?.status === 'success') return handOver(advice, { key })
    if (advice) return void say('BA_GENERIC_ERROR')
    if (signOutUnknown(errors)) return
    const { reason }: { reason?: ReplyText } = body ?? {}
    void reportFailure('BA_COM_ERROR', readText(reason) || reasonOf(errors, ''))
  }
