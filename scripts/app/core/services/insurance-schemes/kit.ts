export { admissionTo } from './gate'
export type { Scheme } from './contract'
