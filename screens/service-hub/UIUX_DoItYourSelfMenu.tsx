import { calls } from '#page'
import type { SelfServiceMenuOps } from '../../scripts/app/service-hub/UIUX_DoItYourSelfMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { menuPage } from './menu-page'
import { hub } from './texts'

const on = calls<SelfServiceMenuOps>()

export default menuPage({
  screen: 'UIUX_DoItYourSelfMenu',
  title: hub.own,
  layouts: ['MB'],
  entries: serviceGroups.own.entries,
  choose: () => on((app, self) => app.clickDoityourselfServices(self)),
  back: on((app) => app.backPresssedDIYServices()),
})
