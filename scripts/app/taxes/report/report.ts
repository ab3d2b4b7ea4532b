import {
  appDay,
  handOver,
  orderInDoubt,
  readBankTime,
  readList,
  readPaise,
  readRecord,
  readText,
  readVerdict,
  reasonOf,
  replaceContent,
  say,
  setShown,
  settleDoubts,
  showDoubt,
  soughtOrder,
} from '#core'
import { closePanel, openPanel } from '#morvane'
import { Entries, Questions, writeLines } from '../../shared/controls/kit'
import type { Span } from '../../shared/statements/span'
import type { ReportedPayment } from '../contract'
import { backToGst } from '../exits'
import { mayReport, ReportFilter, type Way } from './report-filter'
import { type ReportLine, reportLines } from './report-lines'
import { type Answered, downloadReport, GetGSTReport } from './report-requests'

const screen = 'UIUX_GSTReport'
export const closeReport = (): void => backToGst(screen)
type FileType = 'pdf' | 'xlsx'
const filterPanel = 'filtermodalreports_main_div'

/** One opening of the report of GST payments. */
export class GstReport {
  readonly filter = new ReportFilter()
  /** What the phone's boxes say. The web has a button for each format. */
  exportMode: FileType = 'pdf'
  readonly #list = new Entries<ReportLine>('recentRowtransactionListconstainer')
  readonly #questions = new Questions('gstStmntRowtwo_main_div')
  /** What the list on show was asked for. The download covers the same, whatever the fields hold by then. */
  #shown: Span | undefined

  /** Who comes from a payment sees at once what the bank lists; anybody else is asked what to list. */
  settle(): void {
    const sought = soughtOrder(screen)
    const order = sought ?? orderInDoubt(screen)
    if (order) this.filter.setRecent(order.account)
    showDoubt(screen, this.filter.accounts.chosen?.acctId)
    if (sought) void this.view('days')
    else this.openFilter()
  }

  openFilter(): void {
    if (lmobile) openPanel(filterPanel)
  }

  async view(way?: Way): Promise<void> {
    const span = await this.filter.read(way)
    if (!span) return
    keepForStatement(span)
    const answer = await this.#questions.ask(() => GetGSTReport(span))
    if (answer) await this.#read(span, answer)
  }

  async download(fileType = this.exportMode): Promise<void> {
    const span = this.#shown
    if (!span || !(await mayReport(span.account, lmobile ? 'BA-COM-INFO' : 'BA-COM-ERROR'))) return
    const answer = await this.#questions.ask(() => downloadReport(span, fileType))
    if (answer) handOverReport(answer, fileType)
  }

  async #read(span: Span, { status, errors, body }: Answered<'GetGSTReport_Req'>): Promise<void> {
    const { result, reason } = readVerdict(body?.getDigiAccountStatementResponse)
    const payments = readList(body?.Report)
    if (status === 'success') replaceContent('isTransactionCompleted', true)
    // Whoever looks here after an unknown outcome would take "none" for "not paid".
    const isClear =
      result === 'ok' || (!payments.length && readRecord(body?.getDigiAccountStatementResponse) === undefined)
    if (status === 'success' && isClear) this.#show(span, payments)
    else void say('BA-COM-ERROR', reason || reasonOf(errors))
  }

  #show(span: Span, payments: readonly ReportedPayment[]): void {
    const lines = reportLines(payments, appDay)
    this.#shown = span
    writeLines({ id_accountNum: span.account, id_startdateAccNum: span.from, id_enddateAccNum: span.to })
    setShown('gstStmntRowtwo_main_div', true)
    setShown('dwnld_row_main_div', lines.length > 0)
    setShown('reportInvitation', false)
    this.#list.show(lines)
    settleDoubts({
      screen,
      account: span.account,
      lines: payments.map(({ transactionAmount, bookingDateTime, cpin }) => ({
        amount: readPaise(readText(transactionAmount)),
        booked: readBankTime(bookingDateTime),
        payee: readText(cpin),
      })),
    })
    showDoubt(screen, span.account)
    if (lmobile) closePanel(filterPanel)
  }
}

function handOverReport(answer: Answered<'DownloadGSTPaymentsReports'>, fileType: FileType): void {
  const made = readRecord(answer.body?.getDigiAccountStatementResponse)
  if (answer.status !== 'success' || made?.status !== 'success')
    return void say('BA-COM-ERROR', readText(made?.Message) || reasonOf(answer.errors))
  const [nameOnServer, file] = [readText(made.fileName), readText(made.file)]
  // A device picks its viewer by the ending: that is the one which was asked for.
  const fileName = nameOnServer || file ? `${nameOnServer.replace(/\.[^.]*$/, '')}.${fileType}` : ''
  handOver({ fileName, file }, { nameOnServer })
}

/** The statement opens with the account and the days that were looked at last, and without a filter of its own. */
function keepForStatement({ account, from, to }: Span): void {
  const keys = { SA_ACCOUNTNO: account, SA_FROMDATE: from, SA_TODATE: to, fromViewAcc: 'Y', ADVSEARCH: 'N' }
  for (const [key, value] of Object.entries(keys)) replaceContent(key as keyof typeof keys, value)
}
