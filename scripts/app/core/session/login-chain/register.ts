/*
 * Sets the starting globals of the road after login and publishes its steps on `morvane.app`, the
 * requests beside their answers. Both account answers pass through `goOn`, which runs their own
 * reading step and then either asks for the funds on hold or stops the road. The profile answer
 * leads to `firstDashboard` whether or not the profile could be taken. Whether a fetch is under
 * way is kept in the road module, so the steps here ask it through `setOut` and `stop`.
 */
import './contract'
import { alwaysAnswered, answeredSoon, guard, provide, type ServerCallback, type ServerError } from '#morvane'
import type { SummaryReply } from '../../customer/context/contract'
import { settleType } from '../../customer/context/customer-type'
import { summaryRequest } from '../../customer/context/kit'
import { askForProfile, takeProfile } from '../../customer/profile-gates/profile'
import { callBank } from '../../bank/call-bank'
import type { DashboardReply } from './contract'
import { neededSummary, settleMicrofinance, takeAccountMarks, takeCustomer, tellRefusal } from './customer-step'
import { ownLanding } from './customer-type'
import { fetchedInBackground, fetchInBackground, firstDashboard, setOut, stop } from './road'

Object.assign(globalThis, {
  True_Plimsy: 'YES',
  gPlimsyAccHolder: '',
  gOchrelAccHolder: '',
  CUST360_FETCH_ASYNC_CALL: '',
  LOAD_CUST360OBJ_ASYNC_FLAG: '',
} satisfies Partial<typeof globalThis>)

/** Goes on to the funds on hold, unless the answer ended the road. A step that failed by itself is told, too. */
function goOn(status: string, errors: readonly ServerError[], take: () => boolean): void {
  // Three results are told apart: true goes on, false only stops the road, and undefined, from a
  // step that failed, also brings the generic error.
  const goesOn = guard('Accounts after login', () => {
    if (status === 'success') return take()
    tellRefusal(errors)
    return false
  })
  if (goesOn) return morvane.app.loadHoldfundsPerformance()
  stop()
  if (goesOn === undefined) morvane.util.displayMessage('BA_GENERIC_ERROR')
}

/** Whoever needs the profile later asks for it, unless this one has come by then: nothing is told of a late one. */
const lateProfile: ServerCallback = (_callId, _interface, status, errors, body) => {
  if (status === 'success') guard('Late customer profile', () => takeProfile(status, errors, body))
}

provide(morvane.app, {
  fetchaccount: () => {
    fromfetchaccount = true
    morvane.app.startLoader()
    setTimeout(() => morvane.app.getCustomer360PerformanceChanges(), 0)
  },

  loadCust360ObjAsync: fetchInBackground,
  loadCust360ObjAsyncTriggerFn: fetchedInBackground,

  getCustomer360PerformanceChanges: () => {
    if (!setOut()) return
    // Stays down until `takeCustomer` has built a new context; while it is up, `fetchInBackground`
    // would not fetch at all.
    gCustomerContextFlag = false
    const callback = alwaysAnswered(morvane.app.Customer360PerformanceCallBack)
    callBank('CustViewDashboard', summaryRequest(), callback, { callId: '123', paint: true })
  },
  Customer360PerformanceCallBack: (_callId, _interface, status, errors, body) =>
    goOn(status, errors, () => {
      const reply: DashboardReply = body ?? {}
      if (!takeCustomer(reply)) return false
      takeAccountMarks(reply)
      settleType()
      return true
    }),

  getCustomer360ServicePerformance: () => {
    morvane.app.startLoader()
    const callback = alwaysAnswered(morvane.app.Customer360VPerformance_cb)
    callBank('Customer360SummaryView_Req', summaryRequest(), callback, {
      reply: 'Customer360SummaryView',
      callId: '123',
      paint: true,
    })
  },
  Customer360VPerformance_cb: (_callId, _interface, status, errors, body) =>
    goOn(status, errors, () => {
      const { getCustomer360SummaryRep: reply }: SummaryReply = body ?? {}
      // Without a summary no context is built, and `noUserData` as it stands decides.
      if (reply === undefined) return !noUserData
      const summary = neededSummary(reply)
      if (summary) morvane.app.buildContext(summary)
      return summary !== undefined && !noUserData
    }),

  // `lateProfile` does not call `firstDashboard`, so a late answer cannot open a dashboard over
  // the screen that the customer has reached by then.
  getOrvixFpAsyncs: () => askForProfile(answeredSoon(morvane.app.getOrvixFpAsyncCB, lateProfile, firstDashboard)),
  getOrvixFpAsyncCB: (_callId, _interface, status, errors, body) => {
    // The guard keeps a profile that cannot be taken from holding back the dashboard.
    guard('Customer profile', () => takeProfile(status, errors, body))
    firstDashboard()
  },

  getholdclearMFIDetailsCb: (_callId, _interface, status, errors, body) => {
    // The status is not asked first: after a failed look-up, a customer who has accounts still
    // gets to a landing.
    if (settleMicrofinance(body)) {
      morvane.app.startLoader()
      return morvane.util.launchScreen(ownLanding())
    }
    // Frees the overlay before either message is shown, and tells a waiting page through
    // `accountsNotFetched`.
    stop()
    // Only an answer can say that there is no account; a look-up that failed says nothing about the customer.
    if (status !== 'success') tellRefusal(errors)
    else morvane.util.displayMessage('MRV-ERR-NOACCTDATA', '', () => morvane.app.noUserData())
  },
})
