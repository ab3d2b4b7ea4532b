/*
 * Hands feature one object with the messages, app version data and literals for signing in and for
 * changing a password or an MPIN. Wording comes in four languages, en, hi, ka and ta, and the
 * constants above the export hold what several entries share. They are evaluated once, while the
 * module loads, so each must stand above the object that reads it. Limits in the texts are mere
 * words: "8 to 32 characters" stands in both POPMSG_ID_22 and BA_PWD_LOGIC_ERR, and nothing here
 * checks a password against it, so a new limit has to be written into both, in every language.
 */
import { carrier, feature, type MessageSource } from '#page'

/**
 * Stands unchanged under MRV-MB-033 and is spread into MRV-DM-033, which then replaces en, hi, ka
 * and ta with a wording for "password or MPIN". Of this object, MRV-DM-033 therefore keeps just
 * type 'E'. The spread has to come first there: placed after the four texts, it would overwrite
 * them with the MPIN wording. A field added here reaches both codes, so a fifth language would
 * need its own override in MRV-DM-033, or that code would speak of the MPIN alone. The const
 * assertion keeps type as the literal 'E' instead of a plain string.
 */
const wrongMpin = {
  type: 'E',
  en: 'The MPIN is not correct. Please try again.',
  hi: 'MPIN सही नहीं है। कृपया फिर से प्रयास करें।',
  ka: 'MPIN ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
  ta: 'MPIN சரியாக இல்லை. மீண்டும் முயற்சிக்கவும்.',
} as const
/** A phone that sets a forgotten MPIN anew reads the code of the password. */
const cannotChange = {
  type: 'E',
  en: 'Your password or MPIN cannot be changed here. Please ask your branch.',
  hi: 'आपका पासवर्ड या MPIN यहाँ नहीं बदला जा सकता। कृपया अपनी शाखा से संपर्क करें।',
  ka: 'ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ಅನ್ನು ಇಲ್ಲಿ ಬದಲಾಯಿಸಲು ಸಾಧ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
  ta: 'உங்கள் கடவுச்சொல்லையோ MPIN-ஐயோ இங்கே மாற்ற முடியாது. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
} as const
/**
 * Each row holds the words for one secret by position: en, hi, ka, ta. usedBefore unpacks them in
 * that order, so a row in another order would put a word into the wrong language's sentence. The
 * Tamil entry carries more than the noun: it includes "this" and the object ending, because both
 * change their form with the word, as in இந்தக் கடவுச்சொல்லை against இந்த MPIN-ஐ. The other three
 * are bare nouns. The const assertion makes the rows tuples of exactly four, so unpacking yields
 * no undefined, and it fixes the keys that usedBefore accepts.
 */
const passwords = {
  password: ['password', 'पासवर्ड', 'ಪಾಸ್‌ವರ್ಡ್', 'இந்தக் கடவுச்சொல்லை'],
  MPIN: ['MPIN', 'MPIN', 'MPIN', 'இந்த MPIN-ஐ'],
} as const
/**
 * Builds the message for a secret that was used before, so that MRV-DM-034 and MRV-MB-034 share
 * one sentence and differ in the noun. usedBefore('MPIN') gives the English text "You have used
 * this MPIN before. Please choose another." The parameter type is taken from the keys of
 * passwords, so a misspelt kind fails to compile, and a new kind needs a row there first. Both
 * calls run while the messages object is being built, and each returns a new object, unlike
 * cannotChange, where two codes point to the same one.
 */
const usedBefore = (secret: keyof typeof passwords): MessageSource => {
  // Unpacking goes by position, not by name, so this order must match the rows of passwords.
  // Swapping hi and ka in one of the two places would still compile, since both are strings, and
  // would put a Kannada word into the Hindi sentence. For 'password', en becomes 'password' and ta
  // becomes 'இந்தக் கடவுச்சொல்லை'.
  const [en, hi, ka, ta] = passwords[secret]
  // The four sentences treat their slot differently. English, Hindi and Kannada write "this"
  // themselves, and Kannada also adds its object ending after the slot, so they take the bare
  // noun. Tamil starts with the slot and relies on the row to bring both. Moving "this" into the
  // Tamil template, or out of one of the others, needs the matching change in passwords, or the
  // word appears twice or not at all. A new noun must also fit the grammar around it: the Hindi
  // sentence, for instance, is worded for a masculine one.
  return {
    type: 'E',
    en: `You have used this ${en} before. Please choose another.`,
    hi: `आप यह ${hi} पहले इस्तेमाल कर चुके हैं। कृपया दूसरा चुनें।`,
    ka: `ಈ ${ka} ಅನ್ನು ನೀವು ಮೊದಲು ಬಳಸಿದ್ದೀರಿ. ದಯವಿಟ್ಟು ಬೇರೆಯದನ್ನು ಆಯ್ಕೆಮಾಡಿ.`,
    ta: `${ta} நீங்கள் முன்பே பயன்படுத்தியுள்ளீர்கள். வேறொன்றைத் தேர்ந்தெடுக்கவும்.`,
  } as const
}

/**
 * Holds the Play Protect notice without a greeting, because two literals put their own words
 * before it. LIT_LOGIN_PROTECT adds just the salutation, giving "Dear Customer, We have noticed…",
 * while LIT_LOGIN_WIFI_AND_PROTECT adds the salutation and the WiFi warning. The text must
 * therefore read well after a comma as well as after a full stop, and a greeting placed here would
 * appear twice. It has no type, since it is a part of literals and not a message. The WiFi warning
 * is not shared in this way: it is written out in LIT_LOGIN_WIFI and again in the combined
 * literal, so a new wording belongs in both.
 */
const protect = {
  en: 'We have noticed Play Protect is disabled on your device.Google Play Protect regularly checks your apps / device for harmful behaviour, please enable the same for detection of any security risks.',
  hi: 'आपके डिवाइस पर Play Protect बंद है। Google Play Protect आपके ऐप और डिवाइस को हानिकारक व्यवहार के लिए नियमित रूप से जाँचता है। सुरक्षा जोखिमों का पता लगाने के लिए कृपया उसे चालू करें।',
  ka: 'ನಿಮ್ಮ ಸಾಧನದಲ್ಲಿ Play Protect ಆಫ್ ಆಗಿದೆ. Google Play Protect ನಿಮ್ಮ ಆ್ಯಪ್‌ಗಳು ಮತ್ತು ಸಾಧನವನ್ನು ಹಾನಿಕಾರಕ ವರ್ತನೆಗಾಗಿ ನಿಯಮಿತವಾಗಿ ಪರಿಶೀಲಿಸುತ್ತದೆ. ಭದ್ರತಾ ಅಪಾಯಗಳನ್ನು ಪತ್ತೆಹಚ್ಚಲು ದಯವಿಟ್ಟು ಅದನ್ನು ಆನ್ ಮಾಡಿ.',
  ta: 'உங்கள் சாதனத்தில் Play Protect முடக்கப்பட்டுள்ளது. Google Play Protect உங்கள் செயலிகளையும் சாதனத்தையும் தீங்கான நடத்தைக்காகத் தொடர்ந்து சரிபார்க்கிறது. பாதுகாப்பு அபாயங்களைக் கண்டறிய அதை இயக்கவும்.',
}

/** What customers are told before and while they sign in. */
export default feature({
  messages: {
    BA_LPL_USER_PASS: {
      type: 'E',
      en: 'Please enter your user ID and password.',
      hi: 'कृपया अपनी यूज़र आईडी और पासवर्ड दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಬಳಕೆದಾರ ಐಡಿ ಮತ್ತು ಪಾಸ್‌ವರ್ಡ್ ನಮೂದಿಸಿ.',
      ta: 'உங்கள் பயனர் ஐடியையும் கடவுச்சொல்லையும் உள்ளிடவும்.',
    },
    BA_LPL_USERID_INPUT_FAILED: {
      type: 'E',
      en: 'Please enter your user ID.',
      hi: 'कृपया अपनी यूज़र आईडी दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಬಳಕೆದಾರ ಐಡಿ ನಮೂದಿಸಿ.',
      ta: 'உங்கள் பயனர் ஐடியை உள்ளிடவும்.',
    },
    BA_LPL_PASSWORD_INPUT_FAIL: {
      type: 'E',
      en: 'Please enter your password.',
      hi: 'कृपया अपना पासवर्ड दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್ ನಮೂದಿಸಿ.',
      ta: 'உங்கள் கடவுச்சொல்லை உள்ளிடவும்.',
    },
    POPMSG_ID_22: {
      type: 'E',
      en: 'A password has 8 to 32 characters. Please check yours.',
      hi: 'पासवर्ड में 8 से 32 अक्षर होते हैं। कृपया अपना पासवर्ड जाँचें।',
      ka: 'ಪಾಸ್‌ವರ್ಡ್‌ನಲ್ಲಿ 8ರಿಂದ 32 ಅಕ್ಷರಗಳಿರುತ್ತವೆ. ದಯವಿಟ್ಟು ನಿಮ್ಮದನ್ನು ಪರಿಶೀಲಿಸಿ.',
      ta: 'கடவுச்சொல்லில் 8 முதல் 32 எழுத்துகள் இருக்கும். உங்களுடையதைச் சரிபார்க்கவும்.',
    },
    POPMSG_ID_23: {
      type: 'E',
      en: 'Please enter the characters that the picture shows.',
      hi: 'कृपया चित्र में दिख रहे अक्षर दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಚಿತ್ರದಲ್ಲಿರುವ ಅಕ್ಷರಗಳನ್ನು ನಮೂದಿಸಿ.',
      ta: 'படத்தில் உள்ள எழுத்துகளை உள்ளிடவும்.',
    },
    POPMSG_ID_24: {
      type: 'E',
      en: 'The characters do not match the picture. Please enter those of the new picture.',
      hi: 'अक्षर चित्र से मेल नहीं खाते। कृपया नए चित्र के अक्षर दर्ज करें।',
      ka: 'ಅಕ್ಷರಗಳು ಚಿತ್ರಕ್ಕೆ ಹೊಂದಿಕೆಯಾಗುತ್ತಿಲ್ಲ. ದಯವಿಟ್ಟು ಹೊಸ ಚಿತ್ರದ ಅಕ್ಷರಗಳನ್ನು ನಮೂದಿಸಿ.',
      ta: 'எழுத்துகள் படத்துடன் பொருந்தவில்லை. புதிய படத்தில் உள்ளவற்றை உள்ளிடவும்.',
    },
    BA_LOGIN_ENTER_MPIN: {
      type: 'E',
      en: 'Please enter your MPIN.',
      hi: 'कृपया अपना MPIN दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ನಮೂದಿಸಿ.',
      ta: 'உங்கள் MPIN-ஐ உள்ளிடவும்.',
    },
    ERR_APPVERMISMATCH: {
      type: 'E',
      en: 'This version of the app can no longer be used. Please install the new one from the store.',
      hi: 'ऐप का यह वर्शन अब नहीं चलेगा। कृपया स्टोर से नया वर्शन इंस्टॉल करें।',
      ka: 'ಆ್ಯಪ್‌ನ ಈ ಆವೃತ್ತಿಯನ್ನು ಇನ್ನು ಬಳಸಲಾಗದು. ದಯವಿಟ್ಟು ಸ್ಟೋರ್‌ನಿಂದ ಹೊಸ ಆವೃತ್ತಿಯನ್ನು ಇನ್‌ಸ್ಟಾಲ್ ಮಾಡಿ.',
      ta: 'செயலியின் இந்தப் பதிப்பை இனி பயன்படுத்த முடியாது. ஸ்டோரிலிருந்து புதிய பதிப்பை நிறுவவும்.',
    },
    LOGIN_TYPE_UNKNOWN: {
      type: 'C',
      en: 'We could not find out which accounts you have. Shall we try again? If not, you will be signed out.',
      hi: 'हम यह पता नहीं लगा सके कि आपके कौन-से खाते हैं। क्या हम फिर से प्रयास करें? नहीं तो आपको साइन आउट कर दिया जाएगा।',
      ka: 'ನಿಮ್ಮಲ್ಲಿ ಯಾವ ಖಾತೆಗಳಿವೆ ಎಂದು ತಿಳಿಯಲಾಗಲಿಲ್ಲ. ಮತ್ತೆ ಪ್ರಯತ್ನಿಸೋಣವೇ? ಇಲ್ಲದಿದ್ದರೆ ನಿಮ್ಮನ್ನು ಸೈನ್ ಔಟ್ ಮಾಡಲಾಗುತ್ತದೆ.',
      ta: 'உங்களிடம் எந்தக் கணக்குகள் உள்ளன என்பதை அறிய முடியவில்லை. மீண்டும் முயற்சிக்கலாமா? இல்லையெனில் நீங்கள் வெளியேற்றப்படுவீர்கள்.',
    },
    'QPLD-WARN-001': { ...carrier('I'), type: 'W' },
    POPMSG_ID_2: {
      type: 'C',
      en: 'You are leaving the app for the bank’s page of branches and ATMs. Do you want to continue?',
      hi: 'आप ऐप छोड़कर बैंक के शाखा और एटीएम पेज पर जा रहे हैं। क्या आप आगे बढ़ना चाहते हैं?',
      ka: 'ನೀವು ಆ್ಯಪ್‌ನಿಂದ ಬ್ಯಾಂಕಿನ ಶಾಖೆಗಳು ಮತ್ತು ಎಟಿಎಂಗಳ ಪುಟಕ್ಕೆ ಹೋಗುತ್ತಿದ್ದೀರಿ. ಮುಂದುವರಿಯಬೇಕೇ?',
      ta: 'செயலியிலிருந்து வங்கியின் கிளைகள், ஏடிஎம்கள் பக்கத்திற்குச் செல்கிறீர்கள். தொடர விரும்புகிறீர்களா?',
    },
    POPMSG_ID_3: {
      type: 'C',
      en: 'You are leaving the app for the offers of our partner. Do you want to continue?',
      hi: 'आप ऐप छोड़कर हमारे पार्टनर के ऑफ़र पर जा रहे हैं। क्या आप आगे बढ़ना चाहते हैं?',
      ka: 'ನೀವು ಆ್ಯಪ್‌ನಿಂದ ನಮ್ಮ ಪಾಲುದಾರರ ಕೊಡುಗೆಗಳಿಗೆ ಹೋಗುತ್ತಿದ್ದೀರಿ. ಮುಂದುವರಿಯಬೇಕೇ?',
      ta: 'செயலியிலிருந்து எங்கள் கூட்டாளரின் சலுகைகளுக்குச் செல்கிறீர்கள். தொடர விரும்புகிறீர்களா?',
    },
    'MRV-DM-033': {
      ...wrongMpin,
      en: 'The password or MPIN is not correct. Please try again.',
      hi: 'पासवर्ड या MPIN सही नहीं है। कृपया फिर से प्रयास करें।',
      ka: 'ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'கடவுச்சொல் அல்லது MPIN சரியாக இல்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'MRV-MB-033': wrongMpin,
    'MRV-DM-032': cannotChange,
    BA_LOGIN_ERR_CURPWD_NEWPWD_RETYP_NEWPWD: {
      type: 'E',
      en: 'Please enter your current password and the new one twice.',
      hi: 'कृपया अपना मौजूदा पासवर्ड और नया पासवर्ड दो बार दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಈಗಿನ ಪಾಸ್‌ವರ್ಡ್ ಮತ್ತು ಹೊಸದನ್ನು ಎರಡು ಬಾರಿ ನಮೂದಿಸಿ.',
      ta: 'உங்கள் தற்போதைய கடவுச்சொல்லையும், புதியதை இருமுறையும் உள்ளிடவும்.',
    },
    BA_LOGIN_ERR_CURPWD_NEWPWD_SAME_PLZCHANG: {
      type: 'E',
      en: 'The new password is the same as the current one. Please choose another.',
      hi: 'नया पासवर्ड मौजूदा पासवर्ड जैसा ही है। कृपया दूसरा चुनें।',
      ka: 'ಹೊಸ ಪಾಸ್‌ವರ್ಡ್ ಈಗಿನದ್ದೇ ಆಗಿದೆ. ದಯವಿಟ್ಟು ಬೇರೆಯದನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'புதிய கடவுச்சொல் தற்போதையதைப் போலவே உள்ளது. வேறொன்றைத் தேர்ந்தெடுக்கவும்.',
    },
    BA_LOGIN_ERR_NEWPWD_RETYPPWD_NOTMATCH: {
      type: 'E',
      en: 'The two new passwords differ. Please enter them again.',
      hi: 'दोनों नए पासवर्ड अलग-अलग हैं। कृपया फिर से दर्ज करें।',
      ka: 'ಎರಡು ಹೊಸ ಪಾಸ್‌ವರ್ಡ್‌ಗಳು ಬೇರೆ ಬೇರೆಯಾಗಿವೆ. ದಯವಿಟ್ಟು ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'இரண்டு புதிய கடவுச்சொற்களும் வேறுபடுகின்றன. மீண்டும் உள்ளிடவும்.',
    },
    BA_LOGIN_MB_ERR_CURPWD_NEWPWD_RETYP_NEWPWD: {
      type: 'E',
      en: 'Please enter your current MPIN and the new one twice, four digits each.',
      hi: 'कृपया अपना मौजूदा MPIN और नया MPIN दो बार दर्ज करें, हर बार चार अंक।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಈಗಿನ MPIN ಮತ್ತು ಹೊಸದನ್ನು ಎರಡು ಬಾರಿ ನಮೂದಿಸಿ, ಪ್ರತಿ ಬಾರಿ ನಾಲ್ಕು ಅಂಕಿಗಳು.',
      ta: 'உங்கள் தற்போதைய MPIN-ஐயும், புதியதை இருமுறையும் நான்கு இலக்கங்களில் உள்ளிடவும்.',
    },
    BA_LOGIN_MB_ERR_CURPWD_NEWPWD_SAME_PLZCHANG: {
      type: 'E',
      en: 'The new MPIN is the same as the current one. Please choose another.',
      hi: 'नया MPIN मौजूदा MPIN जैसा ही है। कृपया दूसरा चुनें।',
      ka: 'ಹೊಸ MPIN ಈಗಿನದ್ದೇ ಆಗಿದೆ. ದಯವಿಟ್ಟು ಬೇರೆಯದನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'புதிய MPIN தற்போதையதைப் போலவே உள்ளது. வேறொன்றைத் தேர்ந்தெடுக்கவும்.',
    },
    BA_LOGIN_MB_ERR_NEWPWD_RETYPPWD_NOTMATCH: {
      type: 'E',
      en: 'The two new MPINs differ. Please enter them again.',
      hi: 'दोनों नए MPIN अलग-अलग हैं। कृपया फिर से दर्ज करें।',
      ka: 'ಎರಡು ಹೊಸ MPIN ಗಳು ಬೇರೆ ಬೇರೆಯಾಗಿವೆ. ದಯವಿಟ್ಟು ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'இரண்டு புதிய MPIN-களும் வேறுபடுகின்றன. மீண்டும் உள்ளிடவும்.',
    },
    ERR_PIN_NOT_CONS_SEQ: {
      type: 'E',
      en: 'This MPIN is too easy to guess. Please avoid four equal digits and runs such as 1234.',
      hi: 'इस MPIN का अंदाज़ा लगाना आसान है। कृपया चार एक जैसे अंक या 1234 जैसे क्रम न रखें।',
      ka: 'ಈ MPIN ಊಹಿಸಲು ತುಂಬಾ ಸುಲಭ. ದಯವಿಟ್ಟು ಒಂದೇ ರೀತಿಯ ನಾಲ್ಕು ಅಂಕಿಗಳನ್ನು ಮತ್ತು 1234ರಂತಹ ಸರಣಿಗಳನ್ನು ತಪ್ಪಿಸಿ.',
      ta: 'இந்த MPIN எளிதில் ஊகிக்கக்கூடியது. ஒரே மாதிரியான நான்கு இலக்கங்களையும் 1234 போன்ற வரிசைகளையும் தவிர்க்கவும்.',
    },
    BA_LOGIN_ERR_PWD_CHANGED_FAILED: {
      type: 'E',
      en: 'The change was not accepted. Please try again.',
      hi: 'बदलाव स्वीकार नहीं हुआ। कृपया फिर से प्रयास करें।',
      ka: 'ಬದಲಾವಣೆಯನ್ನು ಸ್ವೀಕರಿಸಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'மாற்றம் ஏற்கப்படவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    BA_PWD_LOGIC_ERR: {
      type: 'E',
      en: 'The new password needs 8 to 32 characters, among them a capital letter, a digit and a special character.',
      hi: 'नए पासवर्ड में 8 से 32 अक्षर होने चाहिए, जिनमें कम से कम एक बड़ा अक्षर (A–Z), एक अंक और एक विशेष चिह्न हो।',
      ka: 'ಹೊಸ ಪಾಸ್‌ವರ್ಡ್‌ನಲ್ಲಿ 8ರಿಂದ 32 ಅಕ್ಷರಗಳಿರಬೇಕು; ಕನಿಷ್ಠ ಒಂದು ದೊಡ್ಡ ಅಕ್ಷರ (A–Z), ಒಂದು ಅಂಕಿ ಮತ್ತು ಒಂದು ವಿಶೇಷ ಚಿಹ್ನೆ ಸೇರಿರಬೇಕು.',
      ta: 'புதிய கடவுச்சொல்லில் 8 முதல் 32 எழுத்துகள் இருக்க வேண்டும்; குறைந்தது ஒரு பெரிய எழுத்து (A–Z), ஓர் இலக்கம், ஒரு சிறப்புக் குறி தேவை.',
    },
    ERR_UNABL_CHNG_PWD: {
      type: 'E',
      en: 'The bank cannot change it right now. Please try again later.',
      hi: 'बैंक अभी इसे नहीं बदल सकता। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕ್‌ಗೆ ಈಗ ಇದನ್ನು ಬದಲಾಯಿಸಲು ಸಾಧ್ಯವಾಗುತ್ತಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் இப்போது இதை மாற்ற முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    INFO_PSWD_CHNGD_SUCESS: {
      type: 'S',
      en: 'Your password is changed. Please sign in with the new one.',
      hi: 'आपका पासवर्ड बदल गया है। कृपया नए पासवर्ड से साइन इन करें।',
      ka: 'ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್ ಬದಲಾಗಿದೆ. ದಯವಿಟ್ಟು ಹೊಸದರೊಂದಿಗೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'உங்கள் கடவுச்சொல் மாற்றப்பட்டது. புதியதைக் கொண்டு உள்நுழையவும்.',
    },
    POPMSG_ID_10: {
      type: 'S',
      en: 'Your MPIN is changed. Please sign in with the new one.',
      hi: 'आपका MPIN बदल गया है। कृपया नए MPIN से साइन इन करें।',
      ka: 'ನಿಮ್ಮ MPIN ಬದಲಾಗಿದೆ. ದಯವಿಟ್ಟು ಹೊಸದರೊಂದಿಗೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'உங்கள் MPIN மாற்றப்பட்டது. புதியதைக் கொண்டு உள்நுழையவும்.',
    },
    'MRV-DM-034': usedBefore('password'),
    'MRV-MB-034': usedBefore('MPIN'),
    'MRV-MB-032': cannotChange,
  },
  /** Which builds of the app are out: the bank tells whether they may still sign in. */
  datafiles: { AppVersion: { AppVersionReq: { ANDROID: '1.0.0', IOS: '1.0.0' } } },
  literals: {
    LIT_LOGIN_WIFI: {
      en: 'Dear Customer, You seem to be connected via unsecured WiFi network, please proceed with caution',
      hi: 'प्रिय ग्राहक, ऐसा लगता है कि आप असुरक्षित वाई-फ़ाई नेटवर्क से जुड़े हैं। कृपया सावधानी से आगे बढ़ें।',
      ka: 'ಪ್ರಿಯ ಗ್ರಾಹಕರೇ, ನೀವು ಅಸುರಕ್ಷಿತ ವೈ-ಫೈ ನೆಟ್‌ವರ್ಕ್ ಮೂಲಕ ಸಂಪರ್ಕಗೊಂಡಿರುವಂತಿದೆ. ದಯವಿಟ್ಟು ಎಚ್ಚರಿಕೆಯಿಂದ ಮುಂದುವರಿಯಿರಿ.',
      ta: 'அன்பான வாடிக்கையாளரே, நீங்கள் பாதுகாப்பற்ற வைஃபை நெட்வொர்க்கில் இணைந்திருப்பதாகத் தெரிகிறது. கவனத்துடன் தொடரவும்.',
    },
    LIT_LOGIN_PROTECT: {
      en: `Dear Customer, ${protect.en}`,
      hi: `प्रिय ग्राहक, ${protect.hi}`,
      ka: `ಪ್ರಿಯ ಗ್ರಾಹಕರೇ, ${protect.ka}`,
      ta: `அன்பான வாடிக்கையாளரே, ${protect.ta}`,
    },
    LIT_LOGIN_WIFI_AND_PROTECT: {
      en: `Dear Customer, You seem to be connected via unsecured WiFi network, please proceed with caution. ${protect.en}`,
      hi: `प्रिय ग्राहक, ऐसा लगता है कि आप असुरक्षित वाई-फ़ाई नेटवर्क से जुड़े हैं। कृपया सावधानी से आगे बढ़ें। ${protect.hi}`,
      ka: `ಪ್ರಿಯ ಗ್ರಾಹಕರೇ, ನೀವು ಅಸುರಕ್ಷಿತ ವೈ-ಫೈ ನೆಟ್‌ವರ್ಕ್ ಮೂಲಕ ಸಂಪರ್ಕಗೊಂಡಿರುವಂತಿದೆ. ದಯವಿಟ್ಟು ಎಚ್ಚರಿಕೆಯಿಂದ ಮುಂದುವರಿಯಿರಿ. ${protect.ka}`,
      ta: `அன்பான வாடிக்கையாளரே, நீங்கள் பாதுகாப்பற்ற வைஃபை நெட்வொர்க்கில் இணைந்திருப்பதாகத் தெரிகிறது. கவனத்துடன் தொடரவும். ${protect.ta}`,
    },
    LIT_SWITCHTO_FUNLOGIN: { en: 'Use moving keys', hi: 'तैरते बटन', ka: 'ಚಲಿಸುವ ಕೀಲಿಗಳನ್ನು ಬಳಸಿ', ta: 'நகரும் விசைகள்' },
    LIT_Qx_NOFUNLOGIN: { en: 'Use fixed keys', hi: 'स्थिर बटन', ka: 'ಸ್ಥಿರ ಕೀಲಿಗಳನ್ನು ಬಳಸಿ', ta: 'நிலையான விசைகள்' },
  },
})
