import { carrier, feature } from '#page'

/** What can be wrong in a form for a card's PIN. */
export default feature({
  messages: {
    POPMSG_ID_243: {
      type: 'E',
      en: 'The two entries of the new PIN differ.',
      hi: 'नए PIN की दोनों प्रविष्टियाँ अलग हैं।',
      ka: 'ಹೊಸ PIN ನ ಎರಡು ನಮೂದುಗಳು ಬೇರೆಯಾಗಿವೆ.',
      ta: 'புதிய PIN-இன் இரண்டு பதிவுகளும் வேறுபடுகின்றன.',
    },
    POPMSG_ID_202: {
      type: 'E',
      en: 'The new PIN must differ from the present one.',
      hi: 'नया PIN मौजूदा PIN से अलग होना चाहिए।',
      ka: 'ಹೊಸ PIN ಈಗಿನ PIN ಗಿಂತ ಬೇರೆಯಾಗಿರಬೇಕು.',
      ta: 'புதிய PIN தற்போதைய PIN-இலிருந்து வேறுபட வேண்டும்.',
    },
    DCCP_ERR_CHNGPINFAIL: carrier('E'),
    POPMSG_ID_369: {
      type: 'E',
      en: 'The bank could not change your PIN. Please try again later.',
      hi: 'बैंक आपका PIN नहीं बदल सका। कृपया बाद में फिर प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕ್ ನಿಮ್ಮ PIN ಬದಲಾಯಿಸಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் உங்கள் PIN-ஐ மாற்ற முடியவில்லை. பின்னர் மீண்டும் முயலவும்.',
    },
    POPMSG_ID_255: {
      type: 'E',
      en: 'Please enter a month from 01 to 12.',
      hi: 'कृपया 01 से 12 के बीच का माह दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು 01 ರಿಂದ 12 ರೊಳಗಿನ ತಿಂಗಳನ್ನು ನಮೂದಿಸಿ.',
      ta: '01 முதல் 12 வரையிலான மாதத்தை உள்ளிடவும்.',
    },
  },
})
