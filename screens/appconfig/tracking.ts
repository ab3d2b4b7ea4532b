/*
 * Supplies the wording for request statuses and for the tracking of cheque books and debit cards,
 * in four languages, and hands it to `feature`. The longer tracking sentences are put together
 * once, when the module loads, from the `by` and `help` fragments. Names in bare braces, such as
 * {item} or {remarks}, are not template expressions: they stay in the finished text as markers to
 * be filled when the sentence is shown. `subjectNames` is spread first, so a key of the same name
 * written below it replaces the shared one.
 */
import { feature } from '#page'
import { subjectNames } from '../tracking/subject-names'

/**
 * The English sentence has no full stop, while the other three bring their own. The returned texts
 * therefore add a stop after `help.en`, and the delivered text goes on with ", if you had not
 * received the same." A stop added here would give "information.." in the first case and
 * "information., if" in the second. In Hindi, Kannada and Tamil the condition comes before the
 * advice, so that `help` can close the sentence.
 */
const help = {
  en: 'Please visit your nearest branch or contact our customer care for more information',
  hi: 'अधिक जानकारी के लिए कृपया अपनी नज़दीकी शाखा में जाएँ या हमारी ग्राहक सेवा से संपर्क करें।',
  ka: 'ಹೆಚ್ಚಿನ ಮಾಹಿತಿಗೆ ದಯವಿಟ್ಟು ಹತ್ತಿರದ ಶಾಖೆಗೆ ಭೇಟಿ ನೀಡಿ ಅಥವಾ ನಮ್ಮ ಗ್ರಾಹಕ ಸೇವೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
  ta: 'மேலும் விவரங்களுக்கு அருகிலுள்ள கிளைக்குச் செல்லவும் அல்லது வாடிக்கையாளர் சேவையைத் தொடர்புகொள்ளவும்.',
}
/**
 * How, under which number and when a parcel travelled, shared by the dispatched, re-dispatched and
 * delivered texts. For example, `LIT_TRACK_DISPATCHED.en` becomes "Your {item} has been dispatched
 * via {courierName} courier vide POD # {podNumber} on {lastUpdateOn}". English puts the date last
 * and the other languages put it first, so the marker names, not their positions, tell which value
 * goes where. Renaming a marker in one language alone would split the set, and renaming it in all
 * four changes three literals at once.
 */
const by = {
  en: 'via {courierName} courier vide POD # {podNumber} on {lastUpdateOn}',
  hi: '{lastUpdateOn} को {courierName} कूरियर से (POD # {podNumber})',
  ka: '{lastUpdateOn} ರಂದು {courierName} ಕೊರಿಯರ್ ಮೂಲಕ (POD # {podNumber})',
  ta: '{lastUpdateOn} அன்று {courierName} கூரியர் மூலம் (POD # {podNumber})',
}

/** What the status lists and the tracking say. */
export default feature({
  literals: {
    ...subjectNames,
    LIT_BA_ELE_ERROR_TRACK: {
      en: 'We could not track this request.',
      hi: 'हम इस अनुरोध को ट्रैक नहीं कर सके।',
      ka: 'ಈ ವಿನಂತಿಯನ್ನು ಟ್ರ್ಯಾಕ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ.',
      ta: 'இந்தக் கோரிக்கையின் நிலையை அறிய முடியவில்லை.',
    },
    LIT_CASE_OPEN: { en: 'Open', hi: 'खुला है', ka: 'ತೆರೆದಿದೆ', ta: 'பதிவானது' },
    LIT_CASE_PENDING: { en: 'Pending', hi: 'लंबित', ka: 'ಬಾಕಿ ಇದೆ', ta: 'நிலுவையில்' },
    LIT_CASE_IN_PROGRESS: { en: 'In-progress', hi: 'प्रक्रिया में', ka: 'ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ', ta: 'செயலாக்கத்தில்' },
    LIT_CASE_CLOSED: { en: 'Closed', hi: 'बंद', ka: 'ಮುಚ್ಚಲಾಗಿದೆ', ta: 'முடிந்தது' },
    LIT_TRACK_BOOK: { en: 'Cheque Book', hi: 'चेक बुक', ka: 'ಚೆಕ್ ಪುಸ್ತಕ', ta: 'காசோலைப் புத்தகம்' },
    LIT_TRACK_CARD: { en: 'Debit Card', hi: 'डेबिट कार्ड', ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್', ta: 'டெபிட் கார்டு' },
    LIT_TRACK_BOTH: { en: 'Both', hi: 'दोनों', ka: 'ಎರಡೂ', ta: 'இரண்டும்' },
    LIT_TRACK_CARD_AND_BOOK: {
      en: 'Debit Card/Cheque Book',
      hi: 'डेबिट कार्ड/चेक बुक',
      ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್/ಚೆಕ್ ಪುಸ್ತಕ',
      ta: 'டெபிட் கார்டு/காசோலைப் புத்தகம்',
    },
    LIT_TRACK_OTHER: {
      en: 'The bank says: {deliveryStatus}',
      hi: 'बैंक का कहना है: {deliveryStatus}',
      ka: 'ಬ್ಯಾಂಕ್ ಹೇಳುವುದು: {deliveryStatus}',
      ta: 'வங்கி கூறுவது: {deliveryStatus}',
    },
    LIT_TRACK_UNSAID: {
      en: 'The bank has not said yet where it is.',
      hi: 'बैंक ने अभी नहीं बताया है कि यह कहाँ है।',
      ka: 'ಇದು ಎಲ್ಲಿದೆ ಎಂದು ಬ್ಯಾಂಕ್ ಇನ್ನೂ ತಿಳಿಸಿಲ್ಲ.',
      ta: 'இது எங்கே உள்ளது என்று வங்கி இன்னும் தெரிவிக்கவில்லை.',
    },
    LIT_TRACK_IN_PROGRESS: {
      en: 'Your {item} request is in progress and will be dispatched in 2-3 working days.',
      hi: '{item} के लिए आपका अनुरोध प्रक्रिया में है। हम इसे 2-3 कार्य दिवसों में भेज देंगे।',
      ka: 'ನಿಮ್ಮ {item} ವಿನಂತಿ ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ. 2-3 ಕೆಲಸದ ದಿನಗಳಲ್ಲಿ ರವಾನಿಸಲಾಗುವುದು.',
      ta: 'உங்கள் {item} கோரிக்கை செயலாக்கத்தில் உள்ளது. 2-3 வேலை நாட்களில் அனுப்பப்படும்.',
    },
    LIT_TRACK_DISPATCHED: {
      en: `Your {item} has been dispatched ${by.en}`,
      hi: `{item} का पार्सल ${by.hi} भेजा गया।`,
      ka: `ನಿಮ್ಮ {item} ಅನ್ನು ${by.ka} ರವಾನಿಸಲಾಗಿದೆ.`,
      ta: `உங்கள் {item} ${by.ta} அனுப்பப்பட்டது.`,
    },
    LIT_TRACK_REDISPATCHED: {
      en: `Your {item} has been re-dispatched ${by.en}`,
      hi: `{item} का पार्सल ${by.hi} दोबारा भेजा गया।`,
      ka: `ನಿಮ್ಮ {item} ಅನ್ನು ${by.ka} ಮತ್ತೆ ರವಾನಿಸಲಾಗಿದೆ.`,
      ta: `உங்கள் {item} ${by.ta} மீண்டும் அனுப்பப்பட்டது.`,
    },
    LIT_TRACK_RETURNED: {
      en: `Your {item} has been returned to the bank. ${help.en}.`,
      hi: `{item} का पार्सल बैंक को लौट आया है। ${help.hi}`,
      ka: `ನಿಮ್ಮ {item} ಬ್ಯಾಂಕಿಗೆ ಹಿಂತಿರುಗಿದೆ. ${help.ka}`,
      ta: `உங்கள் {item} வங்கிக்குத் திரும்பி வந்துள்ளது. ${help.ta}`,
    },
    LIT_TRACK_RETURNED_REASON: {
      en: `Your {item} has been returned to the bank with Reason {remarks}. ${help.en}.`,
      hi: `{item} का पार्सल बैंक को लौट आया है। कारण: “{remarks}”। ${help.hi}`,
      ka: `ನಿಮ್ಮ {item} ಬ್ಯಾಂಕಿಗೆ ಹಿಂತಿರುಗಿದೆ. ಕಾರಣ: {remarks}. ${help.ka}`,
      ta: `உங்கள் {item} வங்கிக்குத் திரும்பி வந்துள்ளது. காரணம்: {remarks}. ${help.ta}`,
    },
    LIT_TRACK_DELIVERED: {
      en: `Your {item} has been delivered at your communication address ${by.en}. ${help.en}, if you had not received the same.`,
      hi: `{item} का पार्सल ${by.hi} आपके पत्राचार के पते पर पहुँचा दिया गया। न मिला हो तो ${help.hi}`,
      ka: `ನಿಮ್ಮ {item} ಅನ್ನು ${by.ka} ನಿಮ್ಮ ಪತ್ರವ್ಯವಹಾರದ ವಿಳಾಸಕ್ಕೆ ತಲುಪಿಸಲಾಗಿದೆ. ಸಿಗದಿದ್ದರೆ, ${help.ka}`,
      ta: `உங்கள் {item} ${by.ta} உங்கள் தொடர்பு முகவரியில் வழங்கப்பட்டது. கிடைக்கவில்லை என்றால், ${help.ta}`,
    },
  },
  messages: {
    BA_COM_SRINVDET: {
      type: 'E',
      en: 'We could not look this request up. Please check its number and try again.',
      hi: 'हम यह अनुरोध नहीं खोज सके। कृपया संख्या जाँचकर फिर से प्रयास करें।',
      ka: 'ಈ ವಿನಂತಿಯನ್ನು ಹುಡುಕಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ಸಂಖ್ಯೆ ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்தக் கோரிக்கையைத் தேட முடியவில்லை. எண்ணைச் சரிபார்த்து மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
