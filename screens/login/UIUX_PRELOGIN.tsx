import { calls, page } from '#page'
import type { PreloginOps } from '../../scripts/app/login/UIUX_PRELOGIN'
import { Brand, Button, ButtonBar, icon, PageBody, Tile, TileMenu } from '../fragments'
import { text } from './texts'

const on = calls<PreloginOps>()
const app = calls<Required<MorvaneApp>>()

export default page({
  screen: 'UIUX_PRELOGIN',
  title: text.welcome,
  layouts: ['MB'],
  view: () => (
    <>
      <header id="header" class="header" />
      <PageBody>
        <div class="welcome">
          <div class="welcome-field">
            <Brand />
            <h1>{text.welcome}</h1>
            <p>{text.lead}</p>
          </div>
          <TileMenu>
            <Tile
              icon="pending"
              label={text.trackApplication}
              data-opens="UIUX_AppStatus"
              data-on-click={on((unit) => unit.trackappstatus())}
            />
            <Tile
              icon="service"
              label={text.trackRequest}
              data-opens="UIUX_TrackPendingStatus"
              data-on-click={on((unit) => unit.trackpendstatus())}
            />
            <Tile
              icon="deposit"
              label={text.apply}
              data-opens="UIUX_ApplyNow"
              data-on-click={on((unit) => unit.ApplyNow())}
            />
            <Tile
              icon="info"
              label={text.demo}
              data-opens="UIUX_ViewDemo"
              data-on-click={on((unit) => unit.viewDemoVideo())}
            />
            <Tile icon="message" id="ymDivCircle" label={text.chat} data-on-click={app((ops) => ops.bot())} />
            <button
              type="button"
              id="more_row_sec_row_div"
              class="tile"
              aria-expanded="false"
              aria-controls="more_main_row_main_div"
              data-on-click={on((unit) => unit.moreclick())}
            >
              <span class="badge">{icon('more')}</span>
              <span>{text.more}</span>
            </button>
          </TileMenu>
          <div id="more_main_row_main_div" class="more-ways">
            <TileMenu>
              <Tile icon="location" label={text.branches} data-on-click={app((ops) => ops.loadSiteMap())} />
              <Tile icon="offers" label={text.offers} data-on-click={app((ops) => ops.slideHotList())} />
            </TileMenu>
          </div>
          <ButtonBar>
            <Button label={text.signIn} data-on-click={on((unit) => unit.existCustomerClick())} />
            <Button
              label={text.newCustomer}
              look="secondary"
              data-opens="UIUX_PLIMSYPRELOGIN"
              data-on-click={on((unit) => unit.newCustomerClick())}
            />
          </ButtonBar>
        </div>
      </PageBody>
    </>
  ),
})
