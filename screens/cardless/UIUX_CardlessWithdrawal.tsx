/*
 * Builds the page where a customer asks for cash without a card, looks through earlier requests
 * and cancels one of them. Its steps are rendered together and all but the form start hidden, so
 * moving on means revealing a step, not loading a page. The buttons and fields call the page's
 * script through `on`, and the script writes its values into the empty spans by id. Phones sign
 * off in panels laid over the confirmation, while the wide layout has a card for the code beside
 * the summary. An order, a cancellation and an unknown outcome each end in a receipt of their own.
 */
import { calls, isPhone, page, type Piece, same, screenData, textFields } from '#page'
import type { CardlessOps } from '../../scripts/app/cardless/UIUX_CardlessWithdrawal'
import {
  AmountField,
  backButton,
  Beside,
  Button,
  ButtonBar,
  Card,
  EmptyState,
  ErrorReport,
  LeaveButton,
  MobileField,
  OtpEntry,
  PageBody,
  Panel,
  RadioGroup,
  Receipt,
  RecordList,
  Row,
  Step,
  Steps,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { texts as signing } from '../shared/cards/texts'
import { AccountPicker } from '../shared/accounts/picker'
import { fact, factsOf, Terms } from '../shared/controls'
import { MpinPanel, SignOffBars } from '../shared/orders/sign-off'
import { texts } from './texts'

/**
 * `CardlessOps` is imported as a type only, so the compiler can check the method names below while
 * nothing of the script is loaded by this module.
 */
const on = calls<CardlessOps>()

/**
 * The keys come back as plain strings in the markup: `container="accountlist"` and
 * `container="request_list"` name the containers, and ids such as `AcctData__balance` join a node
 * to one of its fields. A rename here has to be made there too.
 */
const definition = screenData({
  nodes: {
    AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'balance') },
    RequestData: {
      list: true,
      interface: 'CardlessRequestStatus',
      fields: textFields('acctId', 'reqstatus', 'amount', 'date', 'mode', 'req_id'),
    },
  },
  containers: {
    accountlist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' },
    request_list: { type: 'LIST', nodes: ['RequestData'], paginationstyle: 'NONE' },
  },
})

/**
 * The cancellation step uses this as it stands, with the place `sum_amt`. confirmation() spreads
 * it and replaces only `value`, so both summaries keep the same name and the same marking as a
 * total.
 */
const amount = { name: texts.amount, value: fact('amount', 'sum_amt'), total: true }
/**
 * The names are shared by the summaries and the receipts. Where the cancellation needs ids of its
 * own, `summaryIds` supplies them under the same keys, so a fact added here needs an entry there
 * as well.
 */
const factNames = {
  account: words.account,
  mode: texts.mode,
  mobile: texts.ownMobile,
  otherMobile: texts.otherMobile,
  request: texts.request,
}
const summaryIds = {
  account: 'sum_acct',
  mode: 'sum_mode',
  mobile: 'sum_mobile',
  otherMobile: 'sum_authMob',
  request: 'sum_reqid',
}
/**
 * One call serves the title bar and the steps with a back button. It passes no step, so the script
 * has to know from its own state where back leads.
 */
const back = on((app) => app.back())
const toRequests = (look?: 'secondary'): Piece => (
  <Button label={texts.toRequests} look={look} data-on-click={on((app) => app.lTransactionHistory())} />
)
/**
 * The id is given only on the two receipts for a good outcome, `done` and `sum_done`; the unknown
 * outcome leaves it out.
 */
const done = (look?: 'secondary', id?: string): Piece => (
  <LeaveButton id={id} look={look} data-on-click={on((app) => app.exit())} />
)

/**
 * The only step that is not hidden at the start. The other person's number begins under
 * `dispnone`, and each change of the choice between `self` and `others` calls onClickModeList(),
 * where the script can show or hide it. The customer's own number is an empty span, not a field,
 * so it can be read but not edited.
 */
const form = (): Piece => (
  <Step id="CashWithdrawalpage1_main_div">
    <Card class="lone-form">
      <AccountPicker
        id="withdrawalAccno"
        openerId="accInput_ul"
        container="accountlist"
        note="AcctData__balance"
        open={on((app) => app.populateAccList())}
        choose={on((app, self) => app.onClickAcctList(self))}
      />
      <AmountField
        id="witdrawalAmt"
        label={texts.amount}
        hint={texts.wholeRupees}
        inputmode="numeric"
        data-on-change={on((app) => app.amountEntered())}
      />
      <RadioGroup
        id="WithdrawalmodeAccno"
        label={texts.mode}
        options={[
          { value: 'self', text: texts.self },
          { value: 'others', text: texts.others },
        ]}
        data-on-change={on((app) => app.onClickModeList())}
      />
      <div id="MobilenumberOthers_main_div" class="field dispnone">
        <MobileField
          id="authorisedmob"
          label={texts.otherMobile}
          data-on-change={on((app, self) => app.otherMobileEntered(self))}
        />
      </div>
      <div class="field">
        <span class="label">{texts.ownMobile}</span>
        <span id="registeredmob" class="figures" />
      </div>
      <Terms
        id="agreementCheckBox"
        panel="term_and_cond"
        textId="tnc"
        open={on((app) => app.terms())}
        agree={on((app) => app.termscancel('agree'))}
        decline={on((app) => app.termscancel('cancel'))}
      />
    </Card>
    <ButtonBar>
      <Button label={words.goOn} data-on-click={on((app) => app.submitForm())} />
      {toRequests('secondary')}
    </ButtonBar>
  </Step>
)

/**
 * Gives the id of a field in the first line of the list: node, two underscores, field, then the
 * index. cell('date') becomes `RequestData__date_0`, so the argument must be one of the fields
 * that `definition` lists for RequestData.
 */
const cell = (field: string): Piece => <span id={`RequestData__${field}_0`} />
const dot = same(' · ')

/**
 * Describes a single line, with index 0, inside the record list. The cancel button hands over
 * `self`, the pressed element, because the handler is the same for each line and has to learn
 * which request is meant. The message for an empty list starts hidden and is revealed by its id.
 */
const list = (): Piece => (
  <Step id="transHistory_main_div" hidden>
    <Card title={texts.requests}>
      <RecordList container="request_list">
        <Row
          title={cell('mode')}
          note={
            <>
              {cell('date')}
              <br />
              {cell('acctId')}
              {dot}
              {cell('req_id')}
            </>
          }
          amount={cell('amount')}
          amountNote={cell('reqstatus')}
        />
        <Button
          id="cancellink_0"
          class="cash-cancel"
          label={texts.cancel}
          look="quiet"
          small
          data-on-click={on((app, self) => app.displaySummaryScreen(self))}
        />
      </RecordList>
      <EmptyState id="noRequests" icon="pending" title={texts.none} hidden />
    </Card>
    <ButtonBar>{backButton(back)}</ButtonBar>
  </Step>
)

/**
 * Shows one chosen request before it is cancelled. The form with its own terms is on the page at
 * the same time, so the checkbox, panel and text have separate ids here, and separate calls answer
 * them. With shared ids a lookup would find the form's elements first.
 */
const cancellation = (): Piece => (
  <Step id="transactionsummary_main_div" hidden>
    <Card class="lone-form" title={texts.cancel}>
      <Summary facts={[amount, ...factsOf(factNames, summaryIds)]} />
      <Terms
        id="agreementCheckBoxsummary"
        panel="term_and_cond_summary"
        textId="tnc_sum"
        open={on((app) => app.termsSummary())}
        agree={on((app) => app.termsCancelSum('agree'))}
        decline={on((app) => app.termsCancelSum('cancel'))}
      />
    </Card>
    <ButtonBar>
      <Button label={words.goOn} data-on-click={on((app) => app.submitFormSummaryScreen())} />
      {backButton(back)}
    </ButtonBar>
  </Step>
)

/**
 * The code entry is built in one place only: in the card of the wide layout or in the phone's
 * panel. Since isPhone() decides both, `otp_reference_no` is not given twice on one page.
 */
const otpEntry = (): Piece => <OtpEntry referenceId="otp_reference_no" resend={on((app) => app.regenerateOTP())} />
const confirmOtp = (): Piece => <Button label={words.confirm} data-on-click={on((app) => app.confirmOTP())} />

/**
 * On a phone the summary is followed by three ways to sign: a one-time password, the MPIN or the
 * face. The wide layout offers only the one-time password, and its card starts hidden, so the
 * script has to reveal it before a code can be typed.
 */
function confirmation(): Piece {
  // Built before the layout is chosen, because both branches show it. `what` is added in front of
  // the shared names, as it is on the receipt for an unknown outcome.
  const summary = (
    <Card title={words.check}>
      <Summary facts={[{ ...amount, value: fact('amount') }, ...factsOf({ what: texts.what, ...factNames })]} />
    </Card>
  )
  return (
    <Step id="CashWithdrawalpage2_main_div" hidden>
      {isPhone() ? (
        <>
          {summary}
          <SignOffBars
            otp={on((app) => app.sendOTP())}
            mpin={on((app) => app.sendMPIN())}
            face={on((app) => app.sendFRS())}
          />
        </>
      ) : (
        <Beside even>
          {summary}
          <Card id="otprow_main_div" hidden title={words.enterOtp}>
            {otpEntry()}
            <ButtonBar>
              {confirmOtp()}
              {backButton(back)}
            </ButtonBar>
          </Card>
        </Beside>
      )}
    </Step>
  )
}

/**
 * Placed after the page body, outside the steps, so that hiding a step does not hide an open
 * panel. The code and the MPIN have separate confirm calls.
 */
const phonePanels = (): Piece => (
  <>
    <Panel name="otprow" class="otp-modal" title={words.enterOtp}>
      {otpEntry()}
      {confirmOtp()}
    </Panel>
    <MpinPanel>
      <Button label={words.confirm} data-on-click={on((app) => app.confirmMPIN())} />
    </MpinPanel>
    <ErrorReport />
  </>
)

/** Who does not know whether it went through is to look at the requests first. */
const result = (name: string, receipt: Piece, doneId?: string): Piece => (
  <Step id={`${name}_main_div`} hidden>
    {receipt}
    <ButtonBar>
      {doneId ? [done(undefined, doneId), toRequests('secondary')] : [toRequests(), done('secondary')]}
    </ButtonBar>
  </Step>
)
/**
 * An empty place for a time, to be filled by id. Order and cancellation have different ids because
 * both receipts are in the page at once; the receipt for an unknown outcome has no time.
 */
const stamp = (id: string): Piece => <span id={id} class="figures" />

export default page({
  screen: 'UIUX_CardlessWithdrawal',
  title: texts.title,
  layouts: ['IB', 'MB'],
  definition,
  // The receipts differ in what they lead to. With a `doneId` the leave button is the main one and
  // the requests come second; without one, as for `unknownrow`, the order is reversed. That
  // receipt also carries `what`, since one receipt serves whichever request was under way, while
  // the titles of the other two already tell ordered from cancelled.
  view: () => (
    <>
      <TitleBar title={texts.title} back={back} />
      <PageBody>
        <Steps id="cashSteps" names={[words.details, words.stepConfirm]} />
        {form()}
        {list()}
        {cancellation()}
        {confirmation()}
        {result(
          'CashWithdrawalpage3',
          <Receipt
            outcome="good"
            title={texts.ordered}
            amount={fact('amount')}
            note={
              <>
                <span id="Success_BySelf" />
                <span id="Success_ByOther" />
              </>
            }
            time={stamp('orderdate_time')}
            facts={factsOf(factNames)}
          />,
          'done',
        )}
        {result(
          'summarySuccessPage',
          <Receipt
            outcome="good"
            title={texts.cancelled}
            amount={fact('amount')}
            time={stamp('sumdate_time')}
            facts={factsOf(factNames)}
          />,
          'sum_done',
        )}
        {result(
          'unknownrow',
          <Receipt
            outcome="warning"
            title={signing.unknown}
            amount={fact('amount')}
            note={texts.unknown}
            facts={factsOf({ what: texts.what, ...factNames })}
          />,
        )}
      </PageBody>
      {isPhone() && phonePanels()}
    </>
  ),
})
