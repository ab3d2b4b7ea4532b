/*
 * Turns an order and its papers into the request that stores them, and turns the reply into a
 * verdict. A file becomes one row; the first bundle goes in as the proof, later ones as additional
 * documents. The filing decides which fields are sent and whether stored names carry the account
 * or the customer. The call is handed back unsigned, and its reply comes to SRrequestCB() later.
 */
import { format } from 'date-fns'
import { bankTime, type CaseReply, readText, type ReplyText, type UnsignedCall } from '#core'
import { judgeCase } from '../../shared/cases/case'
import { reasonsOf, type Verdict } from '../../shared/orders/kit'
import type { Bundle, Filed, Filing } from '../contract'

const usualNames: Filing<never>['storeNames'] = {
  'Aadhaar Card': 'Aadhar Card',
  'Bank Passbook with Photo ID': 'Bank pass book',
  'ID Card Issued by Central/State govt': 'Employee ID',
  'Driving License': 'Driving Licence',
}
export const gazette = { 'Gazette Certificate': 'Other Documents' }
export const register = { 'Letter issued by NPR': 'NATIONAL POPULATION REGISTER' }
/** A certificate of any other type is stored without a name. */
const certificateNames: Filing<never>['storeNames'] = {
  'Marriage Certificate': 'Marriage_Certificate',
  'Gazette notification': 'OTHER DOCUMENTS',
}

export const fileStamp = (now = bankTime()): string => format(now, 'yyyyMMddHHmmss')

/** The one request that stores the papers and opens the case. */
export function DMSRequest<Entry>(
  filing: Filing<Entry>,
  order: Filed<Entry>,
  customer: string,
  now = bankTime(),
): UnsignedCall {
  const key = filing.key === 'account' ? order.account : customer
  // The index keeps files of one bundle apart, since they share key and stamp: the first PDF
  // stored as Other_Documents for account 303 becomes Other_Documents_303_20260305090704_0.PDF.
  // Without a name the row has no docNm at all.
  const rows = ({ type, files }: Bundle, docTp: string, name: string | undefined): object[] =>
    files.map((file, at) => ({
      docTp,
      docSbCtgry: type,
      ...(name && { docNm: `${name}_${key}_${fileStamp(now)}_${at}.${file.type}` }),
      bsPyld: file.Base64,
      docCmnts: filing.comment,
    }))
  // The filing's own names win over the usual ones, and a type in neither keeps its own wording.
  const storeName = (type: string): string => (filing.storeNames[type] ?? usualNames[type] ?? type).replaceAll(' ', '_')
  const values = {
    UCIC: customer,
    accountId: order.account,
    sbjct: filing.subject,
    addInfo: filing.summary(order, customer),
    addDocRq: order.papers.flatMap((bundle, list) =>
      list === 0
        ? rows(bundle, 'ID PROOF', storeName(bundle.type))
        : rows(bundle, 'ADDITIONAL DOCUMENTS', certificateNames[bundle.type]),
    ),
  }
  // The order of filing.fields becomes the order of keys in the JSON, and a value not listed there
  // is left out.
  const docJSON = Object.fromEntries(filing.fields.map((field) => [field, values[field]]))
  return { name: 'AssistedDocumentUpload', reply: 'AssistedDocumentUpload', paint: true, body: { docJSON } }
}

/** The type of the proof, as summaries name it. */
export const proofOf = ({ papers }: Filed<unknown>): string => papers[0]!.type

/** Of several reasons the last one is told. */
export function SRrequestCB(reply: CaseReply & { readonly status?: ReplyText }, ignoresStatus = false): Verdict {
  const verdict = judgeCase({ code: 'BA-COM-ERROR' })(reply)
  // A failure beside an accepted case leaves open whether the case exists, hence unknown. When the
  // status is ignored, it still counts if the case reply itself settles nothing.
  if (readText(reply.status) === 'failure' && (!ignoresStatus || verdict.outcome === 'unknown'))
    return verdict.outcome === 'accepted'
      ? { outcome: 'unknown' }
      : { outcome: 'refused', notice: { code: 'BA-COM-ERROR', text: 'ERR_InitiateAnotherReq' } }
  const detail = reasonsOf(reply.createDigiCaseResponse).at(-1)
  return verdict.outcome === 'refused' && detail ? { ...verdict, notice: { code: 'BA-COM-ERROR', detail } } : verdict
}
