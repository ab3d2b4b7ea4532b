/*
 * Leads the customer through adding a payee: filling in the form, checking and signing off, then a
 * receipt. All the steps stand in the page from the start, the later ones hidden, and clicks go
 * through on to the script. The facts for the check and for the receipt are built by factsOf from
 * one list of lines, so both follow the same order. The one-time password is entered in a panel on
 * the phone and in a card beside the facts on the web.
 */
import { calls, isPhone, page, type Piece, same } from '#page'
import { result, type Sheet, summary } from '../../scripts/app/payees/sheets'
import type { AddBeneficiaryOps } from '../../scripts/app/payees/UIUX_AddBeneficiary'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  changeButton,
  LeaveButton,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  Step,
  Steps,
  Summary,
  type SummaryProps,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { SignOffBars } from '../shared/orders/sign-off'
import { IfscSearchPanel } from '../shared/payees/ifsc'
import { ifscTexts } from '../shared/payees/texts'
import { AddForm } from './add-form'
import { firstLimits } from '../../scripts/app/shared/payees/first-limits'
import { addPayeeData } from './data'
import { figures, PhonePanels, UnknownOutcome } from './parts'
import { listTexts, texts } from './texts'

const on = calls<AddBeneficiaryOps>()

export default page({
  screen: 'UIUX_AddBeneficiary',
  title: serviceNames.addPayee,
  layouts: ['IB', 'MB'],
  definition: addPayeeData,
  // The success step holds two receipts, one for each kind of payee. Their times have different
  // ids, datetime and datetime_same, so that both can stand in the page together.
  view: () => (
    <>
      <TitleBar
        title={serviceNames.addPayee}
        id={isPhone() ? 'headrow' : undefined}
        back={on((app) => app.stepBack())}
      />
      <PageBody>
        <Steps id="payeeSteps" names={[words.details, words.stepCheck, words.stepConfirm]} />
        <AddForm />
        <Step id="verify_confirm_row_main_div" hidden>
          {isPhone() ? <PhoneSummary /> : <WebSummary />}
        </Step>
        <Step id="successrow_main_div" hidden>
          {added('other', 'datetime')}
          {added('same', 'datetime_same')}
          <FirstLimits />
          <ButtonBar id="donebtn_success_row_navbar_ul">
            <Button label={listTexts.pay} data-on-click={on((app) => app.navToTransfer())} />
            <LeaveButton look="secondary" data-on-click={on((app) => app.done())} />
            <Button
              label={serviceNames.managePayees}
              look="secondary"
              data-on-click={on((app) => app.launchDashboard())}
            />
          </ButtonBar>
        </Step>
        <UnknownOutcome toList={on((app) => app.launchDashboard())} />
      </PageBody>
      <IfscSearchPanel />
      {isPhone() && (
        <>
          <Panel name="otpmainrow" class="otp-modal" title={words.enterOtp}>
            {otpEntry()}
            {addByOtp()}
          </Panel>
          <PhonePanels label={texts.addNow} confirm={on((app) => app.confirmMpin())} />
        </>
      )}
    </>
  ),
})

/**
 * Used by the phone panel and by the web card. A page renders only one of them, so the entry does
 * not appear twice.
 */
const otpEntry = (): Piece => <OtpEntry resend={on((app) => app.regenerateOTP())} />
const addByOtp = (): Piece => <Button label={texts.addNow} data-on-click={on((app) => app.validateOTP())} />
const change = (): Piece => changeButton(on((app) => app.CancelSecond()))
/**
 * The ways to sign off, spread into SignOffBars by both summaries, so a change here reaches phone
 * and web alike.
 */
const factors = {
  otp: on((app) => app.sendOtp()),
  mpin: on((app) => app.sendmpin()),
  face: on((app) => app.sendfrs()),
}

/**
 * Has no field for the one-time password: on the phone that stands in the panel otpmainrow, which
 * the view adds outside the page body.
 */
const PhoneSummary = (): Piece => (
  <>
    <Card>
      <Facts />
    </Card>
    <SignOffBars {...factors} />
  </>
)

/**
 * The password card starts hidden. The change button is given both there and in the sign-off card,
 * so the customer can go back from either.
 */
const WebSummary = (): Piece => (
  <Beside even>
    <Card title={words.check}>
      <Facts />
    </Card>
    <Card id="verify_button_row_navbar_ul" title={words.stepConfirm}>
      <p>{words.otpNext}</p>
      <SignOffBars {...factors} other={change()} />
    </Card>
    <Card id="otpmainrow_main_div" hidden title={words.enterOtp}>
      {otpEntry()}
      <ButtonBar id="otp_button_row_navbar_ul">
        {addByOtp()}
        {change()}
      </ButtonBar>
    </Card>
  </Beside>
)

/**
 * The order here is the order of the facts on the page. The first item of a line is a key of the
 * id maps; the const assertion keeps it a literal, so that ids[member] can be type-checked.
 */
const lines = [
  ['name', words.name],
  ['nick', texts.nick],
  ['account', texts.account],
  ['accountType', texts.accountType],
  ['ifsc', ifscTexts.ifsc],
  ['bank', ifscTexts.bank],
  ['branch', ifscTexts.branch],
  ['mode', texts.mode],
  ['mobile', words.mobile],
  ['email', words.email],
] as const

/**
 * Makes the facts for one kind of payee from its map of element ids. With flatMap a line can yield
 * one fact or none, so missing lines leave no gaps.
 */
const factsOf = (ids: Sheet[keyof Sheet][1]): SummaryProps['facts'] =>
  lines.flatMap(([member, name]): SummaryProps['facts'] => {
    const id = ids[member]
    // A line with an id gets an empty element to be filled later. Without an id only the bank is
    // kept, with a fixed text. A map with ids for name and account alone gives three facts: name,
    // account, and the bank as texts.sameBank.
    if (id) return [{ name, value: <span id={id} />, optional: true }]
    return member === 'bank' ? [{ name, value: texts.sameBank }] : []
  })

/** Both kinds of payee stand in the page; the script shows one. */
const Facts = (): Piece => Object.values(summary).map(([block, ids]) => <Summary id={block} facts={factsOf(ids)} />)

/**
 * Limits and captions are matched by position, so texts.firstDays needs at least as many entries
 * as firstLimits; the exclamation mark silences the compiler about a missing one. The en-IN format
 * groups digits the Indian way: 100000 is shown as ₹1,00,000.
 */
const FirstLimits = (): Piece => (
  <Card title={texts.firstLimits}>
    <Summary
      facts={firstLimits.map(({ most }, step) => ({
        id: `firstLimit_${step}`,
        name: texts.firstDays[step]!,
        value: same(`₹${most.toLocaleString('en-IN')}`),
      }))}
    />
  </Card>
)

/**
 * In result[kind] the first item is the id of the receipt and the second the map of ids for its
 * facts. The time argument is an element id, not a time.
 */
const added = (kind: keyof Sheet, time: string): Piece => (
  <Receipt
    id={result[kind][0]}
    outcome="good"
    title={texts.added}
    time={figures(time)}
    facts={factsOf(result[kind][1])}
  />
)
