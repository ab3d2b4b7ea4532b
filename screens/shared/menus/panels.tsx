import { calls, isPhone, onPage, type Piece, same } from '#page'
import type { MenuOps } from '../../../scripts/app/shared/menus/contract'
import { Button, ButtonBar, Panel, RadioGroup, Summary } from '../../fragments'
import { words } from '../../fragments/words'
import { Awaited } from '../controls'
import { Portrait } from './owner'
import { RatingPanel } from './rating'
import { SearchForm } from './search'
import { texts } from './texts'

const on = calls<MenuOps>()
const core = calls<MorvaneApp>()
const close = (panel: string): ReturnType<typeof onPage> => onPage((page) => page.toggleModal(`${panel}_main_div`))

/** What opens over a page with a menu. */
export const Panels = (): Piece => (
  <>
    <Panel name="notications_row" title={texts.notifications}>
      <Awaited id="notifications" retry={on((app) => app.getConsumerNotificationlov(isPhone() ? 'MB' : 'IB'))}>
        <div id="fgp_container_list_1_main">
          <ul class="rows">
            <li id="fgp_container_list_1_row_0" class="dispnone">
              <p class="row" data-text="" />
            </li>
          </ul>
        </div>
        <p id="notification_text" class="lede">
          {texts.noNotifications}
        </p>
      </Awaited>
    </Panel>
    <Panel name="searchRow" title={texts.searchTitle}>
      <SearchForm id="searchWords" />
    </Panel>

    <Panel name="invest_Togrow" title={texts.mutualFunds}>
      <p>{texts.mutualFundsNote}</p>
      <ButtonBar>
        <Button label={words.goOn} data-on-click={on((app) => app.fnContinueInvestment())} />
        <Button look="secondary" label={words.cancel} data-on-click={close('invest_Togrow')} />
      </ButtonBar>
    </Panel>

    {!isPhone() && <EFiling />}

    <Panel name="generateMMID" title={texts.contactDetails}>
      <ContactDetails />
    </Panel>
    <RatingPanel />
  </>
)

/** What the bank has of the customer, to be confirmed or changed. */
export const ContactDetails = (): Piece => (
  <>
    <Summary
      facts={[
        { name: texts.mobile, value: <span id="demographicMobile" /> },
        { name: texts.mail, value: <span id="demographicMail" /> },
        { name: texts.address, value: <span id="demographicAddress" /> },
      ]}
    />
    <ButtonBar>
      <Button label={texts.confirm} data-on-click={core((app) => app.closeDemographic())} />
      <Button
        look="secondary"
        label={texts.change}
        data-opens="UIUX_ServiceRequestMenu"
        data-on-click={on((app) => app.submitDemographic())}
      />
    </ButtonBar>
  </>
)

const EFiling = (): Piece => (
  <>
    <Panel name="selectaccount" title={texts.eFiling}>
      <RadioGroup id="bankOptions" label={texts.eFilingAccount} options={[{ value: '0', text: same('–') }]} />
      <ButtonBar>
        <Button label={words.goOn} data-on-click={on((app) => app.bankSelectYes())} />
        <Button look="secondary" label={words.cancel} data-on-click={close('selectaccount')} />
      </ButtonBar>
    </Panel>
    <Panel name="redirectconfirmation" title={texts.eFilingLeave}>
      <p>{texts.eFilingLeaveNote}</p>
      <ButtonBar>
        <Button label={texts.yes} data-on-click={on((app) => app.eFilingYes())} />
        <Button look="secondary" label={texts.no} data-on-click={close('redirectconfirmation')} />
      </ButtonBar>
    </Panel>
  </>
)

/** The phone's camera takes the photo; the web shows what the customer has. */
export const PhotoPanel = (): Piece => (
  <Panel name="setprofile" title={texts.photo}>
    <Portrait id="profile_profilepic" />
    <p class="lede">{texts.photoNote}</p>
    <Button icon="camera" label={texts.takePhoto} data-on-click={on((app) => app.takeProfilePhoto())} />
  </Panel>
)
