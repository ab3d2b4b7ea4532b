/*
 * Takes an application for a public issue from choice to receipt. The customer picks issue, demat
 * account and funding account, looks over the details, enters bids, confirms with an OTP and sees
 * either a receipt or a notice that the outcome is unknown. The steps are drawn together and all
 * but the first start hidden, so moving on means showing another step. The web puts details and
 * bids in one step; the phone gives the bids a step of their own and draws the OTP part outside
 * the page body.
 */
import { calls, isPhone, page, type Piece, type Text } from '#page'
import type { ApplyOps } from '../../scripts/app/ipo/UIUX_IPOApply'
import {
  Beside,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  changeButton,
  ErrorReport,
  LeaveButton,
  PageBody,
  Receipt,
  Step,
  Summary,
  type SummaryProps,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { fact, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { Bids } from './bids'
import { applicationData } from './data'
import { bidName, bidNumbers, facts, FundingPicker, Marks, Unknown } from './parts'
import { OtpStep } from './sign-off'
import { texts } from './texts'

const on = calls<ApplyOps>()

/**
 * Shared by the issue and demat pickers: a retry in either makes the same call. The category
 * picker has its own, fetchCategories.
 */
const listsAgain = on((app) => app.ipo_applyDetails())

/**
 * The only step here drawn without hidden, so it is what the customer meets first. The category
 * picker sits in a field that starts with the class dispnone and has to be revealed before it can
 * be used. Each choose handler passes the clicked element, and openChoices is told which list is
 * meant by a word such as 'demat'.
 */
const choice = (): Piece => (
  <Step id="sinstruction_row_main_div">
    <Card class="lone-form">
      <Picker
        id="IPOname"
        openerId="iponamerow_ul"
        labelId="IPOName_label"
        label={texts.issue}
        container="IPOnameList"
        text="IssueDetails__IssueName"
        short
        missing={words.chooseOne}
        empty={texts.noIssues}
        open={on((app) => app.openChoices('issue'))}
        choose={on((app, self) => app.dropIssuenameChoose(self))}
        retry={listsAgain}
      />
      <div id="investorcategorychange_row_main_div" class="field dispnone">
        <Picker
          id="IPOinvestorchangecategory"
          openerId="investorchangerow_ul"
          labelId="InvestorCategory_label"
          label={texts.category}
          container="IPOinvestorcategorychangeList"
          text="InvestCategory__InvestCategory"
          note="InvestCategory__note"
          short
          missing={words.chooseOne}
          open={on((app) => app.openChoices('category'))}
          choose={on((app, self) => app.dropInvestorChoosenew(self))}
          retry={on((app) => app.fetchCategories())}
        />
      </div>
      <Picker
        id="IPObd"
        openerId="benefrow_ul"
        labelId="BeneficiaryDetails_label"
        label={texts.demat}
        container="IPObdList"
        text="BenefDetails__NickName"
        note="BenefDetails__note"
        short
        missing={words.chooseOne}
        open={on((app) => app.openChoices('demat'))}
        choose={on((app, self) => app.dropBeneficiaryChoose(self))}
        retry={listsAgain}
      />
      <FundingPicker
        open={on((app) => app.populateAccNumber())}
        choose={on((app, self) => app.selectedAccNumber(self))}
      />
    </Card>
    <ButtonBar id="continue_navbar_ul">
      <Button label={words.goOn} data-on-click={on((app) => app.ipoapply_issuedtls())} />
      {cancelButton(on((app) => app.ipoapply_back()))}
    </ButtonBar>
  </Step>
)

/**
 * Each entry gives a fact's key, its label and the id of the element that shows it. The ids are
 * fixed, so this card may appear once per layout.
 */
const issue = (): Piece => (
  <Card title={texts.issue}>
    <Summary
      facts={facts(
        ['IssueName', words.name, 'IPO_IssueName'],
        ['band', texts.band, 'IPO_PriceBand'],
        ['cutOffPrice', texts.cutOffPrice, 'IPO_Cutoffprice'],
        ['discount', texts.discount, 'IPO_CategoryDiscount'],
        ['MarketLot', texts.marketLot, 'IPO_MarketLot'],
        ['QuantityMultiple', texts.multiple, 'IPO_QuantityMultiple'],
        ['MinOrderQuantity', texts.leastShares, 'IPO_MinimumOrderQuantity'],
        ['IssueType', texts.issueType, 'IPO_IssueType'],
        ['IssueStartDate', texts.opens, 'IPO_IssueStartDate'],
        ['IssueEndDate', texts.closes, 'IPO_IssueEndDate'],
        ['cutOffTime', texts.cutOffTime, 'IPO_CutOffTime'],
      )}
    />
  </Card>
)

/**
 * The PAN row is written out by hand because it needs the class unmasked, for which the entries
 * given to facts have no place. Splitting the list around it keeps the row between the name and
 * the category.
 */
const investor = (): Piece => (
  <Card title={texts.investor}>
    <Summary
      facts={[
        ...facts(['InvestorName', words.name, 'IPO_InvestorName']),
        { name: texts.pan, value: <span id="IPO_InvestorPan" data-fact="InvestorPan" class="unmasked" /> },
        ...facts(
          ['category', texts.category, 'IPO_InvestorCategory1'],
          ['DpName', texts.depository, 'IPO_DPName'],
          ['DpId', texts.dpId, 'IPO_DPID'],
          ['ClientId', texts.clientId, 'IPO_ClientID'],
          ['account', words.payFrom, 'IPO_FundingAccount'],
          ['balance', texts.balance, 'IPO_AvailableACBalance'],
        ),
      ]}
    />
  </Card>
)

/**
 * Both layouts call ipoapply_submit from here, but the label tells what follows: the web already
 * has the bids in this step and offers to send the OTP, while the phone goes on to the bids.
 */
const verifyBar = (label: Text): Piece => (
  <ButtonBar id="editconfirm_navbar_ul">
    <Button label={label} data-on-click={on((app) => app.ipoapply_submit())} />
    {cancelButton(on((app) => app.ipoapplycancel()))}
  </ButtonBar>
)

/**
 * These entries carry no ids, so the list can stand both in the web's check card and in the
 * receipt without doubling one. A bid number of 1 gives the key bid1. The as const keeps each
 * mapped entry a fixed pair; without it TypeScript would widen it to an array.
 */
const order = (): SummaryProps['facts'] =>
  facts(
    ['IssueName', texts.issue],
    ...bidNumbers.map((number) => [`bid${number}`, bidName(number)] as const),
    ['discount', texts.discount],
    ['account', words.payFrom],
    ['ClientId', texts.clientId],
  )
/**
 * Made once when the module loads and reused in three places: the check card, the OTP step and the
 * notice for an unknown outcome.
 */
const toBlock = { name: texts.toBlock, value: fact('held'), total: true }
/** The phone's panel hides the order; on the web it stands beside. */
const payer = (): SummaryProps['facts'] => (isPhone() ? facts(['account', words.payFrom]) : [])
/**
 * Drawn once in either layout: inside the confirm step on the web, after the page body on the
 * phone. Its change button makes the same ipoapply_back call as the title bar and the first step's
 * cancel button, with no argument, so the script has to know which step it is leaving.
 */
const otpStep = (): Piece => (
  <OtpStep
    name="otpmain"
    referenceId="refno"
    confirm={on((app) => app.ipoapply_otpconfirm())}
    back={changeButton(on((app) => app.ipoapply_back()))}
  >
    <Summary facts={[...facts(['IssueName', texts.issue]), ...payer(), toBlock]} />
  </OtpStep>
)

/**
 * The details step and the confirm step are separate, so the bids are no longer on show once the
 * OTP is asked for. The check card repeats them from order().
 */
const onWeb = (): Piece => (
  <>
    <Step id="verify_confirm_main_div" hidden>
      <Beside even>
        <>
          {issue()}
          {investor()}
        </>
        <Bids />
        {verifyBar(words.sendOtp)}
      </Beside>
    </Step>
    <Step id="ipoconfirm_main_div" hidden>
      <Beside even>
        <Card title={words.check}>
          <Summary facts={[...order(), toBlock]} />
        </Card>
        {otpStep()}
      </Beside>
    </Step>
  </>
)

/**
 * The bids step has its own call, ipoapply_otpMB, because ipoapply_submit is already used by the
 * button of the step before it.
 */
const onPhone = (): Piece => (
  <>
    <Step id="verify_confirm_main_div" hidden>
      {issue()}
      {investor()}
      {verifyBar(words.goOn)}
    </Step>
    <Step id="Bid_row_main_div" hidden>
      <Bids />
      <ButtonBar id="sendotp_navbar_ul">
        <Button label={words.sendOtp} data-on-click={on((app) => app.ipoapply_otpMB())} />
      </ButtonBar>
    </Step>
  </>
)

const toOrders = on((app) => app.ipoapply_orders())

/**
 * The message, amount and time are empty elements until they are filled in. The application number
 * has an id of its own, ApplicationID_suc, while the rows from order() are known by their keys
 * alone.
 */
const success = (): Piece => (
  <Step id="si_success_main_div" hidden>
    <Receipt
      outcome="good"
      title={<span id="success_msg" data-text="" />}
      amount={fact('held')}
      note={texts.blocked}
      time={fact('time', 'datetime')}
      facts={[...facts(['id', texts.number, 'ApplicationID_suc']), ...order()]}
    />
    <ButtonBar id="done_navbar_ul">
      <LeaveButton data-on-click={on((app) => app.ipoapply_done())} />
      <Button label={serviceNames.ipoOrders} look="secondary" data-on-click={toOrders} />
    </ButtonBar>
  </Step>
)

export default page({
  screen: 'UIUX_IPOApply',
  title: serviceNames.ipoApply,
  layouts: ['IB', 'MB'],
  definition: applicationData,
  // Unknown offers the same way to the order list as the receipt does, through toOrders, so a
  // customer with no clear answer can look the application up. It shows the number, the issue and
  // the amount.
  view: () => (
    <>
      <TitleBar id="ipoApplyTitle" title={serviceNames.ipoApply} back={on((app) => app.ipoapply_back())} />
      <PageBody>
        <Marks second={texts.bids} />
        {choice()}
        {isPhone() ? onPhone() : onWeb()}
        {success()}
        <Unknown
          note={texts.applicationUnknown}
          lines={[...facts(['id', texts.number], ['IssueName', texts.issue]), toBlock]}
          look={{ label: serviceNames.ipoOrders, call: toOrders }}
        />
      </PageBody>
      {isPhone() && [otpStep(), <ErrorReport />]}
    </>
  ),
})
