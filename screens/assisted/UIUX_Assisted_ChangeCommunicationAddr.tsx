import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { AddressOps } from '../../scripts/app/assisted/UIUX_Assisted_ChangeCommunicationAddr'
import { words } from '../fragments/words'
import { AddressFields, newAddress } from '../shared/details/address'
import { serviceNames } from '../shared/menus/service-names'
import { proofData } from './data'
import { AssistedPage, OnRecord, proofStep } from './parts'
import { ProofRoute } from '../shared/details/proof-route'
import { texts } from './texts'

const on = calls<AddressOps>()

const own = {
  about: {
    en: 'Letters, cards and cheque books go to this address. In the next step you attach proof of it.',
    hi: 'पत्र, कार्ड और चेक बुक इसी पते पर भेजे जाते हैं। अगले चरण में आप इसका प्रमाण संलग्न करेंगे।',
    ka: 'ಪತ್ರಗಳು, ಕಾರ್ಡ್‌ಗಳು ಮತ್ತು ಚೆಕ್ ಪುಸ್ತಕಗಳು ಈ ವಿಳಾಸಕ್ಕೆ ಬರುತ್ತವೆ. ಮುಂದಿನ ಹಂತದಲ್ಲಿ ಅದರ ಪುರಾವೆ ಲಗತ್ತಿಸುತ್ತೀರಿ.',
    ta: 'கடிதங்கள், கார்டுகள், காசோலைப் புத்தகங்கள் இந்த முகவரிக்கு வரும். அடுத்த படியில் அதற்கான சான்றை இணைப்பீர்கள்.',
  },
}

export default page({
  screen: 'UIUX_Assisted_ChangeCommunicationAddr',
  title: serviceNames.changeAddress,
  layouts: ['IB', 'MB'],
  definition: screenData(proofData),

  view: () => (
    <AssistedPage
      title={serviceNames.changeAddress}
      places={places.address}
      terms={{
        open: on((app) => app.termspopCC()),
        agree: on((app) => app.termsOKCC()),
        decline: on((app) => app.termsCancelCC()),
      }}
      proceed={on((app) => app.SubmitSRAddrCh())}
      leave={on((app) => app.closeChangeComm())}
      about={[own.about]}
      facts={{ address: newAddress }}
      extra={proofStep(
        texts.addressProof,
        words.goOn,
        on((app) => app.verifyOTP()),
      )}
    >
      <OnRecord facts={{ CCA_custno: words.customerId }} />
      <ProofRoute proof="aadhaar" byCall chosen={on((app) => app.chooseRoute())} />
      <AddressFields pincode="usrSelPincdcomm" />
    </AssistedPage>
  ),
})
