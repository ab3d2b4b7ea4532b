import { feature } from '#page'

/** The way from a statement line to its report. */
export default feature({
  messages: {
    ERR_REP_TXN_CR: {
      type: 'E', en: 'Only money that left your account can be reported.', hi: 'केवल आपके खाते से निकली राशि की ही शिकायत की जा सकती है।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಯಿಂದ ಹೋದ ಹಣವನ್ನು ಮಾತ್ರ ವರದಿ ಮಾಡಬಹುದು.', ta: 'உங்கள் கணக்கிலிருந்து வெளியேறிய பணத்தைப் பற்றி மட்டுமே புகாரளிக்க முடியும்.',
    },
  },
  literals: {
    LIT_REPORT_TRANS: { en: 'Report this transaction', hi: 'इस लेनदेन की शिकायत करें', ka: 'ಈ ವಹಿವಾಟನ್ನು ವರದಿ ಮಾಡಿ', ta: 'இந்தப் பரிவர்த்தனையைப் புகாரளி' },
  },
})
