import { literal } from '#core'
import { composeMail, composeSms, labelled, masked } from '../shared/sharing/kit'
import type { TransferLine } from './lines'

const subject = 'Payment Acknowledgement'
const regards = (): string[] => [`${literal('LIT_REGARDS')},`, gCustomerContext.name]
const letter = (greeting: string, opening: string, lines: readonly string[]): void =>
  composeMail(subject, [greeting, opening, lines.join('\n')].join('\n\n\n'))

/** One transfer for somebody else to read: of the account that paid they see the end alone. */
type Share = (account: string, line: TransferLine) => void

export const fromPhone: Readonly<Record<'sms' | 'mail', Share>> = {
  sms: (account, { txnRefNo, txAmt, txnDate }) =>
    composeSms(
      [
        ...regards(),
        labelled('LIT_ACCOUNT_NUMBER', masked(account)),
        labelled('LIT_REF_NO', txnRefNo),
        labelled('LIT_AMOUNTDEBITED', txAmt),
        labelled('LIT_TRNSFERDATE', txnDate),
      ].join('\n'),
    ),
  mail: (account, { txnRefNo, txAmt, txnDate }) =>
    letter(`${literal('LIT_HI')},`, literal('LIT_QxEmailMsg'), [
      labelled('LIT_REF_NO', txnRefNo, ' : '),
      labelled('LIT_ACCOUNT_NUMBER', masked(account)),
      labelled('LIT_AMOUNTDEBITED', txAmt),
      labelled('LIT_TRNSFERDATE', txnDate),
      ...regards(),
    ]),
}

const webOpening =
  'Please find the details below of my fund transfer initiated from Halvern Bank. ' +
  'Kindly quote the transaction reference number with your bank for ease of fund credit.'

export const fromWeb: typeof fromPhone = {
  sms: (account, { txAmt, txnDate }) =>
    composeSms(
      [
        labelled('LIT_ACCOUNT_NUMBER', masked(account)),
        labelled('LIT_TRANS_DATE', txnDate),
        labelled('LIT_AMOUNTDEBITED', txAmt),
      ].join('\n'),
    ),
  mail: (account, { txnRefNo, txAmt, txnType, txnDate }) =>
    letter('Hi,', webOpening, [
      `Your reference no is : ${txnRefNo}`,
      `Account Number:${masked(account)}`,
      `Amount debited ::${txAmt}`,
      `Transfer Type ::${txnType}`,
      `Transaction Date ::${txnDate}`,
      'Regards,,',
      gCustomerContext.name,
    ]),
}
