import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { MobileOps } from '../../scripts/app/assisted/UIUX_AssistedUpdateMobileNUm'
import { MobileField } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { proofData } from './data'
import { AssistedPage, OnRecord, Proof } from './parts'

const on = calls<MobileOps>()

const own = {
  registered: { en: 'Number on record', hi: 'दर्ज नंबर', ka: 'ದಾಖಲಾದ ಸಂಖ್ಯೆ', ta: 'பதிவான எண்' },
  number: { en: 'New mobile number', hi: 'नया मोबाइल नंबर', ka: 'ಹೊಸ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ', ta: 'புதிய மொபைல் எண்' },
  about: {
    en: 'We send an OTP to the new number, so keep that phone with you.',
    hi: 'हम नए नंबर पर OTP भेजेंगे, इसलिए वह फ़ोन अपने पास रखें।',
    ka: 'ಹೊಸ ಸಂಖ್ಯೆಗೆ OTP ಕಳುಹಿಸುತ್ತೇವೆ, ಆದ್ದರಿಂದ ಆ ಫೋನ್ ನಿಮ್ಮ ಬಳಿ ಇರಲಿ.',
    ta: 'புதிய எண்ணுக்கு OTP அனுப்புவோம்; அந்தக் கைபேசியை உங்களுடன் வைத்திருங்கள்.',
  },
}

export default page({
  screen: 'UIUX_AssistedUpdateMobileNUm',
  title: serviceNames.changeMobile,
  layouts: ['IB', 'MB'],
  definition: screenData(proofData),

  view: () => (
    <AssistedPage
      title={serviceNames.changeMobile}
      places={places.mobile}
      terms={{
        open: on((app) => app.termspopMobile()),
        agree: on((app) => app.termsOKMobile()),
        decline: on((app) => app.termsCancelMobile()),
      }}
      proceed={on((app) => app.submitconfirmation())}
      leave={on((app) => app.exit())}
      about={[own.about]}
      facts={{ mobile: own.number }}
      callsOnPhone
    >
      <OnRecord facts={{ gucic: words.customerId, gmobile: own.registered }} />
      <MobileField id="new_mobileNo" label={own.number} data-on-change={on((app) => app.validateMobile())} />
      <Proof />
    </AssistedPage>
  ),
})
