/** Captions that all payment pages have. */
export const texts = {
  /** What is missing follows. */
  short: {
    en: 'There is not enough money in this account. Amount short: ₹',
    hi: 'इस खाते में पर्याप्त राशि नहीं है। इतनी राशि कम है: ₹',
    ka: 'ಈ ಖಾತೆಯಲ್ಲಿ ಸಾಕಷ್ಟು ಹಣವಿಲ್ಲ. ಕೊರತೆ: ₹',
    ta: 'இந்தக் கணக்கில் போதுமான பணம் இல்லை. பற்றாக்குறை: ₹',
  },
  aboveBalance: {
    en: 'This is more than the account shows. The bank decides whether it is paid.',
    hi: 'यह राशि खाते में दिख रहे शेष से ज़्यादा है। भुगतान होगा या नहीं, यह बैंक तय करेगा।',
    ka: 'ಇದು ಖಾತೆಯಲ್ಲಿ ಕಾಣುವ ಬ್ಯಾಲೆನ್ಸ್‌ಗಿಂತ ಹೆಚ್ಚು. ಪಾವತಿಯಾಗುತ್ತದೆಯೇ ಎಂಬುದನ್ನು ಬ್ಯಾಂಕ್ ನಿರ್ಧರಿಸುತ್ತದೆ.',
    ta: 'இது கணக்கில் காட்டப்படும் இருப்பை விட அதிகம். பணம் செலுத்தப்படுமா என்பதை வங்கி முடிவு செய்யும்.',
  },
  noAccount: {
    en: 'You have no savings or current account to pay from.',
    hi: 'भुगतान के लिए आपका कोई बचत या चालू खाता नहीं है।',
    ka: 'ಪಾವತಿಸಲು ನಿಮ್ಮ ಬಳಿ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ಇಲ್ಲ.',
    ta: 'பணம் செலுத்த உங்களிடம் சேமிப்பு அல்லது நடப்புக் கணக்கு இல்லை.',
  },
  to: { en: 'To', hi: 'किसे', ka: 'ಯಾರಿಗೆ', ta: 'யாருக்கு' },
  pay: { en: 'Pay now', hi: 'अभी भुगतान करें', ka: 'ಈಗ ಪಾವತಿಸಿ', ta: 'இப்போது செலுத்து' },
  balanceAfter: {
    en: 'Balance after this payment',
    hi: 'इस भुगतान के बाद शेष',
    ka: 'ಈ ಪಾವತಿಯ ನಂತರದ ಬ್ಯಾಲೆನ್ಸ್',
    ta: 'இதைச் செலுத்திய பின் இருப்பு',
  },
  unknown: {
    en: 'We do not know yet whether the payment was made',
    hi: 'अभी पता नहीं है कि भुगतान हुआ या नहीं',
    ka: 'ಪಾವತಿಯಾಗಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ',
    ta: 'பணம் செலுத்தப்பட்டதா என்பது இன்னும் தெரியவில்லை',
  },
}
