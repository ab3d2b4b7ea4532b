import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { SignatureOps } from '../../scripts/app/assisted/UIUX_Assisted_SignatureChangeRequest'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { AccountField } from '../shared/requests/parts'
import { accountRows, withAccounts } from './data'
import { AssistedPage, Proof } from './parts'

const on = calls<SignatureOps>()

const own = {
  about: {
    en: 'You sign while the officer watches. Until the new signature is recorded, use the old one for cheques and at the branch.',
    hi: 'अधिकारी आपको नए हस्ताक्षर करते हुए देखेंगे। उनके दर्ज होने तक चेक पर और शाखा में पुराने हस्ताक्षर ही मान्य रहेंगे।',
    ka: 'ನೀವು ಹೊಸ ಸಹಿ ಮಾಡುವುದನ್ನು ಅಧಿಕಾರಿ ನೋಡುತ್ತಾರೆ. ಅದು ದಾಖಲಾಗುವವರೆಗೆ ಚೆಕ್‌ಗಳಿಗೆ ಮತ್ತು ಶಾಖೆಯಲ್ಲಿ ಹಳೆಯ ಸಹಿಯೇ ಮಾನ್ಯ.',
    ta: 'நீங்கள் புதிய கையொப்பம் இடுவதை அலுவலர் பார்ப்பார். அது பதிவாகும் வரை காசோலைகளுக்கும் கிளையிலும் பழைய கையொப்பமே செல்லும்.',
  },
}

export default page({
  screen: 'UIUX_Assisted_SignatureChangeRequest',
  title: serviceNames.changeSignature,
  layouts: ['IB', 'MB'],
  definition: screenData(withAccounts),

  view: () => (
    <AssistedPage
      title={serviceNames.changeSignature}
      places={places.unsigned}
      terms={{
        open: on((app) => app.termspopSigReq()),
        agree: on((app) => app.termsOKSigReq()),
        decline: on((app) => app.termsCancelSigReq()),
      }}
      proceed={on((app) => app.uploadDocument())}
      leave={on((app) => app.exit())}
      about={[own.about]}
      facts={{ account: words.account }}
      last={false}
      callKind="ODSignODClose"
    >
      <AccountField id="BCC_AccountNo" {...accountRows} />
      <Proof />
    </AssistedPage>
  ),
})
