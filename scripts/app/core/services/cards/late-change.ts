import { callHook } from '#morvane'
import { quietly } from '../../page/busy/kit'
import { fetchCards, storedCards } from './fetch'
import { isLocked, sameCard } from './list'
import type { LockWish } from './lock-contract'

/** Seconds from one look to the next: a minute in all. */
const pauses = [3, 7, 20, 30]

export const isFulfilled = ({ card, locks }: LockWish): boolean =>
  storedCards().cardDtlsLs.some((row) => sameCard(row.cardNb, card) && isLocked(row) === locks)

/**
 * The card system may carry a change out after the cards were fetched, and an open card must not go on looking locked.
 * So the cards are fetched a few times more, until they show the change.
 */
export function watchForChange(wish: LockWish, [pause, ...later] = pauses): void {
  if (pause === undefined || isFulfilled(wish)) return
  const look = async (): Promise<void> => {
    const before = JSON.stringify(storedCards())
    await quietly(fetchCards)
    if (JSON.stringify(storedCards()) !== before) callHook('cardsChanged')
    watchForChange(wish, later)
  }
  setTimeout(() => void look(), pause * 1000)
}
