/*
 * Sets up the deposit application page by giving the shared `applicationPage` builder a screen
 * name, a title and a cancel action.
 */
import { calls } from '#page'
import type { ApplyDepositsOps } from '../../scripts/app/applications/UIUX_ApplyDeposits'
import { applicationPage } from './form'
import { text } from './texts'

const on = calls<ApplyDepositsOps>()

export default applicationPage(
  'UIUX_ApplyDeposits',
  text.deposit,
  on((app) => app.cancelApplyDeposits()),
)
