import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToHub, onPhone, withAccounts } from './menu/menu-entries'

/** The phone's menu of transfers to accounts that are not registered payees. */
const app = screenOps(
  {
    samebankfuncMB: withAccounts('samebankfuncMB', onPhone('UIUX_TransferWithinQFT')),
    otherbankfuncMB: withAccounts('otherbankfuncMB', onPhone('UIUX_TransferOtherQFT')),
    CancelMain: backToHub,
  },
  { window: { backPressed: backKey(backToHub) } },
)
export type QuickTransferMenuOps = typeof app
