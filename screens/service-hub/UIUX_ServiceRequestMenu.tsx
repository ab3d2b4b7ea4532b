import { calls } from '#page'
import type { ServiceHubOps } from '../../scripts/app/service-hub/UIUX_ServiceRequestMenu'
import { hubPage } from './hub'

const on = calls<ServiceHubOps>()

export default hubPage(
  'UIUX_ServiceRequestMenu',
  on((app) => app.closeservicereq()),
)
