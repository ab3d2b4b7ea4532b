/*
 * Sets up the shared AccountPage for the co-branded account with its ids, its way back and its
 * three offers of a factor. It passes no `confirms`, so the issue of a card is the one thing
 * confirmed here.
 */
import { calls, page } from '#page'
import { coBrandedPlaces } from '../../scripts/app/virtual-cards/places'
import type { CoBrandedOps } from '../../scripts/app/virtual-cards/UIUX_QZSAccount'
import { accountData, AccountPage } from './account'
import { texts } from './texts'

const on = calls<CoBrandedOps>()

export default page({
  screen: 'UIUX_QZSAccount',
  title: texts.coBranded,
  layouts: ['IB', 'MB'],
  definition: accountData,
  view: () => (
    <AccountPage
      title={texts.coBranded}
      places={coBrandedPlaces}
      back={on((app) => app.backfunc())}
      offers={{ otp: on((app) => app.sendotp()), mpin: on((app) => app.sendmpin()), face: on((app) => app.sendfrs()) }}
    />
  ),
})
