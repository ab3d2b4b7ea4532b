import { carrier, feature } from '#page'
import { texts as shared } from '../shared/transfers/texts'

/** What customers read while they look for a transfer. */
export default feature({
  literals: {
    LIT_UIUX_TransferHistory: shared.history,
    LIT_NO_REASON_YET: { en: 'N/A', hi: 'लागू नहीं', ka: 'ಅನ್ವಯಿಸದು', ta: 'பொருந்தாது' },
    LIT_ALL_PAYEES: { en: 'All payees', hi: 'सभी प्राप्तकर्ता', ka: 'ಎಲ್ಲ ಫಲಾನುಭವಿಗಳು', ta: 'அனைத்துப் பெறுநர்கள்' },
    LIT_AMOUNTDEBITED: { en: 'Amount debited', hi: 'निकाली गई राशि', ka: 'ಕಡಿತವಾದ ಮೊತ್ತ', ta: 'பற்றுத் தொகை' },
    LIT_TRNSFERDATE: { en: 'Transfer date', hi: 'ट्रांसफ़र की तारीख', ka: 'ವರ್ಗಾವಣೆಯ ದಿನಾಂಕ', ta: 'பரிமாற்றத் தேதி' },
    LIT_TRANS_DATE: { en: 'Transaction date', hi: 'लेन-देन की तारीख', ka: 'ವಹಿವಾಟಿನ ದಿನಾಂಕ', ta: 'பரிவர்த்தனைத் தேதி' },
  },
  messages: {
    POPMSG_ID_237: {
      type: 'E',
      en: 'Please fill in what is marked.',
      hi: 'कृपया चिह्नित जानकारी भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரங்களை நிரப்பவும்.',
    },
    'FT-IMPS-ERR': carrier('E'),
  },
})
