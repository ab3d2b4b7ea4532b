/*
 * Draws the welcome page on the phone, from which one signs in, opens an account or uses the
 * visitor tiles. It is markup only: both buttons pass the click on to PreloginOps.
 */
import { calls, page } from '#page'
import type { PreloginOps } from '../../scripts/app/login/UIUX_PRELOGIN'
import { Brand, Button, ButtonBar, PageBody } from '../fragments'
import { SignedOut } from './parts'
import { text } from './texts'
import { VisitorTiles } from './visitor-tiles'

const on = calls<PreloginOps>()

export default page({
  screen: 'UIUX_PRELOGIN',
  title: text.welcome,
  layouts: ['MB'],
  // The header is drawn empty, with just its id and class. SignedOut starts hidden, so an ordinary
  // visit shows no notice until something outside this view reveals it.
  view: () => (
    <>
      <header id="header" class="header" />
      <PageBody>
        <div class="welcome">
          <div class="welcome-field">
            <Brand />
            <h1>{text.welcome}</h1>
            <p>{text.lead}</p>
          </div>
          <SignedOut />
          <VisitorTiles />
          <ButtonBar>
            <Button label={text.signIn} data-on-click={on((unit) => unit.existCustomerClick())} />
            <Button
              label={text.newCustomer}
              look="secondary"
              data-opens="UIUX_PLIMSYPRELOGIN"
              data-on-click={on((unit) => unit.newCustomerClick())}
            />
          </ButtonBar>
        </div>
      </PageBody>
    </>
  ),
})
