import { openScreen, replaceContent, takeContent } from '#core'
import { leaveForTransfers } from '../shared/transfers/kit'

/** To the form that the customer has left for a look; else to the transfers menu, which marks no entry for a search. */
export function backToHub(): void {
  const form = takeContent('HISTORY_LEADS_TO')
  if (!form) return leaveForTransfers('')
  replaceContent('FORM_LEFT', form.entry)
  openScreen(form.screen, 'Transfers')
}

/** For a customer whose only account is restricted. */
export const cancelTrans = (): void => leaveForTransfers('TransfersOwn')
