/*
 * Builds the page that the branded accounts share: pick an account, then see its card or get one,
 * signed off by OTP, MPIN or face. AccountPage hands its props to the helpers below, which lay out
 * the stages together, many of them hidden until the script shows what applies. A screen supplies
 * the ids, the way back and the offers; calls common to these screens come from AccountOps through
 * `on`.
 */
import { type Call, calls, isPhone, type Piece, screenData, type Text, textFields } from '#page'
import type { AccountOps } from '../../scripts/app/virtual-cards/ops'
import {
  commonPlaces,
  nameField,
  type Places,
  type Purpose,
  signedThings,
} from '../../scripts/app/virtual-cards/places'
import {
  Button,
  ButtonBar,
  cancelButton,
  Card,
  EmptyState,
  ErrorReport,
  LeaveButton,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  Step,
  Steps,
  Summary,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { texts as common } from '../shared/requests/texts'
import { AccountPicker } from '../shared/accounts/picker'
import { Awaited, factsOf } from '../shared/controls'
import { MpinPanel, SignOffBars } from '../shared/orders/sign-off'
import { CardFace } from './face'
import { texts } from './texts'

const on = calls<AccountOps>()

/**
 * The container's name, accNameList, is repeated in the AccountPicker of `accounts`, and the two
 * have to match for the picker to have its rows.
 */
export const accountData = screenData({
  nodes: { AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'note') } },
  containers: { accNameList: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' } },
})

/**
 * A screen has to give all three. The face has no counterpart in `confirms`, which holds calls for
 * the OTP and the MPIN only.
 */
type Offers = Readonly<Record<'otp' | 'mpin' | 'face', Call>>
interface AccountPageProps {
  title: Text
  places: Places
  back: Call
  /** What is said of the chosen account. */
  holder?: Piece
  /**
   * Called on input in the field for the name on the card; a screen without a rule for it leaves
   * it out.
   */
  nameTyped?: Call
  offers: Offers
  /** What else can be signed off here, with the calls that confirm its OTP and its MPIN. */
  confirms?: Partial<Record<Purpose, readonly [otp: Call, mpin?: Call]>>
  /** Further offers of a factor, at the end of the page. */
  bars?: Piece
  /** What a card that is there already can be used for. */
  children?: Piece
}

/** The page of a branded account. Its script: `BrandedAccount`. */
export const AccountPage = (props: AccountPageProps): Piece => (
  <>
    <TitleBar title={props.title} back={props.back} />
    <PageBody>
      <div class="branded-account lone-form">
        <Awaited id={commonPlaces.awaited} retry={on((app) => app.carddetails())}>
          <Step>
            <Steps
              id={commonPlaces.marks}
              names={[words.details, words.stepConfirm]}
              ids={['CBS_addDtls_outer_ul', 'CBS_conf_outer_ul']}
            />
            {accounts(props.holder)}
            {cardOrOffer(props)}
            {props.children}
            {results()}
            {props.bars}
            {isPhone() ? <SignOffBars {...props.offers} /> : webOtp(props)}
          </Step>
        </Awaited>
      </div>
    </PageBody>
    {isPhone() && phonePanels(props)}
    {isPhone() && <ErrorReport />}
  </>
)

const accounts = (holder: Piece): Piece => (
  <Card id={commonPlaces.account}>
    <AccountPicker
      id="accnumber"
      openerClass="selectsacdrop"
      container="accNameList"
      open={on((app) => app.populateplimsyAcc())}
      choose={on((app, self) => app.choosePlimsyAcc(self))}
    />
    {holder}
  </Card>
)

/**
 * The possible answers for the chosen account: its card, a notice that the account is not held, an
 * offer to get a card, and the field for the name on it. These four start hidden. Where
 * `places.cvv` is not set, CardFace leaves out the row of the CVV.
 */
const cardOrOffer = ({ places, nameTyped }: AccountPageProps): Piece => (
  <>
    <Step id={places.card} hidden>
      <CardFace
        number="DebitCrd__mskCardNb"
        name="DebitCrd__mskCardNbname"
        expiry="DebitCrd__mskCardNbvalid"
        cvv={places.cvv}
      />
      <p class="hint">{texts.secret}</p>
    </Step>
    <Card id={commonPlaces.notHeld} hidden>
      <EmptyState icon="account" title={texts.notHeld} />
    </Card>
    <Card id={places.none} hidden>
      <EmptyState
        icon="card"
        title={texts.none}
        action={<Button label={texts.get} data-on-click={on((app) => app.createVirtualCrd())} />}
      >
        {texts.noneNote}
      </EmptyState>
    </Card>
    <Card id={places.name} title={texts.get} hidden>
      <TextField id={nameField} label={texts.name} hint={texts.nameHint} autocomplete="off" data-on-input={nameTyped} />
    </Card>
    <ButtonBar id={commonPlaces.proceed}>
      <Button label={words.goOn} data-on-click={on((app) => app.createVirtualDCMb())} />
      {cancelButton(on((app) => app.Cancel()))}
    </ButtonBar>
  </>
)

/**
 * An unknown outcome has a receipt of its own, as a warning, because it is neither a success nor a
 * failure. The button to leave calls Cancel, as the cancel button in cardOrOffer does, so a change
 * to that operation affects both.
 */
const results = (): Piece => (
  <>
    <Card id={commonPlaces.summary} title={words.check} hidden>
      <Summary facts={factsOf({ name: texts.name, account: words.account, usage: texts.usage })} />
    </Card>
    <Step id={commonPlaces.unknown} hidden>
      <Receipt outcome="warning" title={common.unknown} note={texts.unknownNote} />
    </Step>
    <ButtonBar id={commonPlaces.done}>
      <LeaveButton data-on-click={on((app) => app.Cancel())} />
    </ButtonBar>
  </>
)

/**
 * Gives one bar for each purpose that has a call for the factor, 0 being the OTP and 1 the MPIN.
 * With reveal: [otp] and usage: [otp, mpin] added, factor 0 yields bars for issue, reveal and
 * usage, and factor 1 for issue and usage. The bars are told apart by their ids in signedThings.
 */
function confirmBars({ confirms }: AccountPageProps, factor: 0 | 1): Piece {
  // The spread comes last, so an `issue` passed by a screen would replace these two calls.
  const all = { issue: [on((app) => app.plimsyAccOtp()), on((app) => app.confirmMpin())], ...confirms }
  return Object.entries(all).map(
    ([purpose, call]) =>
      call[factor] && (
        <ButtonBar id={signedThings[purpose as Purpose].confirms[factor]}>
          <Button label={words.confirm} data-on-click={call[factor]} />
          {cancelButton(on((app) => app.fn_Otpcancel()))}
        </ButtonBar>
      ),
  )
}

/**
 * Used by both webOtp and phonePanels. AccountPage renders one or the other, so the entry's ids
 * are not doubled.
 */
const otpEntry = (): Piece => <OtpEntry resend={on((app) => app.reGenOtp())} />

/**
 * The web confirms by OTP alone, hence factor 0 and no MPIN panel. The card's id is the name in
 * `places.otp` with _main_div added; the phone's Panel takes the bare name instead.
 */
const webOtp = (props: AccountPageProps): Piece => (
  <Card id={`${props.places.otp}_main_div`} title={words.enterOtp} hidden>
    {otpEntry()}
    {confirmBars(props, 0)}
  </Card>
)

const phonePanels = (props: AccountPageProps): Piece => (
  <>
    <Panel name={props.places.otp} class="otp-modal" title={words.enterOtp}>
      {otpEntry()}

      {confirmBars(props, 0)}
    </Panel>
    <MpinPanel>{confirmBars(props, 1)}</MpinPanel>
  </>
)
