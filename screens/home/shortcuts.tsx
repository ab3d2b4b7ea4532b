/*
 * Draws the home's shortcut tiles in groups: cards, deposits, rewards and a health cover row for
 * everyone, and funds, share issues and pension on the phone only. Each entry pairs the screen it
 * leads to, in data-opens, with the operation its click runs, so the two have to be changed
 * together. The element ids on the menus and investment tiles are fixed names, independent of the
 * labels shown.
 */
import { calls, isPhone, type Piece } from '#page'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { Card, Row, Tile, TileMenu } from '../fragments'
import { texts } from './texts'

/**
 * The callbacks are written against HomeOps, the same operations the panes use: booking a deposit
 * here runs onClickBookDeposit, just as the link for more deposits in the deposit pane does.
 */
const on = calls<HomeOps>()

/** Ways to what customers need next; one whose screen the app does not have is not offered. */
export const shortcuts = (): Piece => (
  <div id="homeShortcuts" class="step">
    <div data-group="">
      <Card title={texts.shortcuts}>
        <TileMenu id="fgp_container_list_1_ul">
          <Tile
            icon="card"
            label={texts.manageCards}
            data-opens="UIUX_DebitCardMain"
            data-on-click={on((app) => app.clickDebitCard())}
          />
          <Tile
            icon="deposit"
            label={texts.bookDeposit}
            data-opens="UIUX_FDRDSummaryMenu"
            data-on-click={on((app) => app.onClickBookDeposit())}
          />
          <Tile
            icon="offers"
            label={texts.rewards}
            data-opens="UIUX_OffersMenu"
            data-on-click={on((app) => app.onClickRewards())}
          />
        </TileMenu>
        <Row
          icon="heart"
          class="covid19Link"
          leads
          title={texts.healthCover}
          data-opens="UIUX_COVID19HealthInsurance"
          data-on-click={on((app) => app.openHealthCover())}
        />
      </Card>
    </div>
    {isPhone() && (
      <div data-group="">
        <Card title={texts.invest}>
          <TileMenu id="fgp_container_list_9_ul">
            <Tile
              id="inv_tab_mf_row_sec_row_div"
              icon="investment"
              label={texts.funds}
              data-opens="UIUX_WealthManagement"
              data-on-click={on((app) => app.openFunds())}
            />
            <Tile
              id="inv_tab_ipo_row_sec_row_div"
              icon="statement"
              label={texts.ipo}
              data-opens="UIUX_IPOMenu"
              data-on-click={on((app) => app.openIpo())}
            />
            <Tile
              id="inv_tab_nps_row_sec_row_div"
              icon="people"
              label={texts.pension}
              data-opens="UIUX_NPS"
              data-on-click={on((app) => app.openPension())}
            />
          </TileMenu>
        </Card>
      </div>
    )}
  </div>
)
