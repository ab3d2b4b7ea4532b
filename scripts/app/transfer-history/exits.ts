import { openScreen, replaceContent, showDoubt, takeContent } from '#core'
import { leaveForTransfers } from '../shared/transfers/kit'

/** To the form that the customer has left for a look; else to the transfers menu, which marks no entry for a search. */
export function backToHub(): void {
  const form = takeContent('HISTORY_LEADS_TO')
  if (!form) return leaveForTransfers('')
  replaceContent('FORM_LEFT', form.entry)
  openScreen(form.screen, 'Transfers')
}

/** Who looks again, or for another order in doubt, still comes back to that form. */
export function showHistoryDoubt(account: string | undefined): void {
  showDoubt('UIUX_TransferHistory', account)
  const soughtFrom = morvane.app.retrieveContent('HISTORY_LEADS_TO')
  if (!soughtFrom) return
  for (const key of ['LAST_ORDER', 'OTHER_ORDER'] as const) {
    const order = morvane.app.retrieveContent(key)
    if (order) replaceContent(key, { ...order, soughtFrom })
  }
}

/** For a customer whose only account is restricted. */
export const cancelTrans = (): void => leaveForTransfers('TransfersOwn')
