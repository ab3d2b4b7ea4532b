/*
 * Builds the insurance scheme page from the life cover rules.
 */
import { lifeCover } from '../../scripts/app/insurance/schemes/rules'
import { schemePage } from './scheme-page'

export default schemePage(lifeCover)
