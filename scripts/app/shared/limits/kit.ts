export { askLimitAccounts, askLimits, objectionTo } from './records'
export { saveLimits } from './save'
export { LimitSliders } from './sliders'
export type { LimitChange, Mode, ModeLimits } from './contract'
