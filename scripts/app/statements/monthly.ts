/*
 * Lists the customer's monthly statements from the document store, then shows, hands over or mails
 * the chosen one. list fills the picker, and each change of month passes through #turnTo, which
 * clears what belonged to the month before. Viewing and saving share one download and differ in
 * the VIEWDOC they publish. Requests go through #questions, whose answer can be empty; the method
 * then ends without a message.
 */
import {
  handOver,
  isWeb,
  mailAddress,
  publish,
  readList,
  readRecord,
  readText,
  readVerdict,
  refuse,
  say,
  setShown,
  withHeader,
} from '#core'
import { ask, drawPdf } from '#morvane'
import { isNoCustomer, tellFailure } from '../shared/accounts/no-customer'
import { Picker, Questions } from '../shared/controls/kit'
import { ssnAuth } from '../shared/document-store/session'
import { markProblems } from '../shared/orders/kit'
import type { MailReply } from './contract'
import { monthOf } from './months'

interface Month {
  readonly monthName: string
  /** The document's index in the store. */
  readonly monthValue: string
}
interface Stored {
  readonly fileName: string
  readonly file: string
}
const viewArea = 'BankStmntRowone_main_div'
const none = 'noMonths'

/** The store knows the customer by the session, and gives the first ten of their statements. */
const searchRequest = (): object => ({
  srchDocumentReq: withHeader({
    msgBdy: {
      ssnAuth: ssnAuth(),
      Pgnt: { nbOfRec: '10', totalNbofRec: '1', prevDocIndx: '1', nxtPgInd: '1' },
      orderBy: '1',
      docTp: 'CUSTOMER',
      docNm: 'Qx_SAVINGS_ACCOUNT_STATEMENT',
      docRefId: [{ idTp: 'CSTID', id: '' }],
      docTypCd: '358',
    },
  }),
})
/**
 * custId comes after the spread, so nothing in more can replace it.
 */
const documentRequest = ({ monthValue }: Month, more: object): object => ({
  dwnldDocumentReq: withHeader({
    msgBdy: { ssnAuth: ssnAuth(), docIndx: monthValue, ...more, custId: gCustomerContext.customerno },
  }),
})

/** Any word of the bank's but a no; a reply that says nothing is no yes. */
function isMailed(reply: MailReply): boolean {
  const { result } = readVerdict(reply)
  const status = readText(readRecord(reply)?.status)
  // With a status, both sources must raise no objection: "fail", or a verdict of error, means not
  // mailed. Without one, only a verdict of ok will do.
  return status ? status !== 'fail' && result !== 'error' : result === 'ok'
}

/** The monthly statements of the bank's document store: to read, to keep, or to have mailed. */
export class MonthlyStatements {
  readonly months = new Picker<Month>('idmonthValue')
  readonly #questions = new Questions(viewArea)

  async list(): Promise<void> {
    if (!gCustomerContext.customerno) return
    this.months.wait()
    setShown(none, false)
    // Clearing also withdraws questions, so it has to come before the new one is put.
    this.clear()
    const options = { reply: 'searchDigiDocument_Res', async: true }
    const answer = await this.#questions.askBeside(() => ask('searchDigiDocument_Req', searchRequest(), options))
    if (!answer) return
    const { result, body } = readVerdict(answer.body?.srchDocumentRep)
    // Ends the picker's waiting state for a failed call and for a refusal alike, before the two
    // part ways below.
    if (answer.status !== 'success' || result !== 'ok') this.months.fail()
    if (answer.status !== 'success')
      return void (isNoCustomer(answer.errors) ? tellFailure(answer.errors) : say('SI_VIEW_GENERIC_ERROR'))
    // Stored once the call succeeded, even if the verdict is then a refusal.
    morvane.app.storeContent('isTransactionCompleted', true)
    if (result !== 'ok') return this.#refused()
    // A missing count becomes NaN, which is not above zero, so the list is then taken as empty.
    const documents = Number(readRecord(body?.pgnt)?.nbOfRec) > 0 ? readList(body?.docDtls) : []
    this.months.show(
      documents.map(({ docNm, docIndx }) => ({ monthName: monthOf(readText(docNm)), monthValue: readText(docIndx) })),
    )
    setShown(none, !documents.length)
  }

  take(row: Element): void {
    this.#turnTo(this.months.take(row))
  }

  clear(): void {
    this.months.choose(undefined)
    this.#turnTo(undefined)
  }

  /** A browser shows it in the page; a device has a viewer of its own. */
  async view(): Promise<void> {
    const stored = await this.#queryDownloadACCStsmtOnline('Y')
    if (stored) return isWeb() ? this.#viewPdfWeb(stored) : handOver(stored)
  }

  async save(fileType?: string): Promise<void> {
    const stored = await this.#queryDownloadACCStsmtOnline('N', fileType)
    if (stored) handOver(stored, { service: 'none' })
  }

  async mail(): Promise<void> {
    const month = this.#chosen()
    if (!month) return
    // Checked before asking, so no request goes out without an address to mail to.
    if (!mailAddress()) return void refuse('POPMSG_ID_490')
    const letter = { emailId: mailAddress(), name: gCustomerContext.name, period: month.monthName }
    const options = { reply: 'OnlineAccStmtEmail_Res', async: true }
    const answer = await this.#questions.ask(() =>
      ask('OnlineAccStmtEmail_Req', documentRequest(month, letter), options),
    )
    if (!answer) return
    if (answer.status !== 'success') return tellFailure(answer.errors)
    if (isMailed(answer.body?.dwnldDocumentRep)) await say('SA_ONLINESTMT_EMAIL')
    else this.#refused()
  }

  /**
   * Failures are told in here, so callers need only test whether they got a document.
   */
  async #queryDownloadACCStsmtOnline(isViewed: 'Y' | 'N', fileType?: string): Promise<Stored | void> {
    const month = this.#chosen()
    if (!month) return
    publish({ VIEWDOC: isViewed })
    const options = { reply: 'downloadDigiDocument_Res', callId: 'ACC ', async: true }
    const answer = await this.#questions.ask(() =>
      ask('downloadDigiDocument_Req', documentRequest(month, { fileType }), options),
    )
    if (!answer) return
    if (answer.status !== 'success') return tellFailure(answer.errors)
    const { result, body } = readVerdict(answer.body?.dwnldDocumentRep)
    const file = readText(body?.bsPyld)
    // An ok verdict without a payload counts as refused, since there would be nothing to show or
    // keep.
    return result === 'ok' && file ? { fileName: readText(body?.docNm), file } : this.#refused()
  }

  async #viewPdfWeb({ fileName, file }: Stored): Promise<void> {
    morvane.app.storeContent('filename', fileName)
    // A drawing that fails becomes an empty list and leads to the message below, whereas an empty
    // answer from #questions ends silently.
    const pages = await this.#questions.ask(() => drawPdf(file)).catch(() => [])
    if (!pages) return
    const area = document.getElementById(viewArea)
    area?.replaceChildren(...pages)
    // The area is shown before it takes focus, because a hidden element cannot be focused.
    setShown(viewArea, pages.length > 0)
    if (pages.length) area?.focus()
    else await say('Halv-VIEW-DOC-FAILED')
  }

  #chosen(): Month | undefined {
    return this.months.check()
  }

  /** What was shown for another month goes. */
  #turnTo(month: Month | undefined): void {
    // Withdrawn first, so that a question still open for the earlier month does not fill the area
    // emptied below.
    this.#questions.withdraw()
    morvane.data.setElemValue('selectMonthOne', month?.monthName ?? '')
    morvane.data.setElemValue('id_monthdocIndex', month?.monthValue ?? '')
    document.getElementById(viewArea)?.replaceChildren()
    setShown(viewArea, false)
  }

  #refused(): void {
    // The mark goes on the picker's opener.
    void markProblems([{ code: 'BA_COM_ERROR', text: 'POPMSG_ID_370', fields: ['idmonthValue_opener'] }])
  }
}
