/*
 * Creates the global customer context and provides the operations on `morvane.app` that fill,
 * empty and renew it. Each summary goes through `buildContext`, which brings it into one form,
 * replaces the old contents, settles the customer type, stores the lists and then starts the
 * lookups of nickname and country. Answers to a renewal come in through `Customer360V_cb`, which
 * hands on only a usable summary.
 */
import './contract'
import { callHook, guard, provide } from '#morvane'
import { completedYears } from '../../bank/days/days'
import { quietly } from '../../page/busy/kit'
import { ownsNonResidentAccount, listedAccounts, productCode } from './accounts'
import { accountsAreTold, fetchAccounts } from '../balances/truth'
import { storeAccountLists, storeRecords } from './account-lists'
import { emptied, hasAccounts, holdingsOf, personOf } from './context'
import type { CustomerContext, CustomerSummary, SummaryReply } from './contract'
import { payingAccounts } from './kit'
import { nameOps } from './names'
import { settleType } from './customer-type'
import { balanceIsIn } from './new-balance'
import { readSummary, summaryIn } from './summary'

globalThis.gCustomerContext = { available: false, refreshFlag: false } as CustomerContext
globalThis.noUserData = false
// Looks up the method at each call, so this may stand before `provide` has added it.
globalThis.qxUniqId = () => morvane.app.getCustomerUniqueID()

/** The canned summary of the offline demo. */
function demoSummary(): CustomerSummary {
  const data = morvane.app.getJSONfileData('Customer_Data') as
    | { offlineData?: { getDigiCustomer360ViewResponse?: { msgBdy?: CustomerSummary } } }
    | false
  return (data && data.offlineData?.getDigiCustomer360ViewResponse?.msgBdy) || {}
}

/**
 * Sets the flag that `Customer360V_cb` reads after the build, so that no account details are
 * requested for a customer without accounts.
 */
function refuseWithoutAccounts(): void {
  globalThis.noUserData = true
  document.getElementById('mrvloader')?.classList.add('dispnone')
  morvane.util.displayMessage('MRV-ERR-NOUSERDATA', '', () => morvane.app.noUserData())
}

provide(morvane.app, {
  ...nameOps,
  buildContext: (given) => {
    const { app } = morvane
    // Read before the old context is emptied: if reading throws, the former contents are still
    // there.
    const reply = readSummary(gOffline ? demoSummary() : given)
    gInterfaceHoldFunds = false
    globalThis.noUserData = false
    app.destroyContext()
    Object.assign(gCustomerContext, personOf(reply), holdingsOf(reply), { cust360resp: reply })
    // Needs the new account lists in place, because it derives the type from their lengths and
    // from the microfinance flag.
    settleType()
    // A summary without account entries is not refused; it skips this block and the build goes on.
    // With entries but no accounts the build ends early, so the records are not stored and
    // `gCustomerContextFlag` is not set here.
    if (reply.acctDtlsRp?.length) {
      if (!hasAccounts(gCustomerContext)) return refuseWithoutAccounts()
      if (ownsNonResidentAccount(payingAccounts())) isNRCustomer = true
      storeAccountLists()
    }
    storeRecords()
    accountsAreTold()
    gCustomerContextFlag = true
    guard('Features of minors', () => {
      check_product = app.validate_produtsbased()
    })
    callHook('getNickname')
    callHook('getCountryName')
  },
  destroyContext: () => void Object.assign(gCustomerContext, emptied()),

  setRefreshContext: () => {
    gCustomerContext.refreshFlag = true
  },
  getCustomerContext: () => {
    if (gCustomerContext.refreshFlag) morvane.app.getCustomer360Service()
  },
  // Nobody waits for it: a screen that shows balances asks for them itself while they are stale.
  getCustomer360Service: () => void fetchAccounts(),
  Customer360V_cb: (_callId, _interface, status, _errors, body) => {
    const { getCustomer360SummaryRep: reply }: SummaryReply = body ?? {}
    const summary = status === 'success' && summaryIn(reply)
    if (!summary) return
    // Funds on hold stand in no summary: the sign-in's own road asks for them, and here they are asked for anew.
    quietly(() => {
      // The build comes first: `balanceIsIn` looks for the new balance among the paying accounts,
      // and `noUserData` is settled during the build.
      morvane.app.buildContext(summary)
      balanceIsIn()
      if (!noUserData) morvane.app.updateAccDetailsCASA()
    })
  },

  getCustAgeDob: (dob) => completedYears(dob),
  getCustomerUniqueID: () => morvane.app.userexternalid ?? '',
  noUserData: () => morvane.app.logoutDisplayNoUser(true),
  samebnkAcc2PrdFinder: (accountNo) => {
    // Should an id be listed twice, the last entry decides; an unknown number gives an empty
    // string.
    const account = listedAccounts(gCustomerContext.cust360resp).findLast(({ acctId }) => acctId === accountNo)
    return account ? productCode(account) : ''
  },
  // Fills in the caller's `body` in place. The product type is set only if the remitter's account
  // is among the paying accounts; otherwise that field is left untouched.
  impsReEngRequest: (body) => {
    body.rmtrMbNb = gCustomerContext.mobile
    body.rmtrNm = gCustomerContext.name
    const account = payingAccounts().findLast(({ acctId }) => acctId === body.rmtrAcctNb)
    if (account) body.rmtAcctProdType = productCode(account)
  },
})

// Screens may read the context before the first customer is known.
morvane.app.destroyContext()
Object.assign(gCustomerContext, { isSavingsAccExist: false, is_mfi_customer: false, isminor_tumblyprodut: false })
