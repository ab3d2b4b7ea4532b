import { calls, isPhone, type Piece } from '#page'
import { acceptance } from '../../scripts/app/assisted/places'
import type { ClosureOps } from '../../scripts/app/assisted/UIUX_AccountClosureRequest'
import { Button, ButtonBar, Notice, Panel, RadioGroup, TextField } from '../fragments'
import { words } from '../fragments/words'
import { IfscEntry } from '../shared/payees/ifsc'
import { payeeTexts } from '../shared/payees/texts'
import { texts } from './texts'

const on = calls<ClosureOps>()

const own = {
  sameBank: {
    en: 'To another account with halvern',
    hi: 'halvern बैंक का कोई दूसरा बचत या चालू खाता',
    ka: 'halvern ಬ್ಯಾಂಕ್‌ನ ಬೇರೆ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ',
    ta: 'halvern வங்கியின் வேறு சேமிப்பு அல்லது நடப்புக் கணக்கு',
  },
  otherBank: {
    en: 'To another bank',
    hi: 'NEFT / RTGS से दूसरे बैंक के खाते में',
    ka: 'NEFT / RTGS ಮೂಲಕ ಬೇರೆ ಬ್ಯಾಂಕ್ ಖಾತೆಗೆ',
    ta: 'NEFT / RTGS மூலம் வேறு வங்கிக் கணக்கிற்கு',
  },
  payeeAccount: {
    en: 'Payee’s account number',
    hi: 'प्राप्तकर्ता की खाता संख्या',
    ka: 'ಫಲಾನುಭವಿಯ ಖಾತೆ ಸಂಖ್ಯೆ',
    ta: 'பெறுநரின் கணக்கு எண்',
  },
  payeeName: { en: 'Payee’s name', hi: 'प्राप्तकर्ता का नाम', ka: 'ಫಲಾನುಭವಿಯ ಹೆಸರು', ta: 'பெறுநரின் பெயர்' },
  couriered: {
    en: 'The demand draft goes to your address by courier.',
    hi: 'डिमांड ड्राफ़्ट आपके पत्राचार के पते पर कूरियर से भेजा जाएगा।',
    ka: 'ಡಿಮ್ಯಾಂಡ್ ಡ್ರಾಫ್ಟ್ ಅನ್ನು ನಿಮ್ಮ ಪತ್ರವ್ಯವಹಾರದ ವಿಳಾಸಕ್ಕೆ ಕೊರಿಯರ್ ಮೂಲಕ ಕಳುಹಿಸಲಾಗುತ್ತದೆ.',
    ta: 'வரைவோலை உங்கள் தொடர்பு முகவரிக்குக் கூரியரில் அனுப்பப்படும்.',
  },
  notIf: {
    en: 'We cannot accept your request if:',
    hi: 'इन स्थितियों में खाता बंद करने का अनुरोध स्वीकार नहीं होगा:',
    ka: 'ಈ ಸಂದರ್ಭಗಳಲ್ಲಿ ಖಾತೆ ಮುಚ್ಚುವ ವಿನಂತಿಯನ್ನು ಸ್ವೀಕರಿಸಲಾಗದು:',
    ta: 'இந்த நிலைகளில் கணக்கை மூடும் கோரிக்கை ஏற்கப்படாது:',
  },
  branch: {
    en: 'There is a branch of ours where you live.',
    hi: 'आपके स्थान पर हमारी शाखा है।',
    ka: 'ನಿಮ್ಮ ಊರಿನಲ್ಲಿ ನಮ್ಮ ಶಾಖೆ ಇದೆ.',
    ta: 'உங்கள் ஊரில் எங்கள் கிளை உள்ளது.',
  },
  linked: {
    en: 'A FASTag or a standing instruction is linked to this account.',
    hi: 'इस खाते से फ़ास्टैग या कोई स्थायी निर्देश जुड़ा है।',
    ka: 'ಈ ಖಾತೆಗೆ ಫಾಸ್ಟ್ಯಾಗ್ ಅಥವಾ ಸ್ಥಾಯಿ ಸೂಚನೆ ಜೋಡಣೆಯಾಗಿದೆ.',
    ta: 'இந்தக் கணக்குடன் ஃபாஸ்டேக் அல்லது நிலையான அறிவுறுத்தல் இணைந்துள்ளது.',
  },
  frozen: {
    en: 'The account is frozen.',
    hi: 'खाते पर रोक लगी है।',
    ka: 'ಖಾತೆಯನ್ನು ಸ್ಥಗಿತಗೊಳಿಸಲಾಗಿದೆ.',
    ta: 'கணக்கு முடக்கப்பட்டுள்ளது.',
  },
  visit: {
    en: 'In these cases please visit a branch.',
    hi: 'इन स्थितियों में कृपया शाखा में आएँ।',
    ka: 'ಈ ಸಂದರ್ಭಗಳಲ್ಲಿ ದಯವಿಟ್ಟು ಶಾಖೆಗೆ ಭೇಟಿ ನೀಡಿ.',
    ta: 'இந்த நிலைகளில் கிளைக்கு நேரில் வரவும்.',
  },
}

/** Where the balance goes. Its script: `PayoutForm`. */
export const PayoutFields = (): Piece => (
  <>
    <RadioGroup
      id="transferBalanceOptions"
      label={texts.payout}
      options={[
        { value: 'casaAcc', text: own.sameBank },
        { value: 'neftRtgs', text: own.otherBank },
        { value: 'dd', text: texts.draft },
      ]}
      data-on-change={on((app) => app.onClickTransferBalanceOptions())}
    />
    <div id="casaAcc_sec_row_div" class="payout-way dispnone">
      <TextField
        id="casaAccNo"
        label={payeeTexts.account}
        inputmode="numeric"
        maxlength={20}
        autocomplete="off"
        data-on-input={on((app, self) => app.isNumericValues(self))}
        data-on-change={on((app) => app.casaAccountValidation())}
      />
    </div>
    <div id="neftRtgs_sec_row_div" class="payout-way dispnone">
      <TextField
        id="benefAccNo"
        label={own.payeeAccount}
        missing={payeeTexts.accountMissing}
        maxlength={20}
        autocomplete="off"
        data-on-input={on((app, self) => app.numericClose(self))}
      />
      <TextField
        id="benefName"
        label={own.payeeName}
        hint={payeeTexts.nameHint}
        missing={payeeTexts.nameMissing}
        maxlength={35}
        autocomplete="off"
        data-on-input={on((app, self) => app.validname(self))}
      />
      <IfscEntry left={on((app, self) => app.checkIFSC(self))} />
    </div>
    <Notice id="dd_sec_row_div" hidden>
      {own.couriered}
    </Notice>
  </>
)

const decline = on((app) => app.declineConditions())

/** Read after every choice of an account. Who does not go on has chosen none. */
export const Conditions = (): Piece => (
  <Panel name={acceptance} title={own.notIf} close={decline}>
    <ul class="closure-conditions">
      {[own.branch, ...(isPhone() ? [own.frozen, own.linked] : [own.linked, own.frozen])].map((condition) => (
        <li>{condition}</li>
      ))}
    </ul>
    <p>{own.visit}</p>
    <ButtonBar>
      <Button label={words.goOn} data-on-click={on((app) => app.acceptanceAction())} />
      <Button label={words.back} look="secondary" data-on-click={decline} />
    </ButtonBar>
  </Panel>
)
