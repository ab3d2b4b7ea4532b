/*
 * Builds the phone's submenu for quick transfers, split into same bank and other bank; its op
 * names equal those of the payee submenu but are typed against this screen's own ops.
 */
import { calls } from '#page'
import type { QuickTransferMenuOps } from '../../scripts/app/transfers/UIUX_QFTMenu'
import { phoneMenu } from './menu-parts'
import { menu } from './texts'

const on = calls<QuickTransferMenuOps>()

export default phoneMenu(
  'UIUX_QFTMenu',
  menu.quick,
  on((app) => app.CancelMain()),
  [
    { label: menu.sameBank, icon: 'account', opens: 'UIUX_TransferWithinQFT', call: on((app) => app.samebankfuncMB()) },
    {
      label: menu.otherBank,
      icon: 'transfer',
      opens: 'UIUX_TransferOtherQFT',
      call: on((app) => app.otherbankfuncMB()),
    },
  ],
)
