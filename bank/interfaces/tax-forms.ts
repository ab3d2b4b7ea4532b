/*
 * Takes the forms 15G and 15H, by which a customer declares that no tax is due on deposits, and
 * gives them back as a list or a PDF. A form goes through two steps: getForm15GHRequest checks and
 * stores it, then UpdateDigiDocumentDetails ties it to a case and adds its deposits to taxWaived.
 * That list feeds back into `declarable`, so those deposits can no longer be declared. Forms are
 * kept in the customer's `taxForms`, and their numbers are derived from its length.
 */
import { differenceInYears } from 'date-fns'
import type { Interface } from '../bank'
import { sharedKeys } from '../keys'
import type { Customer } from '../model/customer'
import { day } from '../model/day'
import { checkStoreSession } from '../model/document-store'
import { checkFields, checkHeaders } from '../model/form'
import { openDeposits } from '../model/held-deposits'
import { justSignedOff } from '../model/held-orders'
import { systemHas } from '../model/lists'
import { type Letter, pdf } from '../model/pdf'
import { customersHave } from '../model/records'
import { ok, refused } from '../wire'

/** Forms 15G and 15H. One counts, and its deposits are free of tax, once it is attached to a case. */
interface TaxForm {
  readonly index: string
  readonly uinno: string
  readonly type: string
  readonly year: string
  readonly day: string
  readonly accounts: readonly string[]
  /**
   * The contents are fixed when the form is filed, so a later download prints what was declared
   * then.
   */
  readonly letter: Letter
  /**
   * Absent until the form is attached. The list of submitted forms shows only those that have it.
   */
  caseId?: string
}
declare global {
  interface CustomerRecords {
    readonly taxForms: TaxForm[]
  }
}
customersHave('taxForms', () => [])

/**
 * Must stay in rising order of age, since refusalOf takes the first band whose upper end is not
 * below the customer's age. The underscores only group digits: 2_50_000 is 250000.
 */
const bands = [
  { from: 0, to: 59, limit: 2_50_000 },
  { from: 60, to: 79, limit: 3_00_000 },
  { from: 80, to: 150, limit: 5_00_000 },
]
// Publishes each band as a text under its lower age, such as FORM15GH_LIMIT_60 with the value
// 60|79|300000. The app's figures and the check in refusalOf thus come from one table.
systemHas(Object.fromEntries(bands.map(({ from, to, limit }) => [`FORM15GH_LIMIT_${from}`, `${from}|${to}|${limit}`])))

type Message<Body> = { readonly msgBdy: Body }
type Declared = Readonly<Record<'custName' | 'custPan' | 'declarePY' | 'estAggrAmt' | 'estTotIncome', string>> & {
  readonly detailsOfIncome: readonly Readonly<Record<'deposit_acc_no' | 'amount_of_income', string>>[]
}
interface FormRequest {
  readonly RequestJson: { readonly formType: string }
  readonly getForm15GHRequest: Message<Declared>
}
interface LinkRequest {
  readonly updateDigiDocumentDetailsReq: Message<{
    readonly authToken: string
    readonly documents: readonly Readonly<Record<'dmsDocumentId' | 'mappedServiceRequest', string>>[]
  }>
}
interface ListRequest {
  readonly viewSubmittedForm15GH: Message<{ readonly viewSubmittedForm15GHReq: readonly { finYear: string }[] }>
}
interface DownloadRequest {
  readonly downloadForm15GHDocument: Message<{ readonly ssnAuth: Record<string, string>; readonly docIndx: string }>
}

/**
 * The ids of open deposits without a waiver yet. The Set keeps an id from appearing twice if both
 * searches return it.
 */
const declarable = (customer: Customer): string[] =>
  [...new Set([...openDeposits(customer, 'TD'), ...openDeposits(customer, 'RD')].map(({ id }) => id))].filter(
    (id) => !customer.taxWaived.includes(id),
  )

/**
 * Gives the reason for refusing a form, or false if it can be taken. The first reason that applies
 * is the one reported.
 */
function refusalOf(
  type: string,
  { custPan, estAggrAmt, detailsOfIncome }: Declared,
  customer: Customer,
): string | false {
  const age = differenceInYears(new Date(), customer.born)
  // The deposits' income is added on top of the estimated aggregate amount. At age 45, 200000 with
  // a deposit of 60000 makes 260000, which is above the limit of 250000.
  const total = detailsOfIncome.reduce(
    (sum, { amount_of_income }) => sum + Number(amount_of_income),
    Number(estAggrAmt),
  )
  if (customer.traits.nonResident) return 'These forms are for residents only.'
  if (!customer.pan || custPan !== customer.pan) return 'The PAN is not the one on record.'
  // Anyone under 60 files 15G, and from 60 on it is 15H, the same age at which the first band
  // ends.
  if (type !== (age < 60 ? '15G' : '15H')) return 'This is not the form for your age.'
  // One deposit that is closed, not the customer's or already waived refuses the whole form.
  if (!detailsOfIncome.every(({ deposit_acc_no }) => declarable(customer).includes(deposit_acc_no)))
    return 'No form can be taken for one of these deposits.'
  // The negated comparison also refuses a total that is NaN, which arises when one of the amounts
  // is no number.
  return !(total <= bands.find(({ to }) => age <= to)!.limit) && 'The income is above the limit of this form.'
}

const letterOf = (type: string, uinno: string, declared: Declared): Letter => ({
  title: `Form ${type}`,
  facts: [
    ['Identification number', uinno],
    ['Name', declared.custName],
    ['PAN', declared.custPan],
    ['Financial year', declared.declarePY],
    ['Estimated total income', `Rs. ${declared.estTotIncome}`],
    ...declared.detailsOfIncome.map((one) => [`Deposit ${one.deposit_acc_no}`, `Rs. ${one.amount_of_income}`] as const),
  ],
  text: ['The customer declares that no tax is due on the estimated total income of this year.'],
})

export const taxForms: Record<string, Interface> = {
  // Lists the deposits for which a form can still be taken, by the same rule that refusalOf
  // applies later.
  TDSDetails: (request: object, { customer }) => {
    checkHeaders(request)
    const TaxWaiverInquiryResponse = declarable(customer).map((accountId) => ({ accountId }))
    return { GetTaxWaiverDetailsRep: { msgHdr: { rslt: 'ACPT' }, TaxWaiverInquiryResponse } }
  },
  FetchCustomerDetail: (request: object, { customer }) => {
    checkHeaders(request)
    const CustmrFldsRp = { entityTp: customer.traits.nonResident ? 'NRI' : 'I' }
    return {
      fetchDigiCstmrDetailsRep: { msgHdr: ok, msgBdy: { fetchCstmrDtlsRep: [{ CustmrFlds: { CustmrFldsRp } }] } },
    }
  },
  getForm15GHRequest: justSignedOff((request: FormRequest, { customer }) => {
    const declared = request.getForm15GHRequest.msgBdy
    checkHeaders(request)
    checkFields('a tax form', declared, ['custId', 'TANNo', 'custPan', 'declarePY', 'estAggrAmt', 'detailsOfIncome'])
    // The type is the part after the first underscore. If there is none it is undefined, and
    // refusalOf turns the form down before the type is used to build a number.
    const type = request.RequestJson.formType.split('_')[1]!
    const Message = refusalOf(type, declared, customer)
    if (Message) return { getForm15GHResponse: { status: 'failure', Message } }
    // The last four digits of the customer's number, then 5001 plus the forms so far: a number
    // ending in 1234 gives 12345001 for the first form. Forms must never be removed from the list,
    // or an index would be given out twice.
    const index = `${customer.number.slice(-4)}${5_001 + customer.taxForms.length}`
    // Starts with the last letter of the type, so the first form above becomes G012345001 for 15G.
    const uinno = `${type.at(-1)}0${index}`
    // Nothing is waived yet at this point; the form waits here until it is attached to a case.
    customer.taxForms.push({
      index,
      uinno,
      type,
      year: declared.declarePY,
      day: day(new Date()),
      accounts: declared.detailsOfIncome.map(({ deposit_acc_no }) => deposit_acc_no),
      letter: letterOf(type, uinno, declared),
    })
    return { getForm15GHResponse: { status: 'success', dmsindexid: index, uinno } }
  }),
  UpdateDigiDocumentDetails: (request: LinkRequest, { customer }) => {
    const { taxForms: forms, taxWaived, cases } = customer
    checkHeaders(request)
    const { authToken, documents } = request.updateDigiDocumentDetailsReq.msgBdy
    // Only the first document of the request is looked at.
    const form = forms.find(({ index }) => index === documents[0]?.dmsDocumentId)
    const filed = cases.find(({ id }) => id === documents[0]?.mappedServiceRequest)
    // The token, the form and the case must all be right, and the refusal does not say which was
    // not.
    if (authToken !== sharedKeys.HALVERNAUTHTOKEN || !form || !filed)
      return { updateDigiDocumentDetailsRep: { msgHdr: refused('DOC-LINK', 'The document cannot be attached.') } }
    // The deposits are added at the first attachment only. Attaching the form again moves it to
    // the other case without listing its deposits twice.
    if (!form.caseId) taxWaived.push(...form.accounts)
    form.caseId = filed.id
    return { updateDigiDocumentDetailsRep: { msgHdr: ok } }
  },
  viewSubmittedForm15GH: (request: ListRequest, { customer }) => {
    checkHeaders(request)
    const [asked] = request.viewSubmittedForm15GH.msgBdy.viewSubmittedForm15GHReq
    // A form that was filed but never attached is left out, and so are those of other years.
    const custDetails = customer.taxForms
      .filter(({ year, caseId }) => caseId && year === asked?.finYear)
      .map((form) => ({
        dmsindexid: form.index,
        formtype: `Form ${form.type}`,
        uinno: form.uinno,
        createdDate: form.day,
      }))
    const found = { status: 'success', rslt: 'OK', custDetails }
    return { viewSubmittedForm15GHResponse: custDetails.length ? found : { status: 'failure' } }
  },
  downloadForm15GHDocument: (request: DownloadRequest, { customer }) => {
    const { ssnAuth, docIndx } = request.downloadForm15GHDocument.msgBdy
    checkHeaders(request)
    checkStoreSession(ssnAuth)
    // Unlike the list, this also finds forms that are not attached to a case.
    const form = customer.taxForms.find(({ index }) => index === docIndx)
    // Stays undefined when there is no such form, and spreading that adds no members to the ERROR
    // reply.
    const file = form && { bsPyld: pdf(form.letter).toString('base64'), docNm: `FORM_${form.type}_${form.uinno}.pdf` }
    return { downloadForm15GHDocumentResponse: { rslt: file ? 'OK' : 'ERROR', ...file } }
  },
}
