/*
 * Lists the payees and leads from a row to paying, activating or deleting. The row is written
 * once, as Who and Actions, with ids ending in _0, and its buttons pass self so that the script
 * can tell which payee is meant. Deletion and activation go on in panels that show the payee again
 * through whoFacts, and the success step holds the receipt for an activation. Phone and web have
 * different lists over the same container, manageBen_list.
 */
import { calls, isPhone, onPage, page, type Piece, same } from '#page'
import type { ManageBeneficiaryOps } from '../../scripts/app/payees/UIUX_ManageBeneficiary'
import {
  Button,
  ButtonBar,
  Card,
  icon,
  IconButton,
  LeaveButton,
  Notice,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  RecordList,
  Status,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Awaited } from '../shared/controls'
import { ListSearch, NothingFound } from '../shared/controls/list-search'
import { serviceNames } from '../shared/menus/service-names'
import { SignOffBars } from '../shared/orders/sign-off'
import { ifscTexts, payeeTexts } from '../shared/payees/texts'
import { payeeListData } from './data'
import { figures, PhonePanels, UnknownOutcome, whoFacts } from './parts'
import { listTexts } from './texts'

const on = calls<ManageBeneficiaryOps>()
/**
 * Serves both the retry of the Awaited block and the button in the notice about an incomplete
 * list, so the two start the same reload.
 */
const reload = on((app) => app.reloadPayees())

export default page({
  screen: 'UIUX_ManageBeneficiary',
  title: serviceNames.managePayees,
  layouts: ['IB', 'MB'],
  definition: payeeListData,
  // The notice about an incomplete list stands above the list and does not replace it. Deletion
  // and Activation are placed outside the page body, so hiding a step does not hide an open panel.
  view: () => (
    <>
      <TitleBar title={serviceNames.managePayees} id="id_headerTitle" back={on((app) => app.backClickEvent())} />
      <PageBody>
        <Step id="payees_row_main_div">
          <Awaited id="manageBen_list_row_main_div" icon="people" empty={listTexts.none} retry={reload}>
            <div class="step">
              <Notice id="incomplete_row_main_div" kind="warning" hidden>
                <p>{listTexts.incomplete}</p>
                <Button label={listTexts.again} look="quiet" small icon="refresh" data-on-click={reload} />
              </Notice>
              {isPhone() ? <PhoneList /> : <WebList />}
            </div>
          </Awaited>
          <ButtonBar>
            <Button label={serviceNames.addPayee} icon="plus" data-on-click={on((app) => app.Manage_BenClick())} />
          </ButtonBar>
        </Step>
        <Step id="success_row_main_div" hidden>
          <Receipt
            outcome="good"
            title={listTexts.activated}
            time={figures('datetime')}
            facts={whoFacts('activated')}
          />
          <ButtonBar id="success_NavRow_navbar_ul">
            <Button label={listTexts.pay} data-on-click={on((app) => app.payActivated())} />
            <LeaveButton look="secondary" data-on-click={on((app) => app.activatedSuccesfully())} />
          </ButtonBar>
        </Step>
        <UnknownOutcome toList={on((app) => app.launchDashboard())} />
      </PageBody>
      <Deletion />
      <Activation />
      {isPhone() && <PhonePanels label={listTexts.activate} confirm={on((app) => app.confirmMpin())} />}
    </>
  ),
})

/**
 * Both lists include this search, but a page renders only one list, so the id payeeSearch occurs
 * once.
 */
const Search = (): Piece => (
  <ListSearch id="payeeSearch" label={payeeTexts.find} typed={on((app, self) => app.setSearchCriteria(self))} />
)

/**
 * Swipes need all three touch handlers: when the browser takes over a touch, for scrolling say, it
 * sends touchcancel and no touchend, and a swipe begun would otherwise stay open. Actions stands
 * beside the row button and not inside it, because HTML does not allow a button within a button.
 */
const PhoneList = (): Piece => (
  <Card class="payee-rows">
    <Search />
    <RecordList
      container="manageBen_list"
      data-on-touchstart={onPage((page, _self, event) => page.swipeStart(event))}
      data-on-touchend={onPage((page, _self, event) => page.swipeEnd(event))}
      data-on-touchcancel={onPage((page, _self, event) => page.swipeCancel(event))}
    >
      <button type="button" class="row" data-on-click={on((app, self) => app.beneficiaryClick(self))}>
        <Who />
        {icon('down', 'small')}
      </button>
      <Actions />
    </RecordList>
    <NothingFound id="nomatch_row_main_div" />
  </Card>
)

/**
 * Here the click handler sits on the whole list, where the phone has it on the button of the row.
 * turnPayees takes a step, -1 for back and 1 for forward, not a page number. Both arrows use the
 * same icon name, so only the id and the label tell them apart in the markup.
 */
const WebList = (): Piece => (
  <>
    <div class="payee-tools">
      <Search />
      <div id="totalBen_row_main_div" class="payee-turning">
        <span>
          {listTexts.count} <b id="totalben" />
        </span>
        <IconButton
          id="payees_previous"
          icon="back"
          label={words.previousPage}
          data-on-click={on((app) => app.turnPayees(-1))}
        />
        <IconButton
          id="payees_next"
          icon="back"
          label={words.nextPage}
          data-on-click={on((app) => app.turnPayees(1))}
        />
      </div>
    </div>
    <RecordList container="manageBen_list" data-on-click={on((app, self) => app.manActive(self))}>
      <div class="row">
        <Who />
      </div>
      <Actions />
    </RecordList>
    <NothingFound id="nomatch_row_main_div" />
  </>
)

/**
 * The IFSC line has an id of its own around caption and code, so the whole line can be reached as
 * well as the code alone. The explicit space is needed because JSX drops white space that contains
 * a line break, and caption and code would run together.
 */
const Who = (): Piece => (
  <>
    <span class="badge">{icon('person')}</span>
    <span class="row-main">
      <span id="beneficiaryDtls__beneficiaryName_0" />
      <span id="beneficiaryDtls__nickName_0" class="row-note" />
      <span id="beneficiaryDtls__beneficiaryAccountNo_0" class="row-note figures" />
      <span id="beneficiaryDtls__beneficiaryBankName_0" class="row-note" />
      <span id="ifsc_label_0" class="row-note">
        {ifscTexts.ifsc}
        {same(' ')}
        {figures('beneficiaryDtls__beneficiaryIfsc_0')}
      </span>
      <span class="while-inactive">
        <Status kind="warning">{listTexts.inactive}</Status>
      </span>
    </span>
  </>
)

/**
 * The activate button shares the class while-inactive with the badge in Who, so a rule for that
 * class governs both: the mark and the offer to activate belong together.
 */
const Actions = (): Piece => (
  <div class="payee-actions">
    <Button
      label={listTexts.pay}
      look="secondary"
      small
      class="payee-pay"
      data-on-click={on((app, self) => app.navToTransfer(self))}
    />
    <Button
      label={listTexts.activate}
      look="secondary"
      small
      class="activateben while-inactive"
      data-on-click={on((app, self) => app.displayActivateModal(self))}
    />
    <Button
      label={listTexts.delete}
      look="quiet"
      small
      class="flush"
      icon="remove"
      data-on-click={on((app, self) => app.deleteBen(self))}
    />
  </div>
)

/**
 * Deleting takes two calls. deleteBen gets self from the row, but deleteBenConfirm gets nothing,
 * so the script has to remember the chosen payee while this panel is open.
 */
const Deletion = (): Piece => (
  <Panel name="delete_ben" title={listTexts.deleteQuestion}>
    <Summary facts={whoFacts('delete_ben')} />
    <p>{listTexts.deleteInstruction}</p>
    <p>{listTexts.deleteNote}</p>
    <ButtonBar>
      <Button label={listTexts.delete} look="danger" data-on-click={on((app) => app.deleteBenConfirm())} />
      <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.deleteBenCancel())} />
    </ButtonBar>
  </Panel>
)

/**
 * Placed twice in Activation, next to the button for going on and among the ways to sign off; both
 * drop the whole activation.
 */
const cancel = (): Piece => (
  <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.activateBenCancel())} />
)
/**
 * Question, sign-off and password entry share one panel, and the password block starts with the
 * class dispnone. Its cancel button is a separate one that calls cancelfActOtp, not
 * activateBenCancel, so the two ways of cancelling can be handled differently. As in Deletion, the
 * calls name no payee, so the script must keep the one from displayActivateModal.
 */
const Activation = (): Piece => (
  <Panel name="activate_ben" title={listTexts.activateQuestion}>
    <Summary id="msgDisp_Ben_row_sec_row_div" facts={whoFacts('activate_ben')} />
    <ButtonBar id="msgNav_Row_navbar_ul">
      <Button label={words.goOn} data-on-click={on((app) => app.activateBenConfirm())} />
      {cancel()}
    </ButtonBar>
    <SignOffBars
      otp={on((app) => app.sendotp())}
      mpin={on((app) => app.sendmpin())}
      face={on((app) => app.sendfrs())}
      other={cancel()}
    />
    <div id="otp_ben_row_sec_row_div" class="fields dispnone">
      <OtpEntry resend={on((app) => app.regenActOtp())} />
      <ButtonBar id="otpBox_naavRow_navbar_ul">
        <Button label={listTexts.activate} data-on-click={on((app) => app.confActOtp())} />
        <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.cancelfActOtp())} />
      </ButtonBar>
    </div>
  </Panel>
)
