import { type Call, calls, isPhone, type Piece, type Text } from '#page'
import type { RequestPlaces } from '../../../scripts/app/shared/requests/contract'
import type { RequestOps } from '../../../scripts/app/shared/requests/ops'
import { markedSteps, requestPlaces } from '../../../scripts/app/shared/requests/places'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  changeButton,
  ErrorReport,
  LeaveButton,
  Notice,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  Step,
  Steps,
  Summary,
  TitleBar,
  wayBack,
} from '../../fragments'
import { words } from '../../fragments/words'
import { AccountPicker } from '../accounts/picker'
import { factsOf, Terms } from '../controls'
import { MpinPanel, SignOffBars } from '../orders/sign-off'
import { texts } from './texts'
import { SeeOrder } from '../orders/see-order'
import { serviceNames } from '../menus/service-names'

const on = calls<RequestOps>()

/** The account of a request; the page's data holds `accountData`. */
export const AccountField = (own: { id: string } & Partial<Parameters<typeof AccountPicker>[0]>): Piece => (
  <AccountPicker
    openerClass="selectacdrop"
    container="accountlist"
    open={on((app) => app.populateAccList())}
    choose={on((app, self) => app.onClickAcctList(self))}
    {...own}
  />
)

interface RequestPageProps {
  title: Text
  titleId?: string
  places?: Partial<RequestPlaces>
  /** The fields of the form. */
  children: Piece
  /** What the customer should know before asking, beside the form. */
  about: readonly Text[]
  terms?: {
    readonly open: Call
    readonly agree: Call
    readonly decline: Call
    readonly children?: Piece
    readonly panel?: string
    readonly textId?: string
  }
  proceed: Call
  /** Called as the press begins. */
  pressed?: Call
  proceedLabel?: Text
  proceedId?: string
  /** Where the screen has names of its own for the steps of its sign-off. */
  signs?: typeof usualSigns
  /** Where to look when the outcome is unknown; usually at the service requests. */
  unknownNote?: Text
  /** Leads to the list in which it stands; usually the status of requests. */
  list?: Text
  /** Leads to what tells more than that list when the outcome is unknown: the `seenIn` of the rules. */
  seen?: Text
  leave: Call
  /** For "Cancel" and "Close" on a page where they could mean more: a cheque may be cancelled, an account closed. */
  leaveAs?: Text
  /** The receipt's button, where it has a name of its own. */
  finish?: Call
  /** The names of what the rules' `facts` give, `account` among them, and the ids that some have in the summary. */
  facts: Readonly<Record<string, Text>>
  factIds?: Readonly<Record<string, string>>
  /** Stands above them before the sign-off. */
  aboveFacts?: Piece
  /** The button that sends it; false where there is no sign-off. */
  last?: { readonly label: Text; readonly look?: 'danger' } | false
  /** `above` stands before the receipt, `children` after it. */
  done: { readonly title?: Piece; readonly note: Piece; readonly above?: Piece; readonly children?: Piece }
  /** Where the OTP does not come to the phone. */
  otpHint?: Text
  /** For a change that is no case: it has no number. */
  withoutCase?: boolean
  /** Steps of the screen's own. */
  steps?: Piece
  /** What stands in the `extra` step of the places, and the name of its mark. */
  extra?: { readonly name: Text; readonly children: Piece }
}
const usualSigns = {
  otp: on((app) => app.sendOTP()),
  mpin: on((app) => app.sendMPIN()),
  face: on((app) => app.sendFRS()),
  resend: on((app) => app.regenerateOTP()),
  confirmOtp: on((app) => app.confirmOTP()),
  confirmMpin: on((app) => app.confirmMPIN()),
}
const signsOf = ({ signs = usualSigns }: RequestPageProps): typeof usualSigns => signs
const placesOf = ({ places }: RequestPageProps): ReturnType<typeof requestPlaces> => requestPlaces(isPhone(), places)
const usualLast: Exclude<RequestPageProps['last'], false | undefined> = { label: texts.send }

/** A whole request: form, sign-off, result. Its script: `RequestRoad`. */
export function RequestPage(props: RequestPageProps): Piece {
  const { title, done, facts, leave, finish = leave, steps, extra } = props
  const { list = serviceNames.requestStatus, seen = list } = props
  const places = placesOf(props)
  const isSigned = props.last !== false
  return (
    <>
      <TitleBar title={title} id={props.titleId} back={on((app) => app.back())} />
      <PageBody>
        {isSigned && marks(places, extra?.name)}
        <Step id={places.form}>{form(props)}</Step>
        {isSigned && (
          <Step id={places.confirm} hidden>
            {isPhone() ? phoneConfirmation(props) : webConfirmation(props)}
          </Step>
        )}
        {places.extra && (
          <Step id={places.extra.id} hidden>
            {extra?.children}
          </Step>
        )}
        <Step id={places.done} hidden>
          {done.above}
          {!props.withoutCase && (
            <Notice id="withoutNumber" hidden>
              {texts.withoutNumber}
            </Notice>
          )}
          <Receipt
            outcome="good"
            title={done.title ?? texts.filed}
            note={done.note}
            reference={
              props.withoutCase ? undefined : <span id={places.reference} data-fact="reference" class="figures" />
            }
            time={<span id={places.time} class="figures" />}
            facts={factsOf(facts)}
          />
          {done.children}
          <ButtonBar id={places.doneBar}>
            <LeaveButton data-on-click={finish} />
            {!props.withoutCase && <SeeOrder label={list} look="secondary" />}
          </ButtonBar>
        </Step>
        <Step id={places.unknown} hidden>
          <Receipt
            outcome="warning"
            title={texts.unknown}
            note={props.unknownNote ?? texts.unknownNote}
            facts={factsOf(facts)}
          />
          <ButtonBar>
            <SeeOrder label={seen} />
            <LeaveButton look="secondary" close={props.leaveAs} data-on-click={leave} />
          </ButtonBar>
        </Step>
        {steps}
      </PageBody>
      {isPhone() && isSigned && phonePanels(props)}
      {isPhone() && <ErrorReport />}
    </>
  )
}

function marks(places: ReturnType<typeof requestPlaces>, extra: Text = words.details): Piece {
  const steps = markedSteps(places)
  const names = { [places.form]: words.details, [places.confirm]: words.stepConfirm }
  const ids = { [places.form]: 'formDetails_outer_ul', [places.confirm]: 'confirmation_outer_ul' }
  return (
    <Steps
      id="requestSteps"
      names={steps.map((step) => names[step] ?? extra)}
      ids={places.marks ?? steps.map((step, at) => (isPhone() ? `dot${at + 1}` : (ids[step] ?? 'extra_outer_ul')))}
    />
  )
}

export const DoneBar = ({ id, leave }: { id?: string; leave: Call }): Piece => (
  <ButtonBar id={id}>
    <LeaveButton data-on-click={leave} />
  </ButtonBar>
)

function form(props: RequestPageProps): Piece {
  const {
    children,
    about,
    terms,
    proceed,
    pressed,
    proceedLabel = words.goOn,
    proceedId,
    leave,
    leaveAs = words.cancel,
  } = props
  return (
    <>
      <Beside>
        <Card>
          {children}
          {terms && <Terms id={placesOf(props).termsBox} panel="termscond" textId="TERMS" {...terms} />}
        </Card>
        <Card title={texts.about}>
          {about.map((line) => (
            <p class="hint">{line}</p>
          ))}
        </Card>
      </Beside>
      <ButtonBar id={placesOf(props).formBar}>
        <Button
          id={proceedId}
          label={proceedLabel}
          {...(pressed && { 'data-on-mousedown': pressed })}
          data-on-click={proceed}
        />
        {wayBack(leaveAs)(leave)}
      </ButtonBar>
    </>
  )
}

const summary = ({ facts, factIds, aboveFacts }: RequestPageProps): Piece => (
  <Card title={words.check}>
    {aboveFacts}
    <Summary facts={factsOf(facts, factIds)} />
  </Card>
)
const lastButton = ({ last }: RequestPageProps, call: Call): Piece => (
  <Button {...(last || usualLast)} enter={false} data-on-click={call} />
)
const otpEntry = (props: RequestPageProps): Piece => (
  <OtpEntry referenceId={placesOf(props).otpReference} resend={signsOf(props).resend} hint={props.otpHint} />
)

const webConfirmation = (props: RequestPageProps): Piece => (
  <Beside even>
    {summary(props)}
    <Card id={`${placesOf(props).otpPanel}_main_div`} hidden title={words.enterOtp}>
      {otpEntry(props)}
      <ButtonBar id="confirm_button_navbar_ul">
        {lastButton(props, signsOf(props).confirmOtp)}
        {changeButton(on((app) => app.back()))}
      </ButtonBar>
    </Card>
  </Beside>
)

const phoneConfirmation = (props: RequestPageProps): Piece => (
  <>
    {summary(props)}
    <SignOffBars {...signsOf(props)} />
  </>
)

const phonePanels = (props: RequestPageProps): Piece => (
  <>
    <Panel name={placesOf(props).otpPanel} class="otp-modal" title={words.enterOtp} titleId="HeaderValue">
      {otpEntry(props)}

      {lastButton(props, signsOf(props).confirmOtp)}
    </Panel>
    <MpinPanel>{lastButton(props, signsOf(props).confirmMpin)}</MpinPanel>
  </>
)
