export { settleMicrofinance } from './customer-step'
export { dashboardOf, ownLanding } from './customer-type'
export { fetchBeside as fetchAccountsBeside, stop as stopAccountFetch } from './road'
