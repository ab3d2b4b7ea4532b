/*
 * Draws the menu of public issue services from one table of rows: register, apply and past orders.
 * The web tells its script the position of the chosen row, the phone passes the clicked element.
 */
import { calls, isPhone, page, screenData } from '#page'
import type { IpoMenuOps } from '../../scripts/app/ipo/UIUX_IPOMenu'
import { Card, Row, writeToUs } from '../fragments'
import { MenuFrame } from '../shared/menus/menu-frame'
import { serviceNames } from '../shared/menus/service-names'
import { texts } from './texts'

const on = calls<IpoMenuOps>()

/**
 * The order matters, because a row's position becomes its number: registration is 1, applying 2
 * and orders 3. Moving a row changes what the web's script receives.
 */
const rows = [
  { opens: 'UIUX_IPORegistration', icon: 'account', title: serviceNames.ipoRegister, note: texts.registerNote },
  { opens: 'UIUX_IPOApply', icon: 'investment', title: serviceNames.ipoApply, note: texts.applyNote },
  { opens: 'UIUX_IPOOrderHistory', icon: 'statement', title: serviceNames.ipoOrders, note: texts.ordersNote },
] as const

export default page({
  screen: 'UIUX_IPOMenu',
  title: texts.ipo,
  layouts: ['IB', 'MB'],
  definition: screenData(writeToUs),
  // Positions count from 0, so 1 is added for both rowno and the web's argument, which is sent as
  // text: the second row passes '2'. opens is taken out of the row first so that it reaches Row
  // only as data-opens.
  view: () => (
    <MenuFrame screen="UIUX_IPOMenu" title={texts.ipo} back={on((app) => app.backPresssed())} letter="IPOMenu">
      <Card>
        <ul class="rows">
          {rows.map(({ opens, ...row }, at) => (
            <li rowno={at + 1}>
              <Row
                {...row}
                leads
                data-opens={opens}
                data-on-click={
                  isPhone() ? on((app, self) => app.clickIPOList(self)) : on((app) => app.selectIPOMenu(String(at + 1)))
                }
              />
            </li>
          ))}
        </ul>
      </Card>
    </MenuFrame>
  ),
})
