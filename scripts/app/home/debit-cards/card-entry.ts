import { cardsAnswered, type CardsOutcome, fetchCards, say, storedCards, whileBusy } from '#core'
import { whenReady } from '../phone-gate'

/** The way to the debit-card services: only with a card, and asking for the cards when nobody has. */
function goOn(outcome: CardsOutcome): void {
  if (outcome === 'cards') {
    gdebitFlagFrom = 'Dashboard'
    morvane.app.common_launchscreen('UIUX_DebitCardMain')
  } else if (outcome === 'no cards') void say('BA-COM-ERROR', dMenuMessage)
  else if (outcome === 'failed') void say('BA_GENERIC_ERROR')
}

export const cardEntryOps = {
  clickDebitCard: (): void =>
    whenReady('morvane.app.clickDebitCard()', () => {
      if (fetchCard) goOn(storedCards().status ? 'cards' : 'no cards')
      else cardEntryOps.CMScardlistSR()
    }),
  CMScardlistSR: (): void => void whileBusy(fetchCards).then(goOn),
  getAccDBtNosRescallBackSR: cardsAnswered(goOn),
}
