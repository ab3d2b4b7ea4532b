/*
 * Opens the two payee transfers from the phone's menu. Both entries wait for the accounts and pass
 * the contact-detail gates, then start the loader and launch their screen; cancel and back return
 * to the transfer menu.
 */
import { releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToHub, busily, gates, onPhone, withAccounts } from './menu/menu-entries'

/** The phone's menu of transfers to registered payees. */
const app = screenOps(
  {
    load_UIUX_OtherAccMenu: releaseBusy,
    samebankfuncMB: withAccounts('samebankfuncMB', busily(onPhone('UIUX_TransferWithin')), gates),
    otherbankfuncMB: withAccounts('otherbankfuncMB', busily(onPhone('UIUX_TransferOther')), gates),
    CancelMain: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type PayeeTransferMenuOps = typeof app
