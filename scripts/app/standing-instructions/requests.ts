/*
 * Builds the calls that list, create, change and close standing instructions. Each builder picks
 * the route by transfer type, fills a record, and hands it to sameBank or otherBank, which wrap it
 * with a header; query wraps its own. Nothing is sent or checked here: the functions only return a
 * Call, so amounts must already be plain and days readable by bankDay. The action letter in the
 * record, not the name of the call, tells creation ('a'), change ('m') and closure ('d') apart on
 * the route for other banks.
 */
import { bankDay, type Call, withHeader } from '#core'
import type { Payee } from '../shared/payees/kit'
import type { HandedInstruction, TransferType } from './contract'

/** Days are as the customer reads them, amounts as the bank takes them. */
export interface NewInstruction {
  readonly account: string
  readonly payee: Payee
  readonly amount: string
  readonly frequency: number
  readonly start: string
  readonly end: string
  readonly priority: string
  readonly purpose: string
  readonly reason: string
}
/**
 * `of` is the instruction as the list handed it over, and supplies the account, the payee and the
 * number. The other fields hold what the form says now.
 */
export interface Change {
  readonly of: HandedInstruction
  readonly amount: string
  readonly frequency: number | undefined
  readonly priority: string
  readonly end: string
}

export const typeOf = ({ kind }: Payee): TransferType => (kind === 'other' ? 'Inter Bank' : 'Within Bank')

const call = (name: string, reply: string, body: Call['body']): Call => ({
  name,
  reply,
  body,
  callId: 'CIF',
  async: true,
})
/**
 * The two pairs of names carry the same request block; creation goes out under the first, changes
 * and closures under the second.
 */
const creating = ['StandingInstructions_Req', 'StandingInstructions_Res'] as const
const amending = ['AmendSI_Req', 'AmendSI_Res'] as const
const sameBank = ([name, reply]: readonly [string, string], amendStdInstrReq: object): Call =>
  call(name, reply, {
    amendStandingInstructionIFTReq: withHeader({ msgBdy: { amendStdInstrReq } }),
  })

function otherBank(amendStdInstrNEFTReq: object, header: { appId?: string } = {}): Call {
  const amendStandingOrderNEFTReq = withHeader({ msgBdy: { amendStdInstrNEFTReq } })
  // Laid over the header that withHeader made, so a given appId replaces the one there. The empty
  // default changes nothing.
  Object.assign(amendStandingOrderNEFTReq.msgHdr!, header)
  return call('CreateSIOtherBank', 'CreateSIOtherBank', { amendStandingOrderNEFTReq })
}

export function query(accId: string, type: TransferType): Call {
  const request = withHeader({ msgBdy: { enquireStdInstrReq: { accId } } })
  return type === 'Inter Bank'
    ? call('GetSIOtherBank', 'GetSIOtherBank', { enquireDigiStandingInstructionNEFTReq: request })
    : call('QueryStandingInstructions_Req', 'QueryStandingInstructions_Res', {
        enquireDigiStandingInstructionReq: request,
      })
}

export function creation({
  account,
  payee,
  amount,
  frequency,
  start,
  end,
  priority,
  purpose,
  reason,
}: NewInstruction): Call {
  // Shared by both routes. The frequency goes as a number here, while terms sends it as text.
  const record = {
    accountId: account,
    counterpartyIban: payee.account,
    instructedAmount: amount,
    frequency,
    startDate: bankDay(start),
    instructedCurrency: 'INR',
    priority,
    endDate: bankDay(end),
    id: '1',
    action: 'a',
    cal: 'Y',
  }
  // A payee within the bank needs no more than the record. For others the description repeats the
  // purpose, except that 'Others' is described by the customer's own reason; the purpose field
  // still says 'Others'.
  if (payee.kind === 'same') return sameBank(creating, record)
  return otherBank({
    ...record,
    ifscCode: payee.ifsc,
    counterpartyAcctTp: '10',
    counterpartyName: payee.name,
    msgTyp: '1',
    mblNb: gCustomerContext.mobile,
    paymentDescription: purpose === 'Others' ? reason : purpose,
    purpose,
  })
}

const sides = ({ of }: Change): object => ({ accountId: of.fromAcctNo, counterpartyIban: of.benAcctNo })
/**
 * A frequency that was not chosen stays undefined here instead of becoming a text.
 */
const terms = (change: Change): object => ({
  ...sides(change),
  instructedAmount: change.amount,
  frequency: change.frequency?.toString(),
  instructedCurrency: 'INR',
  priority: change.priority,
})

export function amendment(change: Change): Call {
  // solId goes back under the field that readListing took it from: instructionNumber for other
  // banks, id within the bank. No start date is sent with a change.
  const { siTranmode, solId } = change.of
  const record = { ...terms(change), endDate: bankDay(change.end), action: 'm' }
  return siTranmode === 'Inter Bank'
    ? otherBank({ ...record, SISOFlag: 'n', isCalendarBased: 'n', instructionNumber: solId })
    : sameBank(amending, { ...record, id: solId })
}

export function closure(change: Change): Call {
  // For other banks the two accounts and the number are enough. Within the bank the full terms go
  // along, with the start date exactly as the list gave it, while the end passes through bankDay.
  const { siTranmode, solId, pmtFrDt } = change.of
  return siTranmode === 'Inter Bank'
    ? otherBank(
        { ...sides(change), instructedCurrency: 'INR', action: 'd', instructionNumber: solId },
        { appId: 'FOS' },
      )
    : sameBank(amending, {
        ...terms(change),
        startDate: pmtFrDt,
        endDate: bankDay(change.end),
        action: 'd',
        cal: 'Y',
        id: solId,
      })
}
