/** The features beside the transfers, as the menu and their own pages call them. */
export const titles = {
  instructions: { en: 'Standing instructions', hi: 'स्थायी निर्देश', ka: 'ಸ್ಥಾಯಿ ಸೂಚನೆಗಳು', ta: 'நிலையான அறிவுறுத்தல்கள்' },
  createInstruction: {
    en: 'New standing instruction',
    hi: 'नया स्थायी निर्देश',
    ka: 'ಹೊಸ ಸ್ಥಾಯಿ ಸೂಚನೆ',
    ta: 'புதிய நிலையான அறிவுறுத்தல்',
  },
  viewInstructions: {
    en: 'Your standing instructions',
    hi: 'आपके स्थायी निर्देश',
    ka: 'ನಿಮ್ಮ ಸ್ಥಾಯಿ ಸೂಚನೆಗಳು',
    ta: 'உங்கள் நிலையான அறிவுறுத்தல்கள்',
  },
  scheduled: { en: 'Scheduled transfers', hi: 'निर्धारित ट्रांसफ़र', ka: 'ನಿಗದಿತ ವರ್ಗಾವಣೆಗಳು', ta: 'திட்டமிட்ட பரிமாற்றங்கள்' },
  limits: { en: 'Transfer limits', hi: 'ट्रांसफ़र सीमाएँ', ka: 'ವರ್ಗಾವಣೆ ಮಿತಿಗಳು', ta: 'பரிமாற்ற வரம்புகள்' },
  shareDetails: {
    en: 'Share your account details',
    hi: 'अपने खाते का विवरण साझा करें',
    ka: 'ನಿಮ್ಮ ಖಾತೆಯ ವಿವರಗಳನ್ನು ಹಂಚಿಕೊಳ್ಳಿ',
    ta: 'உங்கள் கணக்கு விவரங்களைப் பகிரவும்',
  },
}
