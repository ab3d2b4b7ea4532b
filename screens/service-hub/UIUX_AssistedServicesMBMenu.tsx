import { calls } from '#page'
import type { AssistedMenuOps } from '../../scripts/app/service-hub/UIUX_AssistedServicesMBMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { texts } from '../shared/menus/texts'
import { menuPage } from './menu-page'

const on = calls<AssistedMenuOps>()

export default menuPage({
  screen: 'UIUX_AssistedServicesMBMenu',
  title: texts.videoBanking,
  layouts: ['MB'],
  entries: serviceGroups.assisted.entries,
  choose: () => on((app, self) => app.clickAssistedServices(self)),
  back: on((app) => app.backPresssedAssisted()),
})
