/*
 * Lists the forms a customer has submitted for a chosen financial year and downloads one of them
 * on request. The year comes from the picker, list() asks the bank and paints the answer, and
 * download() finds its form by the position of the clicked row in #forms. That array and the
 * painted list therefore have to match. The area shows one of four states: waiting, ready, empty
 * or failed.
 */
import './contract'
import {
  bankTime,
  handOver,
  messageText,
  readList,
  readRecord,
  readText,
  reasonOf,
  rowOf,
  say,
  setShown,
  appDay,
  soughtOrder,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { tellFailure } from '../shared/accounts/no-customer'
import { financialYear, yearName } from '../shared/controls/financial-year'
import { Picker, Questions, showAwaited } from '../shared/controls/kit'
import { paintList } from '../shared/controls/parts'
import { ssnAuth } from '../shared/document-store/session'
import { backToServices } from '../shared/service-menu/kit'

const area = 'submitted_form_list_main_div'
const awaited = 'submittedAwaited'
type Submitted = Readonly<Record<'dmsindexid' | 'formtype' | 'uinno' | 'createdDate', string>>

export const leaveSubmitted = (): void => backToServices('ViewSubmittedForm15G15H')

/** The forms that the customer has submitted for a financial year, each to be downloaded. */
export class SubmittedForms {
  readonly years = new Picker<{ readonly reqyr: string }>('financial_year')
  readonly #questions = new Questions(area)
  readonly #offered: readonly { readonly reqyr: string }[]
  #forms: readonly Submitted[] = []

  constructor(thisYear: number) {
    // Last year and this one, older first: 2024 offers the years that begin in 2023 and 2024.
    this.#offered = [thisYear - 1, thisYear].map((first) => ({ reqyr: yearName(first) }))
    this.years.show(this.#offered)
  }

  /** Who comes from a form sees at once what the bank has of this year. */
  seek(): void {
    // Does nothing unless this screen was sought as the place to look for an order.
    if (!soughtOrder('UIUX_ViewSubmittedForm15G15H')) return
    const running = yearName(financialYear(bankTime()))
    // The choice has to come before list(), which reads the year from the picker.
    this.years.choose(this.#offered.find(({ reqyr }) => reqyr === running))
    void this.list()
  }

  async list(): Promise<void> {
    // A year must have been chosen by now; nothing here falls back to another.
    const viewSubmittedForm15GHReq = [{ custId: gCustomerContext.customerno, finYear: this.years.chosen!.reqyr }]
    const request = { viewSubmittedForm15GH: withHeader({ msgBdy: { viewSubmittedForm15GHReq } }) }
    const options = { reply: 'viewSubmittedForm15GH_Res', async: true }
    // Emptied before the wait, so a click on a row from the earlier list finds no form and
    // download() stops.
    this.#forms = []
    showAwaited(awaited, 'waiting')
    setShown(area, true)
    const answer = await this.#questions.askBeside(() => ask('viewSubmittedForm15GH_Req', request, options))
    if (!answer) return
    const { status, rslt, custDetails, Message } = readRecord(answer.body?.viewSubmittedForm15GHResponse) ?? {}
    if (answer.status === 'success') morvane.app.storeContent('isTransactionCompleted', true)
    // The bank's own "failure" in an answer that did arrive is shown as an empty list, without a
    // message.
    if (answer.status === 'success' && status === 'failure') return showAwaited(awaited, 'empty')
    if (status !== 'success') void say('BA-COM-ERROR', readText(Message) || reasonOf(answer.errors))
    // Both must hold: a status of "success" with an rslt other than "OK" also ends as failed,
    // though no message is told for it.
    if (status !== 'success' || rslt !== 'OK') return showAwaited(awaited, 'failed')
    this.#forms = readList(custDetails).map(({ dmsindexid, formtype, uinno, createdDate }) => ({
      dmsindexid: readText(dmsindexid),
      formtype: readText(formtype),
      uinno: readText(uinno),
      createdDate: appDay(readText(createdDate)),
    }))
    paintList('submittedForms', this.#forms)
    // An accepted answer may still carry no forms.
    showAwaited(awaited, this.#forms.length ? 'ready' : 'empty')
  }

  async download(button: Element): Promise<void> {
    const form = this.#forms[rowOf(button)]
    if (!form) return
    const { dmsindexid: docIndx, formtype } = form
    // The form type goes back just as the list delivered it, next to the document's index.
    const msgBdy = { ssnAuth: ssnAuth(), docIndx, custId: gCustomerContext.customerno, formtype }
    const request = { downloadForm15GHDocument: withHeader({ msgBdy }) }
    const options = { callId: 'DownloadReport ', async: false }
    const answer = await this.#questions.ask(() => ask('downloadForm15GHDocument', request, options))
    if (!answer) return
    const { rslt, bsPyld, docNm } = readRecord(answer.body?.downloadForm15GHDocumentResponse) ?? {}
    // Three endings: a failed call is told and the list stays, "OK" hands over the file, and any
    // other result is told before the customer is taken back to the services.
    if (answer.status !== 'success') await tellFailure(answer.errors)
    else if (rslt === 'OK') handOver({ fileName: readText(docNm), file: readText(bsPyld) }, { service: 'none' })
    else await say('BA_COM_ERROR', messageText('POPMSG_ID_370')).then(leaveSubmitted)
  }
}
