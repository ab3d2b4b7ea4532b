export { settleMicrofinance } from './customer-step'
export { dashboardOf, ownLanding } from './customer-type'
export {
  dropWaitingCall,
  fetchAccountsFor,
  isFetchingInBackground,
  takeLastCall,
  onceAccountsAreIn,
  stop as stopAccountFetch,
  takeFromBackground,
  waitingCall,
} from './road'
