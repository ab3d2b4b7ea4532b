export { fetchServiceMatrix, serviceMatrixReady } from './matrix'
