/*
 * Runs the profile screen: a page of links on the phone, tabs with forms on the web. open fills in
 * the name, customer number and nickname, then prepares the phone's page or makes ProfileTabs. The
 * operations for passwords, security answers and limits reach into those tabs, so they need the
 * web's profile to be open. closeProfile goes back to where the customer came from.
 */
import { ownLanding, readText, releaseBusy, type ReplyText, setText } from '#core'
import { screenOps, type ServerCallback } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { securityAnswerOps } from '../shared/credentials/kit'
import { limitOps } from '../shared/limits/kit'
import { backToSearch, serviceMenu } from '../shared/service-menu/kit'
import { preparePhone } from './phone'
import { ProfileTabs, type Tab } from './tabs'

let tabs: ProfileTabs
/**
 * Set at each opening, since closeProfile needs it long after the globals behind it may have
 * changed.
 */
let isFromTransfers = false

function open(): void {
  // Who was led to the services from here has come back.
  if (gfromflag === 'Profile') gfromflag = ''
  const { name, customerno } = gCustomerContext
  setText('profile_name', name ?? '')
  setText('profile_customer', customerno)
  setText('profile_nickname', gnickname)
  // Has to be read before ProfileTabs is made, whose constructor sets launchflag to true.
  isFromTransfers = !lmobile && !launchflag && morvane.data.prevscrid === 'UIUX_TransferMenu'
  if (lmobile) preparePhone()
  else tabs = new ProfileTabs(displayCallBack)
  releaseBusy()
  // The nickname known so far is already on the page, so the customer need not wait for this
  // answer.
  morvane.app.getNickname()
}

/**
 * Any status but success leaves gnickname alone, and the text is written again as it was.
 */
const getNicknameCB: ServerCallback = (_callId, _interface, status, _errors, body) => {
  if (status === 'success') gnickname = readText(body?.nickname as ReplyText)
  setText('profile_nickname', gnickname)
}

const inLanding = (screen: ScreenId): void => void morvane.app.customScreenLaunch('', 'Back', screen)
const displayCallBack = (): void => inLanding('UIUX_ProfileSettingsMain')

function closeProfile(): void {
  // Comes first, so a customer from the transfer menu returns there even when gmenu is 'search'.
  // Without either, the landing is opened.
  if (isFromTransfers) inLanding('UIUX_TransferMenu')
  else if (gmenu === 'search') backToSearch()
  else morvane.app.common_launchscreen(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_ProfileSettingsMain: open,
    getNicknameCB,
    openSetting: (screen: ScreenId): void => morvane.app.common_launchscreen(screen),
    openServices: (): void => {
      // Set before the launch, so that the service menu can tell where the customer came from;
      // open clears it on return.
      gfromflag = 'Profile'
      morvane.app.common_launchscreen(serviceMenu())
    },
    closeProfile,

    profileTabOpened: (tab: Tab): void => tabs.opened(tab),
    savepassword: (): void => void tabs.password.submit(),
    ...securityAnswerOps(() => tabs.answers),
    cancelAnswers: (): void => {
      // Typed answers are dropped before the first tab is shown again.
      tabs.answers.startAnew()
      tabs.toFirst()
    },
    ...limitOps(() => tabs.limits),
    displayCallBack,
  },
  { window: { backPressed: backKey(closeProfile) } },
)
export type ProfileOps = typeof app
