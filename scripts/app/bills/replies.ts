import { messageText, appDay, readRecord, readText, reportFailure, type ReplyRecord, type ReplyText, say } from '#core'
import type { Answer } from '#morvane'
import type { Marked } from './contract'

/** Whatever is no yes. `reason` is empty where the bill desk gave none. */
export interface NoYes {
  readonly verdict: 'no' | 'unclear' | 'failed'
  readonly reason: string
}
export type Heard<Block> = { readonly verdict: 'yes'; readonly block: Block } | NoYes

/** Reads the bill desk's answer, given the block of it that bears the mark. */
export function hear<Block extends Marked>(
  { status, errors }: Answer<unknown>,
  given: ReplyRecord<Block>,
): Heard<Block> {
  if (status !== 'success') return { verdict: 'failed', reason: readText(errors[0]?.errorMessage) }
  const block = readRecord(given)
  if (block?.valid === 'Y') return { verdict: 'yes', block }
  return block?.valid === 'N' ? { verdict: 'no', reason: readText(block.errorMessage) } : unclear
}
export const unclear: NoYes = { verdict: 'unclear', reason: '' }

/** The bill desk's own words, else the screen's for that kind of answer. */
export function wordsFor({ verdict, reason }: NoYes, own: Partial<Record<NoYes['verdict'], string>> = {}): string {
  const codes = { no: 'POPMSG_ID_142', unclear: 'POPMSG_ID_189', failed: 'POPMSG_ID_192', ...own }
  return reason || messageText(codes[verdict])
}

/** A no is the biller's, with or without words; anything else has failed. */
export function tellNoYes(code: string, heard: NoYes, own?: Parameters<typeof wordsFor>[1]): Promise<unknown> {
  const words = wordsFor(heard, own)
  return heard.verdict === 'no' ? say(code, words) : reportFailure(code, heard.reason, words)
}

/** The bill desk knows the customer by one number under two names. */
export const whoAsks = (): { userId: string; customerId: string } => ({
  userId: gCustomerContext.customerno,
  customerId: gCustomerContext.customerno,
})

/** The day of a yyyyMMdd, with or without a time behind it, as the customer reads it. Empty for "NA". */
export const dayOf = (stamp: ReplyText): string => appDay(stamp, '')
