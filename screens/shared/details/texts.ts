/** Of a change of the e-mail address, by oneself or with an officer. */
export const texts = {
  codeInNewMailbox: {
    en: 'Enter the 6 digits that we sent to your new e-mail address.',
    hi: 'आपके नए ई-मेल पते पर भेजे गए 6 अंक दर्ज करें।',
    ka: 'ನಿಮ್ಮ ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ ಕಳುಹಿಸಿದ 6 ಅಂಕಿಗಳನ್ನು ನಮೂದಿಸಿ.',
    ta: 'உங்கள் புதிய மின்னஞ்சல் முகவரிக்கு அனுப்பிய 6 இலக்கங்களை உள்ளிடவும்.',
  },
}
