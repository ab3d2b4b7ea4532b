export type { Service } from './gates'
