export { showPasswordExpiry } from './furniture'
export { isFree } from './keys'
