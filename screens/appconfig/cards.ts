import { feature, type MessageSource } from '#page'

const locked: MessageSource = {
  type: 'E',
  en: 'This card is locked. Please unlock it first.',
  hi: 'यह कार्ड लॉक है। कृपया पहले इसे अनलॉक करें।',
  ka: 'ಈ ಕಾರ್ಡ್ ಲಾಕ್ ಆಗಿದೆ. ದಯವಿಟ್ಟು ಮೊದಲು ಅನ್‌ಲಾಕ್ ಮಾಡಿ.',
  ta: 'இந்தக் கார்டு பூட்டப்பட்டுள்ளது. முதலில் பூட்டை நீக்கவும்.',
}

/** What customers are told by the services for their debit cards. */
export default feature({
  literals: {
    LIT_E_MANDATE: { en: 'E-mandates', hi: 'ई-मैंडेट', ka: 'ಇ-ಮ್ಯಾಂಡೇಟ್‌ಗಳು', ta: 'இ-மேண்டேட்கள்' },
    LIT_TempLocking: {
      en: 'Do you want to lock this card for now? You can unlock it at any time.',
      hi: 'क्या आप यह कार्ड अभी के लिए लॉक करना चाहते हैं? आप इसे कभी भी अनलॉक कर सकते हैं।',
      ka: 'ಈ ಕಾರ್ಡ್ ಅನ್ನು ಸದ್ಯಕ್ಕೆ ಲಾಕ್ ಮಾಡಬೇಕೇ? ಯಾವಾಗ ಬೇಕಾದರೂ ಅನ್‌ಲಾಕ್ ಮಾಡಬಹುದು.',
      ta: 'இந்தக் கார்டைத் தற்போதைக்குப் பூட்ட வேண்டுமா? எப்போது வேண்டுமானாலும் பூட்டை நீக்கலாம்.',
    },
    LIT_MRV_LITCODE_20: {
      en: 'Do you want to unlock this card?',
      hi: 'क्या आप यह कार्ड अनलॉक करना चाहते हैं?',
      ka: 'ಈ ಕಾರ್ಡ್ ಅನ್ನು ಅನ್‌ಲಾಕ್ ಮಾಡಬೇಕೇ?',
      ta: 'இந்தக் கார்டின் பூட்டை நீக்க வேண்டுமா?',
    },
  },
  messages: {
    POPMSG_ID_258: {
      type: 'E',
      en: 'Please choose a card first.',
      hi: 'कृपया पहले एक कार्ड चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಮೊದಲು ಒಂದು ಕಾರ್ಡ್ ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'முதலில் ஒரு கார்டைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_BLKUNBLK: locked,
    POPMSG_ID_37: {
      type: 'E',
      en: 'This card is not active yet, so its limits cannot be changed.',
      hi: 'यह कार्ड अभी सक्रिय नहीं है, इसलिए इसकी सीमाएँ नहीं बदली जा सकतीं।',
      ka: 'ಈ ಕಾರ್ಡ್ ಇನ್ನೂ ಸಕ್ರಿಯವಾಗಿಲ್ಲ, ಆದ್ದರಿಂದ ಅದರ ಮಿತಿಗಳನ್ನು ಬದಲಾಯಿಸಲು ಸಾಧ್ಯವಿಲ್ಲ.',
      ta: 'இந்தக் கார்டு இன்னும் செயல்படுத்தப்படவில்லை; எனவே அதன் வரம்புகளை மாற்ற முடியாது.',
    },
    POPMSG_ID_265: {
      type: 'E',
      en: 'Please choose a reason.',
      hi: 'कृपया कारण चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಕಾರಣವನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'காரணத்தைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_347: {
      type: 'E',
      en: 'Please fill in the marked field.',
      hi: 'कृपया चिह्नित जानकारी भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರವನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரத்தை நிரப்பவும்.',
    },
    POPMSG_ID_214: {
      type: 'E',
      en: 'We could not send you an OTP, and nothing was changed. Please try again.',
      hi: 'हम आपको OTP नहीं भेज सके, और कुछ नहीं बदला है। कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮಗೆ OTP ಕಳುಹಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ, ಏನೂ ಬದಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்களுக்கு OTP அனுப்ப முடியவில்லை; எதுவும் மாற்றப்படவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
