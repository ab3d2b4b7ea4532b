/*
 * Puts the loan operations on `morvane.app`, where the screens call them by name. Most come in
 * pairs: one method sends a request and its Cb partner takes the answer, stores it or shows a
 * message. The customer's loan list can come from two sources, the loan system through `loadLoans`
 * and the data store, and both write the same ASSET_LOAN_INFO content. Look-ups of a single loan
 * go through the table in one-loan.ts and end in globals.
 */
import './contract'
import { provide, type ServerCallback } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { publish, replaceContent } from '../../page/content-store/kit'
import { withHeader } from '../../bank/headers/kit'
import { callBank } from '../../bank/call-bank'
import {
  readFields,
  readList,
  readRecord,
  readVerdict,
  type ReplyList,
  type ReplyMessage,
  type ReplyRecord,
} from '../../bank/replies'
import type { StoredLoan } from './contract'
import { showLoanDetails } from './detail-query'
import { answered, lookUp, lookUps, refuse } from './one-loan'
import { sinceStart, storedLoanRow, vehiclePlace } from './rows'
import { loadLoans, loansAnswered, storedLoans } from './summary'

// Set as the module loads, because `loadLoans` and `assetCC360Axtivities` read these bare globals
// and an undeclared one would throw.
globalThis.forceAsstCCCustomer360DetailsCall = false
globalThis.fromdashLanding = false
globalThis.asset_LoanInst_rePaymentInq = ''

/**
 * The interface name makes three keys: fetchDigiAssetDBLoanDetails gives the request
 * fetchDigiAssetDBLoanDetailsReq, the call with "_Req" at its end and the reply under the plain
 * name.
 */
const askDataStore = (interfaceId: string, callback: ServerCallback): void => {
  const request = { [`${interfaceId}Req`]: withHeader({ msgBdy: { ucic: gCustomerContext.customerno } }) }
  callBank(`${interfaceId}_Req`, request, callback, { reply: interfaceId, callId: '123' })
}
interface DataStoreReply {
  readonly fetchDigiAssetDBLoanDetailsRep?: ReplyMessage<{ AssetDBLoanDtls?: ReplyList<StoredLoan> }>
  readonly fetchDigiAssetDBInsuranceDetailsRep?: ReplyMessage<{ AssetDBInsuranceDtls?: ReplyRecord<object> }>
}

provide(morvane.app, {
  asstCCCustomer360Details: () => void loadLoans(),
  asstCCCustomer360DetailsCb: loansAnswered,
  // The first flag that is set wins, so the dashboard goes before the menu and the menu before the
  // landing. With none set, nothing goes on.
  assetCC360Axtivities: () => {
    if (forDashboardhome) morvane.app.subloadloan?.()
    else if (fromSRmenu) morvane.app.showhideAssetService?.()
    else if (fromdashLanding) morvane.app.showhideAssetServiceHmenu?.()
  },

  fetchDigiAssetDBLoanDetails: () => askDataStore('fetchDigiAssetDBLoanDetails', morvane.app.fetchAssetLoanDetailsCb),
  fetchAssetLoanDetailsCb: (_callId, _interface, status, errors, body) => {
    // Leaves before the content is touched: after a failed call the loans stored earlier stay.
    if (status !== 'success') return void refuse(errors)
    const { fetchDigiAssetDBLoanDetailsRep: reply }: DataStoreReply = body ?? {}
    const { result, body: found } = readVerdict(reply)
    const loans = readList(found?.AssetDBLoanDtls).map(readFields)
    // An ok verdict without loans stores one row with an empty account number and amounts of 0.00;
    // any other verdict stores an empty list.
    replaceContent('ASSET_LOAN_INFO', result === 'ok' ? (loans.length ? loans : [{}]).map(storedLoanRow) : [])
  },
  fetchDigiAssetDBInsuranceDetails: () =>
    askDataStore('fetchDigiAssetDBInsuranceDetails', morvane.app.fetchAssetInsuranceDetailsCb),
  fetchAssetInsuranceDetailsCb: (_callId, _interface, status, errors, body) => {
    // Released before the status is looked at, so a failed call frees the screen as well.
    releaseBusy()
    if (status !== 'success') return void refuse(errors)
    const { fetchDigiAssetDBInsuranceDetailsRep: reply }: DataStoreReply = body ?? {}
    const { result, body: found } = readVerdict(reply)
    // Readers find an object in any case: an empty one when the verdict is not ok or no record
    // came.
    publish({ ASSET_INSURANCE_INFO: (result === 'ok' && readRecord(found?.AssetDBInsuranceDtls)) || {} })
  },

  getvehicleFlag: () => {
    // Loans not asked for yet count like an empty list here, and both give empty text. The flag is
    // set before the hook runs, so the hook can read it.
    vehicleFlag = vehiclePlace(storedLoans() ?? [])
    morvane.app.offerMenushow?.()
  },
  dateChecker365: (date) => {
    // An empty date returns early and leaves `dayscompleted` and `tenure` at their former values.
    if (!date) return undefined
    const { isWithinYear, days } = sinceStart(date)
    dayscompleted = isWithinYear ? 'true' : 'false'
    tenure = days
    return days
  },
  viewLOV: (loanAccount) => {
    morvane.app.startLoader()
    // The callback is looked up when the answer comes, not when the question goes out.
    // `showLoanDetails` then releases the loader started above.
    morvane.lov.prepareLOVrequestC('AssetTableView', (...answer) => morvane.app.viewLOVCB(...answer), loanAccount)
  },
  viewLOVCB: showLoanDetails,
})

/** A screen that asks for all of a loan holds the overlay from the balance, which is first, to the closure's amount. */
provide(morvane.app, {
  getLoanAccountBalInquiry: (account) => {
    morvane.app.startLoader()
    lookUp(lookUps.getLoanAccountBalInquiry, account, morvane.app.getLoanAccountBalInquiryCb)
  },
  getLoanAccountBalInquiryCb: answered(lookUps.getLoanAccountBalInquiry),
  getLoanInstallmentPaymentInq: (account) =>
    lookUp(lookUps.getLoanInstallmentPaymentInq, account, morvane.app.getLoanInstallmentPaymentInqCb),
  getLoanInstallmentPaymentInqCb: answered(lookUps.getLoanInstallmentPaymentInq),
  getLoanScheduleDetails: (account) =>
    lookUp(lookUps.getLoanScheduleDetails, account, morvane.app.getLoanScheduleDetailsCb),
  getLoanScheduleDetailsCb: answered(lookUps.getLoanScheduleDetails),
  getLoanClosureDetails: (account) =>
    lookUp(lookUps.getLoanClosureDetails, account, morvane.app.getLoanClosureDetailsCb),
  // The overlay goes first, so a refused closure does not leave it on the screen beside the
  // message.
  getLoanClosureDetailsCb: (...answer) => {
    releaseBusy()
    answered(lookUps.getLoanClosureDetails)(...answer)
  },
  getCCAccountRelationship: (account) =>
    lookUp(lookUps.getCCAccountRelationship, account, morvane.app.getCCAccountRelationshipCb),
  getCCAccountRelationshipCb: answered(lookUps.getCCAccountRelationship),
})
