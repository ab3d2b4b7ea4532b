import { answeredBy, isWeb, literal, openMailProgram, plainPaise } from '#core'
import type { Line } from './lines'

const subject = 'Payment Acknowledgement'
/** The customer picks the recipient in the composer; the container refuses an empty one. */
const anybody = ' '

const masked = ({ accountId }: Line): string => morvane.app.getMaskedAccountNo(accountId, 4)
const labelled = (label: string, value: string, colon = ':'): string => literal(label) + colon + value

export const shortText = (line: Line): string =>
  [
    labelled('LIT_ACCOUNT_NUMBER', masked(line)),
    labelled('LIT_DESCRIPTION', line.description),
    labelled('LIT_TRANSACTIONAMOUNT', line.transactionAmount),
  ].join('\n')

export function letter(line: Line): string {
  const amount = `${line.transactionCurrency} ${line.paise === undefined ? '' : plainPaise(line.paise)}`
  const facts = [
    labelled('LIT_RefStmntNo', line.instrumentNumber, ' : '),
    labelled('LIT_ACStmnt', masked(line)),
    labelled(line.creditDebitIndicator === 'Cr' ? 'LIT_DepAmtStmnt' : 'LIT_WithdrawAmtStmnt', amount),
    labelled('LIT_TransDateStmnt', line.bookingDateTime),
    labelled('LIT_DescStmnt', line.description),
    labelled('LIT_RemarkStmt', `${literal('LIT_PaySuccessStmnt')}.`, ' : '),
  ]
  const regards = `${literal('LIT_RegardStmnt')},\n${gCustomerContext.name}`
  return [`${literal('LIT_Hi_Stmnt')},`, literal('LIT_RefStamnt'), facts.join('\n'), regards].join('\n\n\n')
}

/** Opens the customer's own mail program: nothing goes through the bank. */
export function composeMail(body: string): void {
  if (isWeb()) return openMailProgram(subject, body)
  morvane.plugin.mail({
    ...answeredBy('emailSuccess', 'emailFail'),
    id: 'mail001',
    recipientMailId: anybody,
    senderMailId: '',
    ccIdList: '',
    internal: 'N',
    subject,
    body,
  })
}

export const composeSms = (message: string): void =>
  morvane.plugin.smsSend({
    phoneNo: anybody,
    message,
    type: 'UI',
    ...answeredBy('smscallbacksuccess', 'smscallbackfailure'),
  })
