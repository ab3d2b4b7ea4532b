/*
 * Runs the instant account's screen, where the same buttons serve two situations. While a card is
 * held, signing reveals it or changes it; without one, signing issues a new card. The account's
 * look-up sets and clears `held`, which thereby decides where each press goes.
 */
import { signing, withCardHeader } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToSearch } from '../shared/service-menu/way-back'
import { BrandedAccount } from './account'
import { instant } from './brands'
import { HeldCard } from './held-card'
import { NameCheckfunc } from './issue'
import { accountOps, leave } from './ops'

let account: BrandedAccount
let held: HeldCard | undefined

const sign = (): void => void (held ? held.reveal() : account.issue.sign())
const signChange = (): void => void held?.change()
function backEvent(): void {
  // A step back inside the card or the issue form uses up the press; the screen is left only when
  // neither had one to take.
  if (held ? held.back() : account.issue.backToName()) return
  if (gmenu === 'search') backToSearch()
  else leave()
}

const app = screenOps(
  {
    ...accountOps(() => account),
    load_UIUX_PlimsyAccount: (): void => {
      account = new BrandedAccount(instant, {
        // Each look-up first reports no card, which clears `held` so that a former card cannot
        // receive the next signature.
        card: (card, view) => void (held = card && new HeldCard(card, view)),
        refused: leave,
      })
      void account.open()
    },
    /** While this screen is on display, its requests go to the card system. */
    buildMsgHeader: (node): void => {
      withCardHeader(node).msgHdr!.authInfo = { brnchId: '9999', usrId: 'HLVUSER' }
    },
    NameCheckfunc,
    sendOtp: sign,
    sendMpin: sign,
    sendfrs: sign,

    showCardDetails: (): void => void held?.askReveal(),
    confirmOTPShowCardDetails: signing.confirm,

    flagUpdation: (): void => void held?.askChange(),
    sendOtp1: signChange,
    sendMpin1: signChange,
    sendfrs1: signChange,
    confirmOTPFlagUpdate: signing.confirm,
    confirmMpin1: signing.confirm,

    backEvent,
  },
  { window: { backPressed: backKey(backEvent) } },
)
export type InstantOps = typeof app
