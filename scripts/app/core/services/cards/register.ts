import './contract'
import { guard, provide } from '#morvane'
import { whileBusy } from '../../page/busy/kit'
import { cardsAnswered, fetchCards } from './fetch'

/** Whoever waits for the list looks at this flag. */
const listIsIn = (): void => {
  cbStatus.isDebitCardListFetched = true
}

provide(morvane.app, {
  CMScardlist: () => void whileBusy(fetchCards).finally(listIsIn),
  getAccDBtNosRescallBack: (...answer) => {
    guard('Card list', () => cardsAnswered(() => {})(...answer))
    listIsIn()
  },
})
