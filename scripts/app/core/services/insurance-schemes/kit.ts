export { mayEnrol } from './gate'
export { keepPremium, keptPremium } from './kept-premium'
export type { Scheme } from './contract'
