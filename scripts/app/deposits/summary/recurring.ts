import { format } from 'date-fns'
import {
  type AccountRecord,
  bankTime,
  literal,
  messageText,
  namedDay,
  readList,
  readRecord,
  readText,
  reasonOf,
  refuse,
  renewBalances,
  say,
  setShown,
  quietly,
} from '#core'
import { answeredSoon, ask } from '#morvane'
import { financialYear } from '../../shared/controls/financial-year'
import { showAwaited } from '../../shared/controls/kit'
import { toDeposits } from '../../shared/deposits/exits'
import { depositTerms } from '../../shared/deposits/held'
import { type FileType, fileTypeOf } from '../../shared/statements/file-type'
import { type Line, recurringLine } from './lines'
import { all, depositMessage, downloadFileafterSuccess, list, SummaryPage } from './page'
import { StatementQueue } from './queue'
import { isoDay, begunWithin, isClosed, parseDepositDataForSever, requestRow, type Waivers } from './records'

const pageSize = 5
const mostOnPhone = 50
const tell = (message: string): void => void say('BA_COM_ERROR', messageText(message))

/** Nothing comes back when the bank did not tell. */
async function fetchtaxwaiverdetails(): Promise<Waivers | undefined> {
  const msgBdy = { customerID: gCustomerContext.customerno, finYear: financialYear(bankTime()), flgOperation: 'i' }
  const { status, body } = await ask(
    'Taxwaiverdetails',
    { GetTaxWaiverDetailsReq: depositMessage(msgBdy) },
    { async: true },
  )
  const reply = status === 'success' ? readRecord(body?.GetTaxWaiverDetailsRep) : undefined
  return (
    reply &&
    new Map(
      readList(reply.TaxWaiverInquiryResponse)
        .filter(({ module }) => readText(module).includes('RD'))
        .map((one) => [readText(one.accountId).trim(), [namedDay(one.dateWaivedFrom), namedDay(one.dateWaivedTo)]]),
    )
  )
}

/** One visit to the recurring deposits. The bank tells about five at a time, and may take a while over a statement. */
export class RecurringSummary {
  readonly page = new SummaryPage('RD')
  readonly #queue = new StatementQueue()
  #waivers: Waivers | undefined
  /** The table so far, and the deposits that are still to come. */
  #lines: readonly Line[] = []
  #toCome: readonly AccountRecord[] = []

  async open(): Promise<void> {
    const waivers = quietly(() => answeredSoon(fetchtaxwaiverdetails()))
    showAwaited(list, 'waiting')
    await answeredSoon(renewBalances())
    const { RD } = gCustomerContext
    if (!RD.length) return refuse('POPMSG_ID_187').then(() => (this.page.lists.isOnShow ? toDeposits() : undefined))
    this.#waivers = await waivers
    if (!this.page.lists.isOnShow) return
    if (lmobile) this.page.offer(RD.map((deposit) => ({ key: deposit.acctId, note: depositTerms(deposit) })))
    else await this.#list(RD)
  }

  async search(): Promise<void> {
    const days = this.#isFree() && this.page.dateValidation()
    if (!days) return
    const deposits = begunWithin(gCustomerContext.RD, days)
    if (deposits.length) await this.#list(deposits)
    else this.page.showTable([])
  }

  async reset(): Promise<void> {
    if (!this.#isFree()) return
    this.page.period?.set(undefined)
    await this.#list(gCustomerContext.RD)
  }

  /** A second press asks for the same page, and only one answer counts. */
  async more(): Promise<void> {
    if (!this.#toCome.length || !this.#isFree()) return
    const rows = parseDepositDataForSever(this.#toCome.slice(0, pageSize), this.#waivers)
    const lines = await this.#ask(rows)
    if (lines === 'dropped') return
    if (!lines || (rows.length && !lines.length)) {
      if (!this.#lines.length) showAwaited(list, 'failed')
      return tell(lines ? 'POPMSG_ID_188' : 'POPMSG_ID_141')
    }
    this.#lines = [...this.#lines, ...lines]
    this.#toCome = this.#toCome.slice(pageSize)
    if (!rows.length && this.#toCome.length && !this.#queue.isPending) return this.more()
    this.page.showTable(this.#lines)
    setShown('loadmore_page_wrap_navbar_ul', this.#toCome.length > 0)
  }

  async choose(choice: string): Promise<void> {
    this.page.lists.withdraw()
    this.page.showChoice(choice)
    if (choice === all) return
    const deposit = gCustomerContext.RD.find(({ acctId }) => acctId === choice)
    const lines =
      deposit && (await this.#ask([requestRow(deposit, isClosed(deposit) ? literal('LIT_MATURED') : 'Active')]))
    if (lines === 'dropped') return
    if (lines?.[0]) this.page.showChoice(choice, lines[0])
    else tell('POPMSG_ID_141')
  }

  /** The phone's statement is of all deposits, the web's of those in its period. */
  async askStatement(type: FileType): Promise<void> {
    const { RD, customerno, name } = gCustomerContext
    if (lmobile && RD.length > mostOnPhone) return tell('POPMSG_ID_172')
    if (!this.#isFree()) return
    const days = lmobile ? undefined : this.page.dateValidation()
    if (!lmobile && !days) return
    const deposits = days ? begunWithin(RD, days) : RD
    if (!deposits.length) return this.page.showTable([])
    const request = {
      txnref: `TXN${format(bankTime(), 'MMddyyHHmmss')}`,
      userID: morvane.user.id,
      customerId: customerno,
      fromDt: days ? isoDay(days.from) : RD[0]!.vluDt,
      toDt: isoDay(days?.to ?? bankTime()),
      fileType: fileTypeOf(type),
      customerName: name,
      userId: morvane.user.id,
      reqJson: parseDepositDataForSever(deposits, this.#waivers),
    }
    const answer = await this.page.files.ask(() => ask('DepositStatement', request, { async: true, paint: true }))
    if (!answer) return
    const reply = (answer.status === 'success' && answer.body) || {}
    const queued = readList(readRecord(reply.getDigiAccountDetailResponse)?.DepositDownloadstatus)
    if (queued.length) this.#queue.replace(queued)
    if (readText(reply.fileName)) downloadFileafterSuccess(reply)
    else if (queued.length) await say(lmobile ? 'DEP_STATEMENT_QUEUED_PHONE' : 'DEP_STATEMENT_QUEUED')
    else await say('BA_COM_ERROR', reasonOf(answer.errors))
  }

  async fetchStatement(cell: Element): Promise<void> {
    const entry = this.#queue.entryOf(cell)
    if (!entry?.isReady) return tell('POPMSG_ID_286')
    const answer = await this.page.files.ask(() =>
      ask('ScheduledDepositDownload', { txnref: entry.txn_no }, { async: true }),
    )
    if (!answer) return
    if (answer.status !== 'success') return tell('POPMSG_ID_435')
    if (answer.body?.status !== 'success') return void say('ERR_NO_DEP')
    this.#queue.remove(entry.txn_no)
    downloadFileafterSuccess(answer.body)
  }

  #list(deposits: readonly AccountRecord[]): Promise<void> {
    this.#lines = []
    this.#toCome = deposits
    showAwaited(list, 'waiting')
    return this.more()
  }

  async #ask(reqJson: readonly object[]): Promise<Line[] | 'dropped' | undefined> {
    const request = { userId: morvane.user.id, customerId: gCustomerContext.customerno, reqJson }
    const options = { reply: 'viewBenfDetails_Res', async: true, paint: true }
    // The web's empty list says itself that it waits.
    const how = lmobile || this.#lines.length ? 'ask' : 'askBeside'
    const answer = await this.page.lists[how](() => ask('DepositSummary', request, options))
    if (!answer) return 'dropped'
    const reply = answer.status === 'success' ? readRecord(answer.body?.getDigiAccountDetailResponse) : undefined
    if (!reply) return undefined
    this.#queue.replace(reply.DepositDownloadstatus)
    return readList(reply.FinalResp).map((row) => recurringLine(row, this.#waivers))
  }

  /** The bank answers nothing else while it prepares a statement. */
  #isFree(): boolean {
    if (this.#queue.isPending) tell('POPMSG_ID_273')
    return !this.#queue.isPending
  }
}
