/*
 * Turns one transaction line into text to send: a short text for a quick message, or a longer
 * letter with greeting and regards. Both put the account number through masked. mail sends
 * whichever body it is given under a fixed subject.
 */
import { literal, plainPaise } from '#core'
import { composeMail, labelled, masked } from '../shared/sharing/kit'
import type { Line } from './lines'

export const shortText = (line: Line): string =>
  [
    labelled('LIT_ACCOUNT_NUMBER', masked(line.accountId)),
    labelled('LIT_DESCRIPTION', line.description),
    labelled('LIT_TRANSACTIONAMOUNT', line.transactionAmount),
  ].join('\n')

export function letter(line: Line): string {
  // Built from the paise, not from the line's ready-made amount text; a line without an amount
  // leaves just the currency.
  const amount = `${line.transactionCurrency} ${line.paise === undefined ? '' : plainPaise(line.paise)}`
  const facts = [
    labelled('LIT_RefStmntNo', line.instrumentNumber, ' : '),
    labelled('LIT_ACStmnt', masked(line.accountId)),
    labelled(line.creditDebitIndicator === 'Cr' ? 'LIT_DepAmtStmnt' : 'LIT_WithdrawAmtStmnt', amount),
    labelled('LIT_TransDateStmnt', line.bookingDateTime),
    labelled('LIT_DescStmnt', line.description),
    labelled('LIT_RemarkStmt', `${literal('LIT_PaySuccessStmnt')}.`, ' : '),
  ]
  const regards = `${literal('LIT_RegardStmnt')},\n${gCustomerContext.name}`
  // Three line breaks leave two blank lines between the parts, while the facts stand on lines
  // directly below each other.
  return [`${literal('LIT_Hi_Stmnt')},`, literal('LIT_RefStamnt'), facts.join('\n'), regards].join('\n\n\n')
}

export const mail = (body: string): void => composeMail('Payment Acknowledgement', body)
