export { fetchServiceMatrix } from './matrix'
export { passesMandateGate } from './passes'
