/*
 * Supplies the frame, fields, terms and buttons from which the GST challan pages are put together.
 * The calls go through one `on` that knows just the operations found in both scripts. Whatever
 * belongs to one screen alone has to come in as a prop, as `cancel` and `modePicked` do.
 */
import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import { otpStep } from '../../scripts/app/taxes/places'
import type { GstChallanOps } from '../../scripts/app/taxes/UIUX_GSTChallan'
import type { GstTransferOps } from '../../scripts/app/taxes/UIUX_GSTTransfer'
import {
  Button,
  ButtonBar,
  cancelButton,
  PageBody,
  RadioGroup,
  type SummaryProps,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Terms } from '../shared/controls'
import { PayingAccount, PaymentPanels, PaymentSteps, type SignOffCalls } from '../shared/payments/parts'
import { texts as payments } from '../shared/payments/texts'
import { paymentTitles } from '../shared/payments/titles'
import { figures } from '../shared/transfers/parts'
import { texts as orders } from '../shared/transfers/texts'
import { texts } from './texts'

/** What the page of one challan and that of several have in common, with the names that both screens have. */
const on = calls<Pick<GstTransferOps, keyof GstTransferOps & keyof GstChallanOps>>()

/**
 * The OTP panels follow the page body, outside the steps passed as children. `signOffCalls` is
 * declared further down, which works because it is read when the page is rendered, not when the
 * module loads.
 */
export const GstPage = (props: { title: Text; children?: Piece }): Piece => (
  <>
    <TitleBar title={props.title} id="HeaderValue" back={on((app) => app.backPresssed())} />
    <PageBody>
      <PaymentSteps />
      {props.children}
    </PageBody>
    <PaymentPanels calls={signOffCalls()} />
  </>
)

/**
 * A function, not a constant, because `otpPanel` depends on the layout at the time of rendering.
 * `NEFTTransfer` asks for the OTP whichever mode is chosen, and `change` takes the same way back
 * as the title bar.
 */
export const signOffCalls = (): SignOffCalls => ({
  otp: on((app) => app.NEFTTransfer()),
  otpTyped: on((app) => app.OTPConfirm()),
  resend: on((app) => app.regenPassOTP()),
  change: on((app) => app.backPresssed()),
  otpPanel: otpStep(isPhone()),
  referenceId: 'refno',
})

export const lookUp = {
  note: texts.unknownNote,
  label: paymentTitles.gstReport,
  opens: 'UIUX_GSTReport',
} as const

export const Help = (): Piece => (
  <Button look="quiet" small icon="help" label={texts.help} data-on-click={on((app) => app.needHelp())} />
)

/**
 * `container` and `node` must match the keys in `data.ts`; `singleData` and `challansData` both
 * have them. NEFT is chosen at the start. `modePicked` may be left out, as the page for a single
 * challan does, and then no change handler is passed.
 */
export const AccountAndMode = ({ modePicked }: { modePicked?: Call }): Piece => (
  <>
    <PayingAccount
      id="AccNogst"
      container="AccountListIface"
      node="AcctData"
      open={on((app) => app.showAccounts())}
      pick={on((app, self) => app.transfergst(self))}
    />
    <RadioGroup
      id="preferedmode"
      label={texts.mode}
      value="NEFT"
      tiles
      options={[
        { value: 'NEFT', text: same('NEFT'), note: texts.anyAmount },
        { value: 'RTGS', text: same('RTGS'), note: texts.fromTwoLakh },
      ]}
      data-on-change={modePicked}
    />
  </>
)

/**
 * The label is left out because each field below sets its own. Other props can still replace the
 * defaults, since they are spread last.
 */
type FieldProps = Omit<Parameters<typeof TextField>[0], 'label'>
/**
 * Checked on leaving the field, so a half-typed address raises no complaint. `autocapitalize` is
 * off because phone keyboards would otherwise start the address with a capital.
 */
export const EmailField = (props: FieldProps): Piece => (
  <TextField
    label={words.email}
    inputmode="email"
    autocomplete="off"
    autocapitalize="off"
    maxlength={100}
    data-on-blur={on((app, self) => app.validateEmail(self))}
    {...props}
  />
)
/**
 * The limit holds for typing and pasting: of a pasted remark of 34 characters, 30 remain. A value
 * set by script is not cut.
 */
export const RemarksField = (props: FieldProps): Piece => (
  <TextField
    label={orders.remarks}
    hint={texts.remarksHint}
    autocomplete="off"
    maxlength={30}
    data-on-change={on((app, self) => app.ValidateComments(self))}
    {...props}
  />
)

/** The tax office's account, which is the same for every challan. */
export const payee = (type: string, ifsc: string): SummaryProps['facts'] => [
  {
    name: payments.to,
    value: [texts.gst, same(' · '), <span id={type}>{texts.current}</span>],
  },
  { name: same('IFSC'), value: figures(ifsc) },
]

/**
 * Agreeing and declining end in the same operation, which tells them apart by its argument alone:
 * `accept` or `cancel`.
 */
export const GstTerms = (): Piece => (
  <Terms
    id="Checkboxtermsmb"
    panel="termconditionmb"
    textId="gstTerms"
    open={on((app) => app.showTerms())}
    agree={on((app) => app.termscancelmb('accept'))}
    decline={on((app) => app.termscancelmb('cancel'))}
  />
)

/**
 * The id of the bar differs between the layouts, but `TransferContinue` is the way on in both.
 */
export const Proceed = ({ cancel }: { cancel: Call }): Piece => (
  <ButtonBar id={isPhone() ? 'proceed_btn_row_navbar_ul' : 'benefbtnow_btn_navbar_ul'}>
    <Button label={words.goOn} data-on-click={on((app) => app.TransferContinue())} />
    {cancelButton(cancel)}
  </ButtonBar>
)
