/*
 * Draws the form for a new payee, with one pane for an account in the same bank and one for
 * another bank. Both panes are rendered together, each with its own field ids, and switchTab
 * handles the change between them. Another bank is the choice marked at the start on phone and web
 * alike. Field checks mostly go to the script through on, while switching, the transfer mode and
 * going on are handled by the page object through onPage.
 */
import { type Call, calls, isPhone, onPage, type Piece } from '#page'
import type { AddBeneficiaryOps } from '../../scripts/app/payees/UIUX_AddBeneficiary'
import { Beside, Button, ButtonBar, cancelButton, Card, RadioGroup, Step, TextField } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { AccountField, AccountType, EmailField, NameField, PayeeMobile, plain } from '../shared/payees/fields'
import { IfscEntry } from '../shared/payees/ifsc'
import { texts } from './texts'

const on = calls<AddBeneficiaryOps>()
/**
 * Used for a change of the phone's options and for a click on a web tab, so BankTypeClick receives
 * two different kinds of element and has to find the chosen bank from either.
 */
const switchTab = onPage((page, self) => page.BankTypeClick(self))

/** The two forms: behind tabs on the web, below a pair of options on the phone. */
export const AddForm = (): Piece => (
  <Step id="tab_dtls_row_main_div">
    {isPhone() ? (
      <>
        <div id="RadioRow_main_div">
          <RadioGroup
            id="AddBenRadVal"
            label={texts.whichBank}
            tiles
            value="OtherBank"
            options={[
              { value: 'SameBank', text: texts.sameBank },
              { value: 'OtherBank', text: texts.otherBank },
            ]}
            data-on-change={switchTab}
          />
        </div>
        {panes()}
      </>
    ) : (
      <div id="PayeeGrid" class="tabsection">
        <ul class="tabs" aria-label={texts.whichBank}>
          <li id="PayeeGrid__tab__ul__0" data-on-click={switchTab}>
            {texts.sameBank}
          </li>
          <li id="PayeeGrid__tab__ul__1" class="current" data-on-click={switchTab}>
            {texts.otherBank}
          </li>
        </ul>
        {panes('tabcontent')}
      </div>
    )}
    <ButtonBar id="addDtls_button_row_navbar_ul">
      <Button
        label={words.goOn}
        data-on-mousedown={onPage((page, _self, event) => page.FocusDetected(event))}
        data-on-click={onPage((page) => page.AddBenClick())}
      />
      {cancelButton(on((app) => app.CancelFirst()))}
    </ButtonBar>
  </Step>
)

/**
 * The argument is the class for both panes: tabcontent on the web, none on the phone. In the
 * same-bank pane the account number is checked on blur, which fires even if nothing was typed; the
 * other pane uses change, which fires only after an edit.
 */
const panes = (look?: string): Piece => (
  <>
    <div id="SameBankMob_main_div" class={look}>
      <Beside even>
        <Card title={texts.theirAccount}>
          <AccountField id="QVMAccNo" data-on-blur={on((app, self) => app.checkIntraAccno(self))} />
          <AccountField id="QVMAccNoconf" again data-on-change={on((app, self) => app.checkQVMAcc(self))} />
        </Card>
        <Person
          ids={['QVMBeneName', 'QVMNikName', 'mobilenumber', 'emailid']}
          mobileChanged={on((app, self) => app.NRIvalidateMobileSameBank(self))}
        />
      </Beside>
    </div>
    <div id="OtherBankMob_main_div" class={look}>
      <Beside even>
        <Card title={texts.theirAccount}>
          <AccountField id="OTHAccNo" data-on-change={on((app, self) => app.validateacc(self))} />
          <AccountField id="OTHAccNoConf" again data-on-change={on((app, self) => app.checkOthAcc(self))} />
          <Choices />
          <IfscEntry left={on((app, self) => app.checkIFSC(self))} />
        </Card>
        <Person
          ids={['OTHName', 'OTHNikName', 'othermobilenumber', 'otheremail']}
          mobileChanged={on((app, self) => app.NRIvalidateMobileOtherBank(self))}
        />
      </Beside>
    </div>
  </>
)

/**
 * Stands only in the pane for another bank. The transfer mode is opened and chosen through the
 * page object, unlike the checks of the fields around it.
 */
const Choices = (): Piece => (
  <>
    <AccountType id="BenAcVal" />
    <Picker
      id="transferMode"
      openerId="PrefModeInput_ul"
      container="PrefPopList"
      text="PrefMode__mode"
      short
      label={texts.mode}
      missing={words.chooseOne}
      open={onPage((page) => page.PrefMdeClick())}
      choose={onPage((page, self) => page.PrefListClick(self))}
    />
  </>
)

interface PersonProps {
  /**
   * The order counts: all four are strings, so swapped ids still compile but land on the wrong
   * fields. The names in the tuple are only labels for the reader.
   */
  ids: readonly [name: string, nick: string, mobile: string, email: string]
  /**
   * Passed in because each pane has its own mobile check, one for the same bank and one for
   * another bank.
   */
  mobileChanged: Call
}
/**
 * Runs when the nickname changes, in either pane; the NameField gets no handler here.
 */
const nameChanged = on((app, self) => app.benNameOnChange(self))
/**
 * The mask lists the characters for the nickname as in a regular expression: letters, digits,
 * space and underscore. Its hyphens mark ranges, so Shop_2 fits the set and Shop-2 does not. The
 * props in plain are spread last, so they win over any of the same name set above them.
 */
const Person = ({ ids: [name, nick, mobile, email], mobileChanged }: PersonProps): Piece => (
  <Card title={texts.payee}>
    <NameField id={name} />
    <TextField
      id={nick}
      label={texts.nick}
      hint={texts.nickHint}
      missing={texts.nickMissing}
      class="in-capitals"
      maxlength={35}
      data-on-input={on((app, self) => app.regexMask(self, 'A-Za-z0-9 _'))}
      data-on-change={nameChanged}
      {...plain}
    />
    <PayeeMobile id={mobile} data-on-change={mobileChanged} />
    <EmailField id={email} data-on-change={on((app, self) => app.validateEmailid(self))} />
  </Card>
)
