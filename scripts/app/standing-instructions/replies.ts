/*
 * Turns the bank's replies about standing instructions into a verdict or a list of rows. Both
 * paths first pick the block that belongs to the transfer type, then read its header, and only
 * after an accepted header does the body count. Blocks are cast rather than checked, so fields are
 * reached through readRecord, readList and readText, which lets a missing or misshapen part end as
 * an empty value. The type that was asked for also decides the field names and the choice of
 * reason.
 */
import { namedDay, readList, readRecord, readText, type ReplyBody, type ReplyHeader, type ReplyRecord } from '#core'
import { judgeHeader, reasonsOf, type Verdict } from '../shared/orders/kit'
import type { HandedInstruction, InstructionBody, InstructionRow, TransferType } from './contract'
import { frequencies } from './vocabulary'

type Block = ReplyRecord<{
  readonly msgHdr?: ReplyRecord<ReplyHeader>
  readonly msgBdy?: ReplyRecord<InstructionBody>
  readonly resMsgBdy?: ReplyRecord<InstructionBody>
}>
/**
 * resMsgBdy wins over msgBdy when both are there. With neither, the empty record lets callers read
 * a field without a check of their own.
 */
const bodyOf = (block: Block): InstructionBody =>
  readRecord(readRecord(block)?.resMsgBdy) ?? readRecord(readRecord(block)?.msgBdy) ?? {}
const headerOf = (block: Block): ReplyHeader => readRecord(readRecord(block)?.msgHdr) ?? {}

/** The service for other banks mostly puts its reason second, behind a general one. */
function reasonIn(block: Block, isSecond: boolean): string {
  // With isSecond, the reasons 'General' and 'No money' give 'No money', and 'General' alone gives
  // 'General'. Without it the first reason that is not empty is taken. No reason at all gives an
  // empty text.
  const reasons = reasonsOf(block)
  return (isSecond && reasons[1]) || reasons.find(Boolean) || ''
}

const sameBankResult = (reply: ReplyBody): Block => reply.amendStandingInstructionIFTRes as Block
/** What the bank says of an instruction within the bank that it has taken. */
export const statusIn = (reply: ReplyBody): string => readText(bodyOf(sameBankResult(reply)).sts)

/** The answer to a new, changed or closed instruction; `code` tells a refusal. */
export function judge(
  reply: ReplyBody,
  type: TransferType,
  code: string,
  isReasonSecond = type === 'Inter Bank',
): Verdict {
  const block = type === 'Inter Bank' ? (reply.amendStandingOrderNEFTRes as Block) : sameBankResult(reply)
  const verdict = judgeHeader(block, () => ({ notice: { code, detail: reasonIn(block, isReasonSecond) } }))
  // Within the bank, an acceptance counts only with a status in the body, and turns into 'unknown'
  // without one. Refusals are left as they are, and replies for other banks are not held to this.
  const isSilent = type !== 'Inter Bank' && !statusIn(reply)
  return verdict.outcome === 'accepted' && isSilent ? { outcome: 'unknown' } : verdict
}

export interface Listed extends HandedInstruction {
  readonly currency: string
}
export type Listing = { readonly instructions: readonly Listed[] } | { readonly reason: string }

/** The instructions of a reply. Each keeps the account and the type that were asked for. */
export function readListing(reply: ReplyBody, account: string, type: TransferType): Listing {
  const isOther = type === 'Inter Bank'
  const block = (
    isOther ? reply.enquireDigiStandingInstructionNEFTRes : reply.enquireDigiStandingInstructionRes
  ) as Block
  const result = readText(headerOf(block).rslt)
  // The comparison ignores case here but not below: a result such as 'Ok' is no refusal, yet it
  // lists no rows.
  if (result.toUpperCase() !== 'OK') return { reason: reasonIn(block, isOther) }
  const rows =
    result === 'OK' ? readList(bodyOf(block)[isOther ? 'enquireStdInstrNEFTRes' : 'enquiretStdInstrRes']) : []
  // Only rows within the bank can be hidden. readText lets the number 10 and the text '10' count
  // alike.
  const shown = rows.filter(({ enquiryOption }) => isOther || readText(enquiryOption) !== '10')
  return { instructions: shown.map((row) => listed(row, account, type)) }
}

function listed(row: InstructionRow, fromAcctNo: string, siTranmode: TransferType): Listed {
  const isOther = siTranmode === 'Inter Bank'
  // A missing frequency becomes 0 and looks up index -1, and 9 looks up index 8. Neither has a
  // name, so pmtFreq stays empty; 5 finds index 4 and is kept as '5'.
  const frequency = Number(readText(isOther ? row.frequency : readRecord(row.schedule)?.frequency))
  const currency = readText(row.instructedCurrency)
  return {
    fromAcctNo,
    benAcctNo: readText(row.counterpartyIban).trim(),
    solId: readText(isOther ? row.instructionNumber : row.id),
    amt: inThousands(readText(row.instructedAmount)),
    pmtFrDt: readText(row.startDate),
    pmtFreq: frequencies[frequency - 1] ? String(frequency) : '',
    priority: readText(row.priority),
    noOfPmt: namedDay(row.endDate),
    siTranmode,
    currency: isOther || currency === 'INR' ? '₹' : currency,
  }
}

function inThousands(amount: string): string {
  // Commas go first because Number refuses them: '2,00,000.456' becomes '200,000.46'. The test of
  // amount below keeps an empty text empty, which Number would read as 0, and text that is no
  // number is returned unchanged.
  const number = Number(amount.replaceAll(',', ''))
  return amount && Number.isFinite(number)
    ? number.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 })
    : amount
}
