/*
 * Connects the recurring deposit page to one RecurringSummary, which the load handler creates and
 * the search, paging, choice and statement handlers then share. Loading must therefore come first.
 * Only the terms document, the tax page and leaving work without that object.
 */
import { neededSetting, openPartnerPage } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import type { FileType } from '../shared/statements/file-type'
import { leaveSummary, openTaxPage } from './summary/page'
import { RecurringSummary } from './summary/recurring'

let summary: RecurringSummary

function getRDTnc(): void {
  const address = `${neededSetting('HALVERNSITE')}/documents/recurring-deposit-terms.pdf`
  // The phone and the web open the same address by different means.
  if (lmobile) openPartnerPage(address)
  else OpenEfileWin(address)
}

const app = screenOps(
  {
    load_UIUX_RDepositSummary: (): void => {
      summary = new RecurringSummary()
      void summary.open()
    },
    loadDepositDataWithPagination: (): void => void summary.more(),
    loadViewDepositsWithStartDateAndEndDate: (): void => void summary.search(),
    clearDepositLoadDefaultDepositData: (): void => void summary.reset(),
    openDepositList: (): void => summary.page.openChoices(),
    // The row is taken first, and its result is what choose works on; the page event does not wait
    // for the outcome.
    deposit_select_change: (row: HTMLElement): void => void summary.choose(summary.page.take(row)),
    startSchedulerDepositdownload: (type: FileType): void => void summary.askStatement(type),
    downloadSchedulerWithRefNo: (cell: Element): void => void summary.fetchStatement(cell),
    load_tds_exturl: openTaxPage,
    getRDTnc,
    backClickEvent: leaveSummary,
  },
  { window: { backPressed: backKey(leaveSummary) } },
)
export type RecurringSummaryOps = typeof app
