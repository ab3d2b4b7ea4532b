import { calls } from '#page'
import type { MicrofinanceHubOps } from '../../scripts/app/service-hub/UIUX_MFIServiceRequestMenu'
import { hubPage } from './hub'

const on = calls<MicrofinanceHubOps>()

export default hubPage(
  'UIUX_MFIServiceRequestMenu',
  on((app) => app.MFIcloseservicereq()),
)
