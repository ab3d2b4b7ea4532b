/*
 * Leads from the summary menu to the fixed or recurring deposit summary, or to opening a deposit.
 * The three entries go through runPhoneEntry, which gets the entry's own call as text beside the
 * action to run.
 */
import { runPhoneEntry } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'

function openSummary(call: string, screen: ScreenId): void {
  const open = (): void => {
    // Both globals are set before the launch, so the next screen can already read them.
    fromDeposit = fromBookDeposit = true
    morvane.app.common_launchscreen(screen)
  }
  runPhoneEntry(call, { withoutAccounts: 'waits', open })
}

const app = screenOps(
  {
    load_UIUX_FDRDSummaryMenu: (): void => {
      if (!gCustomerContextFlag || gDemolertShown) return
      gDemoGrapicFrom = 'Deposit'
      morvane.app.processDemographic?.()
    },
    openFDSummary: (): void => openSummary('morvane.app.openFDSummary()', 'UIUX_DepositSummary'),
    openRDSummary: (): void => openSummary('morvane.app.openRDSummary()', 'UIUX_RDepositSummary'),
    openDepositAfresh: (): void =>
      runPhoneEntry('morvane.app.openDepositAfresh()', {
        withoutAccounts: 'waits',
        open: () => morvane.app.panValidation(),
      }),
  },
  { window: { backPressed: backKey(() => morvane.app.closeFDRDSummary()) } },
)
export type SummaryMenuOps = typeof app
