export { forgetSession } from './end'
