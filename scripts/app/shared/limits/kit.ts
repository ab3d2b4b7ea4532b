export { LimitsForm } from './form'
export { limitOps, type LimitOps } from './ops'
export { askLimitAccounts } from './records'
