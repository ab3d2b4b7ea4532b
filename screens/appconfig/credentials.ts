/*
 * Gathers the wording that the password, MPIN and security question screens share, in English,
 * Hindi, Kannada and Tamil, and hands it to feature in one object when the module loads. The terms
 * pass through termsFiles first, and the two messages about an unknown outcome are built by one
 * helper from the name of the secret. What a message says about the outcome matters:
 * FRM_DENIAL_MSG states that nothing was changed, while PASSWORD_UNKNOWN, MPIN_UNKNOWN and
 * ANSWERS_UNKNOWN leave that open, so one cannot stand in for the other. HLV_UP_002 has no wording
 * here, just carrier('E').
 */
import { carrier, feature, type Text } from '#page'
import { texts } from '../shared/credentials/texts'
import { termsFiles } from '../shared/requests/terms'

/**
 * The paragraphs of the terms, in reading order. The second says "them" for the password, MPIN and
 * OTP that the first one names, so it cannot come first or stand alone in any of the four
 * languages. The array is spread into termsFiles twice, so each paragraph arrives as an argument
 * of its own, and TermsConsDataIB and TermsConsDataMob are built from the same text: an edit here
 * changes both. The two results are then merged by spreading, where the later one wins if a key
 * occurs in both. A new paragraph needs all four languages, like its neighbours.
 */
const terms = [
  {
    en: 'Digital banking lets you see your accounts and send requests to the bank. Anything confirmed with your password, MPIN or OTP counts as confirmed by you.',
    hi: 'डिजिटल बैंकिंग से आप अपने खाते देख सकते हैं और बैंक को निर्देश दे सकते हैं। आपके पासवर्ड, MPIN या OTP से दिया गया निर्देश आपका माना जाता है।',
    ka: 'ಡಿಜಿಟಲ್ ಬ್ಯಾಂಕಿಂಗ್ ಮೂಲಕ ನಿಮ್ಮ ಖಾತೆಗಳನ್ನು ನೋಡಬಹುದು ಮತ್ತು ಬ್ಯಾಂಕ್‌ಗೆ ವಿನಂತಿಗಳನ್ನು ಕಳುಹಿಸಬಹುದು. ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್, MPIN ಅಥವಾ OTP ಬಳಸಿ ದೃಢೀಕರಿಸಿದ್ದನ್ನು ನೀವೇ ದೃಢೀಕರಿಸಿದ್ದೀರಿ ಎಂದು ಪರಿಗಣಿಸಲಾಗುತ್ತದೆ.',
    ta: 'டிஜிட்டல் வங்கிச் சேவையில் உங்கள் கணக்குகளைப் பார்க்கலாம், வங்கிக்குக் கோரிக்கைகள் அனுப்பலாம். உங்கள் கடவுச்சொல், MPIN அல்லது OTP மூலம் உறுதிசெய்யப்படுபவை நீங்களே உறுதிசெய்தவையாகக் கருதப்படும்.',
  },
  {
    en: 'Do not share them with anyone, not even bank staff. If somebody may know one of them, or you lose your phone, tell the bank at once.',
    hi: 'इन्हें किसी को न बताएँ, बैंक के कर्मचारियों को भी नहीं। यदि किसी को इनका पता चल गया हो या आपका फ़ोन खो जाए, तो तुरंत बैंक को बताएँ।',
    ka: 'ಇವುಗಳನ್ನು ಬ್ಯಾಂಕ್ ಸಿಬ್ಬಂದಿ ಸೇರಿದಂತೆ ಯಾರಿಗೂ ಹೇಳಬೇಡಿ. ಯಾರಿಗಾದರೂ ತಿಳಿದಿರಬಹುದು ಎನಿಸಿದರೆ ಅಥವಾ ಫೋನ್ ಕಳೆದುಹೋದರೆ ತಕ್ಷಣ ಬ್ಯಾಂಕ್‌ಗೆ ತಿಳಿಸಿ.',
    ta: 'இவற்றை வங்கி ஊழியர்கள் உட்பட யாரிடமும் சொல்லாதீர்கள். யாருக்காவது தெரிந்திருக்கலாம் என்றாலோ கைபேசி தொலைந்தாலோ உடனே வங்கிக்குத் தெரிவிக்கவும்.',
  },
]

/**
 * Builds the warning for a change whose result is not known. It tells the customer to try the new
 * secret first and the old one second, because either may be the valid one; wording that claims
 * success or failure would be wrong here. With MPIN the English reads "We do not know yet whether
 * your MPIN has changed." The name lands in the middle of a sentence, hence the lower-case
 * "password", and the Hindi sentence around it is masculine, so another noun has to fit that
 * grammar. The const assertion keeps type as the literal 'W' rather than widening it to string.
 */
const unconfirmed = (secret: Text) =>
  ({
    type: 'W',
    en: `We do not know yet whether your ${secret.en} has changed. Sign in with the new one first; if that fails, use the old one.`,
    hi: `बैंक ने बदलाव की पुष्टि नहीं की है, इसलिए हो सकता है कि आपका ${secret.hi} बदल गया हो। पहले नए से साइन इन करें; न हो पाए तो पुराने से।`,
    ka: `ನಿಮ್ಮ ${secret.ka} ಬದಲಾಗಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ. ಮೊದಲು ಹೊಸದರಿಂದ ಸೈನ್ ಇನ್ ಮಾಡಿ; ಆಗದಿದ್ದರೆ ಹಳೆಯದನ್ನು ಬಳಸಿ.`,
    ta: `உங்கள் ${secret.ta} மாறியதா என்பது இன்னும் தெரியவில்லை. முதலில் புதியதைக் கொண்டு உள்நுழையவும்; முடியாவிட்டால் பழையதைப் பயன்படுத்தவும்.`,
  }) as const

/** What the roads to a password or MPIN, and the security questions, have in common. */
export default feature({
  datafiles: { ...termsFiles('TermsConsDataIB', ...terms), ...termsFiles('TermsConsDataMob', ...terms) },
  literals: {
    LIT_SECURITYQUESTIONNS: texts.questions,
    LIT_SECURITY_ANSWER: { en: 'Security Answer', hi: 'सुरक्षा उत्तर', ka: 'ಭದ್ರತಾ ಉತ್ತರ', ta: 'பாதுகாப்புப் பதில்' },
  },
  messages: {
    POPMSG_ID_225: {
      type: 'E',
      en: 'Please accept the terms and conditions.',
      hi: 'कृपया नियम और शर्तें स्वीकार करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಯಮಗಳು ಮತ್ತು ಷರತ್ತುಗಳನ್ನು ಒಪ್ಪಿಕೊಳ್ಳಿ.',
      ta: 'விதிமுறைகளையும் நிபந்தனைகளையும் ஏற்கவும்.',
    },
    MOBILE_WITH_COUNTRY_CODE: {
      type: 'E',
      en: 'Please enter the whole mobile number, with its country code.',
      hi: 'कृपया देश के कोड के साथ पूरा मोबाइल नंबर दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ದೇಶದ ಕೋಡ್‌ನೊಂದಿಗೆ ಪೂರ್ಣ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಯನ್ನು ನಮೂದಿಸಿ.',
      ta: 'நாட்டுக் குறியீட்டுடன் முழு மொபைல் எண்ணை உள்ளிடவும்.',
    },
    LEAVE_UNFINISHED: {
      type: 'C',
      en: 'You have not finished yet. If you leave now, you will have to start again. Do you want to leave?',
      hi: 'आपका काम अभी पूरा नहीं हुआ है। अभी बाहर जाने पर आपको फिर से शुरू करना होगा। क्या आप बाहर जाना चाहते हैं?',
      ka: 'ಇದು ಇನ್ನೂ ಪೂರ್ಣಗೊಂಡಿಲ್ಲ. ಈಗ ಹೊರಗೆ ಹೋದರೆ ಮತ್ತೆ ಮೊದಲಿನಿಂದ ಆರಂಭಿಸಬೇಕಾಗುತ್ತದೆ. ಹೊರಗೆ ಹೋಗಬೇಕೇ?',
      ta: 'இது இன்னும் முடியவில்லை. இப்போது வெளியேறினால் மீண்டும் முதலிலிருந்து தொடங்க வேண்டும். வெளியேற விரும்புகிறீர்களா?',
    },
    PASSWORD_UNKNOWN: unconfirmed({ en: 'password', hi: 'पासवर्ड', ka: 'ಪಾಸ್‌ವರ್ಡ್', ta: 'கடவுச்சொல்' }),
    MPIN_UNKNOWN: unconfirmed({ en: 'MPIN', hi: 'MPIN', ka: 'MPIN', ta: 'MPIN' }),
    HLV_UP_002: carrier('E'),
    MPIN_NOT_ACCEPTED: {
      type: 'E',
      en: 'The bank does not accept this MPIN. Please choose another one.',
      hi: 'बैंक इस MPIN को स्वीकार नहीं करता। कृपया दूसरा चुनें।',
      ka: 'ಬ್ಯಾಂಕ್ ಈ MPIN ಅನ್ನು ಸ್ವೀಕರಿಸುವುದಿಲ್ಲ. ದಯವಿಟ್ಟು ಬೇರೊಂದನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'வங்கி இந்த MPIN-ஐ ஏற்கவில்லை. வேறொன்றைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_416: {
      type: 'E',
      en: 'This MPIN is too easy to guess. Please choose one without four equal digits and without a run such as 1234.',
      hi: 'इस MPIN का अनुमान लगाना बहुत आसान है। कृपया ऐसा चुनें जिसमें चार एक जैसे अंक या 1234 जैसा क्रम न हो।',
      ka: 'ಈ MPIN ಊಹಿಸಲು ತುಂಬಾ ಸುಲಭ. ಒಂದೇ ರೀತಿಯ ನಾಲ್ಕು ಅಂಕಿಗಳು ಅಥವಾ 1234ರಂತಹ ಸರಣಿ ಇಲ್ಲದ್ದನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'இந்த MPIN-ஐ எளிதில் ஊகிக்கலாம். ஒரே மாதிரியான நான்கு இலக்கங்களோ 1234 போன்ற வரிசையோ இல்லாததைத் தேர்ந்தெடுக்கவும்.',
    },
    FRM_DENIAL_MSG: {
      type: 'E',
      en: 'For your safety the bank does not allow this right now. Nothing was changed. Please ask your branch.',
      hi: 'आपकी सुरक्षा के लिए बैंक अभी इसकी अनुमति नहीं देता। कुछ भी नहीं बदला है। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ನಿಮ್ಮ ಸುರಕ್ಷತೆಗಾಗಿ ಬ್ಯಾಂಕ್ ಈಗ ಇದನ್ನು ಅನುಮತಿಸುವುದಿಲ್ಲ. ಏನೂ ಬದಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'உங்கள் பாதுகாப்புக்காக வங்கி இப்போது இதை அனுமதிக்கவில்லை. எதுவும் மாறவில்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    FPT_NOT_REFRESHED: {
      type: 'W',
      en: 'This phone could not keep your new MPIN, so fingerprint login is off. Sign in with the MPIN and switch it on again.',
      hi: 'यह फ़ोन आपका नया MPIN सहेज नहीं सका, इसलिए फ़िंगरप्रिंट लॉगिन बंद है। MPIN से साइन इन करके इसे फिर चालू करें।',
      ka: 'ಈ ಫೋನ್‌ಗೆ ನಿಮ್ಮ ಹೊಸ MPIN ಉಳಿಸಲು ಆಗದ ಕಾರಣ ಬೆರಳಚ್ಚು ಲಾಗಿನ್ ಆಫ್ ಆಗಿದೆ. MPIN ಬಳಸಿ ಸೈನ್ ಇನ್ ಮಾಡಿ ಮತ್ತೆ ಆನ್ ಮಾಡಿ.',
      ta: 'இந்தக் கைபேசியால் புதிய MPIN-ஐச் சேமிக்க முடியாததால் கைரேகை உள்நுழைவு நிறுத்தப்பட்டது. MPIN மூலம் உள்நுழைந்து மீண்டும் இயக்கவும்.',
    },
    BA_RATEUS_INFO_SUCCESSFULLY_SUBMITTED: {
      type: 'I',
      en: 'Thank you. We have saved your answers.',
      hi: 'धन्यवाद। हमने आपके उत्तर सहेज लिए हैं।',
      ka: 'ಧನ್ಯವಾದಗಳು. ನಿಮ್ಮ ಉತ್ತರಗಳನ್ನು ಉಳಿಸಿದ್ದೇವೆ.',
      ta: 'நன்றி. உங்கள் பதில்களைச் சேமித்துள்ளோம்.',
    },
    ANSWERS_UNKNOWN: {
      type: 'W',
      en: 'The bank has not confirmed your answers. Please save them once more.',
      hi: 'बैंक ने आपके उत्तरों की पुष्टि नहीं की है। कृपया इन्हें एक बार फिर सहेजें।',
      ka: 'ಬ್ಯಾಂಕ್ ನಿಮ್ಮ ಉತ್ತರಗಳನ್ನು ದೃಢೀಕರಿಸಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೊಮ್ಮೆ ಉಳಿಸಿ.',
      ta: 'வங்கி உங்கள் பதில்களை உறுதிசெய்யவில்லை. மீண்டும் ஒருமுறை சேமிக்கவும்.',
    },
  },
})
