/*
 * Builds this screen from the shared dashboard, with 'MFIdashHome' naming its letters.
 */
import { accountDashboard } from './dashboard'

export default accountDashboard('UIUX_MFIAccountDashboard', 'MFIdashHome')
