/*
 * Draws the tiles for visitors who haven't signed in, shared by the welcome page and the
 * new-customer page. Tracking, applying and the demo go through the visitor operations; chat,
 * branches and offers go through the app-wide object.
 */
import { calls, type Piece } from '#page'
import type { visitorOps } from '../../scripts/app/login/arrival/visitor-ops'
import { icon, Tile, TileMenu } from '../fragments'
import { text } from './texts'

/**
 * visitorOps is a value and not a type, hence the typeof. The import is for types only, so drawing
 * the tiles doesn't load that module.
 */
const on = calls<typeof visitorOps>()
const app = calls<Required<MorvaneApp>>()

/**
 * The "more" tile is a plain button that carries aria-expanded and aria-controls. The latter must
 * match the id of the block below, more_main_row_main_div. The link list on the sign-in screen has
 * that same id, so the two can't stand on one page.
 */
export const VisitorTiles = (): Piece => (
  <>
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
  </>
)
