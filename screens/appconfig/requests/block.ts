/*
 * Declares the wording for blocking and unblocking an account, in English, Hindi, Kannada and
 * Tamil. Each of the two requests has its own terms, built by termsFiles and merged into one
 * datafiles object, plus one message for an account in the wrong state. Nothing here looks at an
 * account or decides which message applies.
 */
import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

/**
 * Both termsFiles results are spread into the same object, so the names passed in must stay
 * distinct: where two spreads yield the same key, the later one silently replaces the earlier.
 * Acc_Block_Validation covers three states at once, so its text has to stay true for a blocked, a
 * dormant and a closed account alike.
 */
export default feature({
  datafiles: {
    ...termsFiles('BlockAccountTC', {
      en: 'While the account is blocked, cheques, card payments, instalments and standing instructions on it are not paid. You pay any charges that result.',
      hi: 'खाता ब्लॉक रहने तक उससे चेक, कार्ड, किस्त और स्थायी निर्देश का भुगतान नहीं होगा। इससे लगने वाले शुल्क आपको देने होंगे।',
      ka: 'ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿರುವಾಗ ಚೆಕ್, ಕಾರ್ಡ್ ಪಾವತಿ, ಕಂತು ಮತ್ತು ಸ್ಥಾಯಿ ಸೂಚನೆಗಳು ಪಾವತಿಯಾಗುವುದಿಲ್ಲ. ಇದರಿಂದ ಬರುವ ಶುಲ್ಕಗಳನ್ನು ನೀವೇ ಭರಿಸಬೇಕು.',
      ta: 'கணக்கு முடக்கத்தில் உள்ளவரை காசோலைகள், கார்டு செலுத்தல்கள், தவணைகள், நிலையான அறிவுறுத்தல்கள் செலுத்தப்படாது. இதனால் வரும் கட்டணங்களை நீங்களே செலுத்த வேண்டும்.',
    }),
    ...termsFiles('UnblockAccountTC', {
      en: 'Once the account is unblocked, money can leave it again: by card, cheque, transfer and standing instruction.',
      hi: 'खाता अनब्लॉक होने के बाद उससे फिर पैसा निकल सकेगा: कार्ड, चेक, ट्रांसफ़र और स्थायी निर्देश से।',
      ka: 'ಖಾತೆ ಅನ್‌ಬ್ಲಾಕ್ ಆದ ನಂತರ ಕಾರ್ಡ್, ಚೆಕ್, ವರ್ಗಾವಣೆ ಮತ್ತು ಸ್ಥಾಯಿ ಸೂಚನೆಯ ಮೂಲಕ ಅದರಿಂದ ಮತ್ತೆ ಹಣ ಹೋಗಬಹುದು.',
      ta: 'முடக்கம் நீங்கியதும் கார்டு, காசோலை, பரிமாற்றம், நிலையான அறிவுறுத்தல் மூலம் கணக்கிலிருந்து மீண்டும் பணம் செல்லலாம்.',
    }),
  },
  messages: {
    Acc_Block_Validation: {
      type: 'E',
      en: 'Only an open, regular account can be blocked here. This one is blocked already, dormant or closed.',
      hi: 'यहाँ केवल खुला, नियमित खाता ब्लॉक हो सकता है। यह खाता पहले से ब्लॉक, निष्क्रिय या बंद है।',
      ka: 'ತೆರೆದಿರುವ, ಸಾಮಾನ್ಯ ಖಾತೆಯನ್ನು ಮಾತ್ರ ಇಲ್ಲಿ ಬ್ಲಾಕ್ ಮಾಡಬಹುದು. ಈ ಖಾತೆ ಈಗಾಗಲೇ ಬ್ಲಾಕ್ ಆಗಿದೆ, ನಿಷ್ಕ್ರಿಯವಾಗಿದೆ ಅಥವಾ ಮುಚ್ಚಿದೆ.',
      ta: 'செயலில் உள்ள கணக்கை மட்டுமே இங்கே முடக்க முடியும். இது ஏற்கெனவே முடக்கப்பட்டது, செயலற்றது அல்லது மூடப்பட்டது.',
    },
    ERR_AccountNotBlockedState: {
      type: 'I',
      en: 'This account is not blocked, so there is nothing to unblock.',
      hi: 'यह खाता ब्लॉक नहीं है, इसलिए इसे अनब्लॉक करने की ज़रूरत नहीं है।',
      ka: 'ಈ ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿಲ್ಲ, ಆದ್ದರಿಂದ ಅನ್‌ಬ್ಲಾಕ್ ಮಾಡಬೇಕಾಗಿಲ್ಲ.',
      ta: 'இந்தக் கணக்கு முடக்கப்படவில்லை, எனவே நீக்க எதுவும் இல்லை.',
    },
  },
})
