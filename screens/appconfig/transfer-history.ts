import { carrier, feature, type MessageSource } from '#page'
import { texts as shared } from '../shared/transfers/texts'
import { texts } from '../transfer-history/texts'

const neft = texts.neftNotListed
const reversed: MessageSource = {
  type: 'E',
  en: 'The period cannot end before it begins.',
  hi: 'अवधि शुरू होने से पहले समाप्त नहीं हो सकती।',
  ka: 'ಅವಧಿಯು ಆರಂಭವಾಗುವ ಮೊದಲೇ ಮುಗಿಯುವಂತಿಲ್ಲ.',
  ta: 'காலம் தொடங்கும் முன்பே முடிய இயலாது.',
}

/** What customers read while they look for a transfer. */
export default feature({
  literals: {
    LIT_UIUX_TransferHistory: shared.history,
    LIT_NEFT_NOT_LISTED: neft,
    LIT_ALL_PAYEES: { en: 'All payees', hi: 'सभी प्राप्तकर्ता', ka: 'ಎಲ್ಲಾ ಫಲಾನುಭವಿಗಳು', ta: 'அனைத்துப் பெறுநர்கள்' },
    LIT_AMOUNTDEBITED: { en: 'Amount debited', hi: 'काटी गई राशि', ka: 'ಕಡಿತವಾದ ಮೊತ್ತ', ta: 'பற்று வைக்கப்பட்ட தொகை' },
    LIT_TRNSFERDATE: { en: 'Transfer date', hi: 'ट्रांसफ़र की तारीख', ka: 'ವರ್ಗಾವಣೆಯ ದಿನಾಂಕ', ta: 'பரிமாற்றத் தேதி' },
    LIT_TRANS_DATE: { en: 'Transaction date', hi: 'लेन-देन की तारीख', ka: 'ವಹಿವಾಟಿನ ದಿನಾಂಕ', ta: 'பரிவர்த்தனைத் தேதி' },
  },
  messages: {
    POPMSG_ID_123: reversed,
    'FT-VIEWTRANSFER-INV-TRANS-DATE': reversed,
    POPMSG_ID_237: {
      type: 'E',
      en: 'Please fill in what is marked.',
      hi: 'कृपया चिह्नित जानकारी भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரங்களை நிரப்பவும்.',
    },
    POPMSG_ID_244: {
      type: 'E',
      en: 'Please check the marked date.',
      hi: 'कृपया चिह्नित तारीख जाँचें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ದಿನಾಂಕವನ್ನು ಪರಿಶೀಲಿಸಿ.',
      ta: 'குறிக்கப்பட்ட தேதியைச் சரிபார்க்கவும்.',
    },
    ERR_VALID_DETAILS: {
      type: 'E',
      en: 'Please correct what is marked.',
      hi: 'कृपया चिह्नित जानकारी ठीक करें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಸರಿಪಡಿಸಿ.',
      ta: 'குறிக்கப்பட்ட விவரங்களைத் திருத்தவும்.',
    },
    POPMSG_ID_190: {
      type: 'I',
      en: 'We found no transfer from this account that fits your search.',
      hi: 'इस खाते से आपकी खोज से मेल खाता कोई ट्रांसफ़र नहीं मिला।',
      ka: 'ಈ ಖಾತೆಯಿಂದ ನಿಮ್ಮ ಹುಡುಕಾಟಕ್ಕೆ ಹೊಂದುವ ಯಾವುದೇ ವರ್ಗಾವಣೆ ಕಂಡುಬಂದಿಲ್ಲ.',
      ta: 'இந்தக் கணக்கிலிருந்து உங்கள் தேடலுக்குப் பொருந்தும் பரிமாற்றம் எதுவும் இல்லை.',
    },
    POPMSG_ID_313: { type: 'I', ...texts.noneOfAmount },
    POPMSG_ID_342: {
      type: 'I',
      en: `This account has no scheduled RTGS in this period. ${neft.en}`,
      hi: `इस अवधि में इस खाते का कोई निर्धारित RTGS नहीं है। ${neft.hi}`,
      ka: `ಈ ಅವಧಿಯಲ್ಲಿ ಈ ಖಾತೆಗೆ ಯಾವುದೇ ನಿಗದಿತ RTGS ಇಲ್ಲ. ${neft.ka}`,
      ta: `இந்தக் காலத்தில் இந்தக் கணக்கில் திட்டமிட்ட RTGS எதுவும் இல்லை. ${neft.ta}`,
    },
    'FT-IMPS-ERR': carrier('E'),
  },
})
