/*
 * Publishes the operations that open screens, sub-screens and outside pages, on `app`, on
 * `halvern.app` and as globals of the page. The four common_ entries hand their launch to `gated`
 * as a callback, so nothing opens unless the gate runs it. The globals look their target up on
 * `halvern.app` at each call, so an entry replaced there later counts for them too.
 */
import './contract'
import { allowGlobals, provide } from '#morvane'
import { say } from '../../page/messages/kit'
import { partnerAddress } from '../../bank/partners/address'
import { destinations } from './destinations'
import { customScreenLaunch } from './landing-shell'
import { access_restriction_minoraccnt, gated, validate_produtsbased } from './minor-gate'
import { launchAniscr, launchSubScreen, removeslideMenu, setPseudoTitle } from './phone-sub-screen'
import { executeFunctionInSync, executepostCallBackFun } from './waiting-call'

allowGlobals(['cbStatus'])
const { util, app } = morvane

/** The page that opens cannot reach ours. */
function openWindow(address: string): void {
  // Only what `partnerAddress` gives back is opened, not the address as it came; an empty result
  // opens nothing and shows the generic error.
  const safe = partnerAddress(address)
  if (safe) window.open(safe, '_blank', 'noopener')
  else void say('BA_GENERIC_ERROR')
}

provide(app, {
  access_restriction_minoraccnt,
  validate_produtsbased,
  common_launchscreen: (screen) => void gated(screen, () => util.launchScreen(screen)),
  common_launchsubscreen: (screen, element) => void gated(screen, () => util.launchSubScreen(screen, element)),
  common_launchcallfrom: (screen, element) => void gated(screen, () => util.launchCallForm(screen, element)),
  common_navigate_urls: (feature, address) => void gated(feature, () => openWindow(address)),
  customScreenLaunch,
  ...destinations,
  setPseudoTitle,
  removeslideMenu,
  executeFunctionInSync,
  executepostCallBackFun,
})

provide(halvern.app, { launchAniscr, launchScreen: (screen) => halvern.app.launchAniscr(screen, 0), launchSubScreen })
provide(globalThis as unknown as PageGlobals, {
  qxlaunchanipage: (screen, animation) => halvern.app.launchAniscr(screen, animation),
  qxlaunchpage: (screen) => halvern.app.launchScreen(screen),
  qxlaunchSub: (screen, title) => halvern.app.launchSubScreen(screen, title),
})
