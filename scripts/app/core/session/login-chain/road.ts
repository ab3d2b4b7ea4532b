import { callHook } from '#morvane'

/**
 * The road from a login to the first dashboard. Each step is started by the answer to the one before:
 *
 *     getCustomer360PerformanceChanges   the customer and the accounts   refused: the reason is shown, the road ends
 *     loadHoldfundsPerformance           funds on hold                   refused: the lists stay without them
 *     getOrvixFpAsyncs                   the customer's profile          refused: a message, the road goes on
 *     checkMFICustomer                   type, then dashboard or the call that was waiting
 */
let underWay = false

/** Whether the caller may set out; a second one joins the fetch that is under way. */
export function setOut(): boolean {
  if (underWay) return false
  underWay = true
  return true
}

/** Every end before the last step: the overlay is free again, and no call waits any longer. */
export function stop(): void {
  underWay = false
  fromfetchaccount = false
  pAsyncLoader = true
  ploader = true
  loader.stopLoader()
  endBackgroundFetch()
  if (triggeredfunction !== 'dashboard') triggeredfunction = ''
  callHook('accountsNotFetched')
}

function endBackgroundFetch(): void {
  LOAD_CUST360OBJ_ASYNC_FLAG = 'C'
  CUST360_FETCH_ASYNC_CALL = ''
}

/** A menu's call that came while the fetch ran in the background is run in place of that fetch's own end. */
const isOvertaken = (): boolean =>
  CUST360_FETCH_ASYNC_CALL !== '' && triggeredfunction !== '' && triggeredfunction !== CUST360_FETCH_ASYNC_CALL

/** The last step. */
export function firstDashboard(): void {
  underWay = false
  if (fromfetchaccount) ploader = true
  fromfetchaccount = false
  if (isOvertaken()) endBackgroundFetch()
  if (morvane.app.checkMFICustomer) morvane.app.checkMFICustomer()
  else if (morvane.util.getLayout('UIUX_DashboardLanding')) morvane.util.launchScreen('UIUX_DashboardLanding')
  else stop()
}
