/*
 * Puts together the ops of the insurance menu: its own, those of the web menu and those of the
 * disclaimer, with one `Disclaimer` shared between them. The web opens its first tab on load; the
 * phone may call a hook once the screen is shown.
 */
import { callHook, screenOps } from '#morvane'
import { dropWaitingCall, ownLanding, rowOf } from '#core'
import { backKey } from '../shared/controls/kit'
import { Disclaimer } from './partners/disclaimer'
import { follow } from './partners/phone-menu'
import { kinds } from './partners/phone-rows'
import { openFirstTab, webMenuOps } from './partners/web-menu'

/** The insurance menu: the government's schemes, and the way to the partners' products. */
const disclaimer = new Disclaimer()

function backPresssed(): void {
  dropWaitingCall()
  morvane.util.launchScreen(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_ApplyInsurance: (): void => (lmobile ? undefined : openFirstTab()),
    UIUX_ApplyInsurance_Shown: (): void => {
      if (!lmobile || gDemolertShown) return
      gDemoGrapicFrom = 'ApplyInsurance'
      callHook('processDemographic')
    },
    // What `rowOf` gives picks the entry, so `kinds` must have one for each row that can be
    // pressed.
    applyInsurance: (row: HTMLElement): void => follow(kinds[rowOf(row)]!),
    pmjjbyInsuranceDetailscheck: (): void => morvane.app.pmjjbyInsurance(),
    ...webMenuOps(disclaimer),
    ...disclaimer.ops,
    backPresssed,
  },
  { window: { backPressed: backKey(backPresssed) } },
)
export type InsuranceMenuOps = typeof app
