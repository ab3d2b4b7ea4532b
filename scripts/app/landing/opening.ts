import type { ServerCallback } from '#morvane'
import { isWeb, landingSlot, releaseBusy, startPhoneSession, untoldLanguage } from '#core'
import { showBanners } from './news/banners'
import { askWhetherDue } from './owner/contact-details'
import { fillHeader } from './owner/header'
import { homeScreen, showHomeScreen } from './home'
import { markBottomBar, markTopMenu } from './frame/shell'
import { dropServicesForOthers } from './menus/all-services'
import { offerBrandedAccounts } from './menus/side-menu'
import { isSlotTaken, openInSlot } from './frame/slot'
import { followSlot } from './frame/whereabouts'

/** From the landing's arrival to the first screen in its slot. */
function openLanding(): void {
  const { app } = morvane
  startPhoneSession()
  holdFundsRecheckCount = 0
  if (isWeb()) app.storeContent('isTransactionCompleted', false)
  fillHeader()
  if (isIOS) hideAndroidEntries()
  markBottomBar('homeBtn')
  markTopMenu('Home_txt')
  followSlot()
  if (!gnickname) app.getNickname()
  void askWhetherDue()
  if (morvane.plugin.retrieve(untoldLanguage)) app.updateLanguagePref()
  if (!gCustomerContextFlag) app.getSerachDtls()
  if (lmobile && !gCustomerContextFlag) {
    if (isWeb()) app.bannerMessageLanding?.()
    // The accounts come in the background; the home shows them as they arrive.
    return app.common_launchsubscreen(homeScreen(), landingSlot)
  }
  if (isIOS) waitForHeldFunds()
  else goOn()
}

/** An iPhone keeps no photo for the app, and registers faces by itself. */
const hideAndroidEntries = (): void =>
  ['profileImage_sec_col_div', 'faceLoginEntry'].forEach((id) => document.getElementById(id)?.classList.add('dispnone'))

const goOn = (): void => {
  holdFundsCBComplete = true
  morvane.app.load_UIUX_DashboardLanding_proceed?.()
}

/**
 * The balances of an iPhone are right only once the held funds are known. After four seconds the landing opens without,
 * and the home takes them in when they come.
 */
const step = 500
const longestWait = 7
function waitForHeldFunds(): void {
  morvane.app.startLoader()
  setTimeout(() => {
    if (!document.getElementById(landingSlot)) return
    if (holdFundsCBComplete || holdFundsRecheckCount >= longestWait) {
      releaseBusy()
      return goOn()
    }
    holdFundsRecheckCount += 1
    waitForHeldFunds()
  }, step)
}

function proceed(): void {
  const { app } = morvane
  fillHeader()
  offerBrandedAccounts()
  dropServicesForOthers()
  app.offerMenushow?.()
  fromdashLanding = true
  if (lmobile) return showHomeScreen()
  openAwaited()
  app.bannerMessageLanding?.()
  app.getConsumerNotificationlov?.('IB')
}

/** The hub to which a service led back, once; else the home. */
function openAwaited(): void {
  const awaited = gBackNavigation.screen.subScreen as ScreenId | ''
  gBackNavigation.screen.subScreen = ''
  if (!awaited) return showHomeScreen()
  openInSlot(awaited)
}

/** News never keep the home waiting: it is under way, or already there. */
const BannerCBLanding: ServerCallback = (_callId, _interface, status, _errors, body) => {
  showBanners(status, body)
  if (!lmobile && !isSlotTaken()) openAwaited()
}

export const openingOps = {
  load_UIUX_DashboardLanding: openLanding,
  load_UIUX_DashboardLanding_proceed: proceed,
  BannerCBLanding,
}
