import { carrier, feature } from '#page'

/** What can be wrong in a form for a card's PIN. */
export default feature({
  messages: {
    POPMSG_ID_243: {
      type: 'E',
      en: 'The two new PINs differ. Enter them again.',
      hi: 'नया PIN दोनों बार एक जैसा नहीं है। इसे फिर से दर्ज करें।',
      ka: 'ಎರಡು ಹೊಸ PIN ಗಳು ಬೇರೆಯಾಗಿವೆ. ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'இருமுறை உள்ளிட்ட புதிய PIN ஒன்றாக இல்லை. மீண்டும் உள்ளிடவும்.',
    },
    POPMSG_ID_202: {
      type: 'E',
      en: 'The new PIN must differ from the current one.',
      hi: 'नया PIN मौजूदा PIN से अलग होना चाहिए।',
      ka: 'ಹೊಸ PIN ಈಗಿನ PIN ಗಿಂತ ಬೇರೆಯಾಗಿರಬೇಕು.',
      ta: 'புதிய PIN தற்போதைய PIN-இலிருந்து வேறுபட வேண்டும்.',
    },
    DCCP_ERR_CHNGPINFAIL: carrier('E'),
    POPMSG_ID_369: {
      type: 'E',
      en: 'The bank reported a failure while changing your PIN. If your current PIN no longer works, try the new one.',
      hi: 'PIN बदलते समय बैंक ने गड़बड़ी बताई। मौजूदा PIN न चले तो नया PIN आज़माएँ।',
      ka: 'PIN ಬದಲಾಯಿಸುವಾಗ ಬ್ಯಾಂಕ್ ದೋಷ ತಿಳಿಸಿದೆ. ಈಗಿನ PIN ನಡೆಯದಿದ್ದರೆ ಹೊಸದನ್ನು ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'PIN-ஐ மாற்றும்போது வங்கி பிழையைத் தெரிவித்தது. தற்போதைய PIN ஏற்கப்படாவிட்டால் புதியதை முயற்சிக்கவும்.',
    },
    POPMSG_ID_255: {
      type: 'E',
      en: 'Please enter a month from 01 to 12.',
      hi: 'कृपया 01 से 12 के बीच का माह दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು 01ರಿಂದ 12ರೊಳಗಿನ ತಿಂಗಳನ್ನು ನಮೂದಿಸಿ.',
      ta: '01 முதல் 12 வரையிலான மாதத்தை உள்ளிடவும்.',
    },
  },
})
