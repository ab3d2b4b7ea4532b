/*
 * Supplies two video call messages in four languages: one for a call that cannot be reached, one
 * for a call outside the officers' hours.
 */
import { feature } from '#page'

/**
 * The `<#>` in `MSG_VDI_REINI_CALL` is where the hours go. Each language needs it, since the
 * closing request to call again "then" refers back to them.
 */
export default feature({
  messages: {
    MSG_URL_ACTIVE: {
      type: 'E',
      en: 'The video call cannot be reached just now. Please try again in a moment.',
      hi: 'वीडियो कॉल अभी उपलब्ध नहीं है। कृपया थोड़ी देर में फिर से प्रयास करें।',
      ka: 'ವೀಡಿಯೊ ಕರೆ ಈಗ ಲಭ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ಸ್ವಲ್ಪ ಸಮಯದ ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வீடியோ அழைப்பு இப்போது கிடைக்கவில்லை. சற்று நேரத்தில் மீண்டும் முயற்சிக்கவும்.',
    },
    MSG_VDI_REINI_CALL: {
      type: 'I',
      en: 'Our officers take video calls at these hours: <#>. Please call again then.',
      hi: 'हमारे अधिकारी इस समय वीडियो कॉल लेते हैं: <#>। कृपया तब फिर से कॉल करें।',
      ka: 'ನಮ್ಮ ಅಧಿಕಾರಿಗಳು ಈ ಸಮಯದಲ್ಲಿ ವೀಡಿಯೊ ಕರೆ ಸ್ವೀಕರಿಸುತ್ತಾರೆ: <#>. ದಯವಿಟ್ಟು ಆಗ ಮತ್ತೆ ಕರೆ ಮಾಡಿ.',
      ta: 'எங்கள் அலுவலர்கள் வீடியோ அழைப்புகளை ஏற்கும் நேரம்: <#>. அப்போது மீண்டும் அழைக்கவும்.',
    },
  },
})
