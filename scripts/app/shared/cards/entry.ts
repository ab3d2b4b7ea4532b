import type { ServerCallback } from '#morvane'
import { cardsAnswered, type CardsOutcome, fetchCards, runPhoneEntry, say, storedCards, whileBusy } from '#core'

interface CardEntryOps {
  clickDebitCard: () => void
  CMScardlistSR: () => void
  getAccDBtNosRescallBackSR: ServerCallback
}

/**
 * The way to the debit-card services: only with a card, and asking for the cards when nobody has. `origin` tells the
 * cards' page where its back leads.
 */
export function cardEntryOps(origin: 'Dashboard' | 'ServiceReq'): CardEntryOps {
  function goOn(outcome: CardsOutcome): void {
    if (outcome === 'cards') {
      gdebitFlagFrom = origin
      morvane.app.common_launchscreen('UIUX_DebitCardMain')
    } else if (outcome === 'no cards') void say('BA-COM-ERROR', dMenuMessage)
    else if (outcome === 'failed') void say('BA_GENERIC_ERROR')
  }
  const fetchFirst = (): void => void whileBusy(fetchCards).then(goOn)
  function open(): void {
    if (!morvane.app.access_restriction_minoraccnt('UIUX_DebitCardMain')) return
    if (fetchCard) goOn(storedCards().status ? 'cards' : 'no cards')
    else fetchFirst()
  }
  return {
    clickDebitCard: () =>
      lmobile ? runPhoneEntry('morvane.app.clickDebitCard()', { withoutAccounts: 'waits', open }) : open(),
    CMScardlistSR: fetchFirst,
    getAccDBtNosRescallBackSR: cardsAnswered(goOn),
  }
}
