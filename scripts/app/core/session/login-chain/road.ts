import { callHook } from '#morvane'

/**
 * The road from a login to the first dashboard. Each step is started by the answer to the one before:
 *
 *     getCustomer360PerformanceChanges   the customer and the accounts   refused: the reason is shown, the road ends
 *     loadHoldfundsPerformance           funds on hold                   refused: the lists stay without them
 *     getOrvixFpAsyncs                   the customer's profile          refused: a message, the road goes on
 *     checkMFICustomer                   type, then dashboard or the call that was waiting
 *
 * The two in the middle get a few seconds; what comes later is taken in behind the dashboard.
 */
let underWay = false

/**
 * What waits for the accounts, as a call text: the last step runs it in place of opening a dashboard. A fetch that is
 * under way is joined.
 */
export function onceAccountsAreIn(call: string): void {
  triggeredfunction = call
  morvane.app.fetchaccount()
}
/** From the sign-in: the wide landing stands once the accounts are in. */
export function fetchAccountsFor(ending: 'dashboard' | ''): void {
  triggeredfunction = ending
  morvane.app.startLoader()
  morvane.app.getCustomer360PerformanceChanges()
}
/** The customer has gone on: nothing waits any more. */
export const dropWaitingCall = (): void => void (triggeredfunction = '')
export const waitingCall = (): string => triggeredfunction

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
  if (triggeredfunction !== 'dashboard') dropWaitingCall()
  callHook('accountsNotFetched')
}

const backgroundEnd = 'morvane.app.loadCust360ObjAsyncTriggerFn()'
/** The phone's landing stands before the accounts are in: they are fetched without the overlay. */
export function fetchInBackground(): void {
  if (gCustomerContextFlag) return
  pAsyncLoader = false
  LOAD_CUST360OBJ_ASYNC_FLAG = 'S'
  triggeredfunction = CUST360_FETCH_ASYNC_CALL = backgroundEnd
  morvane.app.getCustomer360PerformanceChanges()
}
export function fetchedInBackground(): void {
  pAsyncLoader = true
  if (triggeredfunction === backgroundEnd) dropWaitingCall()
  endBackgroundFetch()
}
export const isFetchingInBackground = (): boolean => LOAD_CUST360OBJ_ASYNC_FLAG === 'S'
/** The page on display wants the accounts of that fetch, unless a menu's call is waiting for them already. */
export function takeFromBackground(call: string): void {
  if (isFetchingInBackground() && triggeredfunction === CUST360_FETCH_ASYNC_CALL) triggeredfunction = call
}

function endBackgroundFetch(): void {
  LOAD_CUST360OBJ_ASYNC_FLAG = 'C'
  CUST360_FETCH_ASYNC_CALL = ''
}

/** A menu's call that came while the fetch ran in the background is run in place of that fetch's own end. */
const isOvertaken = (): boolean =>
  CUST360_FETCH_ASYNC_CALL !== '' && triggeredfunction !== '' && triggeredfunction !== CUST360_FETCH_ASYNC_CALL

/**
 * What the last step has to run; "dashboard" or nothing, where it opens one. Only its answer settles that: whoever goes
 * on before it stays where they have gone.
 */
export function takeLastCall(): string {
  const call = triggeredfunction || CUST360_FETCH_ASYNC_CALL
  if (isOvertaken()) endBackgroundFetch()
  return call
}

/** The last step. */
export function firstDashboard(): void {
  underWay = false
  if (fromfetchaccount) ploader = true
  fromfetchaccount = false
  if (morvane.app.checkMFICustomer) morvane.app.checkMFICustomer()
  else if (morvane.util.getLayout('UIUX_DashboardLanding')) morvane.util.launchScreen('UIUX_DashboardLanding')
  else stop()
}
