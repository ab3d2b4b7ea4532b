/*
 * Connects the page for blocking a card to a CardService that runs on hotlistRules; the page's
 * handlers pass their work to the service or to the shared signing.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { CardService, serviceOps } from '../shared/cards/kit'
import { backKey } from '../shared/controls/back-key'
import { type HotlistEntry, type Hotlisting, hotlistRules } from './hotlist-rules'

let service: CardService<HotlistEntry, Hotlisting>

function block(): void {
  // Takes the label's text beside the checked option. Nothing checked gives an empty reason, which
  // the rules refuse.
  const reason = document.querySelector('#Reason :checked + span')?.firstChild?.textContent ?? ''
  void service.proceed({ reason, remarks: morvane.data.getElemValue('Remarks') })
}

const app = screenOps(
  {
    ...serviceOps(() => service),
    // Each load starts a fresh service, and the handlers look it up when called.
    load_UIUX_CardHotlist: (): void => {
      service = new CardService(hotlistRules)
      service.open()
    },
    sendOtp: block,
    sendmpin: block,
    sendfrs: block,
    validateOtp: signing.confirm,
    confirmMpin1: signing.confirm,
    regenerate: signing.resend,
  },
  { window: { backPressed: backKey(() => service.back()) } },
)
export type HotlistOps = typeof app
