import { feature } from '#page'

/** What is wrong with an entry, and with a new password. */
export default feature({
  messages: {
    'MRV-VAL-001': { type: 'E', en: 'Please fill in this field.', hi: 'कृपया यह जानकारी भरें।', ka: 'ದಯವಿಟ್ಟು ಈ ವಿವರವನ್ನು ಭರ್ತಿ ಮಾಡಿ.', ta: 'இந்த விவரத்தை நிரப்பவும்.' },
    'MRV-VAL-002': { type: 'E', en: 'This entry is too long or too high.', hi: 'यह जानकारी बहुत लंबी या राशि बहुत अधिक है।', ka: 'ಈ ನಮೂದು ತುಂಬಾ ಉದ್ದವಾಗಿದೆ ಅಥವಾ ಮೊತ್ತ ಹೆಚ್ಚಾಗಿದೆ.', ta: 'இந்தப் பதிவு மிக நீளமாக அல்லது மிக அதிகமாக உள்ளது.' },
    'MRV-VAL-003': { type: 'E', en: 'This entry is too short or too low.', hi: 'यह जानकारी बहुत छोटी या राशि बहुत कम है।', ka: 'ಈ ನಮೂದು ತುಂಬಾ ಚಿಕ್ಕದಾಗಿದೆ ಅಥವಾ ಮೊತ್ತ ಕಡಿಮೆಯಾಗಿದೆ.', ta: 'இந்தப் பதிவு மிகக் குறுகியதாக அல்லது மிகக் குறைவாக உள்ளது.' },
    'MRV-VAL-008': { type: 'E', en: 'Please enter a valid date.', hi: 'कृपया सही तारीख दर्ज करें।', ka: 'ದಯವಿಟ್ಟು ಸರಿಯಾದ ದಿನಾಂಕವನ್ನು ನಮೂದಿಸಿ.', ta: 'சரியான தேதியை உள்ளிடவும்.' },
    'MRV-VAL-010': { type: 'E', en: 'This entry is not in the right form. Please check it.', hi: 'यह जानकारी सही रूप में नहीं है। कृपया जाँच लें।', ka: 'ಈ ನಮೂದು ಸರಿಯಾದ ರೂಪದಲ್ಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ.', ta: 'இந்தப் பதிவு சரியான வடிவத்தில் இல்லை. சரிபார்க்கவும்.' },
    'MRV-CNT-078': { type: 'E', en: 'Please enter a number.', hi: 'कृपया संख्या दर्ज करें।', ka: 'ದಯವಿಟ್ಟು ಸಂಖ್ಯೆಯನ್ನು ನಮೂದಿಸಿ.', ta: 'ஓர் எண்ணை உள்ளிடவும்.' },
    'MRV-SVR-PNL': { type: 'E', en: 'Please fill in every password field.', hi: 'कृपया पासवर्ड की सभी जगहें भरें।', ka: 'ದಯವಿಟ್ಟು ಎಲ್ಲಾ ಪಾಸ್‌ವರ್ಡ್ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.', ta: 'எல்லா கடவுச்சொல் புலங்களையும் நிரப்பவும்.' },
    'MRV-PSW-RULE': { type: 'E', en: 'The new password must differ from the old one.', hi: 'नया पासवर्ड पुराने से अलग होना चाहिए।', ka: 'ಹೊಸ ಪಾಸ್‌ವರ್ಡ್ ಹಳೆಯದಕ್ಕಿಂತ ಬೇರೆಯಾಗಿರಬೇಕು.', ta: 'புதிய கடவுச்சொல் பழையதிலிருந்து வேறுபட வேண்டும்.' },
    'MRV-SVR-PNC': { type: 'E', en: 'The new password and its confirmation are not the same.', hi: 'नया पासवर्ड और उसकी पुष्टि एक जैसे नहीं हैं।', ka: 'ಹೊಸ ಪಾಸ್‌ವರ್ಡ್ ಮತ್ತು ಅದರ ದೃಢೀಕರಣ ಒಂದೇ ಆಗಿಲ್ಲ.', ta: 'புதிய கடவுச்சொல்லும் அதன் உறுதிப்படுத்தலும் ஒன்றாக இல்லை.' },
  },
})
