import { feature } from '#page'

/** The way from a statement line to its report. */
export default feature({
  messages: {
    ERR_REP_TXN_CR: {
      type: 'E',
      en: 'Only money that left your account can be reported.',
      hi: 'शिकायत केवल उसी राशि की हो सकती है, जो आपके खाते से गई हो।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಯಿಂದ ಹೋದ ಹಣದ ಬಗ್ಗೆ ಮಾತ್ರ ದೂರು ನೀಡಬಹುದು.',
      ta: 'உங்கள் கணக்கிலிருந்து வெளியேறிய பணத்தைப் பற்றி மட்டுமே புகாரளிக்க முடியும்.',
    },
  },
  literals: {
    LIT_REPORT_TRANS: {
      en: 'Report this transaction',
      hi: 'इस लेन-देन की शिकायत करें',
      ka: 'ಈ ವಹಿವಾಟಿನ ಬಗ್ಗೆ ದೂರು ನೀಡಿ',
      ta: 'இந்தப் பரிவர்த்தனை குறித்துப் புகாரளி',
    },
  },
})
