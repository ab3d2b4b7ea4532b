export { settleMicrofinance } from './customer-step'
export { dashboardOf, ownLanding } from './customer-type'
export { stop as stopAccountFetch } from './road'
