import './contract'
import { screenOps } from '#morvane'
import { openLanding, screenFor, showHomeCardListScreen, showHomeScreen, showHomeScreenFunctionMB } from './home'
import { phoneMenu } from './phone-menu'
import { hideSideBar, markBottomBar, markTopMenu } from './shell'
import { sideBar_fn } from './side-menu'
import { openInSlot } from './slot'

const app = screenOps(
  {
    load_UIUX_DashboardLanding: () => showHomeScreen(),

    showHomeScreen,
    showHomeCardListScreen,
    showHomeScreenFunctionMB,
    showAccountDashboardScreen: () => openInSlot(screenFor('accounts')),
    homeClick: () => {
      markTopMenu('Home_txt')
      markBottomBar('homeBtn')
      hideSideBar()
      if (morvane.data.scrid !== 'UIUX_DashboardHome') showHomeScreenFunctionMB()
    },
    fnHdrHome: openLanding,
    profileSetting: () => openInSlot('UIUX_ProfileSettingsMain'),
    logOut_fn: () => morvane.app.logoutDisplay(),

    sideBar_fn,
    ...phoneMenu,
  },
  { window: { hideSideBar } },
)
export type LandingOps = typeof app
