import { refuse } from '../../page/messages/kit'
import { ownLanding } from '../login-chain/customer-type'
import { dropWaitingCall, onceAccountsAreIn } from '../login-chain/road'
import { slot } from './landing-shell'

/** What an entry of the phone's menus looks at before it opens its screen. */
export interface PhoneEntry {
  readonly open: () => void
  /** Without the customer's accounts the entry waits for them and then opens by itself, or it opens at once. */
  readonly withoutAccounts: 'waits' | 'opens'
  /** The name under which a due confirmation of the contact details comes back to this entry. */
  readonly contactDetails?: string
  /** Customers of microfinance alone don't have it, and are told so. */
  readonly microfinance?: 'refused'
}

export function runPhoneEntry(call: string, entry: PhoneEntry): void {
  if (!gCustomerContextFlag) {
    if (entry.withoutAccounts === 'opens') return entry.open()
    return onceAccountsAreIn(call)
  }
  dropWaitingCall()
  if (entry.contactDetails && isConfirmationDue()) return confirmContactDetails(entry.contactDetails)
  if (entry.microfinance && lacksAccounts()) return
  entry.open()
}

/** Whether they are a customer of microfinance alone, and have now been told that this is not for them. */
export function lacksAccounts(): boolean {
  const lacks = gCustomerContext.customer_type === 'MFI'
  if (lacks) turnAway()
  return lacks
}

const isConfirmationDue = (): boolean => gProfileAlert && gProfileFirst && !gDemolertShown
function confirmContactDetails(entry: string): void {
  gDemoGrapicFrom = entry
  morvane.app.processDemographic?.()
}

function turnAway(): void {
  void refuse('LANDING_NOT_AVAILABLE')
  // The menus of the phone are pages of their own: home is another page, unless the landing is on display.
  if (document.getElementById(slot)) morvane.app.showHomeScreen?.()
  else morvane.util.launchScreen(ownLanding())
}
