/*
 * Hands a payee to the transfer screen of its kind: 'same' opens UIUX_TransferWithin, 'other'
 * UIUX_TransferOther.
 */
import { openScreen, replaceContent } from '#core'
import { type Payee, toHandOver } from '../shared/payees/kit'

const transferOf = {
  other: { module: 'OtherBank', screen: 'UIUX_TransferOther' },
  same: { module: 'IntraBank', screen: 'UIUX_TransferWithin' },
} as const

/** Opens the transfer to this payee. */
export function sendMoneyTo(payee: Payee): void {
  const { module, screen } = transferOf[payee.kind]
  // Stored before the screen opens, so that it is there when the screen starts.
  replaceContent('FromManToTransfer', toHandOver(payee, gCustomerContext.customerno))
  openScreen(screen, module)
}
