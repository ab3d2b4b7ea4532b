/*
 * Lists the customer's registered demat accounts and registers new ones. From the list the
 * customer opens a form, checks what was entered, confirms with an OTP and gets a receipt, or a
 * notice when the outcome is unknown. The steps are drawn together with only the list on show, and
 * the progress marks are hidden as well, since the list is not part of registering. The web keeps
 * the OTP beside the check card; the phone draws it after the page body.
 */
import { calls, isPhone, page, type Piece, same, type Text } from '#page'
import type { RegistrationOps } from '../../scripts/app/ipo/UIUX_IPORegistration'
import {
  Beside,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  changeButton,
  ErrorReport,
  IconButton,
  LeaveButton,
  PageBody,
  Receipt,
  RecordList,
  Step,
  Summary,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Awaited, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { registrationData } from './data'
import { facts, FundingPicker, Marks, Unknown } from './parts'
import { Agreement, OtpStep } from './sign-off'
import { texts } from './texts'

const on = calls<RegistrationOps>()

/**
 * The id comes from the field, so DpId gives BenefDetails__DpId_0. Without a look, class is
 * undefined and no class is set.
 */
const cell = (field: string, look?: 'figures'): Piece => (
  <span id={`BenefDetails__${field}_0`} class={look} data-text="" />
)
const line = (name: Text, field: string, look?: 'figures'): Piece => (
  <span class="row-note">
    {name}: {cell(field, look)}
  </span>
)

/**
 * Describes one record inside RecordList. The web adds a tick box, which has no visible text and
 * so needs its aria-label. Both layouts offer removal, passing the clicked button so that the
 * script can find the record. The button for a new account stands outside Awaited, so it does not
 * depend on the list having loaded, and it calls a different operation in each layout.
 */
const list = (): Piece => (
  <Step id="ipolist_main_div">
    <Card title={texts.demats}>
      <Awaited
        id="noRecFound_navbar_navbar_div"
        icon="investment"
        empty={texts.noDemats}
        retry={on((app) => app.ipo_BeneficiaryDetails())}
      >
        <RecordList container="ipobenDtls_list">
          <div class="row demat">
            {!isPhone() && (
              <label class="choice">
                <input
                  type="CHECKBOX"
                  id="ipobenedtls__Select_0"
                  aria-label={texts.tick}
                  data-on-click={on((app, self) => app.ipo_BeneficiaryUnCheck(self))}
                />
              </label>
            )}
            <div class="row-main">
              <span>
                {cell('NickName')}
                {same(' · ')}
                {cell('DpName')}
              </span>
              <div class="demat-facts">
                {line(texts.dpId, 'DpId', 'figures')}
                {line(texts.clientId, 'ClientId', 'figures')}
                {line(texts.investor, 'InvestorName')}
                {line(words.payFrom, 'AccNumber', 'figures')}
                {line(texts.registeredOn, 'RegDate', 'figures')}
              </div>
            </div>
            <IconButton
              icon="remove"
              label={texts.remove}
              data-on-click={on((app, self) => app.ipo_BeneficiaryDelete(self))}
            />
          </div>
        </RecordList>
      </Awaited>
    </Card>
    <ButtonBar>
      <Button
        icon="plus"
        label={texts.addDemat}
        data-on-click={isPhone() ? on((app) => app.ipo_addIPOregistration()) : on((app) => app.ipo_regaddnew())}
      />
    </ButtonBar>
  </Step>
)

/**
 * Spread into the three text fields, which therefore share one input handler; dematTyped can tell
 * them apart only by the element it is given.
 */
const typing = { autocomplete: 'off', 'data-on-input': on((app, self) => app.dematTyped(self)) }

/**
 * The two ids are looked at when the customer leaves the field, the nickname when its value
 * changes, besides the shared call on input. The DP id is held to 8 characters and the nickname to
 * 20. The client id has no limit here, and inputmode only suggests a number keyboard; it does not
 * keep letters out. The investor's name is an empty element, not a field, so it cannot be typed.
 */
const form = (): Piece => (
  <Step id="IPORegdtls_main_div" hidden>
    <Card class="lone-form">
      <div class="field">
        <span class="label">{texts.investor}</span>
        <span id="Customername_inputbox" />
      </div>
      <Picker
        id="DepName"
        label={texts.depository}
        container="depositories"
        text="DepositoryName__name"
        short
        missing={words.chooseOne}
        open={on((app) => app.DropDepNameClick())}
        choose={on((app, self) => app.DepositoryNameClick(self))}
      />
      <TextField
        id="DpId_inputbox"
        label={texts.dpId}
        hint={texts.dpIdHint}
        maxlength={8}
        {...typing}
        data-on-blur={on((app) => app.dpIdLeft())}
      />
      <TextField
        id="ClientId_inputbox"
        label={texts.clientId}
        hint={texts.clientIdHint}
        inputmode="numeric"
        {...typing}
        data-on-blur={on((app) => app.clientIdLeft())}
      />
      <FundingPicker
        open={on((app) => app.populateAccNumber())}
        choose={on((app, self) => app.selectedAccNumber(self))}
      />
      <TextField
        id="NickName_inputbox"
        label={texts.nickname}
        hint={texts.nicknameHint}
        maxlength={20}
        {...typing}
        data-on-change={on((app) => app.NickNameOnChange())}
      />
      <Agreement />
    </Card>
    <ButtonBar>
      <Button label={words.goOn} data-on-click={on((app) => app.ipo_confirm())} />
      {cancelButton(on((app) => app.ipo_regdtlscancel()))}
    </ButtonBar>
  </Step>
)

const edit = (): Piece => changeButton(on((app) => app.ipo_edit()))
/**
 * Needs to be drawn once per layout, as its name is fixed: summary() does so on the web, the
 * page's view on the phone.
 */
const otpStep = (): Piece => <OtpStep name="otpmainrow" confirm={on((app) => app.ipo_otpconfirm())} back={edit()} />

/**
 * Builds the check step from one card of facts, arranged by layout. The ids ending in _text belong
 * to this card; the receipt shows some of the same keys under other ids, because both are in the
 * page at once.
 */
function summary(): Piece {
  const card = (
    <Card title={words.check}>
      <Summary
        facts={facts(
          ['name', texts.investor, 'customername_text'],
          ['depository', texts.depository, 'depositoryname_text'],
          ['dpId', texts.dpId, 'dpid_text'],
          ['clientId', texts.clientId, 'clientid_text'],
          ['account', words.payFrom, 'accountno_text'],
          ['nickname', texts.nickname, 'nickname_text'],
        )}
      />
    </Card>
  )
  // Marks whatever holds the offer to send the OTP, so that it can be addressed as a whole: the
  // button bar on the phone, the entire card on the web.
  const offer = 'ipo_submit_navbar_ul'
  // The id is optional because on the web the card around the buttons already has it, and giving
  // it to both would put the same id in the page twice.
  const buttons = (id?: string): Piece => (
    <ButtonBar id={id}>
      <Button label={words.sendOtp} data-on-click={on((app) => app.ipo_submit())} />
      {edit()}
    </ButtonBar>
  )
  return (
    <Step id="ipodetails_main_div" hidden>
      {isPhone() ? (
        [card, buttons(offer)]
      ) : (
        <Beside even>
          {card}
          <Card id={offer} title={words.stepConfirm}>
            <p>{words.otpNext}</p>
            {buttons()}
          </Card>
          {otpStep()}
        </Beside>
      )}
    </Step>
  )
}

/**
 * The nickname has a key but no id, unlike the three rows below it. The message and the time start
 * as empty elements.
 */
const success = (): Piece => (
  <Step id="successrow_main_div" hidden>
    <Receipt
      outcome="good"
      title={<span id="TextSuccessId" data-text="" />}
      time={<span id="datetime" />}
      facts={facts(
        ['nickname', texts.nickname],
        ['depository', texts.depository, 'depositorynameVal'],
        ['dpId', texts.dpId, 'dpidVal'],
        ['clientId', texts.clientId, 'clientidVal'],
      )}
    />
    <ButtonBar>
      <LeaveButton data-on-click={on((app) => app.ipo_done())} />
    </ButtonBar>
  </Step>
)

export default page({
  screen: 'UIUX_IPORegistration',
  title: serviceNames.ipoRegister,
  layouts: ['IB', 'MB'],
  definition: registrationData,
  // Unknown leads back through ipo_regdtlscancel, the call behind the form's cancel button, under
  // the label of the demat list. The customer can look there for the new account by the nickname
  // and client id shown.
  view: () => (
    <>
      <TitleBar title={serviceNames.ipoRegister} back={on((app) => app.ipo_cancel())} />
      <PageBody>
        <Marks second={words.stepCheck} hidden />
        {list()}
        {form()}
        {summary()}
        {success()}
        <Unknown
          note={texts.registrationUnknown}
          lines={facts(['nickname', texts.nickname], ['clientId', texts.clientId])}
          look={{ label: texts.demats, call: on((app) => app.ipo_regdtlscancel()) }}
        />
      </PageBody>
      {isPhone() && [otpStep(), <ErrorReport />]}
    </>
  ),
})
