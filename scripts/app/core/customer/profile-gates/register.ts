/*
 * Ties the app's functions for the profile, the modes of operation, the product list and the
 * customer tier to the questions behind them. For the profile and the modes, the callback first
 * sets the globals and flags, and the outcome is then worked out from them before waiting screens
 * go on. The Async functions start a question and leave the waiting to their Reload partner.
 */
import './contract'
import { provide } from '#morvane'
import { whileBusy } from '../../page/busy/kit'
import { replaceContent } from '../../page/content-store/kit'
import { rowsOf } from '../../bank/lov/query'
import { readRecord, readText, type ReplyRecord } from '../../bank/replies'
import { openWhenAnswered } from './gate'
import { maskedMail, maskedMobile } from './masks'
import { askForModes, modeQuestion } from './modes'
import { askForProfile, profileQuestion, takeProfile } from './profile'
import { askForTier } from './tier'

// Every part of a profile is optional, so an empty object lets readers look into it before the
// first answer has come.
globalThis.customerorvixResp = globalThis.orvCustDetRep = {}

provide(morvane.app, {
  getOrvixFp: () => askForProfile(morvane.app.getOrvixFpCB),
  getOrvixFpCB: (_callId, _interface, status, errors, body) => takeProfile(status, errors, body),
  getOrvixFpAsync: (screen) => {
    morvane.app.startLoader()
    morvane.app.getOrvixFp()
    // Comes after the request because it asks nothing itself: it waits for the question just
    // started. With a profile already held, the screen opens without waiting.
    morvane.app.getOrvixFpAsyncReload(screen)
  },
  getOrvixFpAsyncReload: (screen) =>
    void openWhenAnswered(
      profileQuestion,
      () => gInterfaceCovidGetOrvixDetails,
      () => morvane.app.common_launchscreen(screen),
    ),

  mopvalidation: askForModes,
  mopvalidationCB: (_callId, _interface, status, _errors, body) => {
    // Set after a failure too: it says that the question has ended, while
    // gInterfacefetchNetBalance says that it was answered.
    mopCheckComplete = true
    if (status !== 'success') return
    gInterfacefetchNetBalance = true
    const { mopResp }: { mopResp?: ReplyRecord<Record<string, string>> } = body ?? {}
    // An answer without a readable record keeps the list that was there before.
    Mop_AccountList = readRecord(mopResp) ?? Mop_AccountList
  },
  mopvalidationAsync: (screen) => {
    morvane.app.startLoader()
    morvane.app.mopvalidation()
    morvane.app.mopvalidationAsyncReload(screen)
  },
  mopvalidationAsyncReload: (screen) =>
    void openWhenAnswered(
      modeQuestion,
      () => gInterfacefetchNetBalance,
      () => morvane.util.launchScreen(screen),
    ),

  getProdMasterDetails: () =>
    morvane.lov.prepareLOVrequestC('getProdMaster', morvane.app.callbackforProdMasterDetails, ''),
  callbackforProdMasterDetails: (_callId, _interface, _status, _errors, body) => {
    const rows = rowsOf(body)
    // Rows are keyed by the trimmed code: " 204 " is found under "204". Of two rows with one code
    // the later stays, and rows without a code share the empty key.
    if (rows) replaceContent('NRTYPE_CHECK', Object.fromEntries(rows.map((row) => [(row.PROD_CODE ?? '').trim(), row])))
  },

  checkingVelmarCustomer: () => void whileBusy(askForTier),
  checkingVelmarCustomerCB: (_callId, _interface, status, _errors, body) => {
    if (status !== 'success') return
    gInterfaceDynamicChequeLeaves = true
    const { dynamicChequeLeaveRep: reply }: { dynamicChequeLeaveRep?: { status?: string; customerType?: string } } =
      body ?? {}
    // Without a "success" in the reply nothing is stored, so customerTier, if it finds no earlier
    // value, asks again next time.
    if (reply?.status === 'success') morvane.app.storeContent('CUSTOMERTYPE_FOR_VARIANT', readText(reply.customerType))
  },

  getMaskedMobEmail: () => {
    maskedMobLength = maskedMobile(gCustomerContext.mobile)
    maskedEmailLength += maskedMail(gCustomerContext.mail)
  },
})
