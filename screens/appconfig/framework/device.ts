/*
 * Builds the error messages for device functions that were called with a missing or an invalid
 * argument, and adds two messages written out in full. Two tables map the number of a code to the
 * name of the argument; messages turns each entry into a key and a text, with sentence supplying
 * the words around it. All of this runs once, while the module loads, so the tables have to be
 * declared before the export.
 */
import { feature, type MessageSource, type Text } from '#page'

/** What the device is asked for has to be complete; each code names what is not. */
const missing: Readonly<Record<number, Text>> = {
  82: { en: 'the way to send the mail', hi: 'मेल भेजने का तरीका', ka: 'ಮೇಲ್ ಕಳುಹಿಸುವ ವಿಧಾನ', ta: 'மின்னஞ்சல் அனுப்பும் முறை' },
  125: { en: 'the interval', hi: 'अंतराल', ka: 'ಮಧ್ಯಂತರ', ta: 'இடைவெளி' },
  166: { en: 'the success callback', hi: 'सफलता का कॉलबैक', ka: 'ಯಶಸ್ಸಿನ ಕಾಲ್‌ಬ್ಯಾಕ್', ta: 'வெற்றிக்கான கால்பேக்' },
  167: { en: 'the failure callback', hi: 'विफलता का कॉलबैक', ka: 'ವೈಫಲ್ಯದ ಕಾಲ್‌ಬ್ಯಾಕ್', ta: 'தோல்விக்கான கால்பேக்' },
  168: { en: 'the action', hi: 'कार्य', ka: 'ಕ್ರಿಯೆ', ta: 'செயல்' },
  169: { en: 'the file name', hi: 'फ़ाइल का नाम', ka: 'ಫೈಲ್ ಹೆಸರು', ta: 'கோப்பின் பெயர்' },
  170: { en: 'the place for the picture', hi: 'तस्वीर का स्थान', ka: 'ಚಿತ್ರದ ಸ್ಥಳ', ta: 'படத்திற்கான இடம்' },
  172: { en: 'the text of the mail', hi: 'मेल का पाठ', ka: 'ಮೇಲ್‌ನ ಪಠ್ಯ', ta: 'மின்னஞ்சலின் உரை' },
  173: { en: 'the recipient', hi: 'प्राप्तकर्ता', ka: 'ಸ್ವೀಕರಿಸುವವರು', ta: 'பெறுநர்' },
  174: { en: 'the subject', hi: 'विषय', ka: 'ವಿಷಯ', ta: 'பொருள்' },
  175: { en: 'the id of the mail', hi: 'मेल की आईडी', ka: 'ಮೇಲ್‌ನ ಐಡಿ', ta: 'மின்னஞ்சலின் ஐடி' },
  176: { en: 'the region', hi: 'क्षेत्र', ka: 'ಪ್ರದೇಶ', ta: 'பகுதி' },
  178: { en: 'the list of countries', hi: 'देशों की सूची', ka: 'ದೇಶಗಳ ಪಟ್ಟಿ', ta: 'நாடுகளின் பட்டியல்' },
  179: { en: 'the radius', hi: 'दायरा', ka: 'ತ್ರಿಜ್ಯ', ta: 'ஆரம்' },
  181: { en: 'the place', hi: 'स्थान', ka: 'ಸ್ಥಳ', ta: 'இடம்' },
  183: { en: 'the name of the app', hi: 'ऐप का नाम', ka: 'ಆ್ಯಪ್‌ನ ಹೆಸರು', ta: 'செயலியின் பெயர்' },
  184: { en: 'the key', hi: 'कुंजी', ka: 'ಕೀಲಿ', ta: 'சாவி' },
  185: { en: 'the duration', hi: 'अवधि', ka: 'ಅವಧಿ', ta: 'கால அளவு' },
  188: { en: 'the destination', hi: 'गंतव्य', ka: 'ತಲುಪುವ ಸ್ಥಳ', ta: 'சேருமிடம்' },
  190: { en: 'the source file', hi: 'मूल फ़ाइल', ka: 'ಮೂಲ ಫೈಲ್', ta: 'மூலக் கோப்பு' },
  191: { en: 'the target file', hi: 'गंतव्य फ़ाइल', ka: 'ಗುರಿ ಫೈಲ್', ta: 'இலக்குக் கோப்பு' },
  192: { en: 'the list of places', hi: 'स्थानों की सूची', ka: 'ಸ್ಥಳಗಳ ಪಟ್ಟಿ', ta: 'இடங்களின் பட்டியல்' },
  194: { en: 'the debug switch', hi: 'डीबग स्विच', ka: 'ಡೀಬಗ್ ಸ್ವಿಚ್', ta: 'பிழைதிருத்தச் சுவிட்ச்' },
}
/**
 * Most names are borrowed from the table above, so both errors about one argument use the same
 * words: 99 takes "the interval" from 125. The exclamation marks silence the compiler only; if a
 * borrowed entry were removed, sentence would throw on undefined at load.
 */
const wrong: Readonly<Record<number, Text>> = {
  77: { en: 'the request', hi: 'अनुरोध', ka: 'ವಿನಂತಿ', ta: 'கோரிக்கை' },
  92: missing[192]!,
  99: missing[125]!,
  132: missing[185]!,
  177: missing[176]!,
  180: missing[179]!,
  182: missing[181]!,
  187: { en: 'the starting point', hi: 'आरंभ का स्थान', ka: 'ಹೊರಡುವ ಸ್ಥಳ', ta: 'புறப்படும் இடம்' },
  189: missing[188]!,
}

/**
 * Both parts are fragments without a full stop, as in "the radius" plus "is missing". Hindi places
 * them before the request to write, the other languages after it.
 */
const sentence = (what: Text, ends: Text): MessageSource => ({
  type: 'E',
  en: `This did not work on your device. Please write to us and quote: ${what.en} ${ends.en}.`,
  hi: `यह आपके डिवाइस पर नहीं हो सकता: ${what.hi} ${ends.hi}। कृपया हमें लिखें।`,
  ka: `ನಿಮ್ಮ ಸಾಧನದಲ್ಲಿ ಇದು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಮಗೆ ಬರೆದು ಇದನ್ನು ತಿಳಿಸಿ: ${what.ka} ${ends.ka}.`,
  ta: `இது உங்கள் சாதனத்தில் செயல்படவில்லை. எங்களுக்கு எழுதும்போது இதைக் குறிப்பிடவும்: ${what.ta} ${ends.ta}.`,
})
/**
 * Object.entries gives the numbers as strings, which padStart fills to three digits: 82 becomes
 * MRV-CNT-082, while 125 stays as it is.
 */
const messages = (texts: Readonly<Record<number, Text>>, ends: Text): [string, MessageSource][] =>
  Object.entries(texts).map(([number, what]) => [`MRV-CNT-${number.padStart(3, '0')}`, sentence(what, ends)])

/**
 * The tables share no number. If one were added to both, the later spread would win and the text
 * would say "is not valid".
 */
export default feature({
  messages: {
    ...Object.fromEntries(messages(missing, { en: 'is missing', hi: 'मौजूद नहीं है', ka: 'ಇಲ್ಲ', ta: 'இல்லை' })),
    ...Object.fromEntries(messages(wrong, { en: 'is not valid', hi: 'मान्य नहीं है', ka: 'ಸರಿಯಾಗಿಲ್ಲ', ta: 'சரியாக இல்லை' })),
    'MRV-CNT-225': {
      type: 'C',
      en: 'There is a new message for you. Do you want to open it now?',
      hi: 'आपके लिए एक नया संदेश है। क्या आप इसे अभी खोलना चाहते हैं?',
      ka: 'ನಿಮಗೆ ಹೊಸ ಸಂದೇಶ ಬಂದಿದೆ. ಈಗಲೇ ತೆರೆಯಬೇಕೇ?',
      ta: 'உங்களுக்குப் புதிய செய்தி வந்துள்ளது. இப்போதே திறக்கவா?',
    },
    'MRV-CNT-232': {
      type: 'E',
      en: 'Too many attempts. Please try again later.',
      hi: 'बहुत अधिक प्रयास हुए। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಹಲವು ಬಾರಿ ಪ್ರಯತ್ನಿಸಲಾಗಿದೆ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'பல முறை முயன்றுவிட்டீர்கள். பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
