export { fetchCards, storedCards, usableRows } from './fetch'
export { isLocked, sameCard } from './list'
export type { CardDisplay, CardRecord, CardRow, CardsOutcome } from './contract'
