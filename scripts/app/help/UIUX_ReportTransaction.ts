/*
 * Opens the report of the statement line held in the global transobj, and leaves at once when
 * there is none. The road carries the request through its steps, and the form supplies the entry
 * and offers the blocks once the road has opened.
 */
import { screenOps } from '#morvane'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { ReportForm } from './report-form'
import type { Report, ReportEntry } from './report-records'
import { exit, factsOfLine, reportRules } from './report-rules'

let road: RequestRoad<ReportEntry, Report>
let form: ReportForm
/**
 * Passed as a function because road gets its value only in open, after this line has run.
 */
const shared = requestOps(() => road)

async function open(): Promise<void> {
  if (!transobj) return exit()
  road = new RequestRoad(reportRules(transobj))
  form = new ReportForm(transobj)
  road.view.describe(factsOfLine(transobj))
  if (await road.open()) await form.offerBlock()
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_ReportTransaction: (): void => void open(),
    fetchReportCards: (): void => void form.offerBlock(),
    proceedReport: (): void => void road.proceed(form.read()),
    exit: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type ReportOps = typeof app
