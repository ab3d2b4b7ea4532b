/**
 * Keeps the wording of the sign-in, welcome and expired-credential screens, with each text in four
 * languages under the keys en, hi, ka and ta. These are also the values of the language select, so
 * a new language needs a key in every entry as well as a place there. The views pass whole entries
 * on and don't pick a language themselves. The notes are a list because their order is the order
 * in which they are drawn, each as an icon, a title and a sentence. Their "as const" keeps icon
 * names such as 'lock' as exact types instead of plain strings.
 */
export const text = {
  signIn: { en: 'Sign in', hi: 'साइन इन करें', ka: 'ಸೈನ್ ಇನ್ ಮಾಡಿ', ta: 'உள்நுழைக' },
  signedOut: {
    en: 'You are signed out.',
    hi: 'आप साइन आउट हो चुके हैं।',
    ka: 'ನೀವು ಸೈನ್ ಔಟ್ ಆಗಿದ್ದೀರಿ.',
    ta: 'நீங்கள் வெளியேறிவிட்டீர்கள்.',
  },
  user: { en: 'User ID', hi: 'यूज़र आईडी', ka: 'ಬಳಕೆದಾರ ಐಡಿ', ta: 'பயனர் ஐடி' },
  password: { en: 'Password', hi: 'पासवर्ड', ka: 'ಪಾಸ್‌ವರ್ಡ್', ta: 'கடவுச்சொல்' },
  showDigits: {
    en: 'Show or hide the digits',
    hi: 'अंक दिखाएँ या छिपाएँ',
    ka: 'ಅಂಕಿಗಳನ್ನು ತೋರಿಸಿ ಅಥವಾ ಮರೆಮಾಡಿ',
    ta: 'இலக்கங்களைக் காட்டு அல்லது மறை',
  },
  floatingKeys: { en: 'Use moving keys', hi: 'तैरते बटन', ka: 'ಚಲಿಸುವ ಕೀಲಿಗಳನ್ನು ಬಳಸಿ', ta: 'நகரும் விசைகள்' },
  fingerprint: { en: 'Fingerprint', hi: 'फ़िंगरप्रिंट', ka: 'ಬೆರಳಚ್ಚು', ta: 'கைரேகை' },
  face: { en: 'Face', hi: 'चेहरा', ka: 'ಮುಖ', ta: 'முகம்' },
  language: { en: 'Language', hi: 'भाषा', ka: 'ಭಾಷೆ', ta: 'மொழி' },

  forgotUser: { en: 'Forgot user ID?', hi: 'यूज़र आईडी भूल गए?', ka: 'ಬಳಕೆದಾರ ಐಡಿ ಮರೆತಿರಾ?', ta: 'பயனர் ஐடி மறந்துவிட்டதா?' },
  forgotPassword: { en: 'Forgot password?', hi: 'पासवर्ड भूल गए?', ka: 'ಪಾಸ್‌ವರ್ಡ್ ಮರೆತಿರಾ?', ta: 'கடவுச்சொல் மறந்துவிட்டதா?' },
  forgotMpin: { en: 'Forgot MPIN?', hi: 'MPIN भूल गए?', ka: 'MPIN ಮರೆತಿರಾ?', ta: 'MPIN மறந்துவிட்டதா?' },
  register: { en: 'Sign up', hi: 'पंजीकरण करें', ka: 'ನೋಂದಾಯಿಸಿ', ta: 'பதிவுசெய்' },
  questions: { en: 'Questions and answers', hi: 'प्रश्न और उत्तर', ka: 'ಪ್ರಶ್ನೆಗಳು ಮತ್ತು ಉತ್ತರಗಳು', ta: 'கேள்விகளும் பதில்களும்' },
  branches: { en: 'Branches and ATMs', hi: 'शाखाएँ और एटीएम', ka: 'ಶಾಖೆಗಳು ಮತ್ತು ಎಟಿಎಂಗಳು', ta: 'கிளைகளும் ஏடிஎம்களும்' },
  offers: { en: 'Offers', hi: 'ऑफ़र', ka: 'ಕೊಡುಗೆಗಳು', ta: 'சலுகைகள்' },
  chat: { en: 'Chat with us', hi: 'हमसे चैट करें', ka: 'ನಮ್ಮೊಂದಿಗೆ ಚಾಟ್ ಮಾಡಿ', ta: 'உரையாடல்' },
  more: { en: 'More', hi: 'और', ka: 'ಇನ್ನಷ್ಟು', ta: 'மேலும்' },

  newPassword: {
    en: 'Choose a new password',
    hi: 'नया पासवर्ड चुनें',
    ka: 'ಹೊಸ ಪಾಸ್‌ವರ್ಡ್ ಆಯ್ಕೆಮಾಡಿ',
    ta: 'புதிய கடவுச்சொல்லைத் தேர்ந்தெடுக்கவும்',
  },
  newMpin: { en: 'Choose a new MPIN', hi: 'नया MPIN चुनें', ka: 'ಹೊಸ MPIN ಆಯ್ಕೆಮಾಡಿ', ta: 'புதிய MPIN-ஐத் தேர்ந்தெடுக்கவும்' },
  passwordExpired: {
    en: 'Your password has expired. Once it is changed, you sign in with the new one.',
    hi: 'आपके पासवर्ड की समय-सीमा समाप्त हो गई है। बदलने के बाद नए पासवर्ड से साइन इन करें।',
    ka: 'ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್ ಅವಧಿ ಮುಗಿದಿದೆ. ಬದಲಾಯಿಸಿದ ನಂತರ ಹೊಸದರೊಂದಿಗೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
    ta: 'உங்கள் கடவுச்சொல் காலாவதியாகிவிட்டது. மாற்றிய பின் புதியதைக் கொண்டு உள்நுழையவும்.',
  },
  mpinExpired: {
    en: 'Your MPIN has expired. Once it is changed, you sign in with the new one.',
    hi: 'आपके MPIN की समय-सीमा समाप्त हो गई है। बदलने के बाद नए MPIN से साइन इन करें।',
    ka: 'ನಿಮ್ಮ MPIN ಅವಧಿ ಮುಗಿದಿದೆ. ಬದಲಾಯಿಸಿದ ನಂತರ ಹೊಸದರೊಂದಿಗೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
    ta: 'உங்கள் MPIN காலாவதியாகிவிட்டது. மாற்றிய பின் புதியதைக் கொண்டு உள்நுழையவும்.',
  },

  welcome: { en: 'Welcome', hi: 'स्वागत है', ka: 'ಸ್ವಾಗತ', ta: 'வரவேற்கிறோம்' },
  lead: {
    en: 'Your money, close at hand.',
    hi: 'आपका पैसा, आपके हाथ में।',
    ka: 'ನಿಮ್ಮ ಹಣ, ನಿಮ್ಮ ಕೈಯಲ್ಲಿ.',
    ta: 'உங்கள் பணம், உங்கள் கையில்.',
  },
  newCustomer: { en: 'Open an account', hi: 'खाता खोलें', ka: 'ಖಾತೆ ತೆರೆಯಿರಿ', ta: 'கணக்கு தொடங்கு' },
  trackApplication: { en: 'Track an application', hi: 'आवेदन की स्थिति', ka: 'ಅರ್ಜಿಯ ಸ್ಥಿತಿ', ta: 'விண்ணப்ப நிலை' },
  trackRequest: { en: 'Track a request', hi: 'अनुरोध ट्रैक करें', ka: 'ವಿನಂತಿ ಟ್ರ್ಯಾಕ್ ಮಾಡಿ', ta: 'கோரிக்கை நிலை' },
  apply: {
    en: 'Apply for accounts and deposits',
    hi: 'खाते और जमा के लिए आवेदन',
    ka: 'ಖಾತೆ ಮತ್ತು ಠೇವಣಿಗೆ ಅರ್ಜಿ',
    ta: 'கணக்கு, வைப்புக்கு விண்ணப்பம்',
  },
  demo: {
    en: 'See how it works',
    hi: 'देखें, यह कैसे काम करता है',
    ka: 'ಇದು ಹೇಗೆ ಕೆಲಸ ಮಾಡುತ್ತದೆ ನೋಡಿ',
    ta: 'செயலி அறிமுகம்',
  },

  stepUp: { en: 'Is it you?', hi: 'क्या यह आप हैं?', ka: 'ಇದು ನೀವೇ?', ta: 'இது நீங்கள்தானா?' },
  stepUpWhy: {
    en: 'This sign-in looks different from your others. The code that we sent you confirms it.',
    hi: 'यह साइन-इन आपके पिछले साइन-इन से अलग है। हमने जो कोड भेजा है, उससे इसकी पुष्टि करें।',
    ka: 'ಈ ಸೈನ್-ಇನ್ ನಿಮ್ಮ ಹಿಂದಿನವುಗಳಿಗಿಂತ ಭಿನ್ನವಾಗಿದೆ. ನಾವು ಕಳುಹಿಸಿದ ಕೋಡ್‌ನಿಂದ ಇದನ್ನು ದೃಢೀಕರಿಸಿ.',
    ta: 'இந்த உள்நுழைவு உங்கள் முந்தையவற்றிலிருந்து வேறுபடுகிறது. நாங்கள் அனுப்பிய குறியீட்டால் இதை உறுதிப்படுத்தவும்.',
  },
}

/** What passes beside the entry: short, and worth knowing. */
export const notes = [
  {
    icon: 'lock',
    title: {
      en: 'Keep your password and OTP secret',
      hi: 'आपके पासवर्ड सिर्फ़ आपके हैं',
      ka: 'ಪಾಸ್‌ವರ್ಡ್ ಮತ್ತು OTP ಗುಟ್ಟಾಗಿಡಿ',
      ta: 'கடவுச்சொல், OTP ரகசியமாக இருக்கட்டும்',
    },
    words: {
      en: 'We never ask for your password, MPIN or OTP, by phone or by message.',
      hi: 'हम फ़ोन या संदेश से कभी आपका पासवर्ड, MPIN या OTP नहीं माँगते।',
      ka: 'ನಾವು ಫೋನ್ ಅಥವಾ ಸಂದೇಶದ ಮೂಲಕ ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್, MPIN ಅಥವಾ OTP ಅನ್ನು ಎಂದಿಗೂ ಕೇಳುವುದಿಲ್ಲ.',
      ta: 'தொலைபேசியிலோ செய்தியிலோ உங்கள் கடவுச்சொல், MPIN அல்லது OTP-ஐ நாங்கள் ஒருபோதும் கேட்பதில்லை.',
    },
  },
  {
    icon: 'card',
    title: { en: 'Card lost?', hi: 'कार्ड खो गया?', ka: 'ಕಾರ್ಡ್ ಕಳೆದುಹೋಯಿತೇ?', ta: 'கார்டு தொலைந்ததா?' },
    words: {
      en: 'Sign in and lock it at once. You can unlock it if you find it.',
      hi: 'साइन इन करें और उसे तुरंत लॉक करें। मिल जाने पर आप उसे अनलॉक कर सकते हैं।',
      ka: 'ಸೈನ್ ಇನ್ ಮಾಡಿ ತಕ್ಷಣ ಲಾಕ್ ಮಾಡಿ. ಕಾರ್ಡ್ ಸಿಕ್ಕರೆ ಅನ್‌ಲಾಕ್ ಮಾಡಬಹುದು.',
      ta: 'உள்நுழைந்து உடனே பூட்டுங்கள். அது கிடைத்தால் பூட்டை நீக்கலாம்.',
    },
  },
  {
    icon: 'logout',
    title: { en: 'Done? Sign out', hi: 'काम हो गया? साइन आउट करें', ka: 'ಮುಗಿಯಿತೇ? ಸೈನ್ ಔಟ್ ಮಾಡಿ', ta: 'முடிந்ததா? வெளியேறுங்கள்' },
    words: {
      en: 'Especially on a computer or phone that others use too.',
      hi: 'ख़ासकर ऐसे कंप्यूटर या फ़ोन पर, जिसे दूसरे भी इस्तेमाल करते हैं।',
      ka: 'ವಿಶೇಷವಾಗಿ ಇತರರೂ ಬಳಸುವ ಕಂಪ್ಯೂಟರ್ ಅಥವಾ ಫೋನ್‌ನಲ್ಲಿ.',
      ta: 'குறிப்பாக மற்றவர்களும் பயன்படுத்தும் கணினி அல்லது கைபேசியில்.',
    },
  },
] as const
