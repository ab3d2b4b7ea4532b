/*
 * Runs the co-branded account's screen: a found card opens on a screen of its own, and otherwise
 * signing issues one. Going back returns to the name step first and leaves when there is none to
 * return to.
 */
import { landingSlot } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { BrandedAccount } from './account'
import { coBranded } from './brands'
import { accountOps, leave } from './ops'

let account: BrandedAccount
const sign = (): void => void account.issue.sign()
const back = (): void => (account.issue.backToName() ? undefined : leave())

/** On the site the card takes the place of the account, and the menus stay. */
function openCard(): void {
  if (!lmobile && document.getElementById(landingSlot)) morvane.util.launchSubScreen('UIUX_QZSAccountCard', landingSlot)
  else morvane.util.launchScreen('UIUX_QZSAccountCard')
}

const app = screenOps(
  {
    ...accountOps(() => account),
    load_UIUX_QZSAccount: (): void => {
      // The look-up also calls this without a card, at its start and when the page goes, and then
      // nothing may open.
      account = new BrandedAccount(coBranded, { card: (card) => card && openCard() })
      void account.open()
    },
    sendotp: sign,
    sendmpin: sign,
    sendfrs: sign,
    backfunc: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type CoBrandedOps = typeof app
