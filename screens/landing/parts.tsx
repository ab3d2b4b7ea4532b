import { calls, type Piece } from '#page'
import type { LandingOps } from '../../scripts/app/landing/UIUX_DashboardLanding'
import type { SearchOps } from '../../scripts/app/landing/UIUX_GlobalSearch'
import { icon, IconButton } from '../fragments'
import { texts } from './texts'

const on = calls<LandingOps>()
const search = calls<SearchOps>()

/** Where the home and the features open. */
export const Slot = (): Piece => <div id="subLaunchDiv_row_main_div"><div id="subLaunchDiv_col_col_div" /></div>

export const SearchButton = (): Piece => <IconButton icon="search" id="search-id" label={texts.search} data-on-click={search((app) => app.searchModal())} />

/** The bell, or the way out of a partner's view that stands above the app. */
export const Bell = (): Piece => (
  <div id="section_column_2_sec_col_div" class="bell notify">
    <IconButton icon="bell" id="btnNotifications" label={texts.notifications} data-on-click={on((app) => app.notModal())} />
    <span id="element_badge_1" class="count notifyBadge dispnone" />
    <IconButton icon="close" id="btnClose" class="dispnone" label={texts.closePartner} data-on-click={on((app) => app.closeWMMultiView())} />
    <span id="notifyTxt" class="for-readers" />
  </div>
)

/** One line of the bank's news, and all of them. */
export const News = (): Piece => (
  <section id="alertCol_main_col_div" class="news dispnonecustom" aria-label={texts.news}>
    {icon('info', 'small')}
    <div id="firstMsgrow_navbar_ul"><p id="id_alert_main_msg" /></div>
    <div id="fgp_alertMsgList_main" class="dispnone"><ul><li><p data-text="" /></li></ul></div>
    <button type="button" id="id_Viewallbtn" class="button quiet small" data-on-click={on((app) => app.alertMsgTxt())} />
  </section>
)

/** The customer's photo; a drawing until there is one. */
export const Portrait = ({ id }: { id: string }): Piece => (
  <span class="portrait"><span class="no-photo">{icon('person')}</span><img id={id} class="dispnone" src="data:," alt="" /></span>
)

export const LastLogin = (): Piece => (
  <p id="loginTimeStap_column_sec_col_div" class="row-note">{texts.lastLogin} <span id="id_dateshow" class="figures" /> <span id="id_timeShow" class="figures" /></p>
)
export const PasswordExpiry = (): Piece => <p class="row-note dispnone">{texts.passwordUntil} <span id="id_expirydate" class="figures" /></p>
