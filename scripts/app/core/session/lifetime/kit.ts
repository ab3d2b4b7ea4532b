export { comesFromSignOut, forgetSession } from './end'
export { firstUse } from './first-use'
export { inUseUntil } from './idle'
