/*
 * Supplies the steps of a transfer page from entry to receipt, around the credit side that the
 * page passes in. Each step starts hidden. The buttons call `benefproceed` from the entry,
 * `detailproceed` from the summary, then `confirmproceed` with an OTP or `confirmMpin` with an
 * MPIN; the result has one step for success and one for an unknown outcome. On the web the OTP
 * card is part of the summary step, but on the phone the OTP and MPIN entries are in
 * `TransferPanels`, so a page without those panels has nowhere to enter them.
 */
import { type Call, calls, isPhone, type Piece, type Text } from '#page'
import type { TransferOps } from '../../../scripts/app/shared/transfers/ops'
import {
  AccountCard,
  AmountField,
  Beside,
  Button,
  ButtonBar,
  type ButtonProps,
  cancelButton,
  Card,
  CardDeck,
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
  TextField,
} from '../../fragments'
import { words } from '../../fragments/words'
import { AccountPicker } from '../accounts/picker'
import { MpinPanel, SignOffBars } from '../orders/sign-off'
import { SharePanel } from './share'
import { texts } from './texts'
import { Repeated } from '../orders/repeated'
import { SeeOrder } from '../orders/see-order'

/** What all transfer pages are made of. A page adds its own credit side: who gets the money. */
const on = calls<TransferOps>()
/**
 * Starts empty and gets its value by id, so an id may be used only once on a page.
 */
export const figures = (id: string): Piece => <span id={id} class="figures" />
/** Whose account it is, above its number. */
export const twoLines = (name: string, number: string): Piece => (
  <>
    <span id={name} />
    <br />
    {figures(number)}
  </>
)

/**
 * The order matters: a typed credit side drops the first name by `slice(1)`, which leaves details,
 * check and confirm, three of the four. The names do not match the `Step` elements one to one, as
 * checking and confirming share the summary's step.
 */
const webSteps = [texts.stepTo, words.details, words.stepCheck, words.stepConfirm]
/** A `typed` credit side is among the details, and no step of its own. */
export const TransferSteps = ({ typed }: { typed?: boolean }): Piece => (
  <Steps id="transferSteps" names={webSteps.slice(typed ? 1 : 0)} />
)

/** The entry: the account that pays, the page's own credit side as children, `how` it goes, then amount and remarks. */
export const TransferDetails = ({ children, how, note }: { children: Piece; how?: Piece; note?: Piece }): Piece =>
  isPhone() ? (
    <Step id="UserDetailsRow_main_div" hidden>
      <DebitCards />
      <Card>
        {children}
        {how}
        <AmountAndRemarks />
        {note}
      </Card>
      <EntryButtons />
    </Step>
  ) : (
    <Step id="detailsrow_main_div" hidden>
      <Beside even>
        <Card title={texts.accounts}>
          <DebitList />
          {children}
          {how}
        </Card>
        <Card title={texts.howMuch}>
          <AmountAndRemarks />
          {note}
        </Card>
      </Beside>
      <EntryButtons />
    </Step>
  )

/**
 * The phone's choice of the paying account. It is written as one card for row 0:
 * `accounts__avlBal_0` is the element `accounts__avlBal` of `fromacc_list` in the debit data, so
 * the names have to agree in both places.
 */
export const DebitCards = (): Piece => (
  <section>
    <h2 class="part-title">{texts.from}</h2>
    <CardDeck container="fromacc_list" label={texts.from}>
      <AccountCard
        name={<span id="accounts__acctTp_0" />}
        number={<span id="accounts__acctId_0" />}
        caption={texts.available}
        amount={<span id="accounts__avlBal_0" />}
      />
    </CardDeck>
  </section>
)

/**
 * The web's counterpart of `DebitCards`, with a container and a node of its own. The pressed
 * element is handed to `selectedAccNumber` as `self`, which is how the call can tell the entries
 * apart.
 */
export const DebitList = (): Piece => (
  <AccountPicker
    id="AccNo"
    openerId="selectacdrop"
    label={words.payFrom}
    missing={texts.fromMissing}
    container="selaccnumberlist"
    number="Account__AccNb"
    note="Account__AccNote"
    open={on((app) => app.openAccountList())}
    choose={on((app, self) => app.selectedAccNumber(self))}
  />
)

/**
 * `TransferDetails` draws this in either its phone or its web branch, so the ids `amt` and `desc`
 * occur once. `maxlength` limits what is typed, not what a script puts in. `remarksLeft` hangs on
 * the change event, which comes when an edited field is left and not at each key.
 */
export const AmountAndRemarks = (): Piece => (
  <>
    <AmountField id="amt" label={texts.amount} />
    <TextField
      id="desc"
      label={texts.remarks}
      hint={texts.remarksHint}
      maxlength={30}
      autocomplete="off"
      data-on-change={on((app, self) => app.remarksLeft(self))}
    />
  </>
)

/** The phone says in its title bar what the step is about. */
export const onWeb = (title: Text): { title?: Text } => (isPhone() ? {} : { title })

/**
 * Stands twice in the web's summary, beside the button that sends the OTP and again beside the one
 * that sends the order, so the customer can go back from either card.
 */
const change = (): Piece => changeButton(on((app) => app.proceedback()))

/** The buttons of the entry. */
export const EntryButtons = ({ id = 'benefrow_btn_navbar_ul', pressed }: { id?: string; pressed?: Call }): Piece => (
  <ButtonBar id={id}>
    <Button
      label={words.goOn}
      {...(pressed && { 'data-on-mousedown': pressed })}
      data-on-click={on((app) => app.benefproceed())}
    />
    {cancelButton(on((app) => app.CancelMain()))}
  </ButtonBar>
)

/**
 * Shared by the web's "send OTP" button and the phone's three ways to sign. The call passes no
 * argument, so it does not itself say which of them was pressed.
 */
const confirm = on((app) => app.detailproceed())

/**
 * Only `to` and `facts` reach the summary card; `TransferSummary` places the terms itself, and
 * `termsAtOtp` has an effect only on the web. A given `to` replaces the spans `toacc_name` and
 * `toacc_num`, which are then not on the page. `facts` come between the payee and the remarks. The
 * card holds the amount twice, in `summary_amt`, which screen readers skip, and in
 * `accbal_verify`, which is for them, so both need a value.
 */
interface TransferSummaryProps {
  /** Who gets the money, where a name and an account do not say it. */
  readonly to?: Piece
  /** What else the customer should check. */
  readonly facts?: SummaryProps['facts']
  /** The terms to accept before the order. */
  readonly terms?: Piece
  /** They are only mentioned, beside the OTP. */
  readonly termsAtOtp?: boolean
}
/** Some transfers keep their amount without grouping: customers read it grouped all the same. */
const SummaryCard = ({ to, facts = [] }: TransferSummaryProps): Piece => (
  <Card {...onWeb(words.check)}>
    <Repeated data-on-click={on((app) => app.seeEarlier())} />
    <Summary
      facts={[
        {
          name: texts.amount,
          value: (
            <>
              {texts.rupee}
              <span id="summary_amt" aria-hidden="true" />
              <span id="accbal_verify" class="for-readers" />
            </>
          ),
          total: true,
        },
        {
          name: texts.from,
          value: twoLines('fromacc_name', 'fromacc_num'),
        },
        {
          name: texts.to,
          value: to ?? twoLines('toacc_name', 'toacc_num'),
        },
        ...facts,
        { name: texts.remarks, value: <span id="verify_Desc" /> },
      ]}
    />
  </Card>
)

export const TransferSummary = ({ terms, termsAtOtp, ...shown }: TransferSummaryProps): Piece => (
  <Step id="summaryrow_main_div" hidden>
    {isPhone() ? (
      <>
        <SummaryCard {...shown} />
        {terms}
        <SignOffBars otp={confirm} mpin={confirm} face={confirm} />
      </>
    ) : (
      <Beside even>
        <SummaryCard {...shown} />
        <Card id="detailbtnow_btn_navbar_ul" title={words.stepConfirm}>
          <p>{words.otpNext}</p>
          {terms}
          <ButtonBar>
            <Button label={words.sendOtp} data-on-click={confirm} />
            {change()}
          </ButtonBar>
        </Card>
        <Card id="otpmainrow_main_div" hidden title={words.enterOtp}>
          {otpEntry()}
          {termsAtOtp && (
            <p id="Terms_tc_main_div" class="hint">
              {texts.terms}
            </p>
          )}
          <ButtonBar id="confirmbtnow_btn_navbar_ul">
            {sendByOtp()}
            {change()}
          </ButtonBar>
        </Card>
      </Beside>
    )}
  </Step>
)
/**
 * Used above its definition, which works because the components run only when a page is built,
 * after the constants are set. It is drawn in the web's card or in the phone's panel, not in both.
 */
const otpEntry = (): Piece => <OtpEntry resend={on((app) => app.regenPassOTP())} />
/**
 * Confirms with the OTP. The MPIN panel has a button of the same label but calls `confirmMpin`, so
 * the two cannot be exchanged.
 */
const sendByOtp = (): Piece => <Button label={texts.send} data-on-click={on((app) => app.confirmproceed())} />

interface TransferReceiptProps {
  /**
   * Heads only the receipt of a success, `texts.sent` by default; the unknown outcome keeps its
   * own title.
   */
  readonly title?: Text
  /** The payee's bank is named in place of the branch that paid, and so is the mode. */
  readonly toOtherBank?: boolean
  /** What else the customer can do next. */
  readonly next?: Piece
}
/**
 * Drawn under the payer or, with `toOtherBank`, under the payee. The two conditions exclude each
 * other, so `succ_bankadd` occurs exactly once and whoever fills it must know which bank line is
 * meant.
 */
const bankLine = (): Piece => (
  <>
    <br />
    <span id="succ_bankadd" />
  </>
)
/**
 * Mind the ids: `Acno_From` is the payer's account, but `From_acc_name` and `Acno_Succ` stand on
 * the payee's side. The step for an unknown outcome has ids of its own, shows no reference and
 * offers neither sharing nor `next`; its first button leads to the history, where the customer can
 * look before paying again.
 */
export const TransferReceipt = ({ title = texts.sent, toOtherBank, next }: TransferReceiptProps): Piece => (
  <>
    <Step id="successrow_main_div" hidden>
      <Receipt
        outcome="good"
        title={title}
        amount={rupees('succ_amt')}
        reference={figures('txnid_no')}
        time={figures('Date_Times')}
        from={
          <>
            {figures('Acno_From')}
            {!toOtherBank && bankLine()}
          </>
        }
        to={
          <>
            {twoLines('From_acc_name', 'Acno_Succ')}
            {toOtherBank && bankLine()}
          </>
        }
        facts={[
          ...(toOtherBank ? [{ name: words.transferType, value: <span id="succ_mode" /> }] : []),
          { name: texts.remarks, value: <span id="succ_comment" /> },
          { name: texts.balanceAfter, value: <span id="Bal_Trxn" /> },
        ]}
      >
        <Button label={texts.share} look="quiet" icon="share" data-on-click={on((app) => app.shareTransfer())} />
        <Button
          id="favouriteicon"
          label={texts.keep}
          look="quiet"
          icon="star"
          data-on-click={on((app) => app.addToFavourites())}
        />
      </Receipt>
      <ButtonBar id="donebtnow_btn_navbar_ul">
        {done()}
        {next}
      </ButtonBar>
    </Step>
    <Step id="unknownrow_main_div" hidden>
      <Receipt
        outcome="warning"
        title={texts.unknown}
        note={texts.unknownNote}
        amount={rupees('unknown_amt')}
        from={figures('unknown_from')}
        to={twoLines('unknown_name', 'unknown_to')}
        time={figures('unknown_time')}
      />
      <ButtonBar>
        <SeeOrder label={texts.history} opens="UIUX_TransferHistory" />
        {done({ look: 'secondary' })}
      </ButtonBar>
    </Step>
  </>
)
/**
 * `how` is spread last, so it can replace even the call. The success step uses the usual look, the
 * unknown one passes `secondary` to let the history button lead.
 */
const done = (how: Partial<ButtonProps> = {}): Piece => <LeaveButton data-on-click={on((app) => app.done())} {...how} />

/** The panels that open above a transfer page. */
export const TransferPanels = (): Piece => (
  <>
    {isPhone() && (
      <>
        <Panel name="otpmainrow" class="otp-modal" title={words.enterOtp}>
          {otpEntry()}
          {sendByOtp()}
        </Panel>
        <MpinPanel>
          <Button label={texts.send} data-on-click={on((app) => app.confirmMpin())} />
        </MpinPanel>
        <ErrorReport />
      </>
    )}
    <SharePanel
      name="ShareModal"
      sms={isPhone() && on((app) => app.shareTransferBySms())}
      mail={on((app) => app.shareTransactionDet())}
    />
    <Panel name="AddToFavourite" title={texts.keep}>
      <TextField
        id="nickNameFav"
        label={texts.favouriteName}
        hint={texts.favouriteHint}
        maxlength={20}
        autocomplete="off"
      />
      <Button id="element_button_18" label={texts.save} data-on-click={on((app) => app.saveFavOAT())} />
    </Panel>
  </>
)
