/*
 * Supplies the labels and messages for customers who forgot their user ID, password or MPIN. Two
 * near-namesakes are imported: text belongs to recovery and texts to the shared credentials, so
 * mixing them up looks up a label in the wrong set. Two messages are held in constants because
 * several codes share them.
 */
import { feature } from '#page'
import { text } from '../recovery/texts'
import { texts } from '../shared/credentials/texts'

/**
 * Serves both POPMSG_ID_414 and POPMSG_ID_417. It ends in a question that can be declined, so it
 * has type 'C', like the questions among the sign-in messages, where the other messages here have
 * 'E'. A new wording must remain a question that yes or no can answer.
 */
const notReminded = {
  type: 'C',
  en: 'We found no user ID for you. Sign up now?',
  hi: 'हमें आपकी कोई यूज़र आईडी नहीं मिली। अभी पंजीकरण करें?',
  ka: 'ನಿಮ್ಮ ಬಳಕೆದಾರ ಐಡಿ ನಮಗೆ ಸಿಗಲಿಲ್ಲ. ಈಗ ನೋಂದಾಯಿಸಬೇಕೇ?',
  ta: 'உங்களுக்கான பயனர் ஐடி எதுவும் கிடைக்கவில்லை. இப்போது பதிவுசெய்யவா?',
} as const

/**
 * Serves both POPMSG_ID_38 and POPMSG_ID_436. It names the pair and not one of the two IDs as
 * wrong, since a mismatch alone does not show which was mistyped.
 */
const notTheirs = {
  type: 'E',
  en: 'This user ID and this customer ID do not belong together. Please check both.',
  hi: 'यह यूज़र आईडी और यह ग्राहक आईडी आपस में मेल नहीं खातीं। कृपया दोनों जाँचें।',
  ka: 'ಈ ಬಳಕೆದಾರ ಐಡಿ ಮತ್ತು ಗ್ರಾಹಕ ಐಡಿ ಹೊಂದುವುದಿಲ್ಲ. ಎರಡನ್ನೂ ಪರಿಶೀಲಿಸಿ.',
  ta: 'இந்தப் பயனர் ஐடியும் வாடிக்கையாளர் ஐடியும் பொருந்தவில்லை. இரண்டையும் சரிபார்க்கவும்.',
} as const

/**
 * LIT_MRV_LITCODE_7, 9 and 11 share one label, so they change together. To give one of them its
 * own wording, replace its reference here instead of editing the shared text.
 */
export default feature({
  literals: {
    LIT_FORGOT_MPIN: text.forgotMpin,
    LIT_UP_HDR_CHANGEPASSWORD: texts.changeMpin,
    LIT_MRV_LITCODE_7: text.forgotUserId,
    LIT_MRV_LITCODE_9: text.forgotUserId,
    LIT_MRV_LITCODE_11: text.forgotUserId,
  },
  messages: {
    POPMSG_ID_38: notTheirs,
    POPMSG_ID_436: notTheirs,
    POPMSG_ID_414: notReminded,
    POPMSG_ID_417: notReminded,
    POPMSG_ID_415: {
      type: 'E',
      en: 'The bank could not check your entry. Please try again.',
      hi: 'बैंक आपकी प्रविष्टि की जाँच नहीं कर सका। कृपया फिर से प्रयास करें।',
      ka: 'ನೀವು ನಮೂದಿಸಿದ್ದನ್ನು ಪರಿಶೀಲಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'நீங்கள் உள்ளிட்டதை வங்கியால் சரிபார்க்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'QPLD-PRE-KNOWID-001': {
      type: 'E',
      en: 'Please accept the terms and conditions to continue.',
      hi: 'आगे बढ़ने के लिए कृपया नियम और शर्तें स्वीकार करें।',
      ka: 'ಮುಂದುವರಿಯಲು ನಿಯಮಗಳು ಮತ್ತು ಷರತ್ತುಗಳನ್ನು ಒಪ್ಪಿಕೊಳ್ಳಿ.',
      ta: 'தொடர விதிமுறைகளையும் நிபந்தனைகளையும் ஏற்கவும்.',
    },
    BA_LP_FGTPWD_INVALIDUSRDETAILS: {
      type: 'E',
      en: 'These details do not match the bank’s records. Please check them.',
      hi: 'ये विवरण बैंक में दर्ज आपके विवरण से मेल नहीं खाते। कृपया इन्हें जाँचें।',
      ka: 'ಈ ವಿವರಗಳು ಬ್ಯಾಂಕ್‌ನಲ್ಲಿರುವ ನಿಮ್ಮ ವಿವರಗಳಿಗೆ ಹೊಂದುವುದಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ.',
      ta: 'இந்த விவரங்கள் வங்கியில் உள்ளவற்றுடன் பொருந்தவில்லை. சரிபார்க்கவும்.',
    },
    POPMSG_ID_43: {
      type: 'E',
      en: 'Please answer both questions.',
      hi: 'कृपया दोनों प्रश्नों के उत्तर दें।',
      ka: 'ದಯವಿಟ್ಟು ಎರಡೂ ಪ್ರಶ್ನೆಗಳಿಗೆ ಉತ್ತರಿಸಿ.',
      ta: 'இரண்டு கேள்விகளுக்கும் பதிலளிக்கவும்.',
    },
    POPMSG_ID_438: {
      type: 'E',
      en: 'The bank could not confirm these answers. Please check their spelling and try again.',
      hi: 'बैंक इन उत्तरों की पुष्टि नहीं कर सका। कृपया इनकी वर्तनी जाँचकर फिर से प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕಿಗೆ ಈ ಉತ್ತರಗಳನ್ನು ದೃಢೀಕರಿಸಲು ಆಗಲಿಲ್ಲ. ಕಾಗುಣಿತ ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் இந்தப் பதில்களை உறுதிசெய்ய முடியவில்லை. எழுத்துகளைச் சரிபார்த்து மீண்டும் முயற்சிக்கவும்.',
    },
    NO_SECURITY_QUESTIONS: {
      type: 'E',
      en: 'You have not set up security questions. Use your details or your debit card instead.',
      hi: 'आपने सुरक्षा प्रश्न तय नहीं किए हैं। इसके बदले अपने विवरण या डेबिट कार्ड का उपयोग करें।',
      ka: 'ನೀವು ಭದ್ರತಾ ಪ್ರಶ್ನೆಗಳನ್ನು ಹೊಂದಿಸಿಲ್ಲ. ಬದಲಿಗೆ ನಿಮ್ಮ ವಿವರಗಳು ಅಥವಾ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಬಳಸಿ.',
      ta: 'நீங்கள் பாதுகாப்புக் கேள்விகளை அமைக்கவில்லை. பதிலாக உங்கள் விவரங்களையோ டெபிட் கார்டையோ பயன்படுத்தவும்.',
    },
    BA_FGTPWD_ENTEROTP: {
      type: 'E',
      en: 'Please enter the six digits of the OTP.',
      hi: 'कृपया OTP के छह अंक दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು OTP ಯ ಆರು ಅಂಕಿಗಳನ್ನು ನಮೂದಿಸಿ.',
      ta: 'OTP-இன் ஆறு இலக்கங்களை உள்ளிடவும்.',
    },
  },
})
