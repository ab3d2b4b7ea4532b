export { forgetSession } from './end'
export { firstUse } from './first-use'
