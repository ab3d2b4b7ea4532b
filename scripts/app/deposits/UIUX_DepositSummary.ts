/*
 * Connects the term deposit summary page to one TermSummary held in this module. The load handler
 * must run first, because the search, reset, choice and download handlers use the object that it
 * creates. Leaving and the tax page need no such object.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import type { FileType } from '../shared/statements/file-type'
import { leaveSummary, openTaxPage } from './summary/page'
import { TermSummary } from './summary/term'

let summary: TermSummary

const app = screenOps(
  {
    load_UIUX_DepositSummary: (): void => {
      summary = new TermSummary()
      void summary.open()
    },
    fetchDepositSummary: (): void => void summary.fetchDepositSummary(),
    loadViewDepositsWithStartDateAndEndDate: (): void => void summary.search(),
    clearDepositLoadDefaultDepositData: (): void => void summary.reset(),
    openDepositList: (): void => summary.page.openChoices(),
    // The page's take turns the pressed row into the value that choose needs.
    deposit_select_change: (row: HTMLElement): void => summary.choose(summary.page.take(row)),
    startSchedulerDepositdownload: (type: FileType): void => void summary.downloadDepositSummary(type),
    load_tds_exturl: openTaxPage,
    backClickEvent: leaveSummary,
  },
  { window: { backPressed: backKey(leaveSummary) } },
)
export type TermSummaryOps = typeof app
