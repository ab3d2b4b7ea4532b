/*
 * Builds one feature object from a table of sign-in messages keyed by code and a few untyped
 * screen literals, with every text given in English, Hindi, Kannada and Tamil. Most messages are
 * written in place, while three constants and helpers above the table supply the entries that
 * reuse a shape or wording. Everything is evaluated once when the module loads, so these must be
 * declared before the exported call that reads them. The one entry of type C is worded as a
 * question with a consequence for answering no.
 */
import { feature } from '#page'

/**
 * Returns a fresh message whose text is the same marker in all four languages, so only the type
 * varies. For example, carrier('E') gives type 'E' with '<#>' under en, hi, ka and ta. The
 * parameter accepts 'E' or 'I' alone, so a question of type 'C' cannot be built this way.
 */
const carrier = (type: 'E' | 'I') => ({ type, en: '<#>', hi: '<#>', ka: '<#>', ta: '<#>' }) as const

/**
 * Used unchanged for MRV-MB-033 and as the base of MRV-DM-033, which spreads it first and then
 * replaces all four texts. Only the type 'E' therefore carries over: rewording this constant
 * changes MRV-MB-033 alone, while changing its type changes both. The spread has to stay first, or
 * these texts would overwrite the ones that also mention the password.
 */
const wrongMpin = {
  type: 'E', en: 'The MPIN is not correct. Please try again.', hi: 'MPIN सही नहीं है। कृपया फिर से प्रयास करें।',
  ka: 'MPIN ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.', ta: 'MPIN சரியாக இல்லை. மீண்டும் முயற்சிக்கவும்.',
} as const
/**
 * Sends the customer to the branch instead of inviting another attempt, unlike the texts of the
 * two 033 codes. The const assertion keeps the type as the literal 'E' rather than a plain string.
 */
const cannotChangePassword = {
  type: 'E', en: 'The password of this user ID cannot be changed here. Please ask your branch.', hi: 'इस यूज़र आईडी का पासवर्ड यहाँ नहीं बदला जा सकता। कृपया अपनी शाखा से पूछें।',
  ka: 'ಈ ಬಳಕೆದಾರ ಐಡಿಯ ಪಾಸ್‌ವರ್ಡ್ ಅನ್ನು ಇಲ್ಲಿ ಬದಲಾಯಿಸಲು ಸಾಧ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಕೇಳಿ.', ta: 'இந்தப் பயனர் ஐடியின் கடவுச்சொல்லை இங்கே மாற்ற முடியாது. உங்கள் கிளையைக் கேட்கவும்.',
} as const

/** What customers are told before and while they sign in. */
export default feature({
  messages: {
    BA_LPL_USER_PASS: {
      type: 'E', en: 'Please enter your user ID and password.', hi: 'कृपया अपनी यूज़र आईडी और पासवर्ड दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಬಳಕೆದಾರ ಐಡಿ ಮತ್ತು ಪಾಸ್‌ವರ್ಡ್ ನಮೂದಿಸಿ.', ta: 'உங்கள் பயனர் ஐடியையும் கடவுச்சொல்லையும் உள்ளிடவும்.',
    },
    BA_LPL_USERID_INPUT_FAILED: {
      type: 'E', en: 'Please enter your user ID.', hi: 'कृपया अपनी यूज़र आईडी दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಬಳಕೆದಾರ ಐಡಿ ನಮೂದಿಸಿ.', ta: 'உங்கள் பயனர் ஐடியை உள்ளிடவும்.',
    },
    BA_LPL_PASSWORD_INPUT_FAIL: {
      type: 'E', en: 'Please enter your password.', hi: 'कृपया अपना पासवर्ड दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್ ನಮೂದಿಸಿ.', ta: 'உங்கள் கடவுச்சொல்லை உள்ளிடவும்.',
    },
    POPMSG_ID_22: {
      type: 'E', en: 'A password has 8 to 32 characters. Please check yours.', hi: 'पासवर्ड में 8 से 32 अक्षर होते हैं। कृपया अपना पासवर्ड जाँचें।',
      ka: 'ಪಾಸ್‌ವರ್ಡ್‌ನಲ್ಲಿ 8 ರಿಂದ 32 ಅಕ್ಷರಗಳಿರುತ್ತವೆ. ದಯವಿಟ್ಟು ನಿಮ್ಮದನ್ನು ಪರಿಶೀಲಿಸಿ.', ta: 'கடவுச்சொல்லில் 8 முதல் 32 எழுத்துகள் இருக்கும். உங்களுடையதைச் சரிபார்க்கவும்.',
    },
    POPMSG_ID_23: {
      type: 'E', en: 'Please enter the characters that the picture shows.', hi: 'कृपया चित्र में दिख रहे अक्षर दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಚಿತ್ರದಲ್ಲಿರುವ ಅಕ್ಷರಗಳನ್ನು ನಮೂದಿಸಿ.', ta: 'படத்தில் உள்ள எழுத்துகளை உள்ளிடவும்.',
    },
    POPMSG_ID_24: {
      type: 'E', en: 'The characters do not match the picture. Here comes a new one.', hi: 'अक्षर चित्र से मेल नहीं खाते। एक नया चित्र आ रहा है।',
      ka: 'ಅಕ್ಷರಗಳು ಚಿತ್ರಕ್ಕೆ ಹೊಂದಿಕೆಯಾಗುತ್ತಿಲ್ಲ. ಹೊಸ ಚಿತ್ರ ಬರುತ್ತಿದೆ.', ta: 'எழுத்துகள் படத்துடன் பொருந்தவில்லை. புதிய படம் வருகிறது.',
    },
    BA_LOGIN_ENTER_MPIN: {
      type: 'E', en: 'Please enter your MPIN.', hi: 'कृपया अपना MPIN दर्ज करें।', ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ನಮೂದಿಸಿ.', ta: 'உங்கள் MPIN-ஐ உள்ளிடவும்.',
    },
    ERR_APPVERMISMATCH: {
      type: 'E', en: 'This version of the app can no longer be used. Please install the new one from the store.', hi: 'ऐप का यह संस्करण अब काम नहीं करता। कृपया स्टोर से नया संस्करण इंस्टॉल करें।',
      ka: 'ಆ್ಯಪ್‌ನ ಈ ಆವೃತ್ತಿಯನ್ನು ಇನ್ನು ಬಳಸಲಾಗದು. ದಯವಿಟ್ಟು ಸ್ಟೋರ್‌ನಿಂದ ಹೊಸ ಆವೃತ್ತಿಯನ್ನು ಸ್ಥಾಪಿಸಿ.', ta: 'செயலியின் இந்தப் பதிப்பை இனி பயன்படுத்த முடியாது. ஸ்டோரிலிருந்து புதிய பதிப்பை நிறுவவும்.',
    },
    LOGIN_TYPE_UNKNOWN: {
      type: 'C', en: 'We could not find out which accounts you have. Shall we try again? If not, you will be signed out.',
      hi: 'हम यह पता नहीं लगा सके कि आपके कौन-से खाते हैं। क्या हम फिर से प्रयास करें? नहीं तो आपको साइन आउट कर दिया जाएगा।',
      ka: 'ನಿಮ್ಮಲ್ಲಿ ಯಾವ ಖಾತೆಗಳಿವೆ ಎಂದು ತಿಳಿಯಲಾಗಲಿಲ್ಲ. ಮತ್ತೆ ಪ್ರಯತ್ನಿಸೋಣವೇ? ಇಲ್ಲದಿದ್ದರೆ ನಿಮ್ಮನ್ನು ಸೈನ್ ಔಟ್ ಮಾಡಲಾಗುತ್ತದೆ.',
      ta: 'உங்களிடம் எந்தக் கணக்குகள் உள்ளன என்பதை அறிய முடியவில்லை. மீண்டும் முயற்சிக்கலாமா? இல்லையெனில் நீங்கள் வெளியேற்றப்படுவீர்கள்.',
    },
    'FT_INTRA_ERR1-ERROR-GENERIC': carrier('E'),
    'MRV-DM-033': { ...wrongMpin, en: 'The password or MPIN is not correct. Please try again.', hi: 'पासवर्ड या MPIN सही नहीं है। कृपया फिर से प्रयास करें।', ka: 'ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.', ta: 'கடவுச்சொல் அல்லது MPIN சரியாக இல்லை. மீண்டும் முயற்சிக்கவும்.' },
    'MRV-MB-033': wrongMpin,
    'MRV-DM-032': cannotChangePassword,
  },
  literals: {
    LIT_SWITCHTO_FUNLOGIN: { en: 'Let the keys float', hi: 'तैरते बटन', ka: 'ತೇಲುವ ಕೀಲಿಗಳು', ta: 'மிதக்கும் விசைகள்' },
    LIT_Qx_NOFUNLOGIN: { en: 'Keep the keys in place', hi: 'स्थिर बटन', ka: 'ಸ್ಥಿರ ಕೀಲಿಗಳು', ta: 'நிலையான விசைகள்' },
  },
})
