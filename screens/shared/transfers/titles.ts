/** The features beside the transfers, as the menu and their own pages call them. */
export const titles = {
  instructions: { en: 'Standing instructions', hi: 'स्थायी निर्देश', ka: 'ಸ್ಥಾಯಿ ಸೂಚನೆಗಳು', ta: 'நிலையான அறிவுறுத்தல்கள்' },
  limits: { en: 'Transfer limits', hi: 'ट्रांसफ़र सीमाएँ', ka: 'ವರ್ಗಾವಣೆ ಮಿತಿಗಳು', ta: 'பரிமாற்ற வரம்புகள்' },
  shareDetails: {
    en: 'Share your account details',
    hi: 'अपने खाते का विवरण साझा करें',
    ka: 'ನಿಮ್ಮ ಖಾತೆಯ ವಿವರಗಳನ್ನು ಹಂಚಿಕೊಳ್ಳಿ',
    ta: 'உங்கள் கணக்கு விவரங்களைப் பகிரவும்',
  },
}
