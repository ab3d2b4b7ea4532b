export { isFree } from './keys'
