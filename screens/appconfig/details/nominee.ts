/*
 * Holds the messages for viewing, adding, changing and deleting the nominee of an account, in four
 * languages. It passes feature messages alone, without terms or labels. The three actions each
 * have a pair of texts, one naming the action and one reporting it as done.
 */
import { feature } from '#page'

/**
 * The pairs, such as NOMINEE_TO_ADD with "Add a nominee" and NOMINEE_ADDED with "The nominee is
 * added", have no full stop in any language, unlike the complete sentences above them. The second
 * of a pair states a finished change, so it fits only once the change is known to have happened.
 * POPMSG_ACK_001 is the error for a deletion whose box was not ticked.
 */
export default feature({
  messages: {
    MSG_NOM_NOT_AVAILABLE: {
      type: 'I',
      en: 'This account has no nominee.',
      hi: 'इस खाते का कोई नॉमिनी नहीं है।',
      ka: 'ಈ ಖಾತೆಗೆ ನಾಮಿನಿ ಇಲ್ಲ.',
      ta: 'இந்தக் கணக்குக்கு நாமினி இல்லை.',
    },
    MSG_NOM_UPDATION_NOT_AVAILABLE: {
      type: 'E',
      en: 'The nominee of this account can be changed at your branch only.',
      hi: 'इस खाते का नॉमिनी केवल आपकी शाखा में बदला जा सकता है।',
      ka: 'ಈ ಖಾತೆಯ ನಾಮಿನಿಯನ್ನು ನಿಮ್ಮ ಶಾಖೆಯಲ್ಲಿ ಮಾತ್ರ ಬದಲಾಯಿಸಬಹುದು.',
      ta: 'இந்தக் கணக்கின் நாமினியை உங்கள் கிளையில் மட்டுமே மாற்ற முடியும்.',
    },
    POPMSG_ACK_001: {
      type: 'E',
      en: 'Please tick the box to say that the nominee is to be deleted.',
      hi: 'नॉमिनी हटाने की पुष्टि के लिए कृपया बॉक्स पर टिक करें।',
      ka: 'ನಾಮಿನಿಯನ್ನು ಅಳಿಸಬೇಕು ಎಂದು ದೃಢೀಕರಿಸಲು ಬಾಕ್ಸ್ ಅನ್ನು ಟಿಕ್ ಮಾಡಿ.',
      ta: 'நாமினியை நீக்குவதை உறுதிசெய்யப் பெட்டியைத் தேர்வுசெய்யவும்.',
    },
    NOMINEE_COUNTRY_UNKNOWN: {
      type: 'E',
      en: 'We cannot record this country. Please choose another, or ask your branch.',
      hi: 'हम यह देश दर्ज नहीं कर सकते। दूसरा चुनें या अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ದೇಶವನ್ನು ದಾಖಲಿಸಲಾಗದು. ಬೇರೊಂದನ್ನು ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்த நாட்டைப் பதிவுசெய்ய முடியாது. வேறொன்றைத் தேர்ந்தெடுக்கவும் அல்லது கிளையை அணுகவும்.',
    },
    NOMINEE_TO_ADD: { type: 'I', en: 'Add a nominee', hi: 'नॉमिनी जोड़ना', ka: 'ನಾಮಿನಿ ಸೇರ್ಪಡೆ', ta: 'நாமினி சேர்த்தல்' },
    NOMINEE_TO_CHANGE: { type: 'I', en: 'Change the nominee', hi: 'नॉमिनी बदलना', ka: 'ನಾಮಿನಿ ಬದಲಾವಣೆ', ta: 'நாமினி மாற்றம்' },
    NOMINEE_TO_DELETE: { type: 'I', en: 'Delete the nominee', hi: 'नॉमिनी हटाना', ka: 'ನಾಮಿನಿ ಅಳಿಸುವಿಕೆ', ta: 'நாமினி நீக்கம்' },
    NOMINEE_ADDED: {
      type: 'I',
      en: 'The nominee is added',
      hi: 'नॉमिनी जोड़ दिया गया है',
      ka: 'ನಾಮಿನಿಯನ್ನು ಸೇರಿಸಲಾಗಿದೆ',
      ta: 'நாமினி சேர்க்கப்பட்டார்',
    },
    NOMINEE_CHANGED: {
      type: 'I',
      en: 'The nominee is updated',
      hi: 'नॉमिनी अपडेट हो गया है',
      ka: 'ನಾಮಿನಿಯನ್ನು ನವೀಕರಿಸಲಾಗಿದೆ',
      ta: 'நாமினி புதுப்பிக்கப்பட்டார்',
    },
    NOMINEE_DELETED: {
      type: 'I',
      en: 'The nominee is deleted',
      hi: 'नॉमिनी हटा दिया गया है',
      ka: 'ನಾಮಿನಿಯನ್ನು ಅಳಿಸಲಾಗಿದೆ',
      ta: 'நாமினி நீக்கப்பட்டார்',
    },
  },
})
