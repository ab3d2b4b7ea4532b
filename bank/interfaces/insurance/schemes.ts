/*
 * Takes a customer through two insurance schemes, from the application to the certificate. The
 * state is one policy per scheme in the customer's record, and the handlers are built once for
 * each scheme by functions that take its name. The steps depend on each other: an application
 * makes the policy Pending, the debit notes the payment reference, an update quoting that
 * reference makes it Active, and only then is a certificate issued. Mailing the certificate and
 * filing documents stand beside this path and do not change the policy.
 */
import type { Context, Interface } from '../../bank'
import { sharedKeys } from '../../keys'
import { ownAccount, unrestricted } from '../../model/asking'
import { checkStoreSession } from '../../model/document-store'
import { checkFields, checkHeaders } from '../../model/form'
import { signedOff } from '../../model/held-orders'
import type { Row } from '../../model/lists'
import { paise } from '../../model/money'
import { declined, done, type PaymentOrder, sameBankFields } from '../../model/payment-order'
import { payPartner } from '../../model/payments'
import { bankHas, customersHave } from '../../model/records'
import { report } from '../../reports'
import { ok, Refusal } from '../../wire'

/** The government's life cover and accident cover. */
const schemes = {
  PMJJBY: { title: 'Life cover', premium: '436', premiumTransfer: '395', commissionTransfer: '41', collectedIn: '' },
  PMSBY: {
    title: 'Accident cover',
    premium: '20',
    premiumTransfer: '19',
    commissionTransfer: '1',
    collectedIn: sharedKeys.PMSBYACCOUNT,
  },
}
type Scheme = keyof typeof schemes

/**
 * Payment and status move separately: after the debit a policy is paid but still Pending, until an
 * update confirms it.
 */
interface Policy {
  /** The application as it came last; empty without one. */
  application: Row
  /**
   * Empty until the first application, Pending once apply has accepted one, Active after the
   * premium's reference has been confirmed.
   */
  status: '' | 'Pending' | 'Active'
  /** The reference of its premium, once that is paid. */
  paidBy: string
  /**
   * Holds the count that the caller sent last; nothing is added up here.
   */
  retries: number
}
declare global {
  interface CustomerRecords {
    readonly policies: Record<Scheme, Policy>
    /** The names of what the document store has filed for the customer. */
    readonly filedDocuments: string[]
  }
  interface BankRecords {
    /** The fraud watch declines so many of the next premiums. */
    premiumsToDecline: number
    /**
     * While this is false, asking for the standing of PMSBY without an application id is answered
     * with DATERANGE.
     */
    accidentCoverOpen: boolean
  }
}
const noPolicy = (): Policy => ({ application: {}, status: '', paidBy: '', retries: 0 })
// noPolicy runs once per scheme, so the two policies are separate objects and a change to one
// leaves the other alone.
customersHave('policies', () => ({ PMJJBY: noPolicy(), PMSBY: noPolicy() }))
customersHave('filedDocuments', () => [])
bankHas('premiumsToDecline', () => 0)
bankHas('accidentCoverOpen', () => true)

const refusal = (reason: string): Refusal => new Refusal('BANK-SCHEME', reason)

/**
 * Finds the policy by scheme and insists that the id is that of the latest application. Once a
 * newer application has replaced it, an older id is refused.
 */
function policyOf(scheme: Scheme, applicationId: string | undefined, { customer }: Context): Policy {
  const policy = customer.policies[scheme]
  // The test for a missing id has to come first: without an application the stored id is undefined
  // too, and the two would count as equal.
  if (!applicationId || policy.application.applicationId !== applicationId)
    throw refusal('There is no such application')
  return policy
}

/**
 * Splitting at any run of white space lets the list break across lines without leaving empty
 * names.
 */
const applicationFields = `applicationId customerId customerName accountNumber amount dob nomineeName nomineeRelation
  nomineeDob nomineeMinor appointeeName appointeeRelation nomineeAddress debitAccount creditAccount`.split(/\s+/)

function apply(scheme: Scheme, application: Row, context: Context): object {
  checkFields('the application', application, applicationFields)
  const { type, relation } = ownAccount(application.accountNumber, context)
  const policy = context.customer.policies[scheme]
  if (type !== 'SA' || relation !== 'SOW') throw refusal('The premium is paid from a savings account of your own')
  // Until the premium is paid a customer may apply again. Afterwards the application is fixed, so
  // the reference in paidBy belongs to the one that was paid for.
  if (policy.paidBy || policy.status === 'Active') throw refusal('The premium for this year has been paid already')
  // Replaces the application as a whole but leaves paidBy and retries as they are.
  Object.assign(policy, { application, status: 'Pending' })
  return { status: 'success' }
}

function standing(scheme: Scheme, context: Context): object {
  const { application, status } = context.customer.policies[scheme]
  if (scheme === 'PMSBY' && !context.bank.records.accidentCoverOpen)
    return { status: 'failed', Response: { status: 'failed', ResponseMsg: 'DATERANGE' } }
  // An empty status spreads to nothing, so PolicyStatus is missing from the answer, while a
  // missing application id is sent as an empty text.
  return { status: 'success', ApplicationId: application.applicationId ?? '', ...(status && { PolicyStatus: status }) }
}

type Forms = Partial<Record<'FetchDataReq' | 'updateCount' | 'updatePolicy', Row>>
/**
 * One handler serves several requests, told apart by the key in the body. None of the three keys
 * means that the body itself is an application; FetchDataReq without an id asks for the standing,
 * and with an id it looks up that application.
 */
const records =
  (scheme: Scheme): Interface =>
  (body: Forms, context) => {
    const { FetchDataReq: question, updateCount, updatePolicy } = body
    const form = question ?? updateCount ?? updatePolicy
    if (!form) return apply(scheme, body as Row, context)
    if (question && !question.applicationId) return standing(scheme, context)
    const policy = policyOf(scheme, form.applicationId, context)
    if (updateCount) policy.retries = Number(updateCount.count)
    // An empty paidBy is tested on its own, as otherwise an empty fundTxnId would match the unpaid
    // policy and activate it.
    if (updatePolicy && (!policy.paidBy || updatePolicy.fundTxnId !== policy.paidBy))
      throw refusal('No premium was paid under this reference')
    if (updatePolicy) policy.status = 'Active'
    // The retry count is added only to the answer of a query, and only when it is above zero.
    return { status: 'success', ...(question && policy.retries > 0 && { RetryCount: policy.retries }) }
  }

/**
 * Every check runs before payPartner, so an order that is refused or declined on the way moves no
 * money and leaves the policy unpaid.
 */
const debit =
  (scheme: Scheme) =>
  ({ initiateDigiOrderRequest }: PaymentOrder, context: Context): object => {
    const order = initiateDigiOrderRequest.msgBdy.initiateOrderReq
    checkFields('the order', order, sameBankFields)
    const { dbtrAcctId: account = '', cdtrAcctId, amt: amount, pmtDesc: description = '' } = order
    // The application id is the part of the description before the first slash: "A17/premium"
    // gives "A17". An empty description gives an empty id, which policyOf refuses.
    const policy = policyOf(scheme, description.split('/')[0], context)
    const { premium, collectedIn } = schemes[scheme]
    const { records: bank } = context.bank
    unrestricted(ownAccount(account, context))
    if (policy.paidBy) return declined('HB-409', 'The premium for this year has been paid already')
    // Both amounts are converted to paise before they are compared, so the test is on their value
    // and not on how they are written.
    if (paise(amount) !== paise(premium) || cdtrAcctId !== collectedIn)
      return declined('HB-422', 'This is not the premium of the scheme')
    // Counts down only for orders that passed the checks above. With the counter at 2 the next two
    // such orders are declined, and the third goes on to the payment.
    if (bank.premiumsToDecline > 0) {
      bank.premiumsToDecline -= 1
      return declined('ESB-FRM-001', 'Declined by FRM')
    }
    const payment = payPartner({ account, amount, description }, context)
    if ('reason' in payment) return declined('HB-051', payment.reason)
    // Set only after the payment went through, so a failed one can be tried again. From here on a
    // second debit is declined, and this is the reference that updatePolicy must quote.
    policy.paidBy = payment.reference
    return done(payment.reference)
  }

const premiumOf =
  (scheme: Scheme): Interface =>
  () => {
    // The two transfer amounts are the parts of the premium and have to add up to it: 395 and 41
    // make 436, 19 and 1 make 20. The premium is also what debit compares the order with.
    const { premium, premiumTransfer, commissionTransfer } = schemes[scheme]
    return { Details: { premium, premiumTransfer, commissionTransfer, FeatureLink: `/sandbox/partner/${scheme}` } }
  }

const certificate =
  (scheme: Scheme): Interface =>
  ({ reportData }: { reportData: { params: Row } }, context) => {
    // The id must be that of the stored application, whose nominee is then printed. The insured
    // name comes from the customer's record and not from the application.
    const { application, status, paidBy } = policyOf(scheme, reportData.params.APPLICATION_ID, context)
    if (status !== 'Active') throw refusal('The policy is not active')
    return report(context.customer, scheme, {
      title: `${schemes[scheme].title} (${scheme}): certificate of insurance`,
      facts: [
        ['Insured', context.customer.name],
        ['Application', application.applicationId ?? ''],
        ['Nominee', application.nomineeName ?? ''],
        ['Yearly premium', `Rs. ${schemes[scheme].premium}`],
        ['Paid under the reference', paidBy],
      ],
    })
  }

interface Upload {
  readonly addDocumentReq: { readonly msgBdy: { readonly ssnAuth: Record<string, string>; readonly addDocRq: Row[] } }
}

export const insuranceSchemes: Record<string, Interface> = {
  PMJJBYInsuranceInsert: records('PMJJBY'),
  PMSBYInsuranceInsert: records('PMSBY'),
  PMJJBYPremiumAmount: premiumOf('PMJJBY'),
  PMSBYPremiumAmount: premiumOf('PMSBY'),
  ...signedOff({ PMJJBYTransferOwn: debit('PMJJBY'), PMSBYTransferOwn: debit('PMSBY') }),
  PmjjbyDmsReport: certificate('PMJJBY'),
  PmsbyDmsReport: certificate('PMSBY'),

  SendMailtoAcc: ({ mailReq }: { mailReq: Row }, context) => {
    const { userId, email } = context.customer
    // The address must equal the one on record exactly, and a request without file content is
    // refused with the same reason.
    if (!mailReq.fileBase64 || mailReq.emailid !== email) throw refusal('The certificate cannot be sent there')
    context.bank.send({
      kind: 'mail',
      user: userId,
      to: email,
      text: `Your certificate is attached: ${mailReq.fileName}`,
    })
    return { status: 'success' }
  },
  Dms_Application: (upload: Upload, { customer }) => {
    const { filedDocuments } = customer
    const { ssnAuth, addDocRq } = upload.addDocumentReq.msgBdy
    checkHeaders(upload)
    checkStoreSession(ssnAuth)
    // push returns the new length, which becomes the index: with two documents filed, the next one
    // gets "3". Numbering therefore starts at 1 and goes on across uploads. The header and session
    // checks stand before this line because it already changes the record.
    const addDocResp = addDocRq.map(({ docNm = '' }) => ({ docIndx: String(filedDocuments.push(docNm)), docNm }))
    return { addDocumentRep: { msgHdr: ok, msgBdy: { addDocResp } } }
  },
}
