export { fetchServiceMatrix } from './matrix'
export { passesMandateGate } from './passes'
export type { MandateService } from './services'
