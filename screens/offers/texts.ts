/**
 * Captions of the offers menu in English, Hindi, Kannada (ka) and Tamil: the card titles, the rows
 * and the closing hint. Brand names stay in Latin letters in all four languages, so one search
 * finds each version. The hint under outside promises a new window, so it holds only while the
 * calls behind the rows open one.
 */
export const texts = {
  partners: { en: 'From our partners', hi: 'हमारे पार्टनर से', ka: 'ನಮ್ಮ ಪಾಲುದಾರರಿಂದ', ta: 'எங்கள் கூட்டாளர்களிடமிருந்து' },
  rewards: { en: 'Rewards', hi: 'रिवॉर्ड', ka: 'ರಿವಾರ್ಡ್‌ಗಳು', ta: 'வெகுமதிகள்' },
  visa: { en: 'Visa card offers', hi: 'Visa कार्ड के ऑफ़र', ka: 'Visa ಕಾರ್ಡ್ ಕೊಡುಗೆಗಳು', ta: 'Visa கார்டு சலுகைகள்' },
  rupay: { en: 'RuPay card offers', hi: 'RuPay कार्ड के ऑफ़र', ka: 'RuPay ಕಾರ್ಡ್ ಕೊಡುಗೆಗಳು', ta: 'RuPay கார்டு சலுகைகள்' },
  coupons: { en: 'DealNook coupons', hi: 'DealNook कूपन', ka: 'DealNook ಕೂಪನ್‌ಗಳು', ta: 'DealNook கூப்பன்கள்' },
  portal: { en: 'Vehicle-loan portal', hi: 'वाहन ऋण पोर्टल', ka: 'ವಾಹನ ಸಾಲದ ಪೋರ್ಟಲ್', ta: 'வாகனக் கடன் தளம்' },
  rewardsSite: { en: 'Brimsel rewards', hi: 'Brimsel रिवॉर्ड', ka: 'Brimsel ರಿವಾರ್ಡ್‌ಗಳು', ta: 'Brimsel வெகுமதிகள்' },
  loyalty: { en: 'Your loyalty points', hi: 'आपके लॉयल्टी पॉइंट', ka: 'ನಿಮ್ಮ ಲಾಯಲ್ಟಿ ಪಾಯಿಂಟ್‌ಗಳು', ta: 'உங்கள் லாயல்டி புள்ளிகள்' },
  outside: {
    en: 'These pages open in a new window.',
    hi: 'ये पेज अलग विंडो में खुलते हैं।',
    ka: 'ಈ ಪುಟಗಳು ಹೊಸ ವಿಂಡೋದಲ್ಲಿ ತೆರೆಯುತ್ತವೆ.',
    ta: 'இந்தப் பக்கங்கள் தனிச் சாளரத்தில் திறக்கும்.',
  },
}
