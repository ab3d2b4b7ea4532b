import { page } from '#page'
import { landing } from './shell'
import { texts } from './texts'

export default page({ screen: 'UIUX_MFIDashboardLanding', title: texts.title, layouts: ['IB', 'MB'], view: () => landing('UIUX_MFIDashboardLanding') })
