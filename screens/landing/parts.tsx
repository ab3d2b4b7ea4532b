import { calls, type Piece } from '#page'
import type { LandingOps } from '../../scripts/app/landing/UIUX_DashboardLanding'
import { icon, IconButton } from '../fragments'
import { texts } from './texts'

const on = calls<LandingOps>()

/** Where the home and the features open. */
export const Slot = (): Piece => (
  <div id="subLaunchDiv_row_main_div">
    <div id="subLaunchDiv_col_col_div" />
  </div>
)

/** The bell, or the way out of a partner's view that stands above the app. */
export const Bell = (): Piece => (
  <div id="section_column_2_sec_col_div" class="bell notify">
    <IconButton
      icon="bell"
      id="btnNotifications"
      label={texts.notifications}
      data-on-click={on((app) => app.notModal())}
    />
    <span id="element_badge_1" class="count notifyBadge dispnone" />
    <IconButton
      icon="close"
      id="btnClose"
      class="dispnone"
      label={texts.closePartner}
      data-on-click={on((app) => app.closeWMMultiView())}
    />
    <span id="notifyTxt" class="for-readers" />
  </div>
)

/** One line of the bank's news, and all of them. */
export const News = (): Piece => (
  <section id="alertCol_main_col_div" class="news dispnonecustom" aria-label={texts.news}>
    {icon('info', 'small')}
    <div id="firstMsgrow_navbar_ul">
      <p id="id_alert_main_msg" />
    </div>
    <div id="fgp_alertMsgList_main" class="dispnone">
      <ul>
        <li>
          <p data-text="" />
        </li>
      </ul>
    </div>
    <button
      type="button"
      id="id_Viewallbtn"
      class="button quiet small"
      data-on-click={on((app) => app.alertMsgTxt())}
    />
  </section>
)
