import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { CreateSIOps } from '../../scripts/app/standing-instructions/UIUX_CreateSI'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  changeButton,
  ErrorReport,
  OtpEntry,
  Panel,
  Receipt,
  Step,
  Steps,
  type SummaryProps,
  TextField,
} from '../fragments'
import type { Events } from '../fragments/parts'
import { words } from '../fragments/words'
import { AccountPicker } from '../shared/accounts/picker'
import { fact, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { texts as payments } from '../shared/payments/texts'
import { texts as orders } from '../shared/transfers/texts'
import { texts } from './texts'

/** The screens that share a part call its steps by the same names. */
const on = calls<CreateSIOps>()

export const AccountAndType = (): Piece => (
  <>
    <AccountPicker
      id="fromaccno"
      openerClass="fromAccSel"
      label={words.payFrom}
      missing={orders.fromMissing}
      empty={payments.noAccount}
      container="fromAccountList"
      number="DebitCrd__cardNb"
      open={on((app) => app.openFromList())}
      choose={on((app, self) => app.dropFromChoose(self))}
    />
    <Picker
      id="transferType"
      openerClass="fromTransferSel"
      label={words.transferType}
      missing={words.chooseOne}
      container="fromTransferList"
      text="transfertypeval__transfertype"
      short
      open={on((app) => app.openFromTransferList())}
      choose={on((app, self) => app.dropTransferChoose(self))}
    />
  </>
)

export const Frequency = (ids: { id: string; labelId?: string }): Piece => (
  <Picker
    {...ids}
    openerClass="paymodeSel"
    label={texts.frequency}
    missing={words.chooseOne}
    container="paymentmodeList"
    text="paymode__modetype"
    short
    open={on((app) => app.openPayList())}
    choose={on((app, self) => app.dropPayChoose(self))}
  />
)

export const Priority = (props: Events & { id: string; labelId?: string; value?: string }): Piece => (
  <TextField
    {...props}
    label={texts.priority}
    hint={texts.priorityHint}
    inputmode="numeric"
    autocomplete="off"
    maxlength={5}
  />
)

export const InstructionSteps = (): Piece => (
  <Steps
    id="instructionSteps"
    ids={['step1row', 'step2row', 'step3row']}
    names={[words.details, words.stepCheck, words.stepConfirm]}
  />
)

const factNames = {
  amount: texts.amount,
  frequency: texts.frequency,
  account: words.from,
  name: texts.payee,
  payee: words.to,
  ifsc: same('IFSC'),
  purpose: texts.purpose,
  start: texts.start,
  end: texts.end,
  priority: texts.priority,
  number: texts.number,
}
/** Lines of a summary, each with the id of its value, or `true` where it needs none. */
export const facts = (lines: Partial<Record<keyof typeof factNames, string | true>>): SummaryProps['facts'] =>
  Object.entries(lines).map(([of, id]) => ({
    name: factNames[of as keyof typeof factNames],
    total: of === 'amount',
    value: (
      <>
        {of === 'amount' && same('₹')}
        {fact(of, id === true ? undefined : id)}
      </>
    ),
  }))

const otpEntry = (referenceId: string): Piece => (
  <OtpEntry referenceId={referenceId} resend={on((app) => app.regenerateOTP())} />
)
const submitOtp = (): Piece => <Button label={words.confirm} data-on-click={on((app) => app.validateOTP())} />

/** What the customer can do with a summary: a card beside it on the web, the bar below it on the phone. */
export const Offer = ({
  id,
  note,
  hidden,
  children,
}: {
  id: string
  note: Text
  hidden?: boolean
  children: Piece
}): Piece =>
  isPhone() ? (
    <div id={id} class={hidden ? 'instruction-offer dispnone' : 'instruction-offer'}>
      <p class="hint">{note}</p>
      {children}
    </div>
  ) : (
    <Card id={id} hidden={hidden} title={words.stepConfirm}>
      <p>{note}</p>
      {children}
    </Card>
  )

interface SignedSummaryProps {
  id: string
  summary: Piece
  edit: Call
  referenceId: string
  /** A second `Offer`. */
  children?: Piece
}
export function SignedSummary({ id, summary, edit, referenceId, children }: SignedSummaryProps): Piece {
  const offer = (
    <Offer id="otpoffer_main_div" note={words.otpNext}>
      <ButtonBar id="editconfirm_navbar_ul">
        <Button label={words.sendOtp} data-on-click={on((app) => app.OtpScreen())} />
        {changeButton(edit)}
      </ButtonBar>
    </Offer>
  )
  return (
    <Step id={id} hidden>
      {isPhone() ? (
        [summary, offer, children]
      ) : (
        <Beside even>
          {summary}
          {offer}
          {children}
          <Card id="otpmain_main_div" hidden title={words.enterOtp}>
            {otpEntry(referenceId)}
            <ButtonBar id="otp_btn_row_navbar_ul">
              {submitOtp()}
              {changeButton(edit)}
            </ButtonBar>
          </Card>
        </Beside>
      )}
    </Step>
  )
}

export const Unknown = ({ look }: { look: Call }): Piece => (
  <Step id="unknownrow_main_div" hidden>
    <Receipt
      outcome="warning"
      title={texts.unknown}
      note={texts.unknownNote}
      facts={facts({ amount: true, account: true, name: true, payee: true })}
    />
    <ButtonBar>
      <Button label={serviceNames.instructions} data-on-click={look} />
    </ButtonBar>
  </Step>
)

/** What opens above the phone's page. */
export const SignOffPanels = ({ referenceId }: { referenceId: string }): Piece =>
  isPhone() && (
    <>
      <Panel name="otpmain" class="otp-modal" title={words.enterOtp}>
        {otpEntry(referenceId)}
        {submitOtp()}
      </Panel>
      <ErrorReport />
    </>
  )
