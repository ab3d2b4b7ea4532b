import { calls, page, screenData } from '#page'
import { notBlockedStep } from '../../scripts/app/requests/places'
import type { BlockOps } from '../../scripts/app/requests/UIUX_BlockAccount'
import { Receipt, Step, Summary } from '../fragments'
import { words } from '../fragments/words'
import { fact } from '../shared/controls'
import { accountData } from '../shared/requests/data'
import { AccountField, DoneBar, RequestPage } from '../shared/requests/parts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<BlockOps>()

const texts = {
  request: { en: 'Request', hi: 'अनुरोध', ka: 'ವಿನಂತಿ', ta: 'கோரிக்கை' },
  stops: {
    en: 'From the moment you confirm, no money can leave the account. Money can still come in.',
    hi: 'आपकी पुष्टि के साथ ही खाते से पैसा निकलना बंद हो जाएगा। पैसा फिर भी आ सकेगा।',
    ka: 'ನೀವು ದೃಢೀಕರಿಸಿದ ಕ್ಷಣದಿಂದ ಖಾತೆಯಿಂದ ಹಣ ಹೋಗುವುದಿಲ್ಲ. ಹಣ ಬರುವುದು ಮುಂದುವರಿಯುತ್ತದೆ.',
    ta: 'நீங்கள் உறுதிசெய்த கணம் முதல் கணக்கிலிருந்து பணம் செல்லாது. பணம் வருவது தொடரும்.',
  },
  lifting: {
    en: 'To unblock the account later, you send a request, which the bank checks first.',
    hi: 'बाद में खाता अनब्लॉक करने के लिए आपको अनुरोध करना होगा, जिसे बैंक पहले जाँचता है।',
    ka: 'ನಂತರ ಖಾತೆ ಅನ್‌ಬ್ಲಾಕ್ ಮಾಡಲು ನೀವು ವಿನಂತಿ ಸಲ್ಲಿಸಬೇಕು; ಬ್ಯಾಂಕ್ ಅದನ್ನು ಮೊದಲು ಪರಿಶೀಲಿಸುತ್ತದೆ.',
    ta: 'முடக்கத்தை நீக்க நீங்கள் கோரிக்கை அளிக்க வேண்டும்; வங்கி அதை முதலில் பரிசீலிக்கும்.',
  },
  block: { en: 'Block the account', hi: 'खाता ब्लॉक करें', ka: 'ಖಾತೆ ಬ್ಲಾಕ್ ಮಾಡಿ', ta: 'கணக்கை முடக்கு' },
  blocked: {
    en: 'The account is blocked',
    hi: 'खाता ब्लॉक हो गया है',
    ka: 'ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿದೆ',
    ta: 'கணக்கு முடக்கப்பட்டது',
  },
  seeState: {
    en: 'See whether it is blocked',
    hi: 'देखें कि खाता ब्लॉक हुआ या नहीं',
    ka: 'ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿದೆಯೇ ನೋಡಿ',
    ta: 'கணக்கு முடங்கியதா எனப் பார்க்க',
  },
  unknownNote: {
    en: 'Please look whether the account is blocked. If it is not, you can block it there at once.',
    hi: 'कृपया देखें कि खाता ब्लॉक हुआ है या नहीं। अगर नहीं, तो आप वहीं उसे तुरंत ब्लॉक कर सकते हैं।',
    ka: 'ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿದೆಯೇ ಎಂದು ದಯವಿಟ್ಟು ನೋಡಿ. ಇಲ್ಲದಿದ್ದರೆ ಅಲ್ಲಿಯೇ ತಕ್ಷಣ ಬ್ಲಾಕ್ ಮಾಡಬಹುದು.',
    ta: 'கணக்கு முடக்கப்பட்டதா எனப் பார்க்கவும். இல்லையெனில் அங்கேயே உடனடியாக முடக்கலாம்.',
  },
  failed: {
    en: 'We could not block the account',
    hi: 'हम खाता ब्लॉक नहीं कर सके',
    ka: 'ಖಾತೆಯನ್ನು ಬ್ಲಾಕ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ',
    ta: 'கணக்கை முடக்க முடியவில்லை',
  },
  failedNote: {
    en: 'If you think your money is at risk, call your branch at once.',
    hi: 'अगर आपको अपने पैसे को लेकर खतरा लगे, तो तुरंत अपनी शाखा को फ़ोन करें।',
    ka: 'ನಿಮ್ಮ ಹಣಕ್ಕೆ ಅಪಾಯವಿದೆ ಎನಿಸಿದರೆ ತಕ್ಷಣ ನಿಮ್ಮ ಶಾಖೆಗೆ ಕರೆ ಮಾಡಿ.',
    ta: 'உங்கள் பணத்துக்கு ஆபத்து எனத் தோன்றினால் உடனே உங்கள் கிளையை அழைக்கவும்.',
  },
}

export default page({
  screen: 'UIUX_BlockAccount',
  title: serviceNames.blockAccount,
  layouts: ['IB', 'MB'],
  definition: screenData(accountData),
  view: () => (
    <RequestPage
      title={serviceNames.blockAccount}
      terms={{
        open: on((app) => app.termspopBlock()),
        agree: on((app) => app.termsOKBlock()),
        decline: on((app) => app.termsCancelBlock()),
      }}
      proceed={on((app) => app.submitBlockAccount())}
      leave={on((app) => app.closeUnblockAccount())}
      about={[texts.stops, texts.lifting]}
      facts={{ account: words.account }}
      last={{ label: texts.block, look: 'danger' }}
      done={{ title: texts.blocked, note: texts.lifting }}
      unknownNote={texts.unknownNote}
      seen={texts.seeState}
      steps={
        <Step id={notBlockedStep} hidden>
          <Receipt
            outcome="refusal"
            title={texts.failed}
            note={texts.failedNote}
            facts={[{ name: words.account, value: fact('account') }]}
          />
          <DoneBar leave={on((app) => app.closeUnblockAccount())} />
        </Step>
      }
    >
      <Summary facts={[{ name: texts.request, value: <span id="Choice">{texts.block}</span> }]} />
      <AccountField id="AccountNo" />
    </RequestPage>
  ),
})
