import { calls } from '#page'
import type { ChequeMenuOps } from '../../scripts/app/service-hub/UIUX_ChequeServicesMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { menuPage } from './menu-page'
import { hub } from './texts'

const on = calls<ChequeMenuOps>()

export default menuPage({
  screen: 'UIUX_ChequeServicesMenu',
  title: hub.cheques,
  layouts: ['IB', 'MB'],
  entries: serviceGroups.cheque.entries,
  choose: () => on((app, self) => app.selectChequeReqMenu(self)),
  back: on((app) => app.backPresssed()),
})
