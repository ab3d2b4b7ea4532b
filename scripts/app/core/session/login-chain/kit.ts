export { settleType } from './customer-step'
export { customerType, dashboardOf } from './customer-type'
export { stop as stopAccountFetch } from './road'
