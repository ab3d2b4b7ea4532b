import { texts as shared } from '../shared/transfers/texts'
import { titles } from '../shared/transfers/titles'

/** Captions of the transfer pages. */
export const texts = {
  ...shared,
  whereTo: {
    en: 'Where should the money go?',
    hi: 'पैसे कहाँ भेजने हैं?',
    ka: 'ಹಣವನ್ನು ಎಲ್ಲಿಗೆ ಕಳುಹಿಸಬೇಕು?',
    ta: 'பணத்தை எங்கே அனுப்ப வேண்டும்?',
  },
  newPayeeLimit: {
    en: 'Limit for each transfer (new payee)',
    hi: 'हर ट्रांसफ़र की सीमा (नया प्राप्तकर्ता)',
    ka: 'ಪ್ರತಿ ವರ್ಗಾವಣೆಯ ಮಿತಿ (ಹೊಸ ಫಲಾನುಭವಿ)',
    ta: 'ஒரு பரிமாற்றத்தின் வரம்பு (புதிய பெறுநர்)',
  },
  noPayees: {
    en: 'No payees here yet',
    hi: 'यहाँ अभी कोई प्राप्तकर्ता नहीं',
    ka: 'ಇಲ್ಲಿ ಇನ್ನೂ ಫಲಾನುಭವಿಗಳಿಲ್ಲ',
    ta: 'இங்கு இன்னும் பெறுநர்கள் இல்லை',
  },
  noPayeesNote: {
    en: 'Add a payee once, then pay them from this list.',
    hi: 'किसी को एक बार जोड़ें, फिर इसी सूची से उन्हें पैसे भेजें।',
    ka: 'ಫಲಾನುಭವಿಯನ್ನು ಒಮ್ಮೆ ಸೇರಿಸಿದರೆ, ಈ ಪಟ್ಟಿಯಿಂದಲೇ ಅವರಿಗೆ ಹಣ ಕಳುಹಿಸಬಹುದು.',
    ta: 'ஒருமுறை பெறுநரைச் சேர்த்தால், இந்தப் பட்டியலிலிருந்தே அவருக்குப் பணம் அனுப்பலாம்.',
  },
  isTheirNumber: {
    en: 'The money goes to this number. Please check that it belongs to:',
    hi: 'पैसे इसी नंबर पर जाएँगे। कृपया जाँच लें कि यह इन्हीं का है:',
    ka: 'ಹಣ ಈ ಸಂಖ್ಯೆಗೆ ಹೋಗುತ್ತದೆ. ಇದು ಇವರದೇ ಎಂದು ಪರಿಶೀಲಿಸಿ:',
    ta: 'பணம் இந்த எண்ணுக்குச் செல்லும். இது இவருடையதுதானா எனச் சரிபார்க்கவும்:',
  },
  nick: { en: 'Nickname', hi: 'निकनेम', ka: 'ಕಿರುಹೆಸರು', ta: 'சுருக்கப்பெயர்' },
  bank: { en: 'Bank', hi: 'बैंक', ka: 'ಬ್ಯಾಂಕ್', ta: 'வங்கி' },
}

/** Captions of the transfer menus. */
export const menu = {
  title: { en: 'Send money', hi: 'पैसे भेजें', ka: 'ಹಣ ಕಳುಹಿಸಿ', ta: 'பணம் அனுப்பு' },
  transfers: { en: 'Transfers', hi: 'ट्रांसफ़र', ka: 'ವರ್ಗಾವಣೆಗಳು', ta: 'பரிமாற்றங்கள்' },
  payees: { en: 'To one of your payees', hi: 'अपने प्राप्तकर्ता को', ka: 'ನಿಮ್ಮ ಫಲಾನುಭವಿಗೆ', ta: 'உங்கள் பெறுநருக்கு' },
  quick: {
    en: 'Quick transfer without adding a payee',
    hi: 'प्राप्तकर्ता जोड़े बिना त्वरित ट्रांसफ़र',
    ka: 'ಫಲಾನುಭವಿಯನ್ನು ಸೇರಿಸದೆ ತ್ವರಿತ ವರ್ಗಾವಣೆ',
    ta: 'பெறுநரைச் சேர்க்காமல் விரைவுப் பரிமாற்றம்',
  },
  sameBank: { en: 'Account with halvern', hi: 'halvern का खाता', ka: 'halvern ಖಾತೆ', ta: 'halvern கணக்கு' },
  otherBank: { en: 'Account with another bank', hi: 'दूसरे बैंक का खाता', ka: 'ಬೇರೆ ಬ್ಯಾಂಕಿನ ಖಾತೆ', ta: 'வேறு வங்கிக் கணக்கு' },
  history: shared.history,
  ...titles,
  payeeMenu: { en: 'Payees', hi: 'प्राप्तकर्ता', ka: 'ಫಲಾನುಭವಿಗಳು', ta: 'பெறுநர்கள்' },
}

/** Captions of the quick transfers. */
export const quick = {
  addPayee: { en: 'Add as payee', hi: 'प्राप्तकर्ता के रूप में जोड़ें', ka: 'ಫಲಾನುಭವಿಯಾಗಿ ಸೇರಿಸಿ', ta: 'பெறுநராகச் சேர்' },
  modeLimits: {
    en: 'Limits for this transfer type',
    hi: 'इस तरीके की सीमाएँ',
    ka: 'ಈ ಪ್ರಕಾರದ ವರ್ಗಾವಣೆಯ ಮಿತಿಗಳು',
    ta: 'இந்த முறையின் வரம்புகள்',
  },
  lowerLimit: {
    en: 'A quick transfer has a lower limit of its own. To send more, add the person as a payee.',
    hi: 'त्वरित ट्रांसफ़र की अपनी कम सीमा होती है। अधिक भेजने के लिए उन्हें प्राप्तकर्ता के रूप में जोड़ें।',
    ka: 'ತ್ವರಿತ ವರ್ಗಾವಣೆಗೆ ತನ್ನದೇ ಆದ ಕಡಿಮೆ ಮಿತಿಯಿದೆ. ಹೆಚ್ಚು ಕಳುಹಿಸಲು ಅವರನ್ನು ಫಲಾನುಭವಿಯಾಗಿ ಸೇರಿಸಿ.',
    ta: 'விரைவுப் பரிமாற்றத்திற்குத் தனியாகக் குறைந்த வரம்பு உண்டு. அதிகம் அனுப்ப அவரைப் பெறுநராகச் சேர்க்கவும்.',
  },
  byNumberAlone: {
    en: 'The money goes to this account number, whatever name you enter. Check the number carefully.',
    hi: 'नाम कुछ भी लिखा हो, पैसे इसी खाता संख्या में जाते हैं। संख्या ध्यान से जाँचें।',
    ka: 'ನೀವು ಯಾವ ಹೆಸರು ನಮೂದಿಸಿದರೂ ಹಣ ಈ ಖಾತೆ ಸಂಖ್ಯೆಗೇ ಹೋಗುತ್ತದೆ. ಸಂಖ್ಯೆಯನ್ನು ಎಚ್ಚರಿಕೆಯಿಂದ ಪರಿಶೀಲಿಸಿ.',
    ta: 'நீங்கள் எந்தப் பெயரை உள்ளிட்டாலும் பணம் இந்தக் கணக்கு எண்ணுக்கே செல்லும். எண்ணைக் கவனமாகச் சரிபார்க்கவும்.',
  },
}
