import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { EmailOps } from '../../scripts/app/assisted/UIUX_AssistedUpdateEmailID'
import { TextField } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { texts as common } from '../shared/requests/texts'
import { proofData } from './data'
import { AssistedPage, OnRecord, proofStep } from './parts'
import { ProofRoute } from '../shared/details/proof-route'
import { texts as mail } from '../shared/details/texts'
import { texts } from './texts'

const on = calls<EmailOps>()

const own = {
  registered: { en: 'E-mail on record', hi: 'दर्ज ई-मेल', ka: 'ದಾಖಲಾದ ಇ-ಮೇಲ್', ta: 'பதிவான மின்னஞ்சல்' },
  address: { en: 'New e-mail address', hi: 'नया ई-मेल पता', ka: 'ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸ', ta: 'புதிய மின்னஞ்சல் முகவரி' },
  about: {
    en: 'We send an OTP to the new address. Then you attach proof of identity.',
    hi: 'हम नए पते पर OTP भेजेंगे। उसके बाद आप पहचान का प्रमाण संलग्न करेंगे।',
    ka: 'ಹೊಸ ವಿಳಾಸಕ್ಕೆ OTP ಕಳುಹಿಸುತ್ತೇವೆ. ನಂತರ ನೀವು ಗುರುತಿನ ಪುರಾವೆ ಲಗತ್ತಿಸುತ್ತೀರಿ.',
    ta: 'புதிய முகவரிக்கு OTP அனுப்புவோம். அதன் பிறகு அடையாளச் சான்றை இணைப்பீர்கள்.',
  },
}

export default page({
  screen: 'UIUX_AssistedUpdateEmailID',
  title: serviceNames.changeMail,
  layouts: ['IB', 'MB'],
  definition: screenData(proofData),

  view: () => (
    <AssistedPage
      title={serviceNames.changeMail}
      places={places.email}
      terms={{
        open: on((app) => app.termspopEmail()),
        agree: on((app) => app.termsOKEmail()),
        decline: on((app) => app.termsCancelEmail()),
      }}
      proceed={on((app) => app.validateScreen())}
      leave={on((app) => app.closeUpdateEmail())}
      about={[own.about]}
      facts={{ address: own.address }}
      last={{ label: words.goOn }}
      otpHint={mail.codeInNewMailbox}
      extra={proofStep(
        texts.idProof,
        common.send,
        on((app) => app.uploadDocument()),
      )}
    >
      <OnRecord facts={{ gucic: words.customerId, gemail: own.registered }} />
      <ProofRoute proof="card" byCall chosen={on((app) => app.chooseRoute())} />
      <TextField id="nemail" type="email" label={own.address} maxlength={100} autocomplete="off" spellcheck="false" />
    </AssistedPage>
  ),
})
