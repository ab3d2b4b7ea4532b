/*
 * Builds the insurance scheme page from the accident cover rules.
 */
import { accidentCover } from '../../scripts/app/insurance/schemes/rules'
import { schemePage } from './scheme-page'

export default schemePage(accidentCover)
