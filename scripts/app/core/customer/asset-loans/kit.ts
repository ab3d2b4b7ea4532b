export { fetchLoans, storedLoans } from './summary'
export type { LoanRow } from './contract'
