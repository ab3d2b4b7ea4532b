import { calls } from '#page'
import type { MicrofinanceMenuOps } from '../../scripts/app/service-hub/UIUX_MFIServicesMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { menuPage } from './menu-page'
import { hub } from './texts'

const on = calls<MicrofinanceMenuOps>()

export default menuPage({
  screen: 'UIUX_MFIServicesMenu',
  title: hub.microfinance,
  layouts: ['MB'],
  entries: serviceGroups.microfinance.entries,
  choose: ({ number }) => on((app) => app.clickMFIServicesMenu(number)),
  back: on((app) => app.backPresssed()),
})
