import { releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { closeReport, GstReport } from './report'
import { validateDate } from './report-filter'

let report: GstReport

const app = screenOps(
  {
    load_UIUX_GSTReport: (): void => {
      report = new GstReport()
      releaseBusy()
    },
    UIUX_GSTReport_Shown: (): void => report.openFilter(),
    reportgstmb: (): void => report.openFilter(),

    gstaccount: (): void => report.filter.accounts.open(),
    onClickgstAcctList: (row: HTMLElement): void => void report.filter.pickAccount(row),
    dateRangeFilter: (): void => report.filter.showWay(),
    validateDate,
    populatedate: (): void => report.filter.periods.open(),
    clickdate: (row: HTMLElement): void => void report.filter.periods.take(row),
    GetGSTTransactionHistory: (): void => void report.view(),
    DownloadGSTReport: (): void => void report.download(),

    closeGSTreport: closeReport,
    backPresssed: closeReport,
  },
  { window: { backPressed: backKey(closeReport) } },
)
export type GstReportOps = typeof app
