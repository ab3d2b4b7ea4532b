import { calls, page, type Piece, screenData, textFields } from '#page'
import { cardPlaces } from '../../scripts/app/sign-up/places'
import type { ByCardOps } from '../../scripts/app/sign-up/UIUX_RegByDebitCardDtls'
import { Button, ButtonBar, MobileField, Notice, Panel } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { BirthDayField, CardNumberField, CardPinField, CustomerIdField } from '../shared/credentials/fields'
import { questionData } from '../shared/credentials/questions'
import { texts } from '../shared/credentials/texts'
import { digitsTyped, SignUpPage } from './parts'
import { text } from './texts'

const on = calls<ByCardOps>()

const CustomerIdSearch = (): Piece => (
  <Panel name="customerid_popup_row" title={text.forgotId}>
    <p class="lede">{text.findId}</p>
    <Picker
      id="country_val"
      label={text.country}
      container="country_list"
      text="Countries__Country"
      short
      missing={words.chooseOne}
      open={on((app) => app.openCountryList())}
      choose={on((app, self) => app.onClickCountryList(self))}
    />
    <Notice id="message" hidden>
      {text.abroad}
    </Notice>
    <MobileField id="Mobile_Number" />
    <BirthDayField id="datepicker_popup" />
    <ButtonBar>
      <Button label={words.send} data-on-click={on((app) => app.getCustId())} />
      <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.cancelPopup())} />
    </ButtonBar>
  </Panel>
)

export default page({
  screen: 'UIUX_RegByDebitCardDtls',
  title: text.signUp,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  definition: screenData({
    nodes: {
      ...questionData.nodes,
      Countries: { list: true, interface: 'CountryIface', fields: textFields('Country') },
    },
    containers: {
      ...questionData.containers,
      country_list: { type: 'LIST', nodes: ['Countries'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <>
      <SignUpPage
        places={cardPlaces}
        first={texts.yourCard}
        submit={on((app) => app.Submitmb())}
        confirmOtp={on((app) => app.valotpmb())}
      >
        <CardNumberField id="debitCardDetails__debitNumber" labelId="debitcardno_lbl" data-on-input={digitsTyped} />
        <CardPinField id="debitCardDetails__debitPin" labelId="debitpin_lbl" data-on-input={digitsTyped} />
        <div>
          <CustomerIdField id="debitCardDetails__ucic" labelId="custid_lbl" />
          <button
            type="button"
            class="terms-link find-id"
            aria-haspopup="dialog"
            data-on-click={on((app) => app.popUpDisplay())}
          >
            {text.forgotId}
          </button>
        </div>
      </SignUpPage>
      <CustomerIdSearch />
    </>
  ),
})
