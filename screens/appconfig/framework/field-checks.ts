import { feature } from '#page'

/** What is wrong with an entry, and with a new password. */
export default feature({
  messages: {
    'MRV-VAL-001': {
      type: 'E',
      en: 'Please fill in this field.',
      hi: 'कृपया यह जानकारी भरें।',
      ka: 'ದಯವಿಟ್ಟು ಈ ವಿವರವನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'இந்த விவரத்தை நிரப்பவும்.',
    },
    'MRV-VAL-002': {
      type: 'E',
      en: 'This entry is too long or too high. Please correct it.',
      hi: 'यह जानकारी बहुत लंबी है या राशि बहुत अधिक है। कृपया सुधारें।',
      ka: 'ಈ ವಿವರ ತುಂಬಾ ಉದ್ದವಾಗಿದೆ ಅಥವಾ ಮೊತ್ತ ಹೆಚ್ಚಾಗಿದೆ. ದಯವಿಟ್ಟು ಸರಿಪಡಿಸಿ.',
      ta: 'இந்த விவரம் மிக நீளமாக உள்ளது அல்லது தொகை மிக அதிகம். திருத்தவும்.',
    },
    'MRV-VAL-003': {
      type: 'E',
      en: 'This entry is too short or too low. Please correct it.',
      hi: 'यह जानकारी बहुत छोटी है या राशि बहुत कम है। कृपया सुधारें।',
      ka: 'ಈ ವಿವರ ತುಂಬಾ ಚಿಕ್ಕದಾಗಿದೆ ಅಥವಾ ಮೊತ್ತ ಕಡಿಮೆಯಾಗಿದೆ. ದಯವಿಟ್ಟು ಸರಿಪಡಿಸಿ.',
      ta: 'இந்த விவரம் மிகச் சிறியதாக உள்ளது அல்லது தொகை மிகக் குறைவு. திருத்தவும்.',
    },
    'MRV-VAL-008': {
      type: 'E',
      en: 'Please enter a valid date.',
      hi: 'कृपया सही तारीख दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಸರಿಯಾದ ದಿನಾಂಕವನ್ನು ನಮೂದಿಸಿ.',
      ta: 'சரியான தேதியை உள்ளிடவும்.',
    },
    'MRV-VAL-010': {
      type: 'E',
      en: 'This entry is not in the right form. Please check it.',
      hi: 'यह जानकारी सही रूप में नहीं है। कृपया जाँच लें।',
      ka: 'ಈ ವಿವರ ಸರಿಯಾದ ರೂಪದಲ್ಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ.',
      ta: 'இந்த விவரம் சரியான வடிவத்தில் இல்லை. சரிபார்க்கவும்.',
    },
    'MRV-CNT-078': {
      type: 'E',
      en: 'Please enter a number.',
      hi: 'कृपया कोई संख्या दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಸಂಖ್ಯೆಯನ್ನು ನಮೂದಿಸಿ.',
      ta: 'ஓர் எண்ணை உள்ளிடவும்.',
    },
    'MRV-SVR-PNL': {
      type: 'E',
      en: 'Please fill in every password or MPIN field completely.',
      hi: 'कृपया पासवर्ड या MPIN के सभी खाने पूरे भरें।',
      ka: 'ದಯವಿಟ್ಟು ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ನ ಎಲ್ಲ ಜಾಗಗಳನ್ನು ಪೂರ್ಣವಾಗಿ ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'கடவுச்சொல் அல்லது MPIN கட்டங்கள் அனைத்தையும் முழுமையாக நிரப்பவும்.',
    },
    'MRV-PSW-RULE': {
      type: 'E',
      en: 'The new password must differ from the old one.',
      hi: 'नया पासवर्ड पुराने से अलग होना चाहिए।',
      ka: 'ಹೊಸ ಪಾಸ್‌ವರ್ಡ್ ಹಳೆಯದಕ್ಕಿಂತ ಬೇರೆಯಾಗಿರಬೇಕು.',
      ta: 'புதிய கடவுச்சொல் பழையதிலிருந்து வேறுபட வேண்டும்.',
    },
    'MRV-SVR-PNC': {
      type: 'E',
      en: 'The new password or MPIN and its confirmation are not the same. Please enter them again.',
      hi: 'नया पासवर्ड या MPIN दोनों बार एक जैसा नहीं है। कृपया फिर से दर्ज करें।',
      ka: 'ಎರಡೂ ಬಾರಿ ನಮೂದಿಸಿದ ಹೊಸ ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ಒಂದೇ ಆಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'இருமுறை உள்ளிட்ட புதிய கடவுச்சொல் அல்லது MPIN ஒன்றாக இல்லை. மீண்டும் உள்ளிடவும்.',
    },
  },
})
