export { mayEnrol } from './gate'
export type { Scheme } from './contract'
