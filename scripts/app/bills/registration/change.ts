import { messageText, readText, type ReplyRecord, reportFailure, sendOperation } from '#core'
import type { Fields } from '../contract'
import { hear, type NoYes, unclear, wordsFor } from '../replies'

export type Change =
  | { readonly outcome: 'done'; readonly id: string }
  | ({ readonly outcome: 'refused' } & NoYes)
  /** The customer has read it, and where to look. */
  | { readonly outcome: 'unknown' }

/** Registers or deletes a biller. Twice would cost nothing, so a failure that the bank puts into words is a refusal. */
export async function changeRegister(name: 'AddBiller' | 'DeleteBiller', Biller: Fields): Promise<Change> {
  const answer = await sendOperation({ name, reply: name, callId: name, async: true, body: { Biller } })
  if (answer.status === 'success') morvane.app.storeContent('isTransactionCompleted', true)
  const heard = hear(answer, answer.body?.BillerResp as ReplyRecord<Fields>)
  const id = heard.verdict === 'yes' && readText(heard.block.billerAccountId ?? Biller.billerAccountId)
  if (id) return { outcome: 'done', id }
  const other = heard.verdict === 'yes' ? unclear : heard
  if (other.verdict === 'no' || (answer.status === 'failure' && other.reason)) return { outcome: 'refused', ...other }
  await reportFailure('BA_COM_ERROR', '', `${wordsFor(other)}\n\n${messageText('BILLER-CHANGE-UNKNOWN')}`)
  return { outcome: 'unknown' }
}
