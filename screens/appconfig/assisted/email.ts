/*
 * Supplies the four-language wording for a request to change an e-mail address. One `termsFiles`
 * call makes the whole of `datafiles`, from the terms written here and the shared `texts.byCall`.
 * The remaining texts follow the request: a pointer to the self-service way, complaints about the
 * address entered, the notice that an OTP was sent, the complaint about a wrong OTP, and the
 * question before the request is made. These are texts only, so the order in which they appear to
 * the customer is decided by the code that shows them.
 */
import { feature } from '#page'
import { texts } from '../../assisted/texts'
import { termsFiles } from '../../shared/requests/terms'

/**
 * `datafiles` is the result of a single call, not a spread, so a second set of terms would need
 * both results spread into a new object. POPMSG_New_emailID says that an OTP was sent and has type
 * 'I'; the wrong-OTP text is ERR_ValidEmail_TriggerOTP. For mobile numbers the similarly named
 * POPMSG_New_mobile is the wrong-OTP text, so don't copy usage from one to the other by name.
 * LIT_CONFIRM_MSG is a question but stands under `literals`, and so has no type letter.
 */
export default feature({
  datafiles: termsFiles(
    'AssUpdtEmailTC',
    {
      en: 'The new e-mail address is yours. Once it is recorded, statements and OTPs go to it.',
      hi: 'नया ई-मेल पता आपका है। दर्ज होने के बाद स्टेटमेंट और OTP उसी पर आएँगे।',
      ka: 'ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸ ನಿಮ್ಮದು. ದಾಖಲಾದ ನಂತರ ಸ್ಟೇಟ್‌ಮೆಂಟ್ ಮತ್ತು OTP ಅದಕ್ಕೆ ಬರುತ್ತವೆ.',
      ta: 'புதிய மின்னஞ்சல் முகவரி உங்களுடையது. பதிவான பிறகு கணக்கு அறிக்கைகளும் OTP-களும் அதற்கு வரும்.',
    },
    texts.byCall,
  ),
  literals: {
    LIT_CONFIRM_MSG: {
      en: 'Do you want to make this request?',
      hi: 'क्या आप यह अनुरोध करना चाहते हैं?',
      ka: 'ನೀವು ಈ ವಿನಂತಿಯನ್ನು ಮಾಡಲು ಬಯಸುತ್ತೀರಾ?',
      ta: 'இந்தக் கோரிக்கையை அனுப்ப விரும்புகிறீர்களா?',
    },
  },
  messages: {
    LIT_Assisted_Diy_msg: {
      type: 'I',
      en: 'To change the e-mail address by yourself with your debit card, choose it among the self-service requests.',
      hi: 'डेबिट कार्ड से स्वयं ई-मेल पता बदलने के लिए स्वयं-सेवा अनुरोधों में यह विकल्प चुनें।',
      ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಮೂಲಕ ನೀವೇ ಇ-ಮೇಲ್ ವಿಳಾಸ ಬದಲಿಸಲು ಸ್ವಯಂ ಸೇವಾ ವಿನಂತಿಗಳಲ್ಲಿ ಅದನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'டெபிட் கார்டு மூலம் நீங்களே மின்னஞ்சல் முகவரியை மாற்ற, சுயசேவைக் கோரிக்கைகளில் அதைத் தேர்ந்தெடுக்கவும்.',
    },
    MSG_VALIDEMAIL: {
      type: 'E',
      en: 'Please enter an e-mail address such as name@example.in.',
      hi: 'कृपया name@example.in जैसा ई-मेल पता दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು name@example.in ರೀತಿಯ ಇ-ಮೇಲ್ ವಿಳಾಸ ನಮೂದಿಸಿ.',
      ta: 'name@example.in போன்ற மின்னஞ்சல் முகவரியை உள்ளிடவும்.',
    },
    ERR_EmailIDExist: {
      type: 'E',
      en: 'This is the address that we have already. Please enter the new one.',
      hi: 'यह पता हमारे पास पहले से दर्ज है। कृपया नया पता दर्ज करें।',
      ka: 'ಈ ವಿಳಾಸ ಈಗಾಗಲೇ ದಾಖಲಾಗಿದೆ. ದಯವಿಟ್ಟು ಹೊಸದನ್ನು ನಮೂದಿಸಿ.',
      ta: 'இந்த முகவரி ஏற்கெனவே பதிவாகியுள்ளது. புதியதை உள்ளிடவும்.',
    },
    POPMSG_New_emailID: {
      type: 'I',
      en: 'We have sent an OTP to your new e-mail address.',
      hi: 'हमने आपके नए ई-मेल पते पर OTP भेजा है।',
      ka: 'ನಿಮ್ಮ ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ OTP ಕಳುಹಿಸಿದ್ದೇವೆ.',
      ta: 'உங்கள் புதிய மின்னஞ்சல் முகவரிக்கு OTP அனுப்பியுள்ளோம்.',
    },
    ERR_ValidEmail_TriggerOTP: {
      type: 'E',
      en: 'That is not the OTP that we sent to your new e-mail address. Please try again.',
      hi: 'यह वह OTP नहीं है जो हमने आपके नए ई-मेल पते पर भेजा था। कृपया फिर से प्रयास करें।',
      ka: 'ಇದು ನಿಮ್ಮ ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ ಕಳುಹಿಸಿದ OTP ಅಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இது உங்கள் புதிய மின்னஞ்சல் முகவரிக்கு அனுப்பிய OTP அல்ல. மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
