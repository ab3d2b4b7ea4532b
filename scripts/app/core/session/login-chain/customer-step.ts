/*
 * Turns the bank's dashboard reply into the customer's state: the context, the feature list, the
 * branded account numbers and the non-resident flags. `takeCustomer` runs first and says whether
 * the road goes on; `takeAccountMarks` then reads the same reply for single accounts.
 * `settleMicrofinance` takes a separate answer and needs `gCustomerContext` to exist, since it
 * writes into it. The results go into globals and the content store, and callers get at most a yes
 * or no.
 */
import { guard, type ServerError } from '#morvane'
import { rowsOf } from '../../bank/lov/query'
import { publish, replaceContent } from '../../page/content-store/kit'
import { brandedAccounts, brandedNumber, holdsProduct } from '../../customer/context/accounts'
import type { CustomerSummary, SummaryBody } from '../../customer/context/contract'
import { isWeb } from '../../page/device'
import { literal, reasonOf } from '../../page/messages/kit'
import { readList, readRecord, readText, readVerdict, type ReplyMessage } from '../../bank/replies'
import { hasAccounts } from '../../customer/context/context'
import { settleType } from '../../customer/context/customer-type'
import { summaryIn } from '../../customer/context/summary'
import type { DashboardReply } from './contract'

export const tellRefusal = (errors: readonly ServerError[]): void =>
  morvane.util.displayMessage('BA_COM_ERROR', reasonOf(errors, literal('LIT_SERVER_ERROR')))

/** The summary to go on with; where there is none, the customer reads why. */
export function neededSummary(answer: ReplyMessage<SummaryBody>): CustomerSummary | undefined {
  const summary = summaryIn(answer)
  if (summary) return summary
  const { result, reason } = readVerdict(answer)
  // The bank's own reason comes first; without one, the verdict "error" gives the server text and
  // any other verdict the one about missing account data.
  const otherwise = literal(result === 'error' ? 'LIT_SERVER_ERROR' : 'LIT_NO_ACCOUNT_DATA')
  morvane.util.displayMessage('BA_COM_ERROR', reason || otherwise)
  return undefined
}

/** Builds the customer context; answers false when there is nothing to go on with, which the customer has been told. */
export function takeCustomer({ Cust36resp, featureAccessList }: DashboardReply): boolean {
  const answer = readRecord(Cust36resp)?.getCustomer360SummaryRep
  // A reply without a summary is no refusal: nothing is built, `gCustomerContextFlag` stays as it
  // was, and the road goes on.
  if (answer === undefined) return true
  const summary = neededSummary(answer)
  if (!summary) return false
  replaceContent('FEATURE_ACCESS_LIST', readRecord(featureAccessList) ? readList(featureAccessList) : '')
  morvane.app.buildContext(summary)
  // Read after `buildContext`, so that a value set during it counts; the flag below goes up only
  // past this check.
  if (noUserData) return false
  gCustomerContextFlag = true
  return true
}

/** What the same answer tells about single accounts. */
export function takeAccountMarks(reply: DashboardReply): void {
  const { app } = morvane
  const summary = summaryIn(readRecord(reply.Cust36resp)?.getCustomer360SummaryRep) ?? {}
  const instant = readText(reply.PlimsyAccount)
  const coBranded = readText(reply.OchrelanAccount)
  isplimsyProd = holdsProduct(brandedAccounts.instant, summary)
  // An empty text skips the block, and the number and the holder mark keep what they had.
  if (instant) {
    gPlimsyAccNum = brandedNumber(instant, brandedAccounts.instant, summary)
    publish({ PLIMSYACCNUM: gPlimsyAccNum })
    if (gPlimsyAccNum) gPlimsyAccHolder = True_Plimsy
  }
  app.storeContent('DEFAULTACCNUM', isWeb() ? '' : readText(reply.defaultAcc))
  guard('Non-resident accounts', () => takeNonResidentFlags(reply, summary))
  if (coBranded) {
    gOchrelAccNum = brandedNumber(coBranded, brandedAccounts.coBranded, summary)
    publish({ OCHRELACCNUM: gOchrelAccNum })
    if (gOchrelAccNum) gOchrelAccHolder = True_Plimsy
  }
}

function takeNonResidentFlags(reply: DashboardReply, { acctDtlsRp = [] }: CustomerSummary): void {
  const flags = readRecord(reply.custAccPrdCdResp)
  // After a face login the flags of the reply are passed over even when they are there: the
  // accounts are stored, and a separate list is asked for, whose answer goes to
  // `callbackCASAProdTypes`.
  if (loginMode === FRS || loginMode === FACEID) {
    replaceContent('allAccounts', [...acctDtlsRp])
    morvane.lov.prepareLOVrequestC('NRCASAAccounts', (...answer) => morvane.app.callbackCASAProdTypes?.(...answer), '')
  } else if (flags) {
    isNREAccountAvailable = readText(flags.isNREAccountAvailable) === 'true'
    isNROAccountAvailable = readText(flags.isNROAccountAvailable) === 'true'
  }
}

/** Takes the bank's word on microfinance, and answers whether the customer has anything here. */
export function settleMicrofinance(body: object | null | undefined): boolean {
  // Only the first row counts, and only the exact text "true"; no rows means no microfinance.
  const isServed = rowsOf(body)?.[0]?.IS_MFI_CUSTOMER === 'true'
  gCustomerContext.is_mfi_customer = isServed
  settleType()
  // Type "NSA" without accounts gives false; any other type gives true before the accounts are
  // looked at.
  return gCustomerContext.customer_type !== 'NSA' || hasAccounts(gCustomerContext)
}
