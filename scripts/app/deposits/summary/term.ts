import { isSameNumber, messageText, readList, readRecord, readText, reasonOf, renewBalances, say } from '#core'
import { answeredSoon, ask } from '#morvane'
import { showAwaited } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { type FileType, fileTypeOf } from '../../shared/statements/file-type'
import { type Line, termLine } from './lines'
import { all, depositMessage, downloadFileafterSuccess, list, SummaryPage } from './page'

const shownPeriod = (): object => ({
  startDt: byId<HTMLInputElement>('TH_startdate').value,
  endDt: byId<HTMLInputElement>('TH_enddate').value,
})
const notFetched = (): string => messageText('DEP_FETCH_ERROR')

/** The account number alone, where no other deposit shares it. */
function shortNumber({ dep_no }: Line, lines: readonly Line[]): string {
  const accountOf = (number: string): string => number.split('-')[0] || number
  return lines.filter((line) => accountOf(line.dep_no) === accountOf(dep_no)).length > 1 ? dep_no : accountOf(dep_no)
}

const termsOf = ({ amt, rate_of_interest: rate, maturity_date: matures }: Line): string =>
  `₹${amt} · ${rate}% · ${matures}`

/** One visit to the fixed deposits. The bank composes and filters their lines. */
export class TermSummary {
  readonly page = new SummaryPage('TD')
  #lines = new Map<string, Line>()

  async open(): Promise<void> {
    showAwaited(list, 'waiting')
    await answeredSoon(renewBalances())
    if (this.page.lists.isOnShow) await this.fetchDepositSummary()
  }

  async search(): Promise<void> {
    if (this.page.dateValidation()) await this.fetchDepositSummary()
  }

  async reset(): Promise<void> {
    this.page.period?.set(undefined)
    await this.fetchDepositSummary()
  }

  async fetchDepositSummary(): Promise<void> {
    const { customerno: UCIC, TD: depositSummaryReq } = gCustomerContext
    const request = {
      getDigiDepositSummaryReq: depositMessage({ UCIC, depositSummaryReq, ...(!lmobile && shownPeriod()) }),
    }
    showAwaited(list, 'waiting')
    const answer = await this.page.lists.askBeside(() => ask('DepSummary', request, { async: true }))
    if (!answer) return
    const reply = readRecord(answer.body?.depositSummaryResp)
    if (answer.status !== 'success' || readText(readRecord(reply?.msgHdr)?.rslt).toUpperCase() !== 'OK') {
      showAwaited(list, 'failed')
      return void say('BA-COM-ERROR', reasonOf(answer.errors, notFetched()))
    }
    const lines = readList(reply?.msgBdy).map(termLine)
    if (!lmobile) return this.page.showTable(lines)
    this.#lines = new Map(lines.map((line) => [shortNumber(line, lines), line]))
    const [first = all] =
      [...this.#lines].find(([, { dep_no }]) => isSameNumber(dep_no, this.page.sought?.account)) ?? []
    const choices = [...this.#lines].map(([key, line]) => ({ key, note: termsOf(line) }))
    this.page.offer(choices, first)
    this.choose(first)
  }

  choose(choice: string): void {
    this.page.showChoice(choice, this.#lines.get(choice))
  }

  async downloadDepositSummary(type: FileType): Promise<void> {
    if (!lmobile && !this.page.dateValidation()) return
    const { customerno, cust360resp, TD } = gCustomerContext
    const downloadDepSummaryReq = depositMessage({
      reportType: fileTypeOf(type),
      UCIC: customerno,
      addrDtls: cust360resp.addrDtls,
      custDtlsRp: cust360resp.custDtlsRp?.[0],
      ...(lmobile ? { depositSummaryReq: TD } : shownPeriod()),
    })
    const answer = await this.page.files.ask(() =>
      ask('DepSummary', { downloadDepSummaryReq }, { async: true, paint: true }),
    )
    if (!answer) return
    if (answer.status === 'success' && answer.body && readText(answer.body.fileName))
      downloadFileafterSuccess(answer.body)
    else await say('BA-COM-ERROR', reasonOf(answer.errors, notFetched()))
  }
}
