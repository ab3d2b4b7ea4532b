export { cardsAnswered, changeStoredCard, fetchCards, forgetCards, storedCards } from './fetch'
export { cardRow, isLocked, sameCard } from './list'
export { cardLock } from './lock'
export { cardStatusRequest, withOtpRequest } from './status-request'
export type { CardDisplay, CardRecord, CardRow, CardsOutcome } from './contract'
export type { CardStatusReply, LockIds, LockRules } from './lock-contract'
/** @public For the PIN screens. */
export { withCardHeader } from './header'
