export { simCardOf } from './sim-card'
