export { adviceKind, askAdvice, heldForMinor } from './deposit-advice'
export { openSchedule, scheduleAnswered } from './schedule-of-charges'
/** @public For statements, receipts and certificates. */
export { handOver } from './hand-over'
