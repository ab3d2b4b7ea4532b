/*
 * Binds the deposit menu page to shared menu functions. On load the deposit is shown before
 * narrowWithoutAccount runs, and the page's own back control and the back key both end in
 * leaveMenu.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { chosenDeposit, downloadAdvice } from '../shared/deposits/chosen'
import { leaveMenu, narrowWithoutAccount, openEntry, showDeposit } from './menu'

const app = screenOps(
  {
    load_UIUX_DepositMenu: (): void => {
      showDeposit('vluDt')
      narrowWithoutAccount()
    },
    clickdepositmenulist: openEntry,
    downloadFDAdvice: (): void => downloadAdvice(chosenDeposit()),
    backPresssed: leaveMenu,
  },
  { window: { backPressed: backKey(leaveMenu) } },
)
export type DepositMenuOps = typeof app
