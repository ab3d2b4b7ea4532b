/*
 * Lets a customer confirm the details of a cheque in advance, change them and list them.
 * addPositivePay checks the account, the state of the cheque and the date before it writes to
 * customer.positivePay, which viewPositivePay_Query filters by account. Its refusals are thrown,
 * with a code for each cause. A picture of a sample cheque can be downloaded beside these.
 */
import { format, isMatch } from 'date-fns'
import type { Interface } from '../../bank'
import { ownAccount } from '../../model/asking'
import { chequeStatus } from '../../model/cheques'
import { checkHeaders } from '../../model/form'
import { paise, plain } from '../../model/money'
import { customersHave } from '../../model/records'
import { sampleCheque } from '../../model/sample-cheque'
import { found, Refusal } from '../../wire'

declare global {
  interface CustomerRecords {
    readonly positivePay: Record<string, string>[]
  }
}
// Each call makes a new list, so the records of one customer stay apart from another's.
customersHave('positivePay', () => [])

/**
 * The names used in the request. The stored record uses others, such as chequeNo and payeeMobile,
 * and the view returns those.
 */
type Issued = Readonly<
  Record<
    | 'accountNumber'
    | 'chequeNumber'
    | 'chequeDate'
    | 'chequeAmount'
    | 'payeeName'
    | 'payeePhoneNumber'
    | 'action'
    | 'chequeIssuePurpose',
    string
  >
>

/**
 * Lets 'U' alone through. No status means an unknown number, 'P' paid and 'S' stopped; whatever
 * else is left is reported as presented.
 */
function checkUnpaid(status: string | undefined): void {
  if (!status) throw new Refusal('CHEQUENUMBERNOTFOUND', 'Cheque number not found')
  if (status === 'P') throw new Refusal('CHEQUEALREADYPAID', 'Cheque already paid')
  if (status !== 'U')
    throw new Refusal('ERR_UPD_CHEQUE_DETAILS', status === 'S' ? 'Stopped Cheque..' : 'This cheque has been presented.')
}

export const positivePay: Record<string, Interface> = {
  addPositivePay: (request: { getCCChequeBookDetailsReq: { msgBdy: Issued } }, context) => {
    checkHeaders(request)
    const { customer } = context
    const issued = request.getCCChequeBookDetailsReq.msgBdy
    const { accountNumber, chequeDate, payeeName } = issued
    if (ownAccount(accountNumber, context).status !== '8') throw new Refusal('INVALIDCUSTOMER', 'Invalid account')
    checkUnpaid(chequeStatus(customer, accountNumber, issued.chequeNumber))
    // Both the form and the calendar are tested: '5-Jan-2025' passes, while '31-Feb-2025' and
    // '2025-01-05' do not.
    if (!isMatch(chequeDate, 'd-MMM-yyyy')) throw new Refusal('ERR_INVALID_REQUEST', 'There is no such day.')
    // Padding comes before the search, so that '42' and '000042' lead to the same record.
    const chequeNo = issued.chequeNumber.padStart(6, '0')
    const earlier = customer.positivePay.find((one) => one.accountNumber === accountNumber && one.chequeNo === chequeNo)
    // There is one record for each account and cheque. A second confirmation must say EDIT; an
    // EDIT with no earlier record simply adds one.
    if (earlier && issued.action !== 'EDIT') throw new Refusal('CHEQUEALREADYCONFIRMED', 'Cheque already confirmed')
    const record = {
      accountNumber,
      chequeNo,
      chequeDate,
      chequeAmt: plain(paise(issued.chequeAmount)),
      payeeName,
      payeeMobile: issued.payeePhoneNumber,
      optional1: issued.chequeIssuePurpose,
      channel: 'Self Service',
      createdBy: customer.name,
      creationTs: format(new Date(), 'yyyyMMddHHmmss'),
    }
    // An edit overwrites the record where it stands, so it keeps its place in the list, though
    // creationTs is renewed. A new record goes to the front.
    if (earlier) Object.assign(earlier, record)
    else customer.positivePay.unshift(record)
    return { status: 'SUCCESS', instrumentNumber: chequeNo }
  },

  viewPositivePay_Query: ({ tbPositivePay }: { tbPositivePay: { accountNumber: string } }, context) => {
    const { id } = ownAccount(tbPositivePay.accountNumber, context)
    return { tbPositivePay: found(context.customer.positivePay.filter(({ accountNumber }) => accountNumber === id)) }
  },

  CustomFileDownload: ({ FileDownloadRequest }: { FileDownloadRequest: { fileName: string } }) => {
    // One file name is known, and any other is refused.
    if (FileDownloadRequest.fileName !== 'SampleCheque.jpg') throw new Refusal('BANK-FILE', 'No such file')
    return { FileDownloadResponse: { BASE64: sampleCheque } }
  },
}
