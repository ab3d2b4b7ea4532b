import { readText } from '#core'
import type { Standing } from '../shared/controls/kit'
import type { Deliverable } from './contract'

/** What the customer asks after, and what a parcel holds for them. */
export type Kind = 'book' | 'card' | 'both'

/** What a parcel is listed as, if at all. The cheque book is every holder's; a card is its owner's alone. */
export function getDeliveryStatus(
  { deliverableType, ucic }: Deliverable,
  asked: Kind,
  customer: string,
): Kind | undefined {
  const type = readText(deliverableType)
  const book = asked !== 'card' && ['CB', 'DC+CB'].includes(type)
  const card = asked !== 'book' && ['DC', 'DC+CB'].includes(type) && readText(ucic) === customer
  if (book) return card ? 'both' : 'book'
  return card ? 'card' : undefined
}

interface Stage {
  /** The literal of its sentence. */
  readonly sentence: string
  readonly standing: Standing
}
const returned: Stage = { sentence: 'LIT_TRACK_RETURNED', standing: { at: 2, state: 'refused' } }
const stages = new Map<string, Stage>([
  ['request in progress', { sentence: 'LIT_TRACK_IN_PROGRESS', standing: { at: 0, state: 'running' } }],
  ['dispatched', { sentence: 'LIT_TRACK_DISPATCHED', standing: { at: 2, state: 'running' } }],
  ['re-dispatched', { sentence: 'LIT_TRACK_REDISPATCHED', standing: { at: 2, state: 'running' } }],
  ['returned', returned],
  ['re-dispatch returned', returned],
  ['delivered', { sentence: 'LIT_TRACK_DELIVERED', standing: { at: 2, state: 'done' } }],
])
export const stageOf = ({ deliveryStatus }: Deliverable): Stage | undefined =>
  stages.get(readText(deliveryStatus).toLowerCase())

/** Where the parcel is, in a sentence. Its places have names, since the languages order them differently. */
export function dispMsg(parcel: Deliverable, item: string, words: (literal: string) => string): string {
  const stage = stageOf(parcel)
  const unknown = readText(parcel.deliveryStatus) ? 'LIT_TRACK_OTHER' : 'LIT_TRACK_UNSAID'
  const sentence = stage === returned && readText(parcel.remarks) ? 'LIT_TRACK_RETURNED_REASON' : stage?.sentence
  return words(sentence ?? unknown).replace(/\{(\w+)\}/g, (_place, name: keyof Deliverable | 'item') =>
    name === 'item' ? item : readText(parcel[name]),
  )
}
