/*
 * Passes the life cover's rules to the code that both scheme pages share.
 */
import { lifeCover } from './schemes/rules'
import { schemeScreen } from './schemes/screen'

schemeScreen(lifeCover)
