import {
  messageText,
  neededSetting,
  type OperationAnswer,
  readRecord,
  readText,
  readVerdict,
  reasonOf,
  say,
  sendUnsigned,
  type UnsignedCall,
  whileBusy,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { caseCall } from '../shared/cases/case'
import type { FormReply } from './contract'
import { type Declaration, formDetails } from './declaration'

/** One declaration on its way into the bank: the filled form as a document, a case, and the link between the two. */
export class Filing {
  // Without either setting the way cannot be gone to its end, so it does not begin.
  readonly #TANNo = neededSetting('HALVERNTAN')
  readonly #authToken = gAuthToken
  #dmsindexid = ''

  constructor(readonly declaration: Declaration) {}

  /** Has the document made. Hands back the request for its case, or how it ended. */
  async sendFormDetails(): Promise<UnsignedCall | OperationAnswer> {
    const { customerno: custId, dob: born } = gCustomerContext
    const msgBdy = formDetails(this.declaration, { custId, TANNo: this.#TANNo, born })
    const answer = await sendUnsigned({
      name: 'getForm15GHRequest',
      reply: 'getForm15GHRequest',
      body: {
        RequestJson: { fileType: 'pdf', reportType: 'N', formType: `FORM_${this.declaration.form.name}_` },
        getForm15GHRequest: { ...withHeader({}), msgBdy },
      },
      // A document without its case binds nobody.
      otherwise: { code: 'BA_COM_ERROR' },
    })
    if (answer.outcome !== 'done') return answer
    const { status, dmsindexid, uinno, Message } = readRecord((answer.body as FormReply).getForm15GHResponse) ?? {}
    this.#dmsindexid = readText(dmsindexid)
    if (status === 'success' && this.#dmsindexid) return this.#createSR(readText(uinno))
    if (status !== 'failure') return { outcome: 'unknown' }
    const reason = readText(Message) || messageText('BA_GENERIC_ERROR')
    await say('BA_COM_ERROR', reason)
    return { outcome: 'refused', code: '', reason, leave: false }
  }

  #createSR(Uinno: string): UnsignedCall {
    const { form, incomes } = this.declaration
    const subject = `Form ${form.name} Updation`
    const fields = {
      UCIC: gCustomerContext.customerno,
      'Service Type': 'Request',
      'Additional Information': `${subject} ${incomes.map(({ account }) => account).join(', ')}`,
      Source: 'Customer',
      Channel: 'Self Service',
      Uinno,
    }
    const call = caseCall({ kind: ['19', '87', form.caseCode], subject, fields })
    return { ...call, name: 'createDigiCase_Req', reply: 'createDigiCase_Res' }
  }

  /** Attaches the document to its case, which may be done again. Hands back why it was not. */
  async updateDigiDocumentDetails(mappedServiceRequest: string): Promise<string | undefined> {
    const { categoryCode, documentType } = this.declaration.form
    const document = {
      dmsDocumentId: this.#dmsindexid,
      categoryCode,
      documentId: '',
      documentNo: '',
      documentType,
      associatedWith: '2',
      subcategoryCode: '13',
      mappedServiceRequest,
    }
    const msgBdy = { authToken: this.#authToken, documents: [document] }
    const request = { updateDigiDocumentDetailsReq: { ...withHeader({}), msgBdy } }
    const options = { callId: 'DocumentDetails', async: true }
    const { status, errors, body } = await whileBusy(() => ask('UpdateDigiDocumentDetails', request, options))
    const { result, reason } = readVerdict(body?.updateDigiDocumentDetailsRep)
    return status === 'success' && result === 'ok' ? undefined : reason || reasonOf(errors)
  }
}
