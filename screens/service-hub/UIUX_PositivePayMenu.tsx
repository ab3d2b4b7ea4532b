import { calls, isPhone } from '#page'
import type { PositivePayMenuOps } from '../../scripts/app/service-hub/UIUX_PositivePayMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { serviceNames } from '../shared/menus/service-names'
import { menuPage } from './menu-page'

const on = calls<PositivePayMenuOps>()

export default menuPage({
  screen: 'UIUX_PositivePayMenu',
  title: serviceNames.positivePayMenu,
  layouts: ['IB', 'MB'],
  entries: serviceGroups.positivePay.entries,
  choose: ({ number }) =>
    on((app, self) => (isPhone() ? app.selectPositivePayMenu(self) : app.clickPositivePayMenu(number))),
  back: on((app) => app.backPresssed()),
})
