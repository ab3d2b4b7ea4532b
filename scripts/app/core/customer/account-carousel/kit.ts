export { accountIn, cardsOf, type FamilyCards, sortByDefaultAccount } from './family'
export { startDeck, type Deck } from './deck'
