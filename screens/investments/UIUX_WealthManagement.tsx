/*
 * Draws the investments menu: mutual funds, public offers and pension, each row calling its own
 * operation in the page script. The web also holds the pension services on this page, in a card
 * that starts hidden, together with their popup. The phone draws neither, so its pension row has
 * nothing here to unfold.
 */
import { calls, isPhone, page, screenData } from '#page'
import type { InvestmentOps } from '../../scripts/app/investments/UIUX_WealthManagement'
import { Card, Row, writeToUs } from '../fragments'
import { MenuFrame } from '../shared/menus/menu-frame'
import { texts as menu } from '../shared/menus/texts'
import { PensionPopup, PensionRows } from './pension'
import { texts } from './texts'

const on = calls<InvestmentOps>()

export default page({
  screen: 'UIUX_WealthManagement',
  title: menu.investments,
  layouts: ['IB', 'MB'],
  definition: screenData(writeToUs),
  // The card and the popup depend on the same isPhone() test and have to stay together, since the
  // rows in the card rely on the popup. PensionRows uses fixed ids, so a page can hold it only
  // once. The public offers entry is marked by data-opens on its list item, while the other two
  // rows are marked by ids.
  view: () => (
    <>
      <MenuFrame
        screen="UIUX_WealthManagement"
        title={menu.investments}
        back={on((app) => app.backPresssed())}
        letter="WealthManagement"
      >
        <Card>
          <ul class="rows">
            <li>
              <Row
                id="fundsRow"
                icon="investment"
                leads
                title={menu.mutualFunds}
                note={texts.fundsNote}
                data-on-click={on((app) => app.openMutualFunds())}
              />
            </li>
            <li data-opens="UIUX_IPOMenu">
              <Row
                icon="statement"
                leads
                title={texts.ipo}
                note={texts.ipoNote}
                data-on-click={on((app) => app.openPublicOffers())}
              />
            </li>
            <li>
              <Row
                id="pensionRow"
                icon="people"
                leads
                title={texts.pension}
                note={texts.pensionNote}
                data-on-click={on((app) => app.NPSfn())}
              />
            </li>
          </ul>
        </Card>
        {!isPhone() && (
          <Card id="NPSrow_main_div" title={texts.pension} hidden>
            <PensionRows />
          </Card>
        )}
      </MenuFrame>
      {!isPhone() && <PensionPopup />}
    </>
  ),
})
