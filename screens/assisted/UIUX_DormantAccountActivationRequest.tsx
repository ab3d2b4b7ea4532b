import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { DormantOps } from '../../scripts/app/assisted/UIUX_DormantAccountActivationRequest'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { AccountField } from '../shared/requests/parts'
import { accountRows, withAccounts } from './data'
import { AssistedPage, Proof, Reason } from './parts'

const on = calls<DormantOps>()

const own = {
  reason: { en: 'Reason for activation', hi: 'सक्रिय करने का कारण', ka: 'ಸಕ್ರಿಯಗೊಳಿಸಲು ಕಾರಣ', ta: 'செயல்படுத்தும் காரணம்' },
  about: {
    en: 'An account that has not been used for a long time is made dormant to protect it. The money in it stays yours.',
    hi: 'लंबे समय तक इस्तेमाल न हुआ खाता सुरक्षा के लिए निष्क्रिय कर दिया जाता है। उसमें रखा पैसा आपका ही रहता है।',
    ka: 'ದೀರ್ಘಕಾಲ ಬಳಸದ ಖಾತೆಯನ್ನು ಸುರಕ್ಷತೆಗಾಗಿ ನಿಷ್ಕ್ರಿಯಗೊಳಿಸಲಾಗುತ್ತದೆ. ಅದರಲ್ಲಿನ ಹಣ ನಿಮ್ಮದೇ.',
    ta: 'நீண்ட காலம் பயன்படுத்தாத கணக்கு, பாதுகாப்புக்காகச் செயலற்றதாகும். அதிலுள்ள பணம் உங்களுடையதே.',
  },
}

export default page({
  screen: 'UIUX_DormantAccountActivationRequest',
  title: serviceNames.reactivate,
  layouts: ['IB', 'MB'],
  definition: screenData(withAccounts),

  view: () => (
    <AssistedPage
      title={serviceNames.reactivate}
      places={places.dormant}
      terms={{
        open: on((app) => app.termspopDormant()),
        agree: on((app) => app.termsOKDormant()),
        decline: on((app) => app.termsCancelDormant()),
      }}
      proceed={on((app) => app.submitconfirmation())}
      leave={on((app) => app.DromantAccActivationCancel())}
      about={[own.about]}
      facts={{ account: words.account, reason: own.reason }}
      callsOnPhone
    >
      <AccountField id="AccountNo" {...accountRows} />
      <Proof />
      <Reason label={own.reason} typed={on((app, self) => app.validReason(self))} />
    </AssistedPage>
  ),
})
