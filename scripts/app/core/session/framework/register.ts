import { guard, provide } from '#morvane'
import { endHold, releaseBusy } from '../../page/busy/kit'
import { isNeedless, withWords } from '../../page/messages/carrier'
import { answerByDemo } from '../../bank/demo/answer'
import { goOnAhead, lookAhead, stopLookingAhead } from '../launch/ahead'
import { isLandingAround, placeFor, slot, stepBackFor } from '../launch/landing-shell'
import { dropMissingEntries, isFrame, pageFor, reachable, standsAlone } from '../launch/presence'
import { fillSideMenu } from '../../page/elements/furniture'
import { hasLeft, restart } from '../lifetime/end'
import { bankReply } from '../lifetime/reply'
import { loginProcess } from '../sign-in/request'

/** What the bank does its own way in the framework. Everything else of these families stays as it is. */
const { animation, server, util } = morvane
const { displayMessage, launchScreen, launchSubScreen } = util
const { postRequest, postRequestCallBack } = server
const { initForScreen, load, pagesAnimated, preparePage, subScreenAnimated } = loader

provide(util, {
  /** A message releases the overlay, whoever holds it. */
  displayMessage: (...message) => {
    releaseBusy()
    if (!isNeedless(message)) displayMessage(...withWords(...message))
  },
  /** The site's menu and "Sign out" stay beside every page, whoever opens it: it takes its place in the landing. */
  launchScreen: (screen, ...how) => {
    const page = pageFor(screen)
    if (standsAlone(page) || !isLandingAround(page)) return launchScreen(page, ...how)
    stepBackFor(page)
    launchSubScreen(page, slot, ...how)
  },
  /**
   * A turned device may have opened a service without the landing around it:
   * what belongs into that opens as a page, too.
   */
  launchSubScreen: (screen, named, ...how) => {
    const place = placeFor(named)
    const hasPlace = document.getElementById(place) !== null
    if (hasPlace && reachable(screen) === screen && !isFrame(screen)) launchSubScreen(screen, place, ...how)
    else launchScreen(pageFor(screen))
  },
})

provide(server, {
  posthandleRequestCallBack: bankReply(server.posthandleRequestCallBack),
  sessionTimeoutCallback: restart,
  loginProcess,
  postRequestCallBack: (...reply) => {
    postRequestCallBack(...reply)
    void goOnAhead()
  },
  postRequest: (...call) => (gOffline ? answerByDemo(...call) : postRequest(...call)),
})

/** The overlay stays until the new screen stands and has been told so. */
provide(loader, {
  load: (...screen) => {
    // The page of a customer who has signed out only waits to go, behind its overlay.
    if (hasLeft()) return
    stopLookingAhead()
    load(...screen)
  },
  initForScreen: (...screen) => {
    endHold()
    initForScreen(...screen)
  },
  preparePage: (markup) => {
    dropMissingEntries(markup)
    preparePage(markup)
  },
  showScreen: (type, screen, _layout, show, hide, code) => {
    guard('Form fields', () => guiutils.uniformLaf())
    guard('Carousels', () => guiutils.carouselSize())
    if (type === 'PAGE') animation.animateTwoPages(screen, hide, show, code)
    else animation.animateSubScreenLoading(screen, show, code, type)
  },
  pagesAnimated: (...screen) => {
    pagesAnimated(...screen)
    loader.stopLoader()
    lookAhead()
  },
  subScreenAnimated: (...screen) => {
    subScreenAnimated(...screen)
    loader.stopLoader()
    lookAhead()
  },
})

const { handleSidebar } = globalThis
globalThis.handleSidebar = (control) => {
  if (lmobile) fillSideMenu()
  handleSidebar(control)
}
