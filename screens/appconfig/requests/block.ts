import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

export default feature({
  datafiles: termsFiles('UnblockAccountTC', {
    en: 'Once the block is lifted, money can leave the account again: by card, cheque, transfer and standing instruction.',
    hi: 'ब्लॉक हटने के बाद खाते से फिर पैसा निकल सकेगा: कार्ड, चेक, ट्रांसफ़र और स्थायी निर्देश से।',
    ka: 'ಬ್ಲಾಕ್ ತೆಗೆದ ನಂತರ ಕಾರ್ಡ್, ಚೆಕ್, ವರ್ಗಾವಣೆ ಮತ್ತು ಸ್ಥಾಯಿ ಸೂಚನೆಯ ಮೂಲಕ ಖಾತೆಯಿಂದ ಮತ್ತೆ ಹಣ ಹೋಗಬಹುದು.',
    ta: 'முடக்கம் நீங்கியதும் கார்டு, காசோலை, பரிமாற்றம், நிலையான அறிவுறுத்தல் மூலம் கணக்கிலிருந்து மீண்டும் பணம் செல்லலாம்.',
  }),
  messages: {
    ERR_AccountNotBlockedState: {
      type: 'E',
      en: 'This account is not blocked, so there is nothing to lift.',
      hi: 'यह खाता ब्लॉक नहीं है, इसलिए हटाने के लिए कुछ नहीं है।',
      ka: 'ಈ ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿಲ್ಲ, ಆದ್ದರಿಂದ ತೆಗೆಯಲು ಏನೂ ಇಲ್ಲ.',
      ta: 'இந்தக் கணக்கு முடக்கப்படவில்லை, எனவே நீக்க எதுவும் இல்லை.',
    },
  },
})
