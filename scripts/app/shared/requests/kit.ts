export { eligibility } from './eligible'
export { offeredBy } from './holder'
export { requestOps } from './ops'
export { countOpen, untilItGoesOut } from './pending'
export { RequestRoad } from './road'
export { signedByLogin } from './sign-off'
export type { OfAccount, RequestRules } from './contract'
/** @public For requests with a rule of their own. */
export type { Look, Refusal, Tally } from './contract'
