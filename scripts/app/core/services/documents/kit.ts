export { adviceKind, askAdvice, heldForMinor } from './deposit-advice'
export { openSchedule, scheduleAnswered } from './schedule-of-charges'
export { handOver } from './hand-over'
