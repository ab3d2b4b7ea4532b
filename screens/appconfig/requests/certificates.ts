/*
 * Supplies the terms for a certificate on a customer's fixed deposits and the message for a
 * request the bank could not complete, each in four languages.
 */
import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

/**
 * With a single set of terms, the result of termsFiles is the whole datafiles value. A second set
 * has to be spread together with it into one object, as an object can hold only one datafiles
 * property.
 */
export default feature({
  datafiles: termsFiles('InterestCertificateTC', {
    en: 'The certificate covers the fixed deposits under your customer ID. It is sent to your e-mail address on record only.',
    hi: 'प्रमाणपत्र में आपकी ग्राहक आईडी की सावधि जमा शामिल हैं। यह केवल आपके दर्ज ई-मेल पते पर भेजा जाता है।',
    ka: 'ಪ್ರಮಾಣಪತ್ರವು ನಿಮ್ಮ ಗ್ರಾಹಕ ಐಡಿಯ ನಿಶ್ಚಿತ ಠೇವಣಿಗಳನ್ನು ಒಳಗೊಂಡಿದೆ. ಇದನ್ನು ದಾಖಲಾದ ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ ಮಾತ್ರ ಕಳುಹಿಸಲಾಗುತ್ತದೆ.',
    ta: 'சான்றிதழில் உங்கள் வாடிக்கையாளர் ஐடியின் நிலையான வைப்புகள் அடங்கும். இது பதிவான மின்னஞ்சல் முகவரிக்கு மட்டுமே அனுப்பப்படும்.',
  }),
  messages: {
    ERR_InitiateAnotherReq: {
      type: 'E',
      en: 'The bank could not complete this request. Please make it again later.',
      hi: 'बैंक यह अनुरोध पूरा नहीं कर सका। कृपया बाद में फिर से अनुरोध करें।',
      ka: 'ಬ್ಯಾಂಕ್‌ಗೆ ಈ ವಿನಂತಿಯನ್ನು ಪೂರ್ಣಗೊಳಿಸಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ವಿನಂತಿಸಿ.',
      ta: 'வங்கியால் இந்தக் கோரிக்கையை முடிக்க முடியவில்லை. பிறகு மீண்டும் கோரவும்.',
    },
  },
})
