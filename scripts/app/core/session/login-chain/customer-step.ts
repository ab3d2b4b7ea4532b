import { guard, type ServerError } from '#morvane'
import { replaceContent } from '../../page/content-store/kit'
import { brandedAccounts, brandedNumber } from '../../customer/context/accounts'
import type { CustomerSummary } from '../../customer/context/contract'
import { isWeb } from '../../page/device'
import { literal, reasonOf } from '../../page/messages/kit'
import type { DashboardReply } from './contract'
import { customerType } from './customer-type'

export const tellRefusal = (errors: readonly ServerError[]): void =>
  morvane.util.displayMessage('BA_COM_ERROR', reasonOf(errors, literal('LIT_SERVER_ERROR')))

/** Builds the customer context; answers false when there is nothing to go on with, which the customer has been told. */
export function takeCustomer({ Cust36resp: answer, featureAccessList }: DashboardReply): boolean {
  if (!answer || !('getCustomer360SummaryRep' in answer)) return true
  if (!answer.getCustomer360SummaryRep) {
    morvane.util.displayMessage('BA_COM_ERROR', literal('LIT_NO_ACCOUNT_DATA'))
    return false
  }
  replaceContent('FEATURE_ACCESS_LIST', featureAccessList ?? '')
  morvane.app.buildContext(answer.getCustomer360SummaryRep.msgBdy ?? {})
  if (noUserData) return false
  gCustomerContextFlag = true
  return true
}

/** What the same answer tells about single accounts. */
export function takeAccountMarks(reply: DashboardReply): void {
  const { app } = morvane
  const answer = reply.Cust36resp?.getCustomer360SummaryRep
  const summary = (answer && answer.msgBdy) || {}
  if (reply.PlimsyAccount) {
    gPlimsyAccNum = brandedNumber(reply.PlimsyAccount, brandedAccounts.instant, summary)
    app.storeContent('PLIMSYACCNUM', gPlimsyAccNum)
    if (gPlimsyAccNum) gPlimsyAccHolder = True_Plimsy
  }
  app.storeContent('DEFAULTACCNUM', isWeb() ? '' : (reply.defaultAcc ?? ''))
  guard('Non-resident accounts', () => takeNonResidentFlags(reply, summary))
  if (reply.OchrelanAccount) {
    gOchrelAccNum = brandedNumber(reply.OchrelanAccount, brandedAccounts.coBranded, summary)
    app.storeContent('OCHRELACCNUM', gOchrelAccNum)
    if (gOchrelAccNum) gOchrelAccHolder = True_Plimsy
  }
}

function takeNonResidentFlags({ custAccPrdCdResp: flags }: DashboardReply, { acctDtlsRp = [] }: CustomerSummary): void {
  if (loginMode === FRS || loginMode === FACEID) {
    replaceContent('allAccounts', [...acctDtlsRp])
    morvane.lov.prepareLOVrequestC('NRCASAAccounts', (...answer) => morvane.app.callbackCASAProdTypes?.(...answer), '')
  } else if (flags) {
    isNREAccountAvailable = flags.isNREAccountAvailable ?? false
    isNROAccountAvailable = flags.isNROAccountAvailable ?? false
  }
}

export function settleType(): void {
  const { SavingsAccount, CurrentAccount } = gCustomerContext
  gCustomerContext.isSavingsAccExist = SavingsAccount.length + CurrentAccount.length > 0
  gCustomerContext.customer_type = customerType(gCustomerContext.isSavingsAccExist, false)
}
