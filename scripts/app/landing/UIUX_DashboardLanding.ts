import './contract'
import './state'
import { screenOps } from '#morvane'
import { say } from '#core'
import { allServicesOps } from './all-services'
import { bannerOps } from './banners'
import { contactDetailsOps } from './contact-details'
import { mainMenu } from './destinations'
import { eFilingOps } from './e-filing'
import { homeOps } from './home'
import { ipoOps } from './ipo'
import { mutualFundOps } from './mutual-funds'
import { notificationOps } from './notifications'
import { numberedMenuOps, open } from './numbered-menus'
import { redirectOffer } from './offers'
import { openingOps } from './opening'
import { partnerViewOps } from './partner-view'
import { phoneMenuOps } from './phone-menu'
import { photoOps } from './photo'
import { serviceRequestOps } from './service-requests'
import { closeAboveLanding, hideSideBar, markBottomBar } from './shell'
import { sideBar_fn } from './side-menu'
import { openInSlot } from './slot'
import { tourOps } from './tour'

const app = screenOps(
  {
    ...openingOps,
    ...homeOps,
    ...bannerOps,
    ...notificationOps,
    ...photoOps,
    ...tourOps,
    ...contactDetailsOps,

    sideBar_fn,
    ...phoneMenuOps,
    ...numberedMenuOps,
    ...serviceRequestOps,
    ...allServicesOps,
    footerfunction: () => markBottomBar(),
    profileSetting: () => openInSlot('UIUX_ProfileSettingsMain'),
    clickForm15G15HSubmission: () => open(mainMenu[21]),
    logOut_fn: () => void say('BA-COM-LOGOUT').then((isSure) => app.logoutDisplayCB(isSure === true)),
    logoutDisplayCB: (confirmed: boolean) => confirmed && morvane.app.logoutDisplayNoUser(true),
    closeAboveLanding,

    ...mutualFundOps,
    ...partnerViewOps,
    ...eFilingOps,
    ...ipoOps,
    redirectOffer,
  },
  { window: { hideSideBar } },
)
export type LandingOps = typeof app
