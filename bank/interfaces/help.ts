/*
 * Files a case about a disputed debit and blocks cards or the account along with it. The account
 * and the debit are checked before anything is changed, so a refused report blocks nothing. The
 * same function serves two routes: registered beside the OTP under createcaseReq, and wrapped for
 * CommonInterface.
 */
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { type CaseByCodes, fileByCodes, refusedCase } from '../model/cases'
import { checkFields } from '../model/form'
import { besideOtp, justSignedOff } from '../model/held-orders'

interface FraudReport {
  readonly isBlockDbtCrd: boolean
  readonly isBlockAcc?: boolean
  readonly accNum: string
  readonly crdNum: readonly string[]
  readonly createcaseReq: CaseByCodes & { readonly refNum: string }
}

/** Opens the case of a disputed debit, and blocks what the customer wants blocked. */
function reportFraud(report: FraudReport, context: Context): object {
  checkFields('a fraud report', report, ['isBlockDbtCrd', 'accNum', 'crdNum', 'blockedCards', 'assgnToBrnchId'])
  const account = ownAccount(report.accNum, context)
  // The reference alone is not enough: the amount must be negative, so a credit with the same
  // reference cannot be disputed.
  if (!account.entries.some(({ reference, amount }) => reference === report.createcaseReq.refNum && amount < 0))
    return refusedCase('This account has no such debit.')
  // Filtering the customer's own cards drops unknown numbers without an error. With isBlockDbtCrd
  // false the list is empty, and blockedDebitCards becomes an empty text.
  const cards = context.customer.cards.filter(({ number }) => report.isBlockDbtCrd && report.crdNum.includes(number))
  for (const card of cards) card.status = 'hotlisted'
  if (report.isBlockAcc) Object.assign(account, { status: '3', statusText: 'ACCOUNT OPEN - NO DEBIT' })
  return {
    ...fileByCodes(report.createcaseReq, context),
    blockedAccNum: report.isBlockAcc ? account.id : '',
    blockedDebitCards: cards.map(({ number }) => number).join(','),
  }
}

besideOtp('CommonInterface', { createcaseReq: reportFraud })

export const help: Record<string, Interface> = { CommonInterface: justSignedOff(reportFraud) }
