/*
 * Builds the phone's submenu for transfers to payees, where one entry leads to the same bank and
 * one to other banks, each pairing its call with the name of a screen.
 */
import { calls } from '#page'
import type { PayeeTransferMenuOps } from '../../scripts/app/transfers/UIUX_OtherAccMenu'
import { phoneMenu } from './menu-parts'
import { menu } from './texts'

const on = calls<PayeeTransferMenuOps>()

export default phoneMenu(
  'UIUX_OtherAccMenu',
  menu.payees,
  on((app) => app.CancelMain()),
  [
    { label: menu.sameBank, icon: 'account', opens: 'UIUX_TransferWithin', call: on((app) => app.samebankfuncMB()) },
    { label: menu.otherBank, icon: 'transfer', opens: 'UIUX_TransferOther', call: on((app) => app.otherbankfuncMB()) },
  ],
)
