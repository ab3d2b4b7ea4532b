export { rowOf, sendForm, setShown, setText } from './elements'
export { showPasswordExpiry } from './furniture'
export { isFree } from './keys'
