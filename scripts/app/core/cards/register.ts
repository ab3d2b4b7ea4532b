/*
 * Starts the fetch of the card list and takes in the bank's reply; both paths end by setting the
 * same flag.
 */
import './contract'
import { guard, provide } from '#morvane'
import { whileBusy } from '../busy/kit'
import type { CardListReply } from './contract'
import { fetchCards, takeCards } from './fetch'

/** Whoever waits for the list looks at this flag. */
const listIsIn = (): void => {
  cbStatus.isDebitCardListFetched = true
}

provide(morvane.app, {
  // `finally` sets the flag after a failed fetch too, so it means finished, not filled.
  CMScardlist: () => void whileBusy(fetchCards).finally(listIsIn),
  getAccDBtNosRescallBack: (_callId, _interface, status, errors, body) => {
    guard('Card list', () => takeCards(status, errors, body?.getCMSCardListResponse as CardListReply | undefined))
    listIsIn()
  },
})
