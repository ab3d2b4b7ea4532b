import './contract'
import './state'
import { screenOps } from '#morvane'
import type { MenuOps } from '../shared/menus/contract'
import { requestMenuOps, serviceMenu } from '../shared/service-menu/kit'
import { allServicesOps } from './menus/all-services'
import { bannerOps } from './news/banners'
import { contactDetailsOps } from './owner/contact-details'
import { mainMenu } from './menus/destinations'
import { eFilingOps } from './partners/e-filing'
import { homeOps } from './home'
import { ipoOps } from './partners/ipo'
import { leavingOps } from './owner/leaving'
import { mutualFundOps } from './partners/mutual-funds'
import { notificationOps } from './news/notifications'
import { numberedMenuOps, open } from './menus/numbered-menus'
import { offerMenushow, redirectOffer } from './partners/offers'
import { openingOps } from './opening'
import { partnerViewOps } from './partners/partner-view'
import { phoneMenuOps } from './menus/phone-menu'
import { photoOps } from './owner/photo'
import { hideSideBar, markBottomBar } from './frame/shell'
import { sideBar_fn } from './menus/side-menu'
import { openInSlot } from './frame/slot'
import { tourOps } from './frame/tour'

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
    ...requestMenuOps,
    customizeServiceRequestMenu: () =>
      lmobile ? morvane.app.common_launchscreen(serviceMenu()) : openInSlot(serviceMenu()),
    ...allServicesOps,
    footerfunction: () => markBottomBar(),
    profileSetting: () => openInSlot('UIUX_ProfileSettingsMain'),
    clickForm15G15HSubmission: () => open(mainMenu[21]),
    ...leavingOps,

    ...mutualFundOps,
    ...partnerViewOps,
    ...eFilingOps,
    ...ipoOps,
    redirectOffer,
    offerMenushow,
  },
  { window: { hideSideBar } },
)
app satisfies MenuOps
export type LandingOps = typeof app
