/*
 * Builds the common landing page under this screen's own id.
 */
import { landing } from './landing'

export default landing('UIUX_MFIDashboardLanding')
