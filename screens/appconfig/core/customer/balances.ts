import { feature } from '#page'

export default feature({
  messages: {
    'BALANCES-STALE': {
      type: 'W',
      en: 'We could not load your latest balances. The amounts shown may not include your last payment.',
      hi: 'बैंक से आपका ताज़ा शेष नहीं मिल सका। हो सकता है कि दिख रहे शेष में आपका पिछला भुगतान शामिल न हो।',
      ka: 'ಬ್ಯಾಂಕಿನಿಂದ ನಿಮ್ಮ ಇತ್ತೀಚಿನ ಬ್ಯಾಲೆನ್ಸ್ ಸಿಗಲಿಲ್ಲ. ಕಾಣುತ್ತಿರುವ ಬ್ಯಾಲೆನ್ಸ್‌ನಲ್ಲಿ ನಿಮ್ಮ ಕೊನೆಯ ಪಾವತಿ ಸೇರಿಲ್ಲದಿರಬಹುದು.',
      ta: 'வங்கியிடமிருந்து உங்கள் சமீபத்திய இருப்பைப் பெற முடியவில்லை. காட்டப்படும் இருப்பில் நீங்கள் கடைசியாகச் செலுத்திய பணம் சேராமல் இருக்கலாம்.',
    },
  },
})
