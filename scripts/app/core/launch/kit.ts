export { isInApp } from './presence'
