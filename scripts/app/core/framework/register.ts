import { guard, provide } from '#morvane'
import { releaseBusy } from '../busy/kit'
import { answerByDemo } from '../glue/demo'
import { dropMissingEntries, isFrame, reachable } from '../launch/presence'
import { fillSideMenu } from '../page/furniture'
import { restart } from '../session/end'
import { bankReply } from '../session/reply'
import { loginProcess } from '../sign-in/request'

/** What the bank does its own way in the framework. Everything else of these families stays as it is. */
const { animation, server, util } = morvane
const { displayMessage, launchScreen, launchSubScreen } = util
const { postRequest } = server
const { pagesAnimated, subScreenAnimated } = loader

provide(util, {
  /** A message releases the overlay, whoever holds it. */
  displayMessage: (...message) => {
    releaseBusy()
    displayMessage(...message)
  },
  launchScreen: (screen, ...how) => launchScreen(reachable(screen), ...how),
  launchSubScreen: (screen, ...place) => {
    const reached = reachable(screen)
    if (reached === screen && !isFrame(screen)) launchSubScreen(screen, ...place)
    else launchScreen(reached)
  },
})

provide(server, {
  posthandleRequestCallBack: bankReply(server.posthandleRequestCallBack), sessionTimeoutCallback: restart, loginProcess,
  postRequest: (...call) => (gOffline ? answerByDemo(...call) : postRequest(...call)),
})

/** The overlay stays until the new screen stands and has been told so. */
provide(loader, {
  showScreen: (type, screen, _layout, show, hide, code) => {
    guard('Form fields', () => guiutils.uniformLaf())
    guard('Carousels', () => guiutils.carouselSize())
    guard('Entries', dropMissingEntries)
    if (type === 'PAGE') animation.animateTwoPages(screen, hide, show, code)
    else animation.animateSubScreenLoading(screen, show, code, type)
  },
  pagesAnimated: (...screen) => {
    pagesAnimated(...screen)
    loader.stopLoader()
  },
  subScreenAnimated: (...screen) => {
    subScreenAnimated(...screen)
    loader.stopLoader()
  },
})

const { handleSidebar } = globalThis
globalThis.handleSidebar = (control) => {
  if (lmobile) fillSideMenu()
  handleSidebar(control)
}
