import { type Call, isPhone, type Piece, type Text } from '#page'
import type { LineIds } from '../../../scripts/app/shared/payments/contract'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  changeButton,
  ErrorReport,
  LeaveButton,
  OtpEntry,
  Panel,
  Receipt,
  rupees,
  Step,
  Steps,
  Summary,
  type SummaryProps,
} from '../../fragments'
import { words } from '../../fragments/words'
import { AccountPicker } from '../accounts/picker'
import { MpinPanel, SignOffBars } from '../orders/sign-off'
import { figures, onWeb, twoLines } from '../transfers/parts'
import { texts as orders } from '../transfers/texts'
import { texts } from './texts'
import { Repeated } from '../orders/repeated'
import { SeeOrder } from '../orders/see-order'

/**
 * What the pages of a `PaymentFlow` are made of. A page adds its own form, as `<Step id="detailsrow_main_div">`, and
 * gives its title the id `HeaderValue`. `choice` names a step before that form: `<Step id="beneflist_main_div">`.
 */
export const PaymentSteps = ({ choice }: { choice?: Text }): Piece => (
  <Steps id="paymentSteps" names={[...(choice ? [choice] : []), words.details, words.stepCheck, words.stepConfirm]} />
)

interface PayingAccountProps {
  id: string
  /** A container on a node of `payingLines`, and the field of it that shows the number. */
  container: string
  node: string
  field?: 'acctId' | 'AccNo'
  /** Answered with `account.open()` and `account.pick(row)`. */
  open: Call
  pick: Call
}
export const PayingAccount = ({ id, container, node, field = 'acctId', open, pick }: PayingAccountProps): Piece => (
  <div class="field">
    <AccountPicker
      id={id}
      label={words.payFrom}
      missing={orders.fromMissing}
      empty={texts.noAccount}
      container={container}
      number={`${node}__${field}`}
      note={`${node}__avlBal`}
      open={open}
      choose={pick}
    />
    <p id={`${id}_none`} class="hint dispnone">
      {texts.noAccount}
    </p>
  </div>
)

/** A screen's own names for the steps of its sign-off. */
export interface SignOffCalls {
  /** Each is answered with `payment.confirm()`: the flow knows which of them is on offer. */
  readonly otp: Call
  readonly mpin?: Call
  readonly face?: Call
  /** Answered with `signing.confirm` and `signing.resend`. */
  readonly otpTyped: Call
  readonly mpinTyped?: Call
  readonly resend: Call
  /** From the summary back to the form. */
  readonly change: Call
  /** Where the screen's rules know them by other ids: the OTP step without its `_main_div`, and the reference. */
  readonly otpPanel?: string
  readonly referenceId?: string
  /** The web's buttons that ask for the OTP, and those that send it. */
  readonly bars?: Readonly<Record<'offer' | 'otp', string>>
}

const otpEntry = ({ resend, referenceId = 'refNum' }: SignOffCalls): Piece => (
  <OtpEntry resend={resend} referenceId={referenceId} />
)

interface PaymentSummaryProps {
  /** Where the screen's rules have `places`. */
  id?: string
  offerId?: string
  calls: SignOffCalls
  /** What else the customer should check: the `lines` of the rules. */
  facts?: SummaryProps['facts']
  /** In place of the usual three lines: amount, from and to. */
  lead?: SummaryProps['facts']
  /** Follows the lines: the parts of a payment that has several. */
  below?: Piece
  /** Stands before the button that starts the sign-off. */
  children?: Piece
}
/** Amount, from and to, by the ids that the screen's rules give them. */
export const usualLead = (
  ids: Pick<LineIds, 'amount' | 'payer' | 'from' | 'name' | 'number'> = {
    amount: 'summ_amount',
    payer: 'fromacc_name',
    from: 'fromacc_num',
    name: 'summ_operator',
    number: 'toacc_num',
  },
): SummaryProps['facts'] => [
  { name: orders.amount, value: rupees(ids.amount), total: true },
  { name: words.from, value: twoLines(ids.payer, ids.from) },
  { name: texts.to, value: twoLines(ids.name, ids.number) },
]
export function PaymentSummary({
  id = 'summaryrow_main_div',
  offerId = 'detailbtnow_btn_navbar_ul',
  calls,
  lead = usualLead(),
  facts = [],
  below,
  children,
}: PaymentSummaryProps): Piece {
  const summary = (
    <Card {...onWeb(words.check)}>
      <Repeated />
      <Summary facts={[...lead, ...facts]} />
      <p id="aboveBalance" class="hint dispnone">
        {texts.aboveBalance}
      </p>
      {below}
    </Card>
  )
  return (
    <Step id={id} hidden>
      {isPhone()
        ? [summary, children, <SignOffBars otp={calls.otp} mpin={calls.mpin} face={calls.face} />]
        : webSignOff(summary, offerId, calls, children)}
    </Step>
  )
}

function webSignOff(summary: Piece, offerId: string, calls: SignOffCalls, before: Piece): Piece {
  const { bars = { offer: 'benefrow_btn_navbar_ul', otp: 'confirmbtnow_btn_navbar_ul' } } = calls
  const bar = (id: string, label: Text, call: Call): Piece => (
    <ButtonBar id={id}>
      <Button label={label} data-on-click={call} />
      {changeButton(calls.change)}
    </ButtonBar>
  )
  return (
    <Beside even>
      {summary}
      <Card id={offerId} title={words.stepConfirm}>
        {before}
        <p>{words.otpNext}</p>
        {bar(bars.offer, words.sendOtp, calls.otp)}
      </Card>
      <Card id={`${calls.otpPanel ?? 'otpmainrow'}_main_div`} hidden title={words.enterOtp}>
        {otpEntry(calls)}
        {bar(bars.otp, texts.pay, calls.otpTyped)}
      </Card>
    </Beside>
  )
}

interface PaymentEndProps {
  /** Where the screen's rules have `places`. */
  id?: string
  barId?: string
  /** "The payment is made" */
  title: Text
  done: Call
  /** Where the customer sees what became of a payment that nobody has confirmed. */
  lookUp: { readonly note: Text; readonly label: Text; readonly opens: ScreenId }
  facts?: SummaryProps['facts']
  /** Where the screen's `lines` fill the receipt by ids of their own. */
  own?: Partial<Sides>
  /** Where the screen's rules have `ids`. */
  ids?: Record<'reference' | 'balanceAfter', string>
  /** Stands above the receipt: what the customer must know before they leave. */
  notice?: Piece
  /** Quiet buttons on the receipt. */
  children?: Piece
}
type Sides = Record<'amount' | 'from' | 'to' | 'time', Piece>
const sides = (step: string): Sides => ({
  amount: rupees(`${step}_amount`),
  from: figures(`${step}_from`),
  to: twoLines(`${step}_name`, `${step}_number`),
  time: figures(`${step}_time`),
})
/** The receipt, and what stands in its place when the outcome is unknown. */
export const PaymentEnd = ({
  id = 'successrow_main_div',
  barId = 'donebtnow_btn_navbar_ul',
  title,
  done,
  lookUp,
  facts = [],
  own,
  ids = { reference: 'txnid_no', balanceAfter: 'Bal_Trxn' },
  notice,
  children,
}: PaymentEndProps): Piece => (
  <>
    <Step id={id} hidden>
      {notice}
      <Receipt
        outcome="good"
        title={title}
        toName={texts.to}
        {...sides('receipt')}
        {...own}
        reference={figures(ids.reference)}
        facts={[...facts, { name: texts.balanceAfter, value: <span id={ids.balanceAfter} /> }]}
      >
        {children}
      </Receipt>
      <ButtonBar id={barId}>
        <LeaveButton data-on-click={done} />
      </ButtonBar>
    </Step>
    <PaymentUnknown done={done} lookUp={lookUp} />
  </>
)
export const PaymentUnknown = ({ done, lookUp }: Pick<PaymentEndProps, 'done' | 'lookUp'>): Piece => (
  <Step id="unknownrow_main_div" hidden>
    <Receipt outcome="warning" title={texts.unknown} note={lookUp.note} toName={texts.to} {...sides('unknown')} />
    <ButtonBar>
      <SeeOrder label={lookUp.label} opens={lookUp.opens} />
      <LeaveButton look="secondary" data-on-click={done} />
    </ButtonBar>
  </Step>
)

/** What opens above the phone's page. */
export const PaymentPanels = ({ calls }: { calls: SignOffCalls }): Piece =>
  isPhone() && (
    <>
      <Panel name={calls.otpPanel ?? 'otpmainrow'} class="otp-modal" title={words.enterOtp}>
        {otpEntry(calls)}
        <Button label={texts.pay} data-on-click={calls.otpTyped} />
      </Panel>
      {calls.mpinTyped && (
        <MpinPanel>
          <Button label={texts.pay} data-on-click={calls.mpinTyped} />
        </MpinPanel>
      )}
      <ErrorReport />
    </>
  )
