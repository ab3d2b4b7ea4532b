/*
 * Supplies the title, a label and the messages for changing transfer limits, in four languages.
 * The messages follow one attempt from start to end: no account chosen, nothing changed, limits
 * that contradict each other, and then the outcome of saving. That outcome has three separate
 * texts, for saved, not saved and unknown, because a missing answer proves neither of the other
 * two.
 */
import { feature } from '#page'
import { titles } from '../shared/transfers/titles'

/**
 * The two limit messages describe one chain: minimum per transfer, then maximum per transfer, then
 * maximum per day, none above the next. A minimum of 500 with a maximum of 200 breaks the first
 * link, and 20,000 per transfer with 10,000 per day breaks the second; equal values break neither.
 * The comparison itself is not made here. `LIMITS-UNKNOWN` has type 'W' and must promise neither
 * success nor failure. The `<#>` in `BA_TXNLMT_ERRUPDATE` has to stay in all four languages, or
 * the detail put there is lost for some customers.
 */
export default feature({
  literals: {
    LIT_UIUX_ManageLimit: titles.limits,
    LIT_WITHIN_BANK: { en: 'Within Bank', hi: 'इसी बैंक में', ka: 'ಇದೇ ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ', ta: 'இதே வங்கிக்குள்' },
  },
  messages: {
    ALTLPOPMSG_ID_02: {
      type: 'E',
      en: 'Please choose an account.',
      hi: 'कृपया खाता चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'கணக்கைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_184: {
      type: 'E',
      en: 'You have not changed anything yet.',
      hi: 'आपने अभी कुछ नहीं बदला है।',
      ka: 'ನೀವು ಇನ್ನೂ ಏನನ್ನೂ ಬದಲಿಸಿಲ್ಲ.',
      ta: 'நீங்கள் இன்னும் எதையும் மாற்றவில்லை.',
    },
    BA_TXNLMT_MINLMTVAL: {
      type: 'E',
      en: 'The minimum per transfer cannot be above the maximum per transfer.',
      hi: 'प्रति ट्रांसफ़र न्यूनतम राशि, प्रति ट्रांसफ़र अधिकतम राशि से अधिक नहीं हो सकती।',
      ka: 'ಪ್ರತಿ ವರ್ಗಾವಣೆಯ ಕನಿಷ್ಠ ಮೊತ್ತವು ಗರಿಷ್ಠ ಮೊತ್ತಕ್ಕಿಂತ ಹೆಚ್ಚಿರುವಂತಿಲ್ಲ.',
      ta: 'ஒரு பரிமாற்றத்தின் குறைந்தபட்சத் தொகை அதன் அதிகபட்சத்தை விட அதிகமாக இருக்கக் கூடாது.',
    },
    BA_TXNLMT_MAXLMTVAL: {
      type: 'E',
      en: 'The maximum per transfer cannot be above the maximum per day.',
      hi: 'प्रति ट्रांसफ़र अधिकतम राशि, प्रति दिन की अधिकतम राशि से अधिक नहीं हो सकती।',
      ka: 'ಪ್ರತಿ ವರ್ಗಾವಣೆಯ ಗರಿಷ್ಠ ಮೊತ್ತವು ದಿನದ ಗರಿಷ್ಠ ಮೊತ್ತಕ್ಕಿಂತ ಹೆಚ್ಚಿರುವಂತಿಲ್ಲ.',
      ta: 'ஒரு பரிமாற்றத்தின் அதிகபட்சத் தொகை ஒரு நாளின் அதிகபட்சத்தை விட அதிகமாக இருக்கக் கூடாது.',
    },
    BA_TXNLMT_ERRUPDATE: {
      type: 'E',
      en: 'We could not save your limits. Please try again later. <#>',
      hi: 'हम आपकी सीमाएँ सहेज नहीं सके। कृपया बाद में फिर से प्रयास करें। <#>',
      ka: 'ನಿಮ್ಮ ಮಿತಿಗಳನ್ನು ಉಳಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ. <#>',
      ta: 'உங்கள் வரம்புகளைச் சேமிக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும். <#>',
    },
    CTL_COM_INFO: {
      type: 'S',
      en: 'Your new limits are saved.',
      hi: 'आपकी नई सीमाएँ सहेज ली गई हैं।',
      ka: 'ನಿಮ್ಮ ಹೊಸ ಮಿತಿಗಳನ್ನು ಉಳಿಸಲಾಗಿದೆ.',
      ta: 'உங்கள் புதிய வரம்புகள் சேமிக்கப்பட்டன.',
    },
    'LIMITS-UNKNOWN': {
      type: 'W',
      en: 'We got no answer, but your limits may have changed. We now show the limits that apply: please check them.',
      hi: 'बैंक का जवाब हम तक नहीं पहुँचा, इसलिए हो सकता है कि आपकी सीमाएँ बदल गई हों। अब हम लागू सीमाएँ दिखाएँगे: कृपया उन्हें जाँच लें।',
      ka: 'ಬ್ಯಾಂಕಿನ ಉತ್ತರ ನಮಗೆ ತಲುಪಲಿಲ್ಲ, ಆದ್ದರಿಂದ ನಿಮ್ಮ ಮಿತಿಗಳು ಬದಲಾಗಿರಬಹುದು. ಈಗ ಜಾರಿಯಲ್ಲಿರುವ ಮಿತಿಗಳನ್ನು ತೋರಿಸುತ್ತೇವೆ: ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ.',
      ta: 'எங்களுக்குப் பதில் வரவில்லை, ஆனால் உங்கள் வரம்புகள் மாறியிருக்கலாம். இப்போது பொருந்தும் வரம்புகளைக் காட்டுகிறோம்: சரிபார்க்கவும்.',
    },
  },
})
