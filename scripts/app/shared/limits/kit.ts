export { LimitsForm } from './form'
export { limitOps, type LimitOps } from './ops'
export { holdsLimits } from './gate'
