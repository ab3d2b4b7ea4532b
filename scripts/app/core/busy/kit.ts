export { releaseBusy, whileBusy } from './hold'
