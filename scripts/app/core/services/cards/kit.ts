export { cardsAnswered, fetchCards, storedCards } from './fetch'
export { isLocked } from './list'
export { cardLock } from './lock'
export type { CardDisplay, CardRow, CardsOutcome } from './contract'
/** @public For the card services. */
export { withCardHeader } from './header'
/** @public For the card services. */
export { sameCard } from './list'
/** @public For the card services. */
export { cardStatusRequest, withOtpRequest } from './status-request'
/** @public For the card services. */
export type { CardRecord } from './contract'
/** @public For the card services. */
export type { CardStatusReply, LockIds, LockRules, LockWish } from './lock-contract'
