import { calls, page } from '#page'
import type { PanOps } from '../../scripts/app/requests/UIUX_UpdatePAN'
import { Summary, TextField } from '../fragments'
import { words } from '../fragments/words'
import { RequestPage } from '../shared/requests/parts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<PanOps>()

const texts = {
  pan: { en: 'PAN', hi: 'PAN', ka: 'PAN', ta: 'PAN' },
  hint: {
    en: '10 letters and digits, as on your PAN card.',
    hi: '10 अक्षर और अंक, जैसे आपके PAN कार्ड पर हैं।',
    ka: 'ನಿಮ್ಮ PAN ಕಾರ್ಡ್‌ನಲ್ಲಿರುವಂತೆ 10 ಅಕ್ಷರಗಳು ಮತ್ತು ಅಂಕಿಗಳು.',
    ta: 'உங்கள் PAN கார்டில் உள்ளபடி 10 எழுத்துகளும் இலக்கங்களும்.',
  },
  about: {
    en: 'Here you can add your PAN if we do not have it yet. To correct it, please ask your branch.',
    hi: 'अगर हमारे पास आपका PAN नहीं है, तो आप उसे यहाँ दे सकते हैं। दर्ज PAN सुधारने के लिए कृपया अपनी शाखा से संपर्क करें।',
    ka: 'ನಮ್ಮಲ್ಲಿ ನಿಮ್ಮ PAN ಇಲ್ಲದಿದ್ದರೆ ಇಲ್ಲಿ ನೀಡಬಹುದು. ದಾಖಲಾದ PAN ತಿದ್ದಲು ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
    ta: 'உங்கள் PAN எங்களிடம் இல்லையெனில் இங்கே சேர்க்கலாம். அதைத் திருத்த உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
  },
  done: {
    en: 'The bank checks the PAN and then adds it to your details.',
    hi: 'बैंक PAN जाँचकर उसे आपके विवरण में जोड़ देगा।',
    ka: 'ಬ್ಯಾಂಕ್ PAN ಪರಿಶೀಲಿಸಿ ನಿಮ್ಮ ವಿವರಗಳಿಗೆ ಸೇರಿಸುತ್ತದೆ.',
    ta: 'வங்கி PAN-ஐச் சரிபார்த்து உங்கள் விவரங்களில் சேர்க்கும்.',
  },
}

export default page({
  screen: 'UIUX_UpdatePAN',
  title: serviceNames.updatePan,
  layouts: ['IB', 'MB'],

  view: () => (
    <RequestPage
      title={serviceNames.updatePan}
      terms={{
        open: on((app) => app.termspopPAN()),
        agree: on((app) => app.termsOKPAN()),
        decline: on((app) => app.termsCancelPAN()),
      }}
      proceed={on((app) => app.proceedPan())}
      leave={on((app) => app.closeUpdatePan())}
      about={[texts.about]}
      facts={{ customer: words.customerId, pan: texts.pan }}
      factIds={{ customer: 'daboarducic', pan: 'daboardpanno' }}
      done={{ note: texts.done }}
    >
      <Summary facts={[{ name: words.customerId, value: <span id="UCIC" class="figures" /> }]} />
      <TextField
        id="panno"
        label={texts.pan}
        hint={texts.hint}
        data-reads="code"
        autocomplete="off"
        autocapitalize="characters"
        spellcheck="false"
        data-on-input={on((app, self) => app.numericpan(self))}
      />
    </RequestPage>
  ),
})
