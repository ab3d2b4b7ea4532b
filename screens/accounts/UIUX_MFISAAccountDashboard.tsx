/*
 * Puts the shared dashboard under another screen name, with letter form 'MFIdashHome'.
 */
import { accountDashboard } from './dashboard'

export default accountDashboard('UIUX_MFISAAccountDashboard', 'MFIdashHome')
