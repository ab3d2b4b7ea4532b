/*
 * Passes the accident cover's rules to the code that both scheme pages share.
 */
import { accidentCover } from './schemes/rules'
import { schemeScreen } from './schemes/screen'

schemeScreen(accidentCover)
