/*
 * Shows the menu of ways to recover a login and launches the screen of the one chosen.
 */
import { setShown } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { wantsUserId } from './asking'

const { util } = morvane
const backclickfunc = (): void => util.launchScreen('UIUX_LOGIN')

const app = screenOps(
  {
    load_UIUX_ForgotPassword: (): void => {
      // The two loops test the same condition, one negated, so one pair of heading and row shows
      // and the other is hidden: the user id pair when that is what was forgotten.
      for (const id of ['useridheadrow_navbar_ul', 'useridrow_sec_row_div']) setShown(id, wantsUserId())
      for (const id of ['passwordheadrow_navbar_ul', 'passwordrow_sec_row_div']) setShown(id, !wantsUserId())
    },
    userdetails: (): void => util.launchScreen('UIUX_ForgotPwdUserDetails'),
    debitcard: (): void => util.launchScreen('UIUX_ForgotPwddebit'),
    secques: (): void => util.launchScreen('UIUX_ForogotPwdSecQue'),
    backclickfunc,
  },
  { window: { backPressed: backKey(backclickfunc) } },
)
export type RecoveryMenuOps = typeof app
