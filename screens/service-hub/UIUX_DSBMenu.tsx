import { calls } from '#page'
import type { DoorstepMenuOps } from '../../scripts/app/service-hub/UIUX_DSBMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { menuPage } from './menu-page'
import { hub } from './texts'

const on = calls<DoorstepMenuOps>()

export default menuPage({
  screen: 'UIUX_DSBMenu',
  title: hub.doorstep,
  layouts: ['IB', 'MB'],
  entries: serviceGroups.doorstep.entries,
  choose: () => on((app, self) => app.clickDSBList(self)),
  back: on((app) => app.backPresssed()),
})
