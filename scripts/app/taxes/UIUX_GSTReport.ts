/*
 * Registers the handlers of the GST report page and passes them to one report object, which each
 * load replaces. Phone and web share the filter and the report but drive them differently. The
 * phone first chooses a way and a format and then calls view and download without arguments, while
 * the web's handlers name both in the call.
 */
import { releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import { closeReport, GstReport } from './report/report'

let report: GstReport

const app = screenOps(
  {
    load_UIUX_GSTReport: (): void => {
      report = new GstReport()
      releaseBusy()
    },
    // Needs the report that the load handler made, so it must come after that one.
    UIUX_GSTReport_Shown: (): void => report.settle(),
    reportgstmb: (): void => report.openFilter(),

    gstaccount: (): void => report.filter.accounts.open(),
    onClickgstAcctList: (row: HTMLElement): void => void report.filter.pickAccount(row),
    populatedate: (): void => report.filter.periods.open(),
    clickdate: (row: HTMLElement): void => void report.filter.periods.take(row),

    // The phone's panel.
    dateRangeFilter: (): void => report.filter.showWay('days'),
    datePeriodFilter: (): void => report.filter.showWay('months'),
    GetGSTTransactionHistory: (): void => void report.view(),
    // Only remembers the format; nothing is downloaded until DownloadGSTReport runs.
    ExportPDF: (): void => void (report.exportMode = 'pdf'),
    ExportExcel: (): void => void (report.exportMode = 'xlsx'),
    DownloadGSTReport: (): void => void report.download(),

    // The web's tabs.
    rporttarget: (): void => report.filter.showWay(inputOf('element_checkbox_1').checked ? 'months' : 'days'),
    TransactionHistory: (): void => void report.view('days'),
    TransactionHistoryperiod: (): void => void report.view('months'),
    // Whatever is not "PDF" is exported as xlsx.
    export: (pType: 'PDF' | 'Excel'): void => void report.download(pType === 'PDF' ? 'pdf' : 'xlsx'),

    closeGSTreport: closeReport,
    backPresssed: closeReport,
  },
  { window: { backPressed: backKey(closeReport) } },
)
export type GstReportOps = typeof app
