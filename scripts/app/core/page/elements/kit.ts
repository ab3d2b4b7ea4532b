export { rowOf, sendForm, setShown, setText } from './elements'
export { showPasswordExpiry, showPortrait } from './furniture'
export { closeAbove, isFree, mayGoBack } from './keys'
