/*
 * Holds the wording of the cardless cash page, each text in four languages. The page passes whole
 * entries on to its fields, summaries and receipts, and does not pick a language itself. The title
 * is taken from the menus, so a change there changes the page's heading too.
 */
import { texts as menus } from '../shared/menus/texts'

/**
 * An entry needs all four keys: `en`, `hi`, `ka`, under which the Kannada text stands, and `ta`.
 * Some entries do double duty: `amount`, `mode` and `otherMobile` label a field of the form and
 * also name a fact in the summaries, so new wording must suit both. `what` names the kind of
 * request and `request` its number. The ten in `requests` is wording only, as the page's list
 * definition sets no such count.
 */
export const texts = {
  title: menus.cardlessCash,
  amount: { en: 'Amount', hi: 'राशि', ka: 'ಮೊತ್ತ', ta: 'தொகை' },
  wholeRupees: { en: 'In whole rupees.', hi: 'पूरे रुपयों में।', ka: 'ಪೂರ್ಣ ರೂಪಾಯಿಗಳಲ್ಲಿ.', ta: 'முழு ரூபாயில்.' },
  mode: { en: 'Who will withdraw the cash', hi: 'नकद कौन निकालेगा', ka: 'ನಗದು ಪಡೆಯುವವರು', ta: 'பணம் எடுப்பவர்' },
  self: { en: 'Myself', hi: 'मैं स्वयं', ka: 'ನಾನೇ', ta: 'நானே' },
  others: { en: 'Another person', hi: 'कोई और', ka: 'ಬೇರೊಬ್ಬರು', ta: 'வேறொருவர்' },
  ownMobile: { en: 'Your mobile number', hi: 'आपका मोबाइल नंबर', ka: 'ನಿಮ್ಮ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ', ta: 'உங்கள் மொபைல் எண்' },
  otherMobile: { en: 'Their mobile number', hi: 'उनका मोबाइल नंबर', ka: 'ಅವರ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ', ta: 'அவரது மொபைல் எண்' },
  requests: {
    en: 'My last ten requests',
    hi: 'मेरे पिछले दस अनुरोध',
    ka: 'ನನ್ನ ಕೊನೆಯ ಹತ್ತು ವಿನಂತಿಗಳು',
    ta: 'என் கடைசி பத்து கோரிக்கைகள்',
  },
  toRequests: { en: 'My requests', hi: 'मेरे अनुरोध', ka: 'ನನ್ನ ವಿನಂತಿಗಳು', ta: 'கோரிக்கைகள்' },
  none: { en: 'No requests yet.', hi: 'अभी कोई अनुरोध नहीं।', ka: 'ಇನ್ನೂ ಯಾವುದೇ ವಿನಂತಿ ಇಲ್ಲ.', ta: 'இன்னும் கோரிக்கைகள் இல்லை.' },
  request: { en: 'Request number', hi: 'अनुरोध संख्या', ka: 'ವಿನಂತಿ ಸಂಖ್ಯೆ', ta: 'கோரிக்கை எண்' },
  what: { en: 'Request', hi: 'अनुरोध', ka: 'ವಿನಂತಿ', ta: 'கோரிக்கை' },
  order: { en: 'Request cash', hi: 'नकद का अनुरोध', ka: 'ನಗದಿಗೆ ವಿನಂತಿ', ta: 'பணம் எடுக்கும் கோரிக்கை' },
  cancel: { en: 'Cancel this request', hi: 'यह अनुरोध रद्द करें', ka: 'ಈ ವಿನಂತಿ ರದ್ದುಮಾಡಿ', ta: 'இந்தக் கோரிக்கையை ரத்துசெய்' },
  ordered: {
    en: 'Your cash request is accepted',
    hi: 'नकद का अनुरोध दर्ज हो गया',
    ka: 'ನಗದಿನ ವಿನಂತಿ ದಾಖಲಾಗಿದೆ',
    ta: 'பணம் எடுக்கும் கோரிக்கை பதிவானது',
  },
  cancelled: {
    en: 'The request is cancelled',
    hi: 'अनुरोध रद्द हो गया',
    ka: 'ವಿನಂತಿ ರದ್ದಾಗಿದೆ',
    ta: 'கோரிக்கை ரத்துசெய்யப்பட்டது',
  },
  unknown: {
    en: 'The bank may have carried it out. Look at your requests in a few minutes, before you try again.',
    hi: 'हो सकता है बैंक ने इसे पूरा कर दिया हो। फिर से प्रयास करने से पहले कुछ मिनट बाद अपने अनुरोध देखें।',
    ka: 'ಬ್ಯಾಂಕ್ ಇದನ್ನು ಪೂರ್ಣಗೊಳಿಸಿರಬಹುದು. ಕೆಲವು ನಿಮಿಷಗಳ ನಂತರ ನಿಮ್ಮ ವಿನಂತಿಗಳನ್ನು ನೋಡಿ. ಅದಕ್ಕೂ ಮೊದಲು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಬೇಡಿ.',
    ta: 'வங்கி இதை நிறைவேற்றியிருக்கலாம். மீண்டும் முயற்சிக்கும் முன் சில நிமிடங்கள் கழித்து உங்கள் கோரிக்கைகளைப் பார்க்கவும்.',
  },
}
