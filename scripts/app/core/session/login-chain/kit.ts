export { settleType } from './customer-step'
export { customerType, dashboardOf, ownLanding } from './customer-type'
export { fetchBeside as fetchAccountsBeside, stop as stopAccountFetch } from './road'
