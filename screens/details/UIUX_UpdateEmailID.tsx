/*
 * Builds the screen on which a customer replaces the e-mail address on record. The form takes the
 * new address and hands it to `submitForm`; an OTP sent to that address and a step for the debit
 * card follow. The card step is made by `cardStep` and given to RequestPage as its `extra`, and
 * its main button calls `verifyOTP`. The list of cards it offers is declared in the definition of
 * the page, so the two have to agree on names.
 */
import { calls, page, type Piece, same, screenData, textFields } from '#page'
import { emailPlaces } from '../../scripts/app/details/places'
import type { UpdateEmailOps } from '../../scripts/app/details/UIUX_UpdateEmailID'
import { backButton, Button, ButtonBar, Card, Summary, TextField } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { ProofRoute, proofs } from '../shared/details/proof-route'
import { texts as mail } from '../shared/details/texts'

/**
 * Handlers that need the element concerned take `self` as a second parameter and pass it on; the
 * others use `app` alone.
 */
const on = calls<UpdateEmailOps>()

/**
 * `address` labels both the input field and the fact shown for checking, so the customer meets the
 * same words twice. `about` announces the order of the steps, first the OTP and then card and PIN,
 * and has to change with them.
 */
const own = {
  registered: { en: 'E-mail on record', hi: 'दर्ज ई-मेल', ka: 'ದಾಖಲಾದ ಇ-ಮೇಲ್', ta: 'பதிவான மின்னஞ்சல்' },
  address: { en: 'New e-mail address', hi: 'नया ई-मेल पता', ka: 'ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸ', ta: 'புதிய மின்னஞ்சல் முகவரி' },
  chooseCard: { en: 'Choose the card.', hi: 'कार्ड चुनें।', ka: 'ಕಾರ್ಡ್ ಆಯ್ಕೆಮಾಡಿ.', ta: 'கார்டைத் தேர்ந்தெடுக்கவும்.' },
  proveCard: {
    en: 'Confirm with your debit card',
    hi: 'अपने डेबिट कार्ड से पुष्टि करें',
    ka: 'ನಿಮ್ಮ ಡೆಬಿಟ್ ಕಾರ್ಡ್‌ನಿಂದ ದೃಢೀಕರಿಸಿ',
    ta: 'உங்கள் டெபிட் கார்டால் உறுதிசெய்யவும்',
  },
  month: { en: 'Expiry month', hi: 'समाप्ति माह', ka: 'ಮುಕ್ತಾಯ ತಿಂಗಳು', ta: 'காலாவதி மாதம்' },
  year: { en: 'Expiry year', hi: 'समाप्ति वर्ष', ka: 'ಮುಕ್ತಾಯ ವರ್ಷ', ta: 'காலாவதி ஆண்டு' },
  pin: { en: 'Card PIN', hi: 'कार्ड PIN', ka: 'ಕಾರ್ಡ್ PIN', ta: 'கார்டு PIN' },
  change: { en: 'Change the address', hi: 'ई-मेल पता बदलें', ka: 'ವಿಳಾಸ ಬದಲಾಯಿಸಿ', ta: 'முகவரியை மாற்று' },
  whereToLook: {
    en: 'Look at the address on record before you try again.',
    hi: 'दोबारा कोशिश करने से पहले कृपया बैंक में दर्ज पता देखें।',
    ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ ದಾಖಲಾದ ವಿಳಾಸವನ್ನು ನೋಡಿ.',
    ta: 'மீண்டும் முயலும் முன் வங்கியில் பதிவான முகவரியைப் பார்க்கவும்.',
  },
  seeAddress: {
    en: 'See the address on record',
    hi: 'दर्ज पता देखें',
    ka: 'ದಾಖಲಾದ ವಿಳಾಸವನ್ನು ನೋಡಿ',
    ta: 'பதிவான முகவரியைப் பார்க்க',
  },
  about: {
    en: 'We send an OTP to the new address. Then you need your debit card and its PIN.',
    hi: 'हम नए पते पर OTP भेजेंगे। उसके बाद आपको अपना डेबिट कार्ड और उसका PIN चाहिए।',
    ka: 'ಹೊಸ ವಿಳಾಸಕ್ಕೆ OTP ಕಳುಹಿಸುತ್ತೇವೆ. ನಂತರ ನಿಮ್ಮ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಮತ್ತು ಅದರ PIN ಬೇಕು.',
    ta: 'புதிய முகவரிக்கு OTP அனுப்புவோம். பிறகு உங்கள் டெபிட் கார்டும் அதன் PIN-உம் தேவை.',
  },
  changed: {
    en: 'Your e-mail address is changed',
    hi: 'आपका ई-मेल पता बदल गया है',
    ka: 'ನಿಮ್ಮ ಇ-ಮೇಲ್ ವಿಳಾಸ ಬದಲಾಗಿದೆ',
    ta: 'உங்கள் மின்னஞ்சல் முகவரி மாற்றப்பட்டது',
  },
  done: {
    en: 'Statements and OTPs go to it from now on.',
    hi: 'अब से स्टेटमेंट और OTP इसी पर भेजे जाएँगे।',
    ka: 'ಇನ್ನು ಮುಂದೆ ಸ್ಟೇಟ್‌ಮೆಂಟ್‌ಗಳು ಮತ್ತು OTP ಇದಕ್ಕೇ ಬರುತ್ತವೆ.',
    ta: 'இனி கணக்கு அறிக்கைகளும் OTP-களும் இதற்கே வரும்.',
  },
}

/**
 * Spread into the month, the year and the PIN. `inputmode` only suggests a keypad and does not
 * keep letters out, which is why these fields also have handlers on input. `as const` keeps the
 * literal types, where plain strings could be too wide for the attributes.
 */
const digits = { inputmode: 'numeric', autocomplete: 'off' } as const

/**
 * The picker names its list `cardlist` and its text `CardData__debitCardNo`, that is node, two
 * underscores and field; both must match the definition below. Month and year have two handlers:
 * one runs at each keystroke, the other when the browser reports the finished value. The PIN is
 * masked and stops at four characters, so a fifth keystroke adds nothing. The main button is not
 * labelled `words.goOn`, so by the default of Button the enter key does not press it. On the phone
 * `backButton` yields nothing.
 */
const cardStep = (): Piece => (
  <>
    <Card class="lone-form" title={own.proveCard}>
      <fieldset id="cardFields" class="party" aria-label={proofs.card}>
        <AccountField id="AccountNo" />
        <Picker
          id="DebitcardNo"
          label={proofs.card}
          container="cardlist"
          text="CardData__debitCardNo"
          short
          missing={own.chooseCard}
          open={on((app) => app.populateDebitCardList())}
          choose={on((app, self) => app.onClickDebitCardList(self))}
          retry={on((app) => app.fetchDebitCardsAgain())}
        />
        <div class="card-expiry">
          <TextField
            id="expMonth"
            label={own.month}
            placeholder={same('MM')}
            data-reads="month"
            {...digits}
            data-on-input={on((app, self) => app.validateExpMonth(self))}
            data-on-change={on((app) => app.Month())}
          />
          <TextField
            id="expYear"
            label={own.year}
            placeholder={same('YY')}
            data-reads="year"
            {...digits}
            data-on-input={on((app, self) => app.validateExpYear(self))}
            data-on-change={on((app) => app.Year())}
          />
        </div>
        <TextField
          id="debitCardPIN"
          type="password"
          label={own.pin}
          maxlength={4}
          {...digits}
          data-on-input={on((app, self) => app.validateDebitCardPIN(self))}
        />
      </fieldset>
    </Card>
    <ButtonBar>
      <Button id="proceedBtn" label={own.change} data-on-click={on((app) => app.verifyOTP())} />
      {backButton(on((app) => app.back()))}
    </ButtonBar>
  </>
)

/**
 * Adds the debit cards to the shared account data. Both spreads are needed: without them the new
 * `nodes` and `containers` would hold the cards alone, and the account field would lose its data.
 * A key written after a spread wins, so the new names must not repeat a shared one.
 */
export default page({
  screen: 'UIUX_UpdateEmailID',
  title: serviceNames.changeMail,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...accountData.nodes,
      CardData: { list: true, interface: 'DebitCardList', fields: textFields('debitCardNo') },
    },
    containers: { ...accountData.containers, cardlist: { type: 'LIST', nodes: ['CardData'], paginationstyle: 'NONE' } },
  }),
  // Only the new address is listed in `facts`; customer id and present address are empty spans
  // above the form, filled at run time. The field stops at 100 characters of typing. Leaving the
  // page calls `closeUpdateEmail`, while the way back inside the card step calls `back`, so the
  // two can behave differently.
  view: () => (
    <RequestPage
      title={serviceNames.changeMail}
      places={emailPlaces}
      about={[own.about]}
      unknownNote={own.whereToLook}
      seen={own.seeAddress}
      terms={{
        open: on((app) => app.termspopEmail()),
        agree: on((app) => app.termsOKEmail()),
        decline: on((app) => app.termsCancelEmail()),
      }}
      proceed={on((app) => app.submitForm())}
      leave={on((app) => app.closeUpdateEmail())}
      facts={{ address: own.address }}
      last={{ label: words.goOn }}
      otpHint={mail.codeInNewMailbox}
      extra={{ name: proofs.card, children: cardStep() }}
      done={{ title: own.changed, note: own.done }}
    >
      <Summary
        facts={[
          { name: words.customerId, value: <span id="gucic" class="figures" /> },
          { name: own.registered, value: <span id="gemail" /> },
        ]}
      />
      <ProofRoute proof="card" chosen={on((app) => app.chooseRoute())} />
      <TextField id="nemail" type="email" label={own.address} maxlength={100} autocomplete="off" spellcheck="false" />
    </RequestPage>
  ),
})
