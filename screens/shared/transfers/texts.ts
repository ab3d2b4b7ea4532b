import { same } from '#page'
import { words } from '../../fragments/words'

/** Captions that all transfer pages have. */
export const texts = {
  stepTo: { en: 'To', hi: 'किसे', ka: 'ಯಾರಿಗೆ', ta: 'யாருக்கு' },

  terms: {
    en: 'By sending money you accept the bank’s terms for transfers. You cannot cancel a transfer once it is sent.',
    hi: 'भेजने पर आप ट्रांसफ़र के लिए बैंक की शर्तें स्वीकार करते हैं। भेजे गए पैसे वापस नहीं लिए जा सकते।',
    ka: 'ಕಳುಹಿಸುವ ಮೂಲಕ ನೀವು ವರ್ಗಾವಣೆಗೆ ಸಂಬಂಧಿಸಿದ ಬ್ಯಾಂಕಿನ ನಿಯಮಗಳನ್ನು ಒಪ್ಪುತ್ತೀರಿ. ಕಳುಹಿಸಿದ ಹಣವನ್ನು ಹಿಂಪಡೆಯಲಾಗದು.',
    ta: 'அனுப்புவதன் மூலம் பரிமாற்றங்களுக்கான வங்கியின் விதிமுறைகளை ஏற்கிறீர்கள். அனுப்பிய பணத்தைத் திரும்பப் பெற முடியாது.',
  },

  from: words.from,
  to: words.to,
  fromMissing: {
    en: 'Choose the account to pay from.',
    hi: 'वह खाता चुनें जिससे पैसे भेजने हैं।',
    ka: 'ಹಣ ಕಳುಹಿಸುವ ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
    ta: 'பணம் அனுப்பும் கணக்கைத் தேர்ந்தெடுக்கவும்.',
  },
  accounts: { en: 'From where to where', hi: 'कहाँ से कहाँ', ka: 'ಎಲ್ಲಿಂದ ಎಲ್ಲಿಗೆ', ta: 'எங்கிருந்து எங்கு' },
  howMuch: { en: 'How much, and what for', hi: 'कितना और किसलिए', ka: 'ಎಷ್ಟು ಮತ್ತು ಯಾವುದಕ್ಕಾಗಿ', ta: 'எவ்வளவு, எதற்காக' },
  available: { en: 'Available balance', hi: 'उपलब्ध शेष', ka: 'ಲಭ್ಯ ಬ್ಯಾಲೆನ್ಸ್', ta: 'கிடைக்கும் இருப்பு' },
  amount: { en: 'Amount', hi: 'राशि', ka: 'ಮೊತ್ತ', ta: 'தொகை' },
  remarks: { en: 'Remarks', hi: 'टिप्पणी', ka: 'ಟಿಪ್ಪಣಿ', ta: 'குறிப்பு' },
  remarksHint: {
    en: 'Shown on your statement and the payee’s. English letters, digits and spaces.',
    hi: 'दोनों खातों के स्टेटमेंट में दिखेगी। अंग्रेज़ी अक्षर, अंक और स्पेस।',
    ka: 'ನಿಮ್ಮ ಮತ್ತು ಫಲಾನುಭವಿಯ ಸ್ಟೇಟ್‌ಮೆಂಟ್‌ನಲ್ಲಿ ಕಾಣಿಸುತ್ತದೆ. ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳು, ಅಂಕಿಗಳು, ಖಾಲಿ ಜಾಗ.',
    ta: 'உங்கள் கணக்கு அறிக்கையிலும் பெறுநருடையதிலும் தெரியும். ஆங்கில எழுத்துகள், எண்கள், இடைவெளிகள்.',
  },

  send: { en: 'Send the money', hi: 'पैसे भेजें', ka: 'ಹಣ ಕಳುಹಿಸಿ', ta: 'பணத்தை அனுப்பு' },

  sent: { en: 'The money has been sent', hi: 'पैसे भेज दिए गए हैं', ka: 'ಹಣ ಕಳುಹಿಸಲಾಗಿದೆ', ta: 'பணம் அனுப்பப்பட்டது' },
  balanceAfter: {
    en: 'Balance after this transfer',
    hi: 'इस ट्रांसफ़र के बाद शेष',
    ka: 'ಈ ವರ್ಗಾವಣೆಯ ನಂತರದ ಬ್ಯಾಲೆನ್ಸ್',
    ta: 'இந்தப் பரிமாற்றத்திற்குப் பின் இருப்பு',
  },
  share: { en: 'Share', hi: 'साझा करें', ka: 'ಹಂಚಿಕೊಳ್ಳಿ', ta: 'பகிர்' },
  keep: { en: 'Keep as favourite', hi: 'पसंदीदा में जोड़ें', ka: 'ಮೆಚ್ಚಿನವುಗಳಿಗೆ ಸೇರಿಸಿ', ta: 'விருப்பமானவற்றில் சேர்' },
  shareReceipt: { en: 'Share this receipt', hi: 'यह रसीद साझा करें', ka: 'ಈ ರಸೀದಿಯನ್ನು ಹಂಚಿಕೊಳ್ಳಿ', ta: 'இந்த ரசீதைப் பகிரவும்' },
  byMail: { en: 'By e-mail', hi: 'ई-मेल से', ka: 'ಇ-ಮೇಲ್ ಮೂಲಕ', ta: 'மின்னஞ்சல் மூலம்' },
  favouriteName: {
    en: 'Name of the favourite',
    hi: 'पसंदीदा ट्रांसफ़र का नाम',
    ka: 'ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಯ ಹೆಸರು',
    ta: 'விருப்பமான பரிமாற்றத்தின் பெயர்',
  },
  favouriteHint: {
    en: 'For example: monthly savings',
    hi: 'जैसे: मासिक बचत',
    ka: 'ಉದಾಹರಣೆಗೆ: ಮಾಸಿಕ ಉಳಿತಾಯ',
    ta: 'எடுத்துக்காட்டு: மாதச் சேமிப்பு',
  },
  save: { en: 'Save', hi: 'सहेजें', ka: 'ಉಳಿಸಿ', ta: 'சேமி' },

  unknown: {
    en: 'We do not know yet whether the money was sent',
    hi: 'अभी पता नहीं है कि पैसे भेजे गए या नहीं',
    ka: 'ಹಣ ಕಳುಹಿಸಲಾಗಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ',
    ta: 'பணம் அனுப்பப்பட்டதா என்பது இன்னும் தெரியவில்லை',
  },
  unknownNote: {
    en: 'We got no answer, but the money may have been sent. Look at the transfer history before you try again, so that it is not sent twice.',
    hi: 'हमें कोई उत्तर नहीं मिला, पर हो सकता है कि पैसे भेज दिए गए हों। फिर से प्रयास करने से पहले ट्रांसफ़र का इतिहास देखें, ताकि पैसे दो बार न जाएँ।',
    ka: 'ನಮಗೆ ಉತ್ತರ ಬಂದಿಲ್ಲ, ಆದರೆ ಹಣ ಹೋಗಿರಬಹುದು. ಎರಡು ಬಾರಿ ಹೋಗದಂತೆ, ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ವರ್ಗಾವಣೆ ಇತಿಹಾಸವನ್ನು ನೋಡಿ.',
    ta: 'எங்களுக்குப் பதில் வரவில்லை, ஆனால் பணம் அனுப்பப்பட்டிருக்கலாம். இருமுறை செல்லாதிருக்க, மீண்டும் முயற்சிக்கும் முன் பரிமாற்ற வரலாற்றைப் பார்க்கவும்.',
  },
  history: { en: 'Transfer history', hi: 'ट्रांसफ़र का इतिहास', ka: 'ವರ್ಗಾವಣೆ ಇತಿಹಾಸ', ta: 'பரிமாற்ற வரலாறு' },
  rupee: same('₹'),
}
