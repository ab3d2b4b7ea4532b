/*
 * Builds one feature object holding the texts about fingerprint, face and SIM card in three
 * groups: typed messages, untyped literals and data files with the face login terms. The terms are
 * written once as a list of clauses with their translations side by side, then turned into a
 * separate list for each language when the module loads. Type C entries are worded as yes-or-no
 * questions, and type S entries report something that has succeeded. The text saying that
 * fingerprint login is on stands both in FPT_SUCCESS_MSG and in LIT_FPT_SUCCESS as separate
 * copies, so a new wording has to be entered twice.
 */
import { feature, type Text } from '#page'

/** What a customer agrees to before a picture of their face is taken. */
const faceTerms: readonly Text[] = [
  {
    en: 'A picture of your face is taken now and sent to the bank. It is compared with you whenever you sign in or confirm a request by face.',
    hi: 'अभी आपके चेहरे की एक तस्वीर ली जाएगी और बैंक को भेजी जाएगी। जब भी आप चेहरे से साइन इन करेंगे या किसी अनुरोध की पुष्टि करेंगे, आपका मिलान उसी से होगा।',
    ka: 'ಈಗ ನಿಮ್ಮ ಮುಖದ ಚಿತ್ರ ತೆಗೆದು ಬ್ಯಾಂಕಿಗೆ ಕಳುಹಿಸಲಾಗುತ್ತದೆ. ನೀವು ಮುಖದಿಂದ ಸೈನ್ ಇನ್ ಮಾಡಿದಾಗ ಅಥವಾ ವಿನಂತಿಯನ್ನು ದೃಢೀಕರಿಸಿದಾಗಲೆಲ್ಲ ಅದರೊಂದಿಗೆ ಹೋಲಿಸಲಾಗುತ್ತದೆ.',
    ta: 'இப்போது உங்கள் முகம் படமெடுக்கப்பட்டு வங்கிக்கு அனுப்பப்படும். நீங்கள் முகத்தால் உள்நுழையும்போதும் கோரிக்கையை உறுதிப்படுத்தும்போதும் அதனுடன் ஒப்பிடப்படும்.',
  },
  {
    en: 'Face login works on this phone only. Do not set it up on a phone that you share.',
    hi: 'फ़ेस लॉगिन केवल इसी फ़ोन पर काम करता है। इसे किसी साझा फ़ोन पर चालू न करें।',
    ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಈ ಫೋನ್‌ನಲ್ಲಿ ಮಾತ್ರ ಕೆಲಸ ಮಾಡುತ್ತದೆ. ಇತರರೊಂದಿಗೆ ಹಂಚಿಕೊಳ್ಳುವ ಫೋನ್‌ನಲ್ಲಿ ಇದನ್ನು ಆನ್ ಮಾಡಬೇಡಿ.',
    ta: 'முக உள்நுழைவு இந்தக் கைபேசியில் மட்டுமே செயல்படும். பிறருடன் பகிரும் கைபேசியில் இதை இயக்க வேண்டாம்.',
  },
  {
    en: 'You can turn it off at any time. Your MPIN keeps working.',
    hi: 'आप इसे कभी भी बंद कर सकते हैं। आपका MPIN पहले की तरह काम करता रहेगा।',
    ka: 'ನೀವು ಇದನ್ನು ಯಾವಾಗ ಬೇಕಾದರೂ ಆಫ್ ಮಾಡಬಹುದು. ನಿಮ್ಮ MPIN ಎಂದಿನಂತೆ ಕೆಲಸ ಮಾಡುತ್ತದೆ.',
    ta: 'இதை எப்போது வேண்டுமானாலும் நிறுத்தலாம். உங்கள் MPIN வழக்கம்போல் செயல்படும்.',
  },
]
/**
 * Picks one language out of each clause and keeps the clause order, so the four data files stay
 * parallel: termsIn('hi') gives three Hindi strings, and its second one translates the second
 * string of termsIn('en'). A clause added to or moved in faceTerms shows up at the same position
 * in all four lists without touching the exported object. A new language, however, also needs its
 * own entry under datafiles. Each call returns a new array, so changing one list leaves faceTerms
 * and the other lists as they are. The calls run while the module loads, which is why faceTerms
 * has to be declared above them.
 */
const termsIn = (language: keyof Text): string[] => faceTerms.map((clause) => clause[language])

/**
 * FPT_MAX_ATTEMPT and FPT_TRY_AGAIN both point to this same object, so an edit here changes what
 * customers read for either code, and FPT_TRY_AGAIN also speaks of too many attempts despite its
 * key. Giving one of them its own wording means writing a separate entry for it. The text names
 * the MPIN as the way to go on, which matches the other fingerprint messages, and it does not
 * mention the fingerprint itself. The const assertion keeps the type as the literal 'E' instead of
 * widening it to string, as it is declared apart from the table that uses it.
 */
const tryLater = {
  type: 'E',
  en: 'Too many attempts. Please try again later, or use your MPIN.',
  hi: 'बहुत अधिक प्रयास हुए। कृपया बाद में फिर से प्रयास करें या अपने MPIN का उपयोग करें।',
  ka: 'ಹಲವು ಬಾರಿ ಪ್ರಯತ್ನಿಸಲಾಗಿದೆ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ನಿಮ್ಮ MPIN ಬಳಸಿ.',
  ta: 'பல முறை முயன்றுவிட்டீர்கள். பிறகு மீண்டும் முயற்சிக்கவும் அல்லது உங்கள் MPIN-ஐப் பயன்படுத்தவும்.',
} as const

/** Fingerprint, face and SIM card: what customers are told while these stand in for the MPIN or are set up. */
export default feature({
  messages: {
    FPR_DEVICE_NOTCOMPACT: {
      type: 'E',
      en: 'This phone has no fingerprint sensor that the app can use. Please keep using your MPIN.',
      hi: 'इस फ़ोन में ऐसा फ़िंगरप्रिंट सेंसर नहीं है, जिसे ऐप इस्तेमाल कर सके। कृपया MPIN का ही उपयोग करें।',
      ka: 'ಆ್ಯಪ್ ಬಳಸಬಹುದಾದ ಬೆರಳಚ್ಚು ಸೆನ್ಸರ್ ಈ ಫೋನ್‌ನಲ್ಲಿ ಇಲ್ಲ. ದಯವಿಟ್ಟು MPIN ಬಳಸಿ.',
      ta: 'செயலி பயன்படுத்தக்கூடிய கைரேகை சென்சார் இந்தக் கைபேசியில் இல்லை. MPIN-ஐப் பயன்படுத்தவும்.',
    },
    FPT_DEVICE_NOTCONFIG: {
      type: 'E',
      en: 'No fingerprint is saved on this phone yet. Please add yours in the phone’s settings first.',
      hi: 'इस फ़ोन में अभी कोई फ़िंगरप्रिंट दर्ज नहीं है। कृपया पहले फ़ोन की सेटिंग में अपना फ़िंगरप्रिंट जोड़ें।',
      ka: 'ಈ ಫೋನ್‌ನಲ್ಲಿ ಇನ್ನೂ ಯಾವುದೇ ಬೆರಳಚ್ಚು ದಾಖಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮೊದಲು ಫೋನ್‌ನ ಸೆಟ್ಟಿಂಗ್‌ಗಳಲ್ಲಿ ನಿಮ್ಮದನ್ನು ಸೇರಿಸಿ.',
      ta: 'இந்தக் கைபேசியில் இன்னும் கைரேகை எதுவும் பதிவாகவில்லை. முதலில் கைபேசியின் அமைப்புகளில் உங்களுடையதைச் சேர்க்கவும்.',
    },
    FPT_MAX_ATTEMPT: tryLater,
    FPT_TRY_AGAIN: tryLater,
    FPT_FINGERPRINT_CANCEL: {
      type: 'E',
      en: 'You cancelled the fingerprint check. Please try again or use your MPIN.',
      hi: 'आपने फ़िंगरप्रिंट की जाँच रद्द कर दी। कृपया फिर से प्रयास करें या अपने MPIN का उपयोग करें।',
      ka: 'ನೀವು ಬೆರಳಚ್ಚು ಪರಿಶೀಲನೆಯನ್ನು ರದ್ದುಮಾಡಿದ್ದೀರಿ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ನಿಮ್ಮ MPIN ಬಳಸಿ.',
      ta: 'கைரேகைச் சரிபார்ப்பை நீங்கள் ரத்துசெய்தீர்கள். மீண்டும் முயற்சிக்கவும் அல்லது உங்கள் MPIN-ஐப் பயன்படுத்தவும்.',
    },
    FPT_NOTHING_KEPT: {
      type: 'E',
      en: 'Fingerprint login has to be set up again on this phone. Please sign in with your MPIN, then turn it off and on again.',
      hi: 'इस फ़ोन पर फ़िंगरप्रिंट लॉगिन फिर से सेट करना होगा। कृपया अपने MPIN से साइन इन करें, फिर इसे बंद करके दोबारा चालू करें।',
      ka: 'ಈ ಫೋನ್‌ನಲ್ಲಿ ಬೆರಳಚ್ಚು ಲಾಗಿನ್ ಅನ್ನು ಮತ್ತೆ ಹೊಂದಿಸಬೇಕು. ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ಬಳಸಿ ಸೈನ್ ಇನ್ ಮಾಡಿ, ನಂತರ ಅದನ್ನು ಆಫ್ ಮಾಡಿ ಮತ್ತೆ ಆನ್ ಮಾಡಿ.',
      ta: 'இந்தக் கைபேசியில் கைரேகை உள்நுழைவை மீண்டும் அமைக்க வேண்டும். உங்கள் MPIN மூலம் உள்நுழைந்து, அதை நிறுத்திவிட்டு மீண்டும் இயக்கவும்.',
    },
    FPT_ENABLEDISABLE_CONFIRM: {
      type: 'C',
      en: 'Turn off fingerprint login on this phone? You then sign in with your MPIN.',
      hi: 'इस फ़ोन पर फ़िंगरप्रिंट लॉगिन बंद करें? इसके बाद आप अपने MPIN से साइन इन करेंगे।',
      ka: 'ಈ ಫೋನ್‌ನಲ್ಲಿ ಬೆರಳಚ್ಚು ಲಾಗಿನ್ ಆಫ್ ಮಾಡಬೇಕೇ? ನಂತರ ನೀವು ನಿಮ್ಮ MPIN ಬಳಸಿ ಸೈನ್ ಇನ್ ಮಾಡುತ್ತೀರಿ.',
      ta: 'இந்தக் கைபேசியில் கைரேகை உள்நுழைவை நிறுத்தவா? பிறகு உங்கள் MPIN மூலம் உள்நுழைவீர்கள்.',
    },
    FPT_SUCCESS_MSG: {
      type: 'S',
      en: 'Fingerprint login is on. Next time, sign in with your fingerprint.',
      hi: 'फ़िंगरप्रिंट लॉगिन चालू है। अगली बार अपने फ़िंगरप्रिंट से साइन इन करें।',
      ka: 'ಬೆರಳಚ್ಚು ಲಾಗಿನ್ ಆನ್ ಆಗಿದೆ. ಮುಂದಿನ ಬಾರಿ ನಿಮ್ಮ ಬೆರಳಚ್ಚಿನಿಂದ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'கைரேகை உள்நுழைவு இயக்கப்பட்டது. அடுத்த முறை உங்கள் கைரேகையால் உள்நுழையுங்கள்.',
    },
    FPT_DISABLE_MSG: {
      type: 'S',
      en: 'Fingerprint login is off on this phone.',
      hi: 'इस फ़ोन पर फ़िंगरप्रिंट लॉगिन बंद है।',
      ka: 'ಈ ಫೋನ್‌ನಲ್ಲಿ ಬೆರಳಚ್ಚು ಲಾಗಿನ್ ಆಫ್ ಆಗಿದೆ.',
      ta: 'இந்தக் கைபேசியில் கைரேகை உள்நுழைவு நிறுத்தப்பட்டது.',
    },
    ERR_SIGNUP: {
      type: 'C',
      en: 'This phone is not registered for the app yet. Sign up now?',
      hi: 'यह फ़ोन अब तक ऐप के लिए पंजीकृत नहीं है। अभी पंजीकरण करें?',
      ka: 'ಈ ಫೋನ್ ಇನ್ನೂ ಆ್ಯಪ್‌ಗೆ ನೋಂದಣಿಯಾಗಿಲ್ಲ. ಈಗ ನೋಂದಾಯಿಸಬೇಕೇ?',
      ta: 'இந்தக் கைபேசி இன்னும் செயலிக்குப் பதிவாகவில்லை. இப்போது பதிவுசெய்யவா?',
    },
    FACE_NOT_REGISTERED: {
      type: 'I',
      en: 'Your face is not registered on this phone. Sign in with your MPIN and turn on face login in the menu.',
      hi: 'आपका चेहरा इस फ़ोन पर पंजीकृत नहीं है। अपने MPIN से साइन इन करें और मेनू में फ़ेस लॉगिन चालू करें।',
      ka: 'ನಿಮ್ಮ ಮುಖ ಈ ಫೋನ್‌ನಲ್ಲಿ ನೋಂದಣಿಯಾಗಿಲ್ಲ. ನಿಮ್ಮ MPIN ಬಳಸಿ ಸೈನ್ ಇನ್ ಮಾಡಿ, ಮೆನುವಿನಲ್ಲಿ ಫೇಸ್ ಲಾಗಿನ್ ಆನ್ ಮಾಡಿ.',
      ta: 'உங்கள் முகம் இந்தக் கைபேசியில் பதிவாகவில்லை. உங்கள் MPIN மூலம் உள்நுழைந்து, மெனுவில் முக உள்நுழைவை இயக்கவும்.',
    },
    POPMSG_ID_11: {
      type: 'E',
      en: 'The code has to arrive on a SIM card of this phone. Please put in the SIM card of your registered mobile number and try again.',
      hi: 'कोड इसी फ़ोन के सिम कार्ड पर आना चाहिए। कृपया अपने पंजीकृत मोबाइल नंबर का सिम कार्ड लगाएँ और फिर से प्रयास करें।',
      ka: 'ಕೋಡ್ ಇದೇ ಫೋನ್‌ನ ಸಿಮ್ ಕಾರ್ಡ್‌ಗೆ ಬರಬೇಕು. ದಯವಿಟ್ಟು ನಿಮ್ಮ ನೋಂದಾಯಿತ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಯ ಸಿಮ್ ಕಾರ್ಡ್ ಹಾಕಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'குறியீடு இந்தக் கைபேசியின் சிம் கார்டுக்கே வர வேண்டும். பதிவுசெய்த மொபைல் எண்ணின் சிம் கார்டைப் பொருத்தி மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_20: {
      type: 'S',
      en: 'Your new SIM card is registered. Please sign in with your MPIN.',
      hi: 'आपका नया सिम कार्ड पंजीकृत हो गया है। कृपया अपने MPIN से साइन इन करें।',
      ka: 'ನಿಮ್ಮ ಹೊಸ ಸಿಮ್ ಕಾರ್ಡ್ ನೋಂದಣಿಯಾಗಿದೆ. ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ಬಳಸಿ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'உங்கள் புதிய சிம் கார்டு பதிவுசெய்யப்பட்டது. உங்கள் MPIN மூலம் உள்நுழையவும்.',
    },
    POPMSG_ID_121: {
      type: 'I',
      en: 'Face login is on. You can also confirm requests with your face from now on.',
      hi: 'फ़ेस लॉगिन चालू है। अब आप अपने अनुरोधों की पुष्टि भी चेहरे से कर सकते हैं।',
      ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಆನ್ ಆಗಿದೆ. ಇನ್ನು ಮುಂದೆ ನಿಮ್ಮ ವಿನಂತಿಗಳನ್ನೂ ಮುಖದಿಂದ ದೃಢೀಕರಿಸಬಹುದು.',
      ta: 'முக உள்நுழைவு இயக்கப்பட்டது. இனி உங்கள் கோரிக்கைகளையும் முகத்தால் உறுதிப்படுத்தலாம்.',
    },
    POPMSG_ID_288: {
      type: 'I',
      en: 'Face login is off. Please sign in again with your MPIN.',
      hi: 'फ़ेस लॉगिन बंद है। कृपया अपने MPIN से फिर साइन इन करें।',
      ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಆಫ್ ಆಗಿದೆ. ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ಬಳಸಿ ಮತ್ತೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'முக உள்நுழைவு நிறுத்தப்பட்டது. உங்கள் MPIN மூலம் மீண்டும் உள்நுழையவும்.',
    },
    POPMSG_ID_210: {
      type: 'E',
      en: 'We could not send an OTP. Please try again later.',
      hi: 'हम OTP नहीं भेज सके। कृपया बाद में फिर से प्रयास करें।',
      ka: 'OTP ಕಳುಹಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'OTP அனுப்ப முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_29: {
      type: 'E',
      en: 'Face ID cannot be used right now. Please sign in with your MPIN.',
      hi: 'Face ID का उपयोग अभी नहीं हो सकता। कृपया अपने MPIN से साइन इन करें।',
      ka: 'Face ID ಅನ್ನು ಈಗ ಬಳಸಲು ಸಾಧ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ಬಳಸಿ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'Face ID-ஐ இப்போது பயன்படுத்த முடியவில்லை. உங்கள் MPIN மூலம் உள்நுழையவும்.',
    },
    POPMSG_ID_284: {
      type: 'E',
      en: 'Face login could not be turned on. Please try again later.',
      hi: 'फ़ेस लॉगिन चालू नहीं हो सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಆನ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'முக உள்நுழைவை இயக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    FACE_NO_ANSWER: {
      type: 'E',
      en: 'Registration for Plimsy-Login failed due to network failure. Please retry',
      hi: 'नेटवर्क की समस्या के कारण Plimsy-Login का पंजीकरण नहीं हो सका। कृपया फिर से प्रयास करें',
      ka: 'ನೆಟ್‌ವರ್ಕ್ ಸಮಸ್ಯೆಯಿಂದ Plimsy-Login ನೋಂದಣಿ ವಿಫಲವಾಗಿದೆ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ',
      ta: 'நெட்வொர்க் பிழையால் Plimsy-Login பதிவு தோல்வியடைந்தது. மீண்டும் முயற்சிக்கவும்',
    },
    POPMSG_ID_120: {
      type: 'E',
      en: 'Face login could not be turned off. Please try again later.',
      hi: 'फ़ेस लॉगिन बंद नहीं हो सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಆಫ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'முக உள்நுழைவை நிறுத்த முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
  },
  literals: {
    LIT_FPT_ATONEREGISTER: {
      en: 'Your fingerprint could not be checked. Please make sure that at least one is registered in the phone’s settings.',
      hi: 'आपके फ़िंगरप्रिंट की जाँच नहीं हो सकी। कृपया देख लें कि फ़ोन की सेटिंग में कम से कम एक फ़िंगरप्रिंट दर्ज हो।',
      ka: 'ನಿಮ್ಮ ಬೆರಳಚ್ಚನ್ನು ಪರಿಶೀಲಿಸಲಾಗಲಿಲ್ಲ. ಫೋನ್‌ನ ಸೆಟ್ಟಿಂಗ್‌ಗಳಲ್ಲಿ ಕನಿಷ್ಠ ಒಂದು ಬೆರಳಚ್ಚು ದಾಖಲಾಗಿದೆಯೇ ಎಂದು ನೋಡಿ.',
      ta: 'உங்கள் கைரேகையைச் சரிபார்க்க முடியவில்லை. கைபேசியின் அமைப்புகளில் குறைந்தது ஒரு கைரேகை பதிவாகியிருப்பதை உறுதிசெய்யவும்.',
    },
    LIT_FPT_CREATEDFAILED: {
      en: 'Your phone could not save the change. Please look at the switch and try again.',
      hi: 'आपका फ़ोन बदलाव सहेज नहीं सका। कृपया स्विच देखकर फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ಫೋನ್‌ಗೆ ಬದಲಾವಣೆಯನ್ನು ಉಳಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಸ್ವಿಚ್ ನೋಡಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் கைபேசியால் மாற்றத்தைச் சேமிக்க முடியவில்லை. சுவிட்சைப் பார்த்து மீண்டும் முயற்சிக்கவும்.',
    },
    LIT_FPT_SUCCESS: {
      en: 'Fingerprint login is on. Next time, sign in with your fingerprint.',
      hi: 'फ़िंगरप्रिंट लॉगिन चालू है। अगली बार अपने फ़िंगरप्रिंट से साइन इन करें।',
      ka: 'ಬೆರಳಚ್ಚು ಲಾಗಿನ್ ಆನ್ ಆಗಿದೆ. ಮುಂದಿನ ಬಾರಿ ನಿಮ್ಮ ಬೆರಳಚ್ಚಿನಿಂದ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'கைரேகை உள்நுழைவு இயக்கப்பட்டது. அடுத்த முறை உங்கள் கைரேகையால் உள்நுழையுங்கள்.',
    },
    LIT_MPIN_FAILED: {
      en: 'We could not confirm your MPIN. Please check it and try again.',
      hi: 'हम आपके MPIN की पुष्टि नहीं कर सके। कृपया जाँचकर फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ MPIN ಅನ್ನು ದೃಢೀಕರಿಸಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் MPIN-ஐ உறுதிப்படுத்த முடியவில்லை. சரிபார்த்து மீண்டும் முயற்சிக்கவும்.',
    },
  },
  datafiles: {
    FaceRegistrationTC: termsIn('en'),
    FaceRegistrationTCHindi: termsIn('hi'),
    FaceRegistrationTCKannada: termsIn('ka'),
    FaceRegistrationTCTamil: termsIn('ta'),
  },
})
