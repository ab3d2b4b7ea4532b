/*
 * Supplies the warning, in four languages, that balances may be out of date. It has type W because
 * the screen still shows amounts, only possibly old ones.
 */
import { feature } from '#page'

export default feature({
  messages: {
    'BALANCES-STALE': {
      type: 'W',
      en: 'We could not load your latest balances. The amounts shown may be out of date.',
      hi: 'बैंक से आपका ताज़ा शेष नहीं मिल सका। हो सकता है कि दिख रहा शेष पुराना हो।',
      ka: 'ಬ್ಯಾಂಕಿನಿಂದ ನಿಮ್ಮ ಇತ್ತೀಚಿನ ಬ್ಯಾಲೆನ್ಸ್ ಸಿಗಲಿಲ್ಲ. ಕಾಣುತ್ತಿರುವ ಬ್ಯಾಲೆನ್ಸ್ ಹಳೆಯದಾಗಿರಬಹುದು.',
      ta: 'வங்கியிடமிருந்து உங்கள் சமீபத்திய இருப்பைப் பெற முடியவில்லை. காட்டப்படும் இருப்பு பழையதாக இருக்கலாம்.',
    },
  },
})
