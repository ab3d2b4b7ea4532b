/*
 * Shows a menu of partner offers and rewards in two cards. Each row is an Entry that ties an
 * element id, an icon and a caption to one method of the offers script, and a click goes straight
 * to that method. The page keeps no state of its own.
 */
import { type Call, calls, page, type Piece, screenData, type Text } from '#page'
import type { OffersOps } from '../../scripts/app/offers/UIUX_OffersMenu'
import { Card, type IconName, Row, writeToUs } from '../fragments'
import { MenuFrame } from '../shared/menus/menu-frame'
import { texts as menu } from '../shared/menus/texts'
import { texts } from './texts'

const on = calls<OffersOps>()

/**
 * The id sits on the list item and the click on the Row inside it, so code that looks up the id
 * gets the whole entry, not the element that reacts.
 */
const Entry = ({ id, icon, title, call }: { id: string; icon: IconName; title: Text; call: Call }): Piece => (
  <li id={id}>
    <Row icon={icon} leads title={title} data-on-click={call} />
  </li>
)

export default page({
  screen: 'UIUX_OffersMenu',
  title: menu.offers,
  layouts: ['IB', 'MB'],
  definition: screenData(writeToUs),
  // The ids do not follow the captions: the vehicle-loan portal, for one, has the id wowportal.
  // Search by id or by call when tracing a row.
  view: () => (
    <MenuFrame screen="UIUX_OffersMenu" title={menu.offers} back={on((app) => app.backPresssed())} letter="OffersMenu">
      <Card id="offerGroup" title={texts.partners}>
        <ul id="offers_ul" class="rows">
          <Entry id="visa" icon="card" title={texts.visa} call={on((app) => app.clickVisa())} />
          <Entry id="rupay" icon="card" title={texts.rupay} call={on((app) => app.clickRupay())} />
          <Entry id="dealnook" icon="offers" title={texts.coupons} call={on((app) => app.clickDealnook())} />
          <Entry id="wowportal" icon="loan" title={texts.portal} call={on((app) => app.clickWowPortal())} />
        </ul>
      </Card>
      <Card id="rewardGroup" title={texts.rewards}>
        <ul id="rewards_ul" class="rows">
          <Entry id="loyalty" icon="star" title={texts.loyalty} call={on((app) => app.clickBrimsel())} />
          <Entry id="brimsel" icon="heart" title={texts.rewardsSite} call={on((app) => app.redirecttoOffersList())} />
        </ul>
      </Card>
      <p class="hint">{texts.outside}</p>
    </MenuFrame>
  ),
})
