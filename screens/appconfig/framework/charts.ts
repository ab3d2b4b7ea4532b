import { feature } from '#page'

/** Words of charts and gauges. */
export default feature({
  literals: {
    LIT_CHART_TARGET: { en: 'Target', hi: 'लक्ष्य', ka: 'ಗುರಿ', ta: 'இலக்கு' },
    LIT_CHART_NOT_DRAWN: {
      en: 'The chart could not be loaded.',
      hi: 'चार्ट लोड नहीं हो सका।',
      ka: 'ಚಾರ್ಟ್ ಲೋಡ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ.',
      ta: 'விளக்கப்படத்தை ஏற்ற முடியவில்லை.',
    },
  },
})
