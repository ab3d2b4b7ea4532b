import { feature } from '#page'
import { text } from '../applications/texts'

/** What people read who apply for an account or a deposit. A literal with a number names the state of that code. */
export default feature({
  literals: {
    LIT_SAVINGS: text.savings,
    LIT_DEPOSITS: text.deposit,
    LIT_BA_ELE_ERROR_AppStatus: {
      en: 'We could not track this application.',
      hi: 'हम इस आवेदन की स्थिति नहीं देख सके।',
      ka: 'ಈ ಅರ್ಜಿಯ ಸ್ಥಿತಿ ತಿಳಿಯಲಾಗಲಿಲ್ಲ.',
      ta: 'இந்த விண்ணப்பத்தின் நிலையை அறிய முடியவில்லை.',
    },
    LIT_100002: { en: 'New', hi: 'नया', ka: 'ಹೊಸದು', ta: 'புதியது' },
    LIT_100010: { en: 'Documents collected', hi: 'दस्तावेज़ मिल गए', ka: 'ದಾಖಲೆಗಳನ್ನು ಪಡೆಯಲಾಗಿದೆ', ta: 'ஆவணங்கள் பெறப்பட்டன' },
  },
  messages: {
    ERR_APN_MandatoryFieldMsg: {
      type: 'E',
      en: 'Please fill in the marked fields.',
      hi: 'कृपया चिह्नित फ़ील्ड भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரங்களை நிரப்பவும்.',
    },
    POPMSG_ID_355: {
      type: 'E',
      en: 'A name can contain only the letters A to Z and spaces.',
      hi: 'नाम में केवल A से Z तक के अक्षर और स्पेस हो सकते हैं।',
      ka: 'ಹೆಸರಿನಲ್ಲಿ A ಯಿಂದ Z ವರೆಗಿನ ಅಕ್ಷರಗಳು ಮತ್ತು ಖಾಲಿ ಜಾಗ ಮಾತ್ರ ಇರಬಹುದು.',
      ta: 'பெயரில் A முதல் Z எழுத்துகளும் இடைவெளியும் மட்டுமே இருக்கலாம்.',
    },
    LOANS_LC_LEAD_ALREADY_EXISTS: {
      type: 'I',
      en: 'You have already applied for this product. We will call you.',
      hi: 'इस उत्पाद के लिए आपका आवेदन पहले से मौजूद है। हम आपको कॉल करेंगे।',
      ka: 'ಈ ಉತ್ಪನ್ನಕ್ಕೆ ನಿಮ್ಮ ಅರ್ಜಿ ಈಗಾಗಲೇ ಇದೆ. ನಾವು ಕರೆ ಮಾಡುತ್ತೇವೆ.',
      ta: 'இந்தத் திட்டத்துக்கான உங்கள் விண்ணப்பம் ஏற்கெனவே உள்ளது. நாங்கள் அழைப்போம்.',
    },
    LOANS_LC_LEAD_FULLFILLED: {
      type: 'I',
      en: 'You have applied for this product before. To apply again, ask your branch.',
      hi: 'आप इस उत्पाद के लिए पहले आवेदन कर चुके हैं। दोबारा आवेदन के लिए अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಉತ್ಪನ್ನಕ್ಕೆ ನೀವು ಹಿಂದೆಯೇ ಅರ್ಜಿ ಸಲ್ಲಿಸಿದ್ದೀರಿ. ಮತ್ತೆ ಅರ್ಜಿ ಸಲ್ಲಿಸಲು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தத் திட்டத்துக்கு ஏற்கெனவே விண்ணப்பித்துள்ளீர்கள். மீண்டும் விண்ணப்பிக்க உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    LEAD_UNKNOWN: {
      type: 'W',
      en: 'The bank has not confirmed your application, but may have it. If we do not call you, please ask at a branch.',
      hi: 'बैंक ने आपके आवेदन की पुष्टि नहीं की है, पर हो सकता है वह मिल गया हो। हमारी कॉल न आए तो कृपया किसी शाखा से संपर्क करें।',
      ka: 'ಬ್ಯಾಂಕ್ ನಿಮ್ಮ ಅರ್ಜಿಯನ್ನು ದೃಢೀಕರಿಸಿಲ್ಲ, ಆದರೆ ಅದು ತಲುಪಿರಬಹುದು. ನಮ್ಮ ಕರೆ ಬರದಿದ್ದರೆ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'வங்கி உங்கள் விண்ணப்பத்தை உறுதிசெய்யவில்லை, ஆனால் அது கிடைத்திருக்கலாம். எங்கள் அழைப்பு வராவிட்டால் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
})
