/*
 * The answer to get_MFIDetails decides the way on: settleMicrofinance judges its body, and on true
 * goOn runs the call that was waiting or opens a dashboard. Otherwise the account fetch is
 * stopped, and the customer is told of missing data or offered another look. Steps reach each
 * other through morvane.app. The remaining operations mostly work on product codes.
 */
import {
  callBank,
  fetchServiceMatrix,
  takeLastCall,
  literal,
  ownLanding,
  productCode,
  rowsOf,
  say,
  settleMicrofinance,
  settleType,
  stopAccountFetch,
  withHeader,
} from '#core'
import { alwaysAnswered, runCall, screenOps, type ServerCallback } from '#morvane'

/** What kind of customer signed in, and where that leads. Loaded before login, and at hand until the session ends. */
const codesOf = (lists: readonly (typeof gCustomerContext.Deposits)[]): string[] => lists.flat().map(productCode)
/**
 * Functions, so that the account lists are read at each call and not once when the module loads. A
 * type that is no key here makes getCASA_Fd_Rd_Details return undefined, not an empty list.
 */
const families: Readonly<Record<string, () => string[]>> = {
  casa: () => codesOf([gCustomerContext.CurrentAccount, gCustomerContext.SavingsAccount]),
  fd: () => codesOf([gCustomerContext.Deposits]),
  rd: () => codesOf([gCustomerContext.RD]),
}

const typeFound: ServerCallback = (_callId, _interface, status, _errors, body) => {
  if (settleMicrofinance(status === 'success' ? body : undefined)) return goOn()
  stopAccountFetch()
  // Only an answer can say that there is no account: a customer of the microfinance branch holds none here.
  if (status === 'success') morvane.util.displayMessage('MRV-ERR-NOACCTDATA', '', () => morvane.app.noUserData())
  else void offerAnotherLook()
}

async function offerAnotherLook(): Promise<void> {
  const isWanted = await say('LOGIN_TYPE_UNKNOWN')
  if (isWanted) morvane.app.checkMFICustomer?.()
  else morvane.app.logoutDisplayNoUser(true)
}

/** Opens the first dashboard, or runs what was waiting for the accounts. */
function goOn(): void {
  const waiting = takeLastCall()
  // 'dashboard' is no call to run: it leads to ownLanding(), while nothing waiting leads to
  // UIUX_DashboardLanding. Any other call runs alone, and no screen is launched here.
  if (waiting && waiting !== 'dashboard') return void runCall(waiting)
  // The overlay goes when the dashboard stands.
  pAsyncLoader = true
  ploader = true
  morvane.util.launchScreen(waiting ? ownLanding() : 'UIUX_DashboardLanding')
}

screenOps({
  checkMFICustomer: () =>
    morvane.lov.prepareLOVrequestC(
      'get_MFIDetails',
      alwaysAnswered((...reply) => morvane.app.getMFIDetailsCb?.(...reply)),
      gCustomerContext.customerno,
    ),
  getMFIDetailsCb: typeFound,
  setCustomerType: settleType,

  saveMFIDetails: (custUcic, mfiFlag, is_ib_enabled, is_mb_enabled) => {
    // "1" goes out as "true", everything else, such as "0" or a missing flag, as "false".
    const MFILoginChkReq = withHeader({
      msgBdy: { custUcic, is_mfi_cust: String(mfiFlag === '1'), is_ib_enabled, is_mb_enabled },
    })
    callBank('MFILoginChkReq', { MFILoginChkReq }, (...reply) => morvane.app.saveMFIDetailsCallback?.(...reply), {
      callId: '123',
      paint: true,
    })
  },
  saveMFIDetailsCallback: () => {},

  getCASA_Fd_Rd_Details: (type) => families[type]?.(),
  callbackCASAProdTypes: (_callId, _interface, _status, _errors, body) => {
    const held = (morvane.app.retrieveContent('allAccounts') ?? []) as NonNullable<
      typeof gCustomerContext.cust360resp.acctDtlsRp
    >
    const codes = held
      .map(({ acctAddtnlDtlsRp: [account] }) => account)
      .filter((account) => account?.acctTp === 'SA')
      .map((account) => productCode(account!))
    // Only rows whose code belongs to a held SA account count, and they raise the flags but never
    // lower them.
    for (const { NR_TYPE, PRODUCT_CODE = '' } of rowsOf(body) ?? []) {
      if (!codes.includes(PRODUCT_CODE)) continue
      if (NR_TYPE === 'NRE') isNREAccountAvailable = true
      if (NR_TYPE === 'NRO') isNROAccountAvailable = true
    }
  },

  loadNreScreenStatus: () =>
    void fetchServiceMatrix().then((isIn) => isIn || say('BA_COM_INFO', literal('LIT_SERVER_ERROR'))),

  // Inner spaces go too: "A 1, B" split at "," gives "A1" and "B". An empty or missing value comes
  // back as it is, not as a list.
  commaSeparatedStringtoArrWithTrim: (value, separator) => value && value.replaceAll(' ', '').split(separator),
  isValueExistInArr: (list, value) => Boolean(value) && (list?.includes(value!) ?? false),
})
