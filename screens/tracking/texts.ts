/**
 * Gives the wording of the tracking screens in English, Hindi, Kannada and Tamil; note that
 * Kannada stands under `ka`. `none` is what the shared request list says when it is empty. The
 * texts from `kind` to `dispatch` belong to the delivery screen, and those from `trackRequest` on
 * to the search by request number. Some serve twice, so a change shows in two places: `delivery`
 * is both the label of the progress display and its last step, and `number` names both the input
 * field and the first detail of the request found.
 */
export const texts = {
  none: {
    en: 'There is no request to show here.',
    hi: 'यहाँ दिखाने के लिए कोई अनुरोध नहीं है।',
    ka: 'ಇಲ್ಲಿ ತೋರಿಸಲು ಯಾವುದೇ ವಿನಂತಿ ಇಲ್ಲ.',
    ta: 'இங்கே காட்ட எந்தக் கோரிக்கையும் இல்லை.',
  },

  kind: {
    en: 'What do you want to track?',
    hi: 'आप किसकी स्थिति जानना चाहते हैं?',
    ka: 'ಯಾವುದನ್ನು ಟ್ರ್ಯಾಕ್ ಮಾಡಬೇಕು?',
    ta: 'எதன் நிலையைப் பார்க்க வேண்டும்?',
  },
  noParcels: {
    en: 'We found no delivery of this type for this account.',
    hi: 'इस खाते के लिए ऐसी कोई डिलीवरी नहीं मिली।',
    ka: 'ಈ ಖಾತೆಗೆ ಈ ಪ್ರಕಾರದ ಯಾವುದೇ ರವಾನೆ ಕಂಡುಬಂದಿಲ್ಲ.',
    ta: 'இந்தக் கணக்குக்கு இந்த வகையில் டெலிவரி எதுவும் இல்லை.',
  },
  delivery: { en: 'Delivery', hi: 'डिलीवरी', ka: 'ವಿತರಣೆ', ta: 'டெலிவரி' },
  preparation: { en: 'Preparation', hi: 'तैयारी', ka: 'ಸಿದ್ಧತೆ', ta: 'தயாரிப்பு' },
  dispatch: { en: 'Dispatch', hi: 'रवानगी', ka: 'ರವಾನೆ', ta: 'அனுப்புதல்' },

  trackRequest: { en: 'Track a request', hi: 'अनुरोध ट्रैक करें', ka: 'ವಿನಂತಿ ಟ್ರ್ಯಾಕ್ ಮಾಡಿ', ta: 'கோரிக்கை நிலை' },
  number: { en: 'Request number', hi: 'अनुरोध संख्या', ka: 'ವಿನಂತಿ ಸಂಖ್ಯೆ', ta: 'கோரிக்கை எண்' },
  numberHint: {
    en: 'We gave you this number when you made the request.',
    hi: 'अनुरोध करते समय हमने आपको यह संख्या दी थी।',
    ka: 'ವಿನಂತಿ ಸಲ್ಲಿಸಿದಾಗ ನಾವು ನಿಮಗೆ ಈ ಸಂಖ್ಯೆ ನೀಡಿದ್ದೇವೆ.',
    ta: 'கோரிக்கை அனுப்பியபோது இந்த எண்ணை உங்களுக்கு வழங்கினோம்.',
  },
  yourRequest: { en: 'Your request', hi: 'आपका अनुरोध', ka: 'ನಿಮ್ಮ ವಿನಂತಿ', ta: 'உங்கள் கோரிக்கை' },
  subject: { en: 'Subject', hi: 'विषय', ka: 'ವಿಷಯ', ta: 'பொருள்' },
  status: { en: 'Status', hi: 'स्थिति', ka: 'ಸ್ಥಿತಿ', ta: 'நிலை' },
  category: { en: 'Category', hi: 'श्रेणी', ka: 'ವರ್ಗ', ta: 'வகை' },
  subCategory: { en: 'Sub-category', hi: 'उप-श्रेणी', ka: 'ಉಪವರ್ಗ', ta: 'துணை வகை' },
  topic: { en: 'Topic', hi: 'प्रकार', ka: 'ಪ್ರಕಾರ', ta: 'தலைப்பு' },
  reported: { en: 'Made on', hi: 'अनुरोध का समय', ka: 'ಸಲ್ಲಿಸಿದ ಸಮಯ', ta: 'பதிவான நேரம்' },
  changed: { en: 'Last changed', hi: 'अंतिम बदलाव', ka: 'ಕೊನೆಯ ಬದಲಾವಣೆ', ta: 'கடைசி மாற்றம்' },
  toSignIn: { en: 'Back to sign-in', hi: 'साइन इन पर लौटें', ka: 'ಸೈನ್ ಇನ್‌ಗೆ ಹಿಂತಿರುಗಿ', ta: 'உள்நுழைவுக்குத் திரும்பு' },
}
