export { adviceKind, askAdvice, heldForMinor } from './deposit-advice'
export { handOver } from './hand-over'
export { openSchedule, scheduleAnswered } from './schedule-of-charges'
