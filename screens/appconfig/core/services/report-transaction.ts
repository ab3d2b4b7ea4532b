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
})
