/*
 * Asks the bank for the tax deducted in a chosen financial year and writes the figures of the
 * reply into their elements. The figures area starts as waiting and ends as ready, empty or
 * failed, depending on how far the reply can be used.
 */
import { bankTime, readRecord, readText, readVerdict, say, setText, withHeader } from '#core'
import { ask } from '#morvane'
import { Picker, Questions, showAwaited } from '../shared/controls/kit'
import { taxYears } from './tax-years'

const figures = 'taxFigures'
/** The fields of the reply by the elements that show them. */
const shownFields = {
  ttlTxDductd: 'ttlTxDductd',
  brchId: 'brchCd',
  ttlIntrstErnd: 'ttlIntrstErnd',
  prjcIncme: 'prjcIncme',
  txRefnd: 'txRefnd',
  wvdIntrst: 'wvdIntrst',
}

/** One visit to the tax that was deducted from the customer's interest. Figures never stand under another year. */
export class TaxEnquiry {
  readonly years = new Picker<{ readonly reqyr: string }>('TDS_FY')
  readonly #questions = new Questions(figures)

  constructor() {
    const years = taxYears(bankTime()).map((reqyr) => ({ reqyr }))
    this.years.show(years)
    // Picks the last financial year, which taxYears puts first, so fetch has a year to read
    // without the customer choosing one.
    this.years.choose(years[0])
  }

  async fetch(): Promise<void> {
    showAwaited(figures, 'waiting')
    // The bank is sent the starting year alone: "2024-2025" goes out as "2024".
    const finYear = this.years.chosen!.reqyr.split('-')[0]
    const msgBdy = { getDigiTDSDetailsReq: [{ custId: gCustomerContext.customerno, finYear }] }
    const request = { getDigiTDSDetailsRequest: withHeader({ msgBdy }) }
    const options = { reply: 'getDigiTDSDetails_Res', async: true }
    const answer = await this.#questions.askBeside(() => ask('getDigiTDSDetails_Req', request, options))
    if (!answer) return
    const reply = readRecord(answer.body?.getDigiTDSDetailsResponse)
    const { result, body } = readVerdict(reply)
    // A call that did not succeed, or a reply without a result in its header, is a failure and is
    // told. A reply with a result that is not ok, or without a body, just shows the area as empty.
    if (answer.status !== 'success' || !readText(readRecord(reply?.msgHdr)?.rslt)) {
      showAwaited(figures, 'failed')
      return void say('BA_GENERIC_ERROR')
    }
    morvane.app.storeContent('isTransactionCompleted', true)
    if (result !== 'ok' || !body) {
      return showAwaited(figures, 'empty')
    }
    // The texts are written before the area turns ready, so old figures do not appear first. The
    // names differ in one place: the element brchId shows the field brchCd.
    for (const [element, field] of Object.entries(shownFields)) setText(`msgBdy_1__${element}`, readText(body[field]))
    showAwaited(figures, 'ready')
  }
}
