export type { Letter, ServiceCase } from './contract'
