import { feature } from '#page'

/** Texts about the customer, their accounts and their profile. */
export default feature({
  literals: {
    LIT_TD: { en: 'Fixed deposit', hi: 'सावधि जमा', ka: 'ನಿಶ್ಚಿತ ಠೇವಣಿ', ta: 'நிலையான வைப்பு' },
    LIT_RD: { en: 'Recurring deposit', hi: 'आवर्ती जमा', ka: 'ಆವರ್ತಿತ ಠೇವಣಿ', ta: 'தொடர் வைப்பு' },
    LIT_hello: { en: 'Hello ', hi: 'नमस्ते ', ka: 'ನಮಸ್ಕಾರ ', ta: 'வணக்கம் ' },
    'LIT_!': { en: '!', hi: '!', ka: '!', ta: '!' },
    LIT_NO_ACCOUNT_DATA: {
      en: 'No Account data found',
      hi: 'खाते की कोई जानकारी नहीं मिली',
      ka: 'ಯಾವುದೇ ಖಾತೆಯ ಮಾಹಿತಿ ಕಂಡುಬಂದಿಲ್ಲ',
      ta: 'கணக்கு விவரங்கள் எதுவும் கிடைக்கவில்லை',
    },
    LIT_SERVER_ERROR: {
      en: 'Server Error. Please try again later....',
      hi: 'सर्वर में त्रुटि। कृपया थोड़ी देर बाद फिर से प्रयास करें।',
      ka: 'ಸರ್ವರ್ ದೋಷ. ದಯವಿಟ್ಟು ಸ್ವಲ್ಪ ಸಮಯದ ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'சேவையகப் பிழை. சிறிது நேரம் கழித்து மீண்டும் முயற்சிக்கவும்.',
    },
    LIT_PROFILE_LATE: {
      en: 'Your details could not be loaded. Please try again.',
      hi: 'आपकी जानकारी नहीं मिल सकी। कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ವಿವರಗಳನ್ನು ಪಡೆಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் விவரங்களைப் பெற முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
  },
  messages: {
    'MRV-Demo-Confirm': {
      type: 'I',
      en: 'Thank you. Your contact details are confirmed.',
      hi: 'धन्यवाद। आपके संपर्क विवरण की पुष्टि हो गई है।',
      ka: 'ಧನ್ಯವಾದಗಳು. ನಿಮ್ಮ ಸಂಪರ್ಕ ವಿವರಗಳು ದೃಢಪಟ್ಟಿವೆ.',
      ta: 'நன்றி. உங்கள் தொடர்பு விவரங்கள் உறுதிசெய்யப்பட்டன.',
    },
    'MRV-ERR-NOUSERDATA': {
      type: 'E',
      en: 'You have no account that can be used here. You will be signed out.',
      hi: 'आपके पास ऐसा कोई खाता नहीं है जिसका यहाँ उपयोग हो सके। आपको साइन आउट कर दिया जाएगा।',
      ka: 'ಇಲ್ಲಿ ಬಳಸಬಹುದಾದ ಯಾವುದೇ ಖಾತೆ ನಿಮ್ಮಲ್ಲಿಲ್ಲ. ನಿಮ್ಮನ್ನು ಸೈನ್ ಔಟ್ ಮಾಡಲಾಗುತ್ತದೆ.',
      ta: 'இங்கு பயன்படுத்தக்கூடிய கணக்கு எதுவும் உங்களிடம் இல்லை. நீங்கள் வெளியேற்றப்படுவீர்கள்.',
    },
    'MRV-ERR-NOACCTDATA': {
      type: 'E',
      en: 'No account data was found for you. You will be signed out.',
      hi: 'आपके खाते की कोई जानकारी नहीं मिली। आपको साइन आउट कर दिया जाएगा।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಯ ಯಾವುದೇ ಮಾಹಿತಿ ಕಂಡುಬಂದಿಲ್ಲ. ನಿಮ್ಮನ್ನು ಸೈನ್ ಔಟ್ ಮಾಡಲಾಗುತ್ತದೆ.',
      ta: 'உங்கள் கணக்கு விவரங்கள் எதுவும் கிடைக்கவில்லை. நீங்கள் வெளியேற்றப்படுவீர்கள்.',
    },
  },
})
